namespace Tavrik.SubSystems;

// Logins that only need the login server.
partial class AccountNetworkSubSystem
{
    string? _upgradePlayerName;

    void LogInWithTicket(string userId, string ticket)
    {
        ForgetBrokenResources();
        AppPrefs.UserId = userId;
        SendRequest(() => new MD5LoginV2 { UserId = userId, MD5 = ticket }, _serverModelSender.SendMD5LoginV2, HandleLoginResult);
    }

    void LogInWithPassword(string userId, string password)
    {
        ForgetBrokenResources();
        AppPrefs.UserId = userId;
        SendRequest(() => new PasswordLoginV2 { UserId = userId, Password = password },
            _serverModelSender.SendPasswordLoginV2, HandleLoginResult);
    }

    void Register(string userId, string password)
    {
        AppPrefs.UserId = userId;
        SendRequest(() => new RegisterV2 { UserId = userId, Password = password }, _serverModelSender.SendRegisterV2, HandleLoginResult);
    }

    // Anybody who knows the machine code can log in with it, so it isn't stored with the other user ids, which aren't secret.
    void LogInAsGuest()
    {
        ForgetBrokenResources();
        SendRequest(() => new AndroidMachineCodeLoginV2 { UserId = AppPrefs.MachineCode },
            _serverModelSender.SendAndroidMachineCodeLoginV2, HandleLoginResult);
    }

    /// <summary>Logs in with the account of an earlier login.</summary>
    void LogInFast(string operatorId, string userId)
    {
        _upgradePlayerName = null;
        Logs.LogInfo("FastLogin");
        SendRequest(() => new MobShareFastLogin { UserId = userId, Operator = operatorId },
            _serverModelSender.SendMobShareFastLogin, HandleLoginResult);
    }

    static void RememberLogin(string operatorId, string userId) => (AppPrefs.LastOpId, AppPrefs.LastUserId) = (operatorId, userId);
}
