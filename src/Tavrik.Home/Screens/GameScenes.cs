using System.Net;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The scenes between which a player moves, each with the gate that closes before the next.</summary>
public static class GameScenes
{
    // Below all windows, so that somebody can speak about it.
    const int ScenarioOrder = 58;

    /// <param name="loginServer">Gives the address where players log in.</param>
    public static void AddTo(Theatre theatre, Func<IPEndPoint> loginServer)
    {
        theatre.Scenes.Add(AppSubSystem.BeginScene, () => BootScene.Show(loginServer()));
        theatre.Scenes.Add(AppSubSystem.MainScene, static () =>
        {
            var main = Make<Gui_MainUIBehavior>();
            AddFrame(main.Windows);
        });
        theatre.Scenes.Add(AppSubSystem.GameScene, static () =>
        {
            Make<BattleScene>();
            AddFrame(Theatre.Current.Find<WindowManagerComponent>()!);
        });
    }

    // What lies over every screen.
    static void AddFrame(WindowManagerComponent windows)
    {
        windows.Add(Make<ReconnectDialog>());
        Make<SignalWeakComponent>();
        Make<LoadingLockComponent>();
        Page("Scenario", ScenarioOrder, Make<ScenarioPanel>());
        Page("QuestNotices", ScenarioOrder, Make<QuestNoticeTips>().At(8, 128));
        Make<HighlightCircleComponent>();
        Make<BlackFadeScreen>();
        Make<DoorComponent>();
    }
}
