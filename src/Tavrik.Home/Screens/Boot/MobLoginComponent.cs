using Tavrik;

/// <summary>Lets the player log in with the account of a social network or as a guest.</summary>
public sealed class MobLoginComponent : LoginPanel
{
    const string Network = "wechat";

    protected override bool IsMine => OpSettings.GetLoginMode() == OpSettings.LoginMode.MobShare;

    protected override SceneObject BuildPanel() => BootPanel.Build(InternalLocalization.Login_Welcome,
        Button(InternalLocalization.Login_Social, () => Choose(() => Rexes.AccountMobLogin.Invoke(Network, "")), width: 340, height: 74)
            .Id("MobLogin_Social", "NormalButton"),
        Button(InternalLocalization.Login_Guest, () => Choose(Rexes.AccountAndroidMachineCodeLogin.Invoke), Skin.Info, 340, 62)
            .Id("MobLogin_Guest", "NormalButton"));

    void Choose(Action login)
    {
        Active = false;
        login();
    }
}
