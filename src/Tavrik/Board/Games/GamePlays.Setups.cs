namespace Tavrik.Game;

// There is a method for each game mode. A screen calls it and then opens the board.
partial class GamePlays
{
    /// <param name="isReported">Whether the servers know of the game, so that its result counts.</param>
    public static void SetupLevel(string levelKey, LevelHeroMode heroMode, int levelNumber, bool isReported = true)
    {
        SetupLevel(new GameSetupLevel(levelKey, heroMode, levelNumber) { IsReported = isReported });
        (_lastEnterLevel.Value, Rexes.LevelController.Value) = (levelKey, levelKey);
    }

    /// <summary>
    /// Sets up a game that is started directly instead of from a screen. The level's script starts again, so that the
    /// same game can be repeated.
    /// </summary>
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

    /// <summary>Sets up the replay of a level. Its script runs, too, because it may change the board.</summary>
    public static void SetupReplay(PlayerReplayItem item)
    {
        var setup = new GameSetupReplay(item);
        SetupLevel(setup);
        if (setup.GetLevelBasicInfo()?.LevelType == LevelTypes.Main) Rexes.LevelController.Value = setup.PlayingLevelKey;
    }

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

    /// <summary>
    /// Sets up the defence editor with a random level of the player's rank, because the player can have a defence on each
    /// of them. If there is one, the editor continues with it.
    /// </summary>
    public static void SetupDefenseSetup()
    {
        var player = TavrikClientGlobal.DataCache;
        var level = BattleConfig.Default?.GetRandomLevel(player.Data?.BattleRank ?? 0, RandomHelper.Unseeded);
        if (player.Defenses.Find(defense => defense.Level == level) is { } saved) SetupDefenseSetup(saved);
        else SetupDefenseSetup(level, 0);
    }

    public static void SetupDefenseSetup(string? levelKey, int towerCount) =>
        SetupDefenseSetup(new PlayerDefenseInfo { Level = levelKey!, TowerCount = towerCount });

    static void SetupDefenseSetup(PlayerDefenseInfo defense)
    {
        var setup = new GameSetupDefenseSetup(defense);
        // Uses the deck that defends now, which may have changed since the defence was saved.
        setup.SetDefenseCardDeck(TavrikClientGlobal.DataCache.Data?.SelectedDefendCardDeck);
        SetupLevel(setup);
    }
}
