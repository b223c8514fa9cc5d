namespace Halvex.Extensions.Engine;

// Logins with accounts of other services. The service mapper returns the implementations, which have to call back on the main thread.

/// <summary>Replaces the address of the login server, unless the new address is empty.</summary>
public interface ILoginServer
{
    string? LoginAddress { get; }
    int LoginPort { get; }
}

/// <summary>The login of the platform on which the game runs.</summary>
public interface IGooglePlay
{
    /// <summary>Logs the player in. Calls back exactly once.</summary>
    void GooglePlayLogin(Action<GooglePlayLoginResult> callBack);
}

/// <summary>The result of a platform login. The texts are only set if it was successful.</summary>
public class GooglePlayLoginResult
{
    /// <summary>One of <see cref="GooglePlayResultCode"/>.</summary>
    public int Code;
    public string? Payload;
    public string? UnionId;
    public string? Id;
    public string? Name;
    public string? Avatar;
}

public static class GooglePlayResultCode
{
    public const int Ok = 0;
    public const int UserCancelled = 12501;
    public const int LoginProcessing = 12502;
    public const int LoginFailed = 12500;
}

/// <summary>The login of a platform on which the player is already logged in.</summary>
public interface IGameCenter
{
    string UserId { get; }
    string UserName { get; }
    bool IsUnderage { get; }

    /// <summary>Calls back exactly once, with true if the platform knows the player.</summary>
    void Authenticate(Action<bool> callBack);
}

/// <summary>A login with the account of a social network.</summary>
public interface IFaceBook
{
    void FaceBookLogin(Action<IFaceBookLoginResult> callBack);
}

public interface IFaceBookLoginResult
{
    bool IsLoggedIn { get; }
    string? UserId { get; }
    string? TokenString { get; }
    string? Error { get; }
    bool IsUserCancelled { get; }
}

/// <summary>A login with one of several providers.</summary>
public interface ISocial
{
    ISocialListener? Listener { get; set; }
    void DoLogin(string opId);
}

public interface ISocialListener
{
    void LogInfo(string message);
    void LoginSuccess(string opId, string userId, string userName, string gender);
    void LoginFailed();
}

/// <summary>The player's profile in a social network.</summary>
public class SocialUserInfo
{
    public string? Language;
    public string? Sex;
    public string? NickName;
    public string? City;
    public string? Province;
    public string? Country;
}
