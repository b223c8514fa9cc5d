using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// Settles a lost game. After a battle, the window shows why it was lost, and the player returns home with its button.
/// Other games end on the board, so the window stays closed. Before a game is lost, an advertisement can give the player
/// more steps.
/// </summary>
public sealed partial class LoseWindowComponent() : AnswerWindow<LoseVo>(WindowLayers.Normal), ILoseWindow
{
    const string Ad = "ViewAdRespawn";

    // The reason has already been on the board for 1.5 s when the game is settled.
    const float ReadingTime = 2.5f;

    IGameSettlementHandler _settlement = GameSettlementHandler.Empty;

    public QuorlBoard Board => Get<QuorlBoard>() ?? throw new InvalidOperationException("There is no game to lose.");
    public bool GiveUp { get; private set; }

    public void AskForResend() => Handle(new OkDialogVo
    {
        Message = ClientText.AskForResending, OnOk = () => QueuedAction.Do(() => _settlement.HandleLoseRequest(this)),
    });

    public void Finish(Action goOn)
    {
        if (GamePlays.IsAnyBattle) return;
        if (GiveUp || !Theatre.IsWatched) Answer(_ => goOn);
        else LetPlayerRead(() => Answer(_ => goOn));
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
        if (GamePlays.IsAnyBattle) ShowReason();
        _settlement.SetupLoseRequest(this);
        _settlement.HandleLoseRequest(this);
    }

    protected override Action GetUnanswered(LoseVo vo) => ReturnHome.Start;

    internal void ShowReason()
    {
        EnsureBuilt();
        // There are steps left if the time was up or the player has left the game.
        _title.Text = Board.StepRest > 0 ? ClientText.Game_LostEarly : ClientText.Game_Lost;
        _reasonText.Text = Board.GetLossReason();
        ShowGoals();
        // A battle can time out while the teacher is speaking, for example if the machine was asleep.
        Get<WindowManagerComponent>()?.CloseWindow<GuideDialog>();
        PopUp(forceClearOthers: true);
    }

    /// <summary>Leaves the player time to read on the board why the level is lost. A press anywhere ends it.</summary>
    void LetPlayerRead(Action goOn)
    {
        var cover = PageCover();
        cover.Object.Add<Control>().Clicked += GoOn;
        cover.After(ReadingTime, GoOn);
        Object.Parent!.With(cover);

        void GoOn()
        {
            cover.Object.Destroy();
            goOn();
        }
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
