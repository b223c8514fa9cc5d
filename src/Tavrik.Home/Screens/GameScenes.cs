using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The scenes between which a player moves, each with the gate that closes before the next.</summary>
public static class GameScenes
{
    /// <param name="loginServer">Where players log in; null for the server of this build.</param>
    public static void AddTo(Theatre theatre, Func<ServerEndPoint?> loginServer)
    {
        theatre.Scenes.Add(AppSubSystem.BeginScene, () => BootScene.Show(loginServer()));
        theatre.Scenes.Add(AppSubSystem.MainScene, static () =>
        {
            Make<LevelChoice>();
            AddFrame(Make<WindowManagerComponent>().Add(
                Make<OkDialog>(), Make<YesNoDialog>(), Make<SettingComponent>(), Make<UserNameInput>()));
        });
        theatre.Scenes.Add(AppSubSystem.GameScene, static () =>
        {
            Make<BattleScene>();
            Theatre.Current.Find<PlainPanels>()!.Won = LevelChoice.Win;
            AddFrame(Theatre.Current.Find<WindowManagerComponent>()!);
        });
    }

    // What lies over every screen.
    static void AddFrame(WindowManagerComponent windows)
    {
        windows.Add(Make<ReconnectDialog>());
        Make<SignalWeakComponent>();
        Make<LoadingLockComponent>();
        Make<BlackFadeScreen>();
        Make<DoorComponent>();
    }
}
