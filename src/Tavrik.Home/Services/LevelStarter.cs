using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>
/// Starts levels, adventures, revenges and recordings, no matter on which screen the player chooses them. The player
/// pays, the server agrees, and the gate closes. From the payment until this has failed or the next scene has opened,
/// nothing else can be started here.
/// </summary>
static class LevelStarter
{
    // Gives the window with the previous question time to disappear.
    const float QuestionPause = 0.3f;

    const string Activity = "activity";

    static readonly ResettableValue<bool> _isStarting = new();

    /// <summary>Whether a game is about to start, so that nothing else can be started.</summary>
    public static bool IsStarting => _isStarting.Value;

    /// <summary>Starts a level. If it is the latest one of the main line, the player's ship sails there.</summary>
    public static void StartLevel(string level)
    {
        var number = (VuzMapper.Global.Get<IDataService>()?.GetMainLevelIndex(level) ?? -1) + 1;
        StartLevel(level, LevelHeroMode.Normal, number, then: () =>
        {
            if (DataCache.GetLastMainLevel()?.Level == level) SailTo(level);
        });
    }

    /// <summary>Starts a level. If it has a condition, first shows the condition and the player's progress.</summary>
    public static void StartOrShowCondition(string level)
    {
        if (DataStorage.GetObject<LevelConditionInfo>(level) is not { HasCondition: true } condition) StartLevel(level);
        else
            VuzMapper.Global.Handle(new MainLevelConditionDialogVo
            {
                Condition = condition, IsClaimed = DataCache.IsLevelCleared(level), OnOk = () => StartLevel(level),
            });
    }

    /// <summary>Starts the level of a quest. If a condition of the quest isn't met, tells the player instead.</summary>
    public static void StartQuestLevel(string quest)
    {
        if (DataCache.GetQuest(quest) is not { } item || item.GetQuestObject() is not { } info || info.GetBindingSideLevelObject() == null
            || !QuestHelper.CheckCondition(item, showMessage: true)) return;
        StartLevel(info.BindingSideLevel, info.HeroMode, number: 0);
    }

    /// <summary>Starts any level for free. The servers don't know of the game, so the player can't win anything.</summary>
    public static void StartCustomLevel(string level) =>
        Start(() => Enter(() => GamePlays.SetupLevel(level, LevelHeroMode.Normal, levelNumber: 0, isReported: false)));

    /// <summary>Starts an adventure. The player has already agreed to the price.</summary>
    public static void StartSoloAdventure(int index, PlayerSoloAdventureItem adventure) => Start(() =>
        GameStart.Send(NameOf(index, adventure),
            () => Sender.SendStartSoloAdventure(new() { Index = index, ConsumeDiamond = LacksVitality }),
            _ => Enter(() => GamePlays.SetupSoloAdventure(index, adventure), "StartSoloAdventure"), Fail));

    /// <summary>Starts the black-iron activity on a level that the server chooses. The player has already agreed to the price.</summary>
    public static void StartBlackIronActivity() => Start(static () =>
        GameStart.Send(Activity, static () => Sender.SendStartBlackIronActivity(new() { ConsumeDiamond = LacksVitality }),
            static answer => Enter(() => GamePlays.SetupBlackIronActivity(answer?.LevelKey ?? DataCache.Data!.CurrentLevel),
                "StartBlackIronActivity"), Fail));

    /// <summary>Returns the price of an adventure in vitality, or 0 if the player has paid for it but couldn't enter it yet.</summary>
    public static int GetSoloAdventurePrice(int index, PlayerSoloAdventureItem adventure) => GetPrice(NameOf(index, adventure));

    /// <summary>Returns the price of the black-iron activity in vitality, or 0 if the player has already paid for it.</summary>
    public static int GetBlackIronPrice() => GetPrice(Activity);

    /// <summary>Asks the servers how others have won a level, and shows one of their games.</summary>
    /// <param name="choose">Returns the game to watch, or null if there is none.</param>
    public static void Watch(string level, Func<PlayerReplayData?, PlayerReplayItem?> choose) => Start(() =>
        Sender.SendGetReplay(new() { LevelKey = level }).OnResult(result =>
        {
            if (choose(result.Replay) is { } replay)
            {
                Enter(() => GamePlays.SetupReplay(replay));
                return;
            }
            _isStarting.Value = false;
            VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.LevelNotRecorded });
        }).OnError(error => Fail(error, "Get replay data Error, current Level: " + level)));

    /// <summary>Plays the recording of a past battle, unless its level has changed since then.</summary>
    public static void Watch(BattleNotifyItem battle)
    {
        if (battle.Replay?.Record is { } record
            && LevelInfoManager.Global.GetInfo(record.Level)?.GetChallengeLevelVersion() == record.Version)
            Start(() => Enter(() => GamePlays.SetupBattleNotify(battle)));
        else VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.ReplayNotExist });
    }

    /// <summary>
    /// Opens the board of a player who has won against the player's defence. The battle is only paid for when it starts there.
    /// </summary>
    /// <param name="index">The position of the attack in the complete list of battles.</param>
    public static void StartRevenge(BattleNotifyItem attack, int index) => Start(() => ConfirmIfHotpotSlotsAreFull(() =>
        Sender.SendRefreshRevenge(new() { NotifyItemIndex = index, PlayerId = attack.Replay.PlayerId, Level = attack.Level })
            .OnResult(static _ => Enter(static () => GamePlays.SetupChallengeBattle(DataCache.Data!.CurrentBattleMatch), "RefreshRevenge"))
            .OnError(Fail)));

    /// <summary>Opens the board with the defence that the guild is attacking. The player can start their turn there.</summary>
    public static void OpenAssessment(GuildAdventureInfo adventure) => Start(() => Enter(() => GamePlays.SetupGuildAdventure(adventure)));

    /// <summary>Opens the board of a treasure island that belongs to someone else. The player can start the battle there.</summary>
    public static void OpenAssessment(ResourceIslandBattleData island) => Start(() => Enter(() => GamePlays.SetupResourceIsland(island)));

    /// <summary>Called when the next scene has opened. From now on, another game can start.</summary>
    public static void OnSceneEntered() => _isStarting.Value = false;

    static string NameOf(int index, PlayerSoloAdventureItem adventure) => $"adventure {index} {adventure.Level}";
    static int GetPrice(string game) => GameStart.IsPaid(game) ? 0 : DataCache.GetBattleVitiality();
    static bool LacksVitality => DataCache.Data?.Vitality < DataCache.GetBattleVitiality();

    static void StartLevel(string level, LevelHeroMode heroMode, int number, Action? then = null)
    {
        if (_isStarting.Value) return;
        if (GameStart.IsPaid(level)) Start(() => Request(level, heroMode, number, useDiamond: false, then));
        else
            Pay.Vitality(DataCache.GetLevelVitality(level), useDiamond =>
                Start(() => ConfirmIfHotpotSlotsAreFull(() => Request(level, heroMode, number, useDiamond, then))));
    }

    static void Request(string level, LevelHeroMode heroMode, int number, bool useDiamond, Action? then = null) =>
        GameStart.Send(level, () => Sender.SendStartLevel(new() { LevelKey = level, ConsumeDiamond = useDiamond }), _ =>
        {
            Enter(() => GamePlays.SetupLevel(level, heroMode, number));
            then?.Invoke();
        }, error => Fail(error, "Game start Error, current Level: " + level));

    static void Start(Action request)
    {
        if (_isStarting.Value) return;
        _isStarting.Value = true;
        ScreenChannel.WhenIdle(request);
    }

    /// <summary>The question before a battle while the shelf is full. It names the cheapest way to get room for another hotpot.</summary>
    public static string FullShelfQuestion =>
        DataCache.GetFinishedHotpotCount() > 0 ? ClientText.StartBattleHotpotDone
            : DataCache.GetIdleCookingSlotCount() > 0 ? ClientText.StartBattleFreeStove : ClientText.StartBattleNoHotpot;

    /// <summary>Asks the player whether to start the game if there is no room for another hotpot.</summary>
    static void ConfirmIfHotpotSlotsAreFull(Action goOn)
    {
        if (!DataCache.IsHotpotSlotFull() || VuzMapper.Global.Get<WindowManagerComponent>() is not { } windows) goOn();
        else
            windows.After(QuestionPause, () => windows.Handle(new YesNoDialogVo
            {
                Message = FullShelfQuestion, OnYes = () => ScreenChannel.WhenIdle(goOn),
                OnNo = static () => _isStarting.Value = false,
            }));
    }

    static void Enter(Action setUp, string? statistic = null)
    {
        try
        {
            setUp();
        }
        catch
        {
            _isStarting.Value = false;
            throw;
        }
        if (statistic != null) Rexes.AddStat.Invoke(statistic, null);
        Rexes.ClosePopupWindows.Invoke();
        Rexes.SubPageShowing.Value = false;
        Rexes.CloseDoorToGameScene.Invoke();
    }

    static void Fail(ErrorResult error) => Fail(error, "Game start Error");

    static void Fail(ErrorResult error, string problem)
    {
        _isStarting.Value = false;
        // The player only sees the text of the status code.
        Logs.LogWarning($"{problem}, {error.StatusCode} {error.Message}");
        VuzMapper.Global.Handle(new ErrorResultVo { Message = error.Message, StatusCode = error.StatusCode, CallBack = LeaveBoard });
    }

    // If the next game can't start, there is nothing left to do on the board of the last one.
    static void LeaveBoard()
    {
        if (Theatre.Current.Scenes.Current == AppSubSystem.GameScene) Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
    }

    static void SailTo(string level)
    {
        if (DataCache.Data is not { } data) return;
        data.ShipPosition = new() { Type = ShipPositionTypes.MainLineLevel, Key = level };
        Sender.SendUpdateShipPosition(new() { Type = data.ShipPosition.Type, Key = level });
        Rexes.ShipPositionUpdated.Invoke();
    }
}
