namespace Halvex.Extensions.Engine;

/// <summary>The app store from which the game was installed, if it has a login of its own.</summary>
public interface ICPAndroid
{
    ICPAndroidListener? Listener { get; set; }

    void SetRoleData(string roleId, string roleName, string roleLevel, string zoneId, string zoneName);
    void DoLogin();

    /// <summary>Leaves the game in the way that the app store requires.</summary>
    void DoExit();
}

public interface ICPAndroidListener
{
    void LogInfo(string message);
    void LogDebug(string message);
    void LoginSuccess(long id, string opId, string opUserId, string opUserName, string token, string productCode);
    void LoginDataProblem();
    void LoginFailed();
    void LogoutNotify();
    void ExitNotify();
}
