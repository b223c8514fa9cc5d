namespace Halvex.Extensions.Engine;

// Ways into the game through an account elsewhere. Each is found through the service mapper; all answers come on the main thread.

/// <summary>Overrides the address of the login server, when it isn't empty.</summary>
public interface ILoginServer
{
    string? LoginAddress { get; }
    int LoginPort { get; }
}

/// <summary>The login of the platform on which the game runs.</summary>
public interface IGooglePlay
{
    /// <summary>Calls back exactly once.</summary>
    void GooglePlayLogin(Action<GooglePlayLoginResult> callBack);
}

/// <summary>How a platform login ended; the texts are there on success only.</summary>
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

/// <summary>The login of a platform that knows its user without asking.</summary>
public interface IGameCenter
{
    string UserId { get; }
    string UserName { get; }
    bool IsUnderage { get; }

    /// <summary>Calls back exactly once, with whether there is a user.</summary>
    void Authenticate(Action<bool> callBack);
}

/// <summary>A login through a social network.</summary>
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

/// <summary>A login through one of several operators.</summary>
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

/// <summary>What a social network tells of its user.</summary>
public class SocialUserInfo
{
    public string? Language;
    public string? Sex;
    public string? NickName;
    public string? City;
    public string? Province;
    public string? Country;
}
