using Tavrik.SubSystems;

namespace Tavrik;

/// <summary>
/// Opens when the connection is lost and can't be restored automatically. The player can try to reconnect or log in again.
/// </summary>
public sealed class ReconnectDialog() : PopUpWindowComponent(WindowLayers.TopDialog)
{
    public override bool AwaitsAnswer => Get<GameNetworkSubSystem>() is { IsLost: true };

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (AwaitsAnswer == IsPoppedUp()) return;
            if (AwaitsAnswer) PopUp();
            else Close();
        });
    }

    protected override SceneObject BuildWindow() => Window(new() { Picture = "Ui/SignNote" },
        Label(InternalLocalization.Signal_Lost, 28, Palette.Ink, width: 380),
        Button(InternalLocalization.ButtonText_Retry, () =>
        {
            Get<GameNetworkSubSystem>()?.Reconnect();
            Close();
        }, width: 260, height: 70).Id("Reconnect_Retry", "NormalButton"),
        Button(InternalLocalization.Signal_LogInAgain, Rexes.ForceReboot.Invoke, Skin.Quiet, 260).Id("Reconnect_Relogin", "NormalButton"));
}
