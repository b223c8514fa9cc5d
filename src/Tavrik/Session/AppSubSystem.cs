using Halvex.Extensions.Engine;
using Tavrik.Helpers;

namespace Tavrik.SubSystems;

/// <summary>Does everything that doesn't belong to a screen: changes scenes, shows and reports errors, and ends the program.</summary>
public sealed partial class AppSubSystem : VuzModule, IVuzHandler<ErrorResultVo>, IVuzHandler<ErrorResult>
{
    public const string BeginScene = "GameBegin";
    public const string GameScene = "Tavrik";
    public const string MainScene = "MainUI";

    bool _appQuitInvoked;

    protected override void OnStart()
    {
        TavrikClientGlobal.DataCache.SetVuz(VuzTree.Global);
        Provide(TavrikClientGlobal.Sender);
        Provide(TavrikClientGlobal.DataCache);
        ProvideHandler<ErrorResultVo>(this);
        ProvideHandler<ErrorResult>(this);
        Rexes.HandleApplicationQuit.AddActionListener(HandleApplicationQuit);
        Rexes.OnApplicationQuit.AddActionListener(OnApplicationQuit);
        Rexes.OnApplicationFocus.AddActionListener(OnApplicationFocus);
        Rexes.SceneEntered.AddActionListener(() => Rexes.GameData.SetValueQueued(TavrikClientGlobal.DataCache.Data));
        Rexes.LoadScene.AddActionListener(LoadScene);
        EngineVuzApplication.UpdateAction.AddActionListener(SendReport);
        QueuedAction.Do(ListenToErrors);
    }

    static void LoadScene(string scene)
    {
        VuzTree.Global.RemoveListenersByTag("view");
        Theatre.Current.Scenes.Load(scene);
    }

    public void Handle(ErrorResultVo value) => ShowError(value.StatusCode, value.CallBack);
    public void Handle(ErrorResult value) => ShowError(value.StatusCode, null);

    void ShowError(string? code, Action? then)
    {
        // This code only means that the player has pressed a button again before the first request was answered.
        if (code != nameof(StatusCodes.ChannelNotIdle))
            Handle(new OkDialogVo { Message = StatusCodeHelper.GetText(code), OnOk = then });
    }

    /// <summary>Logs the player out and ends the program. The player can choose an account at the next start.</summary>
    void HandleApplicationQuit()
    {
        AppPrefs.ForgetLogin();
        if (Get<ICPAndroid>() is { } channel) channel.DoExit();
        else Theatre.Current.RequestExit();
        OnApplicationQuit();
    }

    void OnApplicationQuit()
    {
        if (_appQuitInvoked) return;
        _appQuitInvoked = true;
        Do<AccountNetworkSubSystem>(accounts => accounts.Close());
        Do<GameNetworkSubSystem>(game => game.Close());
        if (Get<ICPAndroid>() is { } channel) channel.DoExit();
        else EngineVuzApplication.Quit();
    }
}
