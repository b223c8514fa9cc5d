/*
 * Offers a guest login and a social login when the login mode is FaceBook. Both buttons come from
 * Choice, which ties each one to its own login action.
 */
namespace Tavrik;

/// <summary>Lets the player log in as a guest or with a social account.</summary>
public sealed class FaceBookLoginComponent : LoginPanel
{
    protected override bool IsMine => OpSettings.GetLoginMode() == OpSettings.LoginMode.FaceBook;

    protected override SceneObject BuildPanel() => BootPanel.Build(InternalLocalization.Login_Welcome,
        Choice("Guest", InternalLocalization.Login_Guest, Skin.Button, 74, Rexes.AccountAndroidMachineCodeLogin),
        Choice("FaceBook", InternalLocalization.Login_Social, Skin.Info, 62, Rexes.AccountFaceBookLogin));

    Button Choice(string name, string text, Skin skin, float height, VuzAction login) => Button(text, () =>
    {
        // Comes before the login, so that a panel which the login opens again stays open.
        Active = false;
        login.Invoke();
    }, skin, 340, height).Id("FaceBookLogin_" + name, "NormalButton");
}
