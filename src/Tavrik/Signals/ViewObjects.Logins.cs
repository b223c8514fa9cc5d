namespace Tavrik.ClientModel;

/// <summary>Asks for a name and a password while it lies at <see cref="Rexes.LoginDialog"/>.</summary>
public sealed class LoginDialogVo
{
    public string? StatusText;
    public string? NameText;
}

/// <summary>Who the player is for the operator of a sales channel.</summary>
public sealed class AndroidCPLoginVo
{
    public string? Operator;
    public string? OpUserId;
    public string? OpUserName;
    [Secret] public string? OpToken;
    public string? OpProductCode;
}
