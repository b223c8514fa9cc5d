using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The scene "GameBegin", with which the game begins, and begins anew.</summary>
static class BootScene
{
    /// <param name="loginServer">Where players log in; null for the server of this build.</param>
    internal static void Show(ServerEndPoint? loginServer)
    {
        Make<QuorlStartup>();
        if (Theatre.Current.Find<QuorlGr>() == null)
        {
            var publisher = new SceneObject("Publisher") { OutlivesScenes = true };
            publisher.Add<QuorlGr>();
            publisher.Add<QuorlGrEvent>();
            publisher.Add<QuorlTapDB>();
        }
        Make<DoorComponent>();
        Make<GameLoadingComponent>();
        Make<SimpleLoginComponent>();
        Make<FaceBookLoginComponent>();
        Make<MobLoginComponent>();
        Make<PasswordLoginRegisterComponent>();
        Make<CountDownComponent>();
        Make<CommonDialogComponent>();
        Make<WindowManagerComponent>().Add(Make<OkDialog>(), Make<YesNoDialog>());
        new SceneObject("Loading").Add(new QuorlLoading
        {
            OverrideLoginAddress = loginServer != null, LoginAddress = loginServer?.IP, LoginPort = loginServer?.Port ?? 0,
        });
    }
}
