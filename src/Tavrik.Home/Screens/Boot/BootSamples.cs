/*
 * Shows the panels and dialogs of the start one at a time. Samples derived from BootSample share
 * one path: Show makes the gate and the component, switches the component on and calls Fill for
 * whatever the sample adds. The others build their screen themselves. Where a screen reacts to a
 * shared value or action in Rexes, the sample first makes the component that listens and only then
 * sets the value or invokes the action.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>A panel or a dialog that can appear while the game starts, in front of the closed gate.</summary>
abstract class BootSample<T> : ScreenSample where T : Component, new()
{
    public sealed override void Show()
    {
        Make<DoorComponent>();
        var shown = Make<T>();
        // Some components, such as CommonDialogComponent and CountDownComponent, switch themselves
        // off at the end of Build and would stay hidden without this.
        shown.Active = true;
        Fill(shown);
    }

    /// <summary>
    /// Runs when the component is built and active, so its labels and bars can be written to. Does
    /// nothing by default, for panels that need no data.
    /// </summary>
    protected virtual void Fill(T shown) { }
}

sealed class LoadingSample : BootSample<GameLoadingComponent>
{
    public override string Name => "loading";

    protected override void Fill(GameLoadingComponent shown)
    {
        // Nothing is being downloaded, so the progress bar would disappear in the next step.
        shown.Enabled = false;
        // Build leaves the bar hidden, and OnUpdate, which normally shows it, is off here.
        shown.ProgressBar.Active = true;
        shown.ProgressBar.UpdateProgress(0.64f);
        shown.ProgressBar.SetText("64%");
        Rexes.AddUiLog.Invoke(LogMessageType.Info, TextHelper.GetText("ClientText.Boot_DownLoadFile_Start"));
    }
}

/// <summary>The gate while it closes, and then a tip for the player.</summary>
sealed class DoorSample : ScreenSample
{
    public override string Name => "door";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Night").Center());
        new SceneObject("Door").Add(new DoorComponent { IsOpen = true });
        // The gate was made open because closing a closed gate skips both the movement and the
        // tip. Null means that nothing follows once it has closed.
        Rexes.CloseDoor.Invoke(null);
    }
}

sealed class SimpleLoginSample : BootSample<SimpleLoginComponent>
{
    public override string Name => "login";
}

sealed class FaceBookLoginSample : BootSample<FaceBookLoginComponent>
{
    public override string Name => "login-facebook";
}

sealed class MobLoginSample : BootSample<MobLoginComponent>
{
    public override string Name => "login-mob";
}

sealed class PasswordLoginSample : BootSample<PasswordLoginRegisterComponent>
{
    public override string Name => "login-password";

    // After a press, the loading screen shows the status.
    protected override void Fill(PasswordLoginRegisterComponent shown) => Make<GameLoadingComponent>();
}

sealed class CountDownSample : BootSample<CountDownComponent>
{
    public override string Name => "login-under-attack";

    /// <summary>
    /// The score of 6400 out of 9000 fills the goal bar to about 71%.
    /// </summary>
    protected override void Fill(CountDownComponent shown) => shown.ShowBattle("Ragna the Red",
        new() { Phase = BattlePhase.BattleStart, Score = 6400, ScoreMax = 9000, StepRest = 12, TargetRest = 3 });
}

sealed class CommonDialogSample : BootSample<CommonDialogComponent>
{
    public override string Name => "boot-dialog";

    /// <summary>
    /// No OnClick is given, so a press on the button only hides the dialog.
    /// </summary>
    protected override void Fill(CommonDialogComponent shown) => shown.Handle(new()
    {
        ContentText = $"{InternalLocalization.Account_LoginFailed}\r\n{InternalLocalization.Account_ConnectAccountServerFailed}",
        ButtonText = InternalLocalization.ButtonText_Retry,
    });
}

sealed class SignalSample : ScreenSample
{
    public override string Name => "signal";

    public override void Show()
    {
        Make<Gui_MainUIBehavior>().PerformDisplay(DataCache.Data);
        Make<SignalWeakComponent>();
        Rexes.IsGameSignalWeak.Value = true;
    }
}

/// <summary>The sign that appears while the server doesn't reply.</summary>
sealed class WaitingSample : ScreenSample
{
    public override string Name => "waiting";

    public override void Show()
    {
        Make<Gui_MainUIBehavior>().PerformDisplay(DataCache.Data);
        Make<LoadingLockComponent>();
        // LoadingLockComponent listens to this value and shows its sign when it becomes true.
        Rexes.LoadingScreenLock.Value = true;
    }
}

sealed class ReconnectSample : ScreenSample
{
    public override string Name => "reconnect";

    public override void Show()
    {
        var main = Make<Gui_MainUIBehavior>();
        main.PerformDisplay(DataCache.Data);
        var dialog = Make<ReconnectDialog>();
        main.Windows.Add(dialog);
        // Otherwise, the dialog would notice that the connection isn't lost, and close.
        dialog.Listeners?.Dispose();
        // Comes last, when the manager has the dialog and its listeners can no longer close it.
        dialog.PopUp();
    }
}

sealed class UserNameSample : BootSample<GameLoadingComponent>
{
    public override string Name => "player-name";

    protected override void Fill(GameLoadingComponent shown)
    {
        // Creates the UserNameInput window, which has to exist before the request for a name is
        // handled.
        BootScene.MakeWindows();
        VuzMapper.Global.Handle(UserNameInputVo.Empty);
    }
}
