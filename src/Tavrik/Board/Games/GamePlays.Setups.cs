namespace Tavrik.Game;

// One method for each game mode. A screen calls it, then opens the board.
partial class GamePlays
{
    public static void SetupLevel(string levelKey, LevelHeroMode heroMode, int levelNumber)
    {
        SetupLevel(new GameSetupLevel(levelKey, heroMode, levelNumber));
        (_lastEnterLevel.Value, Rexes.LevelController.Value) = (levelKey, levelKey);
    }

    /// <summary>A game by itself. Its level's script begins anew, so that the game can be repeated.</summary>
    public static void SetupTrial(QuorlGameSetup setup)
    {
        UnsetLevel();
        SetupLevel(setup);
        if (setup.GetLevelBasicInfo() != null) Rexes.LevelController.Value = setup.PlayingLevelKey;
    }

    public static void SetupChallengeBattle(BattleMatchInfo match)
    {
        SetupLevel(new GameSetupChallenge(match));
        _lastEnterLevel.Value = null;
    }

    public static void SetupReplay(PlayerReplayItem item) => SetupLevel(new GameSetupReplay(item));
    public static void SetupBattleNotify(BattleNotifyItem notify) => SetupLevel(new GameSetupBattleNotify(notify));

    public static void SetupResourceIsland(ResourceIslandBattleData data)
    {
        SetupLevel(new GameSetupResourceIsland(data));
        _lastEnterLevel.Value = null;
    }

    public static void SetupBlackIronActivity(string levelKey) => SetupAdventure(new GameSetupBlackIronActivity(levelKey), levelKey);

    public static void SetupSoloAdventure(int index, PlayerSoloAdventureItem adventure) =>
        SetupAdventure(new GameSetupSoloAdventure(index, adventure), adventure.Level);

    public static void SetupGuildAdventure(GuildAdventureInfo info) => SetupAdventure(new GameSetupGuildAdventure(info), info.Level);

    static void SetupAdventure(QuorlGameSetup setup, string levelKey)
    {
        SetupLevel(setup);
        (_lastEnterLevel.Value, Rexes.LevelController.Value) = (null, levelKey);
    }

    /// <summary>Edits a defence on any level that fits the player's rank.</summary>
    public static void SetupDefenseSetup() =>
        SetupDefenseSetup(BattleConfig.Default?.GetRandomLevel(TavrikClientGlobal.DataCache.Data?.BattleRank ?? 0, RandomHelper.Unseeded),
            0);

    public static void SetupDefenseSetup(string? levelKey, int towerCount) => SetupLevel(new GameSetupDefenseSetup(new()
    {
        Level = levelKey!,
        TowerCount = towerCount,
        Towers = [],
        Pets = [.. TavrikClientGlobal.DataCache.GetAttackPets()],
    }));
}
