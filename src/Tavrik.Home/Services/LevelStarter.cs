using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>
/// The one road into a game, from islands, lists, windows and activities alike: the player pays, the server agrees, the door closes. From
/// the payment on nothing else can start, until this has failed or the next scene has come.
/// </summary>
static class LevelStarter
{
    // The window that asked before is gone by then.
    const float QuestionPause = 0.3f;

    static readonly ProcessValue<bool> _isStarting = new();

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;
    static ProtocolSender Sender => TavrikClientGlobal.Sender;

    /// <summary>Starts a level of the main line. The ship sails to the newest one.</summary>
    public static void StartLevel(string level)
    {
        var number = (VuzMapper.Global.Get<IDataService>()?.GetMainLevelIndex(level) ?? -1) + 1;
        StartLevel(level, LevelHeroMode.Normal, number, then: () =>
        {
            if (Cache.GetLastMainLevel()?.Level == level) SailTo(level);
        });
    }

    /// <summary>Starts a level that may ask for something first: then the player sees what, and how far he is.</summary>
    public static void StartOrTellCondition(string level)
    {
        if (DataStorage.GetObject<LevelConditionInfo>(level) is not { HasCondition: true } condition) StartLevel(level);
        else
            VuzMapper.Global.Handle(new MainLevelConditionDialogVo
            {
                Condition = condition, IsClaimed = Cache.IsLevelCleared(level), OnOk = () => StartLevel(level),
            });
    }

    /// <summary>Starts the level of a quest, once the player has reached what that asks for beforehand.</summary>
    public static void StartQuestLevel(string quest)
    {
        if (Cache.GetQuest(quest) is not { } item || item.GetQuestObject() is not { } info || info.GetBindingSideLevelObject() == null
            || !QuestHelper.CheckCondition(item, showMessage: true)) return;
        StartLevel(info.BindingSideLevel, info.HeroMode, number: 0);
    }

    /// <summary>Starts an adventure that the player has agreed to pay for.</summary>
    public static void StartSoloAdventure(int index, PlayerSoloAdventureItem adventure) => Start(() =>
        Sender.SendStartSoloAdventure(new() { Index = index, ConsumeDiamond = LacksVitality })
            .OnResult(_ => Enter(() => GamePlays.SetupSoloAdventure(index, adventure), "StartSoloAdventure")).OnError(Fail));

    /// <summary>Starts the black-iron kitchen, once the player has agreed to pay. The server chooses the level.</summary>
    public static void StartBlackIronActivity() => Start(static () =>
        Sender.SendStartBlackIronActivity(new() { ConsumeDiamond = LacksVitality })
            .OnResult(static result => Enter(() => GamePlays.SetupBlackIronActivity(result.LevelKey), "StartBlackIronActivity"))
            .OnError(Fail));

    /// <summary>Shows a recorded game.</summary>
    public static void Watch(PlayerReplayItem replay) => Start(() => Enter(() => GamePlays.SetupReplay(replay)));

    /// <summary>Shows a past battle, unless its level has changed since.</summary>
    public static void Watch(BattleNotifyItem battle)
    {
        if (battle.Replay?.Record is { } record
            && LevelInfoManager.Global.GetInfo(record.Level)?.GetChallengeLevelVersion() == record.Version)
            Start(() => Enter(() => GamePlays.SetupBattleNotify(battle)));
        else VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.ReplayNotExist });
    }

    /// <summary>Visits somebody who has got through the player's defence. What the battle costs is paid at his board.</summary>
    /// <param name="index">The attack's place among all battles.</param>
    public static void StartRevenge(BattleNotifyItem attack, int index) => Start(() => AskForRoom(() =>
        Sender.SendRefreshRevenge(new() { NotifyItemIndex = index, PlayerId = attack.Replay.PlayerId, Level = attack.Level })
            .OnResult(static _ => Enter(static () => GamePlays.SetupChallengeBattle(Cache.Data!.CurrentBattleMatch), "RefreshRevenge"))
            .OnError(Fail)));

    /// <summary>Looks at the defence that the guild tears down. The player's turn begins there.</summary>
    public static void LookAt(GuildAdventureInfo adventure) => Start(() => Enter(() => GamePlays.SetupGuildAdventure(adventure)));

    /// <summary>Looks at a treasure island that somebody else holds. The battle begins there.</summary>
    public static void LookAt(ResourceIslandBattleData island) => Start(() => Enter(() => GamePlays.SetupResourceIsland(island)));

    /// <summary>The next scene has come: there another game may start.</summary>
    public static void OnSceneEntered() => _isStarting.Value = false;

    static bool LacksVitality => Cache.Data?.Vitality < Cache.GetBattleVitiality();

    static void StartLevel(string level, LevelHeroMode heroMode, int number, Action? then = null)
    {
        if (_isStarting.Value) return;
        VuzMapper.Global.Get<IEconomyService>()!.TestVitalityOrDiamond(Cache.GetLevelVitality(level), state =>
        {
            if (state == ConsumeState.Cancel) return;
            var request = new StartLevel { LevelKey = level, ConsumeDiamond = state == ConsumeState.UseDiamond };
            Start(() => AskForRoom(() => Sender.SendStartLevel(request).OnResult(_ =>
            {
                Enter(() => GamePlays.SetupLevel(level, heroMode, number));
                then?.Invoke();
            }).OnError(Fail)));
        });
    }

    static void Start(Action request)
    {
        if (_isStarting.Value) return;
        _isStarting.Value = true;
        ScreenChannel.WhenIdle(request);
    }

    /// <summary>A game may bring a hotpot, and there may be no place for it.</summary>
    static void AskForRoom(Action goOn)
    {
        if (!Cache.IsHotpotSlotFull() || VuzMapper.Global.Get<WindowManagerComponent>() is not { } windows) goOn();
        else
            windows.After(QuestionPause, () => windows.Handle(new YesNoDialogVo
            {
                Message = ClientText.StartBattleNoHotpot, OnYes = () => ScreenChannel.WhenIdle(goOn),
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

    static void Fail(ErrorResult error)
    {
        _isStarting.Value = false;
        VuzMapper.Global.Handle(new ErrorResultVo { Message = error.Message, StatusCode = error.StatusCode, CallBack = LeaveBoard });
    }

    // Who can't play again after a game has nothing left to do at the board.
    static void LeaveBoard()
    {
        if (Theatre.Current.Scenes.Current == AppSubSystem.GameScene) Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
    }

    static void SailTo(string level)
    {
        if (Cache.Data is not { } data) return;
        data.ShipPosition = new() { Type = ShipPositionTypes.MainLineLevel, Key = level };
        Sender.SendUpdateShipPosition(new() { Type = data.ShipPosition.Type, Key = level });
        Rexes.ShipPositionUpdated.Invoke();
    }
}
