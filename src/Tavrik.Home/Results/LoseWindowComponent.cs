using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// Shows why a game was lost. After a battle, the player returns home with a button; after other games, this happens
/// automatically, or earlier with any press. Before a game is lost, an advertisement can give the player more steps.
/// </summary>
public sealed partial class LoseWindowComponent() : AnswerWindow<LoseVo>(WindowLayers.Normal), ILoseWindow
{
    const string Ad = "ViewAdRespawn";
    const float ReadingTime = 4;

    // A press that comes sooner was meant for the board.
    const float SurpriseTime = 0.8f;

    IGameSettlementHandler _settlement = GameSettlementHandler.Empty;
    Action? _goOn;
    long _surprisedUntil, _readAt;

    public QuorlBoard Board => Get<QuorlBoard>() ?? throw new InvalidOperationException("There is no game to lose.");
    public bool GiveUp { get; private set; }

    public void AskForResend() => Handle(new OkDialogVo
    {
        Message = ClientText.AskForResending, OnOk = () => QueuedAction.Do(() => _settlement.HandleLoseRequest(this)),
    });

    public void Finish(Action goOn)
    {
        if (GamePlays.IsAnyBattle) return;
        _goOn = goOn;
        GoOnWhenRead();
    }

    void GoOnWhenRead()
    {
        if (_goOn is not { } goOn || Theatre.StepCount < _readAt) return;
        _goOn = null;
        Answer(_ => goOn);
    }

    protected override void OnUpdate()
    {
        if (Theatre.Pointer.WasPressed && Theatre.StepCount >= _surprisedUntil) _readAt = 0;
        GoOnWhenRead();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.HandleAdRespawn.AddActionListener(HandleAdRespawn);
    }

    protected override void Ask(LoseVo vo)
    {
        // A game that is already won can't be given up. It continues and ends automatically.
        if (vo.Cancelled && Board.IsWon || !Board.End())
        {
            Answer(static _ => null);
            return;
        }
        GiveUp = vo.Cancelled;
        _settlement = GameSettlementHandler.GetSettlement(GamePlays.Setup.GameMode);
        ShowReason();
        _settlement.SetupLoseRequest(this);
        _settlement.HandleLoseRequest(this);
    }

    protected override Action GetUnanswered(LoseVo vo) => ReturnHome.Start;

    internal void ShowReason()
    {
        EnsureBuilt();
        _backButton.Active = GamePlays.IsAnyBattle;
        // There are steps left if the time was up or the player has left the game.
        _title.Text = Board.StepRest > 0 ? ClientText.Game_LostEarly : ClientText.Game_Lost;
        _reasonText.Text = Board.LevelGoal switch
        {
            { IsLevelCleared: false } => GamePlays.IsAnyBattle ? ClientText.LevelFailedReason_Tower : ClientText.LevelFailedReason_Target,
            { } goal when !goal.CheckScoreWin() => ClientText.LevelFailedReason_Score,
            _ => "",
        };
        ShowGoals();
        if (GamePlays.IsAnyBattle)
        {
            // A battle can time out while the teacher is speaking, for example if the machine was asleep.
            Get<WindowManagerComponent>()?.CloseWindow<GuideDialog>();
            PopUp(forceClearOthers: true);
        }
        // Players who have left the game know why they have lost.
        else if (!GiveUp)
        {
            _surprisedUntil = StepIn(SurpriseTime);
            _readAt = StepIn(ReadingTime);
            PopUpTips(Valigns.Middle);
        }

        long StepIn(float seconds) => Theatre.StepCount + (long)(seconds / Theatre.StepTime);
    }

    void HandleAdRespawn(Action<bool> callBack)
    {
        if (!OpSettings.AdsEnabled || AdsConfig.Default?.RespawnEnabled != true)
        {
            QueuedAction.Do(() => callBack(false));
            return;
        }
        AdsManager.LoadRewardAd(Ad);
        Handle(new YesNoDialogVo
        {
            Message = ClientText.AskAdRespawn, Ads = true, OnNo = () => callBack(false),
            OnYes = () => AdsManager.ShowRewardAd(Ad, null, state => callBack(state == AdState.AdComplete)),
        });
    }
}
