namespace Tavrik.ClientModel;

/// <summary>The content of the login panel, which is visible while <see cref="Rexes.LoginDialog"/> isn't null.</summary>
[Record("402fd239-7e63-4138-ae6a-1a570582c736")]
public partial class LoginDialogVo : ViewObject
{
    public string? StatusText;

    /// <summary>The name that the player used last.</summary>
    public string? NameText;
}

/// <summary>Opens the window in which the player chooses a name.</summary>
[Record("c9d2b5da-c2c9-4416-a509-88156932a45b")]
public partial class UserNameInputVo : ViewObject
{
    public static readonly UserNameInputVo Empty = new();
}

/// <summary>
/// The player's account with the operator of a sales channel. It is stored in <see cref="Rexes.CPUserInfo"/>, and no window
/// opens for it.
/// </summary>
[Record("c9186059-d02e-4359-be1c-83b224e792fc")]
public partial class AndroidCPLoginVo
{
    public string? Operator;
    public string? OpUserId;
    public string? OpUserName;
    [Secret] public string? OpToken;
    public string? OpProductCode;
}
