namespace Tavrik;

/// <summary>A single login button for players whose platform already knows their account. It starts the boot again.</summary>
public sealed class SimpleLoginComponent : LoginPanel
{
    protected override bool IsMine => OpSettings.GetLoginMode() == OpSettings.LoginMode.GooglePlay;

    protected override SceneObject BuildPanel() => BootPanel.Build(InternalLocalization.Login_Welcome,
        Button(InternalLocalization.ButtonText_Login, () =>
        {
            Active = false;
            Rexes.StartBoot.Invoke();
        }, width: 340, height: 78).Id("SimpleLogin_Login", "NormalButton"));

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.LoginDialog.AsVuzListener().Where(login => login == null).Subscribe(_ => Active = false);
    }
}
