using System.Net;
using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>The scene "GameBegin", in which the game starts and restarts.</summary>
static class BootScene
{
    // In front of the gate and the loading screen.
    const int WindowOrder = 98;

    internal static void Show(IPEndPoint loginServer)
    {
        Make<QuorlStartup>();
        if (Theatre.Current.Find<QuorlGr>() == null)
        {
            var publisher = new SceneObject("Publisher") { OutlivesScenes = true };
            publisher.Add<QuorlGr>();
            publisher.Add<QuorlGrEvent>();
            publisher.Add<QuorlTapDB>();
        }
        if (DeveloperMode.IsOn)
            new SceneObject("Monitor").Add(new MonitorComponent { LogVuzEnabled = DeveloperMode.SendsStateToMonitor });
        Make<DoorComponent>();
        Make<GameLoadingComponent>();
        Make<SimpleLoginComponent>();
        Make<FaceBookLoginComponent>();
        Make<MobLoginComponent>();
        Make<PasswordLoginRegisterComponent>();
        Make<CountDownComponent>();
        Make<CommonDialogComponent>();
        MakeWindows();
        new SceneObject("Loading").Add(new QuorlLoading
        {
            OverrideLoginAddress = true, LoginAddress = loginServer.Address.ToString(), LoginPort = loginServer.Port,
        });
    }

    /// <summary>
    /// Creates the windows that can open during the start. After their first login, players are asked for their name here.
    /// </summary>
    internal static void MakeWindows() => Make<WindowManagerComponent>().Set(static windows => windows.Order = WindowOrder)
        .Add(Make<OkDialog>(), Make<YesNoDialog>(), Make<UserNameInput>(), Make<ReconnectDialog>());
}
