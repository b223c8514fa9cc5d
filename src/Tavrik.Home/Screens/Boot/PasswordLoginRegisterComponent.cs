/*
 * Builds a page with a name and a password field and shows it while Rexes.LoginDialog holds a
 * login. Both buttons, and submitting the password field, end in Submit, which hides the page,
 * reports a status and hands the two texts to the login or the register action. The listeners of
 * OnCreate write to _nameText, so Build must have created the fields before the first of them
 * runs.
 */
namespace Tavrik;

/// <summary>Asks for a name and a password while <see cref="Rexes.LoginDialog"/> isn't null.</summary>
public sealed class PasswordLoginRegisterComponent : VuzBehaviour
{
    const int Order = 97;

    TextField _nameText = null!, _passwordText = null!;

    protected override void Build()
    {
        _nameText = Field("Nav/Pets", InternalLocalization.Login_Name, masked: false);
        _passwordText = Field("Icons/Lock", InternalLocalization.Login_Password, masked: true);
        _passwordText.Submitted += _ => LogIn();
        var panel = BootPanel.Build(InternalLocalization.Login_Welcome, _nameText, _passwordText,
            Button(InternalLocalization.Login_LogIn, LogIn, width: 348, height: 74)
                .Id("PasswordLogin_Login", "NormalButton"),
            Button(InternalLocalization.Login_Register, Register, Skin.Quiet, 210, 58)
                .Id("PasswordLogin_Register", "NormalButton"));
        Object.With(Page("PasswordLogin", Order, Image("Ui/GateShade", PageWidth * 2, 560).Bottom(),
            BootPanel.BuildPets(458), panel.At(40, 458)));
        Active = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.SetLoginUserName.AddActionListener(name => _nameText.Text = name);
        Listeners += Rexes.LoginDialog.AsVuzListener().Subscribe(login =>
        {
            Active = login != null;
            // A login without a name empties the field, so no name from an earlier attempt stays
            // in it.
            if (login != null) _nameText.Text = login.NameText ?? "";
        }).Push();
    }

    void LogIn() => Submit(Rexes.AccountPasswordLogin, InternalLocalization.Login_LoggingIn);

    void Register() => Submit(Rexes.AccountRegister, InternalLocalization.Login_Registering);

    void Submit(VuzAction<string, string> request, string status)
    {
        Active = false;
        Rexes.AddUiLog.Invoke(LogMessageType.Info, status);
        request.Invoke(_nameText.Text, _passwordText.Text);
        // Has to come after the request, which would otherwise get an empty password. The name
        // stays for the next attempt.
        _passwordText.Text = "";
        Rexes.BootstrapLoginAvailable.SetValueQueued(false);
    }

    static TextField Field(string icon, string hint, bool masked)
    {
        var field = TextField(348, hint: hint, masked: masked);
        field.Icon = icon;
        return field;
    }
}
