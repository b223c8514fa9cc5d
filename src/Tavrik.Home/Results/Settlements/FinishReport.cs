namespace Tavrik;

/// <summary>Reports a finished game to the server. It keeps copies, so that nothing that happens later changes the report.</summary>
static class FinishReport
{
    public static FinishLevelInfo OfWin(QuorlBoard board, bool isBattle)
    {
        // With a developer's commands a level counts as played perfectly.
        var isPerfect = board.IsDebugging && !isBattle;
        var info = Create(board, isBattle);
        info.Score = isPerfect ? GamePlays.Setup.GetStarScore(3) + 1 : (int)board.TotalScore;
        info.TargetCleared = isPerfect || board.RestTargetCount == 0;
        info.TowerCleared = isPerfect || (board.LevelGoal?.RestTowerCount ?? 0) == 0;
        // The guild counts how many towers have really fallen.
        if (isPerfect && GamePlays.Setup.GuildAdventure == null) info.TargetRests = 0;
        return info;
    }

    public static FinishLevelInfo OfLoss(QuorlBoard board, bool isBattle, bool giveUp)
    {
        var info = Create(board, isBattle);
        info.Score = (int)(isBattle ? board.Score : board.TotalScore);
        info.Cancelled = giveUp;
        return info;
    }

    /// <summary>The player left without playing on.</summary>
    public static FinishLevelInfo OfExit() => new() { LevelKey = GamePlays.Setup.PlayingLevelKey!, Cancelled = true };

    static FinishLevelInfo Create(QuorlBoard board, bool isBattle)
    {
        var info = new FinishLevelInfo
        {
            LevelKey = GamePlays.Setup.PlayingLevelKey!,
            StepUsed = board.StepUsed,
            TargetRests = board.RestTargetCount,
            MaxCombo = board.MaxTotalCombo,
            IsDebugging = board.IsDebugging,
            Record = ObjectType.Clone(board.GetRecordInfo())!,
            Stats = ObjectType.Clone(board.StatsLevel)!,
        };
        if (GamePlays.IsAnyBattle) info.TowerCount = board.InitialTowerCount;
        if (!isBattle) return info;
        info.StepRest = board.StepRest;
        info.OnStageAttackPets = [.. board.MyPetList.GetInBoardPetKeys()];
        info.OnStageDefendPets = [.. board.DefenderPetList.GetInBoardPetKeys()];
        info.DefeatedAttackPets = [.. board.MyPetList.GetDefeatedPetKeys()];
        info.DefeatedDefendPets = [.. board.DefenderPetList.GetDefeatedPetKeys()];
        info.Towers = [.. GamePlays.Setup.DefenseTowers];
        return info;
    }
}
