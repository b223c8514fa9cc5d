using System.Net;
using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>The scenes of the game. Each has a gate, which closes before the next scene is loaded.</summary>
public static class GameScenes
{
    // Below all windows, so that messages can be shown in front of the picture.
    const int ScenarioOrder = 58;

    // In front of all windows, because quests are often completed by the win that a window is showing.
    const int QuestNoticeOrder = 88;

    /// <param name="loginServer">Returns the address of the login server.</param>
    public static void AddTo(Theatre theatre, Func<IPEndPoint> loginServer)
    {
        theatre.Scenes.Add(AppSubSystem.BeginScene, () => BootScene.Show(loginServer()));
        theatre.Scenes.Add(AppSubSystem.MainScene, static () =>
        {
            if (!Rexes.ApplicationStarted.Value) StartWithoutBoot();
            Make<Gui_MainUIBehavior>();
            AddFrame();
        });
        theatre.Scenes.Add(AppSubSystem.GameScene, static () =>
        {
            Make<BattleScene>();
            AddFrame();
        });
    }

    // A developer has opened the main screen directly. Logs in the first player of the developers' server on this machine.
    static void StartWithoutBoot()
    {
        QuorlStartup.Initialize(Theatre.Current);
        // The login server hasn't been asked for other resources.
        Rexes.ApplicationStarted.Value = Rexes.Login_NonResMode.Value = true;
        Rexes.InitializeLocalData.Invoke();
        Rexes.GameDebugLogin.Invoke((int)PlayerConfig.Default!.PlayerIdBegin);
    }

    // Adds everything that is in front of every screen.
    static void AddFrame()
    {
        Make<SignalWeakComponent>();
        Make<LoadingLockComponent>();
        Page("Scenario", ScenarioOrder, Make<ScenarioPanel>());
        Page("QuestNotices", QuestNoticeOrder, Make<QuestNoticeTips>());
        Make<HighlightCircleComponent>();
        Make<BlackFadeScreen>();
        Make<DoorComponent>();
        Make<CommonDialogComponent>();
    }
}
