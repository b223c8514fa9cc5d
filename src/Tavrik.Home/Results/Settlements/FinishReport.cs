namespace Tavrik;

/// <summary>
/// Creates the report of a finished game for the server. It contains copies, so it doesn't change if something still
/// happens on the board.
/// </summary>
static class FinishReport
{
    public static FinishLevelInfo OfWin(QuorlBoard board, bool isBattle)
    {
        // If a developer has used commands, the level counts as perfectly played.
        var isPerfect = board.IsDebugging && !isBattle;
        var info = Create(board, isBattle);
        info.Score = isPerfect ? GamePlays.Setup.GetStarScore(3) + 1 : (int)board.SecuredScore;
        info.TargetCleared = isPerfect || board.RestTargetCount == 0;
        info.TowerCleared = isPerfect || (board.LevelGoal?.RestTowerCount ?? 0) == 0;
        // A guild adventure needs the real number of destroyed towers.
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

    /// <summary>Creates the report of a game that the player has left.</summary>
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
