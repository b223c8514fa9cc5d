using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>The loading screen, on which pets wait in front of the closed gate. It starts the boot and shows the progress.</summary>
public sealed partial class GameLoadingComponent : VuzBehaviour
{
    bool _isBooting, _isLoadingScene;

    protected override void OnStart()
    {
        base.OnStart();
        Listeners += Rexes.LoadMainUI.AddActionListener(LoadGame);
        Listeners += Rexes.StartLoading.AddActionListener(OnStartLoading);
        Listeners += EngineVuzApplication.IsDataLoaded.AsVuzListener().Where(static isLoaded => isLoaded).Subscribe(_ =>
        {
            _tips.Text = Get<IDataService>()?.GetRandomLoadingTips() ?? "";
            _tips.Active = _tips.Text != "";
        }).Push();
        // Only one of these two panels can be open at a time.
        Listeners += Rexes.LoginDialog.AsVuzListener().NotNull().Subscribe(_ => Rexes.CountDownDialog.Value = null);
        Listeners += Rexes.CountDownDialog.AsVuzListener().NotNull().Subscribe(_ => Rexes.LoginDialog.Value = null);
    }

    protected override void OnUpdate()
    {
        var isDownloading = FileDownloader.IsDownloading;
        ProgressBar.Active = isDownloading;
        if (!isDownloading) return;
        var rate = FileDownloader.TotalProgress;
        ProgressBar.UpdateProgress(rate);
        ProgressBar.SetText($"{(int)(rate * 100)}%");
    }

    protected override void OnQuit() => Rexes.OnApplicationQuit.Invoke();

    // Both the scene and its logo request this.
    void OnStartLoading()
    {
        if (_isBooting) return;
        _isBooting = true;
        Rexes.ApplicationStarted.Value = true;
        Rexes.SceneEntered.Invoke();
        Rexes.StartBoot.Invoke();
    }

    /// <summary>Hides everything in front of the gate and loads the main screen, where the gate opens.</summary>
    void LoadGame()
    {
        if (_isLoadingScene) return;
        _isLoadingScene = true;
        Leave();
        Gui_MainUIBehavior.PreparePictures(Theatre);
        Rexes.CloseDoor.Invoke(() => Rexes.LoadScene.Invoke(AppSubSystem.MainScene));
    }
}
