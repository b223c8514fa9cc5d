using static Stage.Widgets;

namespace Tavrik;

/// <summary>Plain windows for a game's dialogs that have no window of their own yet.</summary>
public sealed class PlainPanels : VuzBehaviour, IVuzHandler<WinVo>, IVuzHandler<LoseVo>
{
    const string Win = "Effects/RibbonWin", Lose = "Effects/RibbonLose";

    WindowManagerComponent Manager => Get<WindowManagerComponent>()!;
    /// <summary>
    /// Gets the stars of a won game and returns the action of the "next" button; without it there are only "again" and "leave".
    /// </summary>
    public Func<int, Action?>? Won { get; set; }

    static QuorlBoard? Game => VuzMapper.Global.Get<QuorlBoard>();

    void IVuzHandler<WinVo>.Handle(WinVo value)
    {
        Rexes.PlaySound.Invoke("Game_Win_Level");
        if (Won?.Invoke(GamePlays.Setup.GetStarByScore((int)(Game?.TotalScore ?? 0))) is { } next)
            Open(Win, ClientText.Game_Won, Make<ScoreStars>(),
                (ClientText.ButtonText_Next, Skin.Button, next), Again(Skin.Quiet), Leave);
        else Open(Win, ClientText.Game_Won, Make<ScoreStars>(), Again(Skin.Button), Leave);
    }

    void IVuzHandler<LoseVo>.Handle(LoseVo value) =>
        Open(Lose, ClientText.Game_Lost, Make<MissingGoals>(), Again(Skin.Button), Leave);

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<WinVo>(this);
        ProvideHandler<LoseVo>(this);
        Listeners += Rexes.HandleAdRespawn.AddActionListener(AskForRespawn);
    }

    /// <summary>Offers more steps after a lost game.</summary>
    void AskForRespawn(Action<bool> answer)
    {
        if (Theatre.IsWatched)
            Open(Lose, ClientText.Game_Lost, Label(ClientText.Game_MoreSteps, 26, width: 300),
                (ClientText.Game_Continue, Skin.Button, () => answer(true)), (ClientText.Game_Leave, Skin.Quiet, () => answer(false)));
        else answer(false);
    }

    static (string, Skin, Action?) Again(Skin skin) => (ClientText.Game_Again, skin, () => Game?.Restart());
    static (string, Skin, Action?) Leave => (ClientText.Game_Leave, Skin.Quiet, () => Rexes.CloseDoorToMainScene.Invoke(PageId.Home));

    void Open(string ribbon, string title, INode content, params (string, Skin, Action?)[] buttons)
    {
        var panel = new SceneObject("Panel").Add(new PlainPanel(ribbon, title, content, buttons));
        Manager.Add(panel);
        panel.PopUp();
    }
}
