using Halvex.Extensions.Engine;
using Tavrik.Helpers;

namespace Tavrik.SubSystems;

// Logins through the operator of a sales channel.
partial class AccountNetworkSubSystem : ICPAndroidListener
{
    bool _cpLoginMode;

    // A test account, which replaces the operator's login on everything but Android.
    static AndroidCPLoginVo TestAccount => new()
    {
        Operator = "5A1F7C3E8B4D0F92",
        OpUserId = "123456",
        OpUserName = "123456",
        OpToken = "qrvowtzpxkyjsu",
        OpProductCode = "3E6B9F05A7C1D248",
    };

    void LogInWithChannel()
    {
        if (!OperatingSystem.IsAndroid()) LogInWithChannel(TestAccount);
        else if (Rexes.CPUserInfo.Value is { } known) LogInWithChannel(known);
        else
        {
            _cpLoginMode = true;
            Do<ICPAndroid>(channel =>
            {
                channel.Listener = this;
                channel.DoLogin();
            });
        }
    }

    void LogInWithChannel(AndroidCPLoginVo user)
    {
        ForgetBrokenResources();
        AppPrefs.UserId = user.OpUserId ?? "";
        SendRequest(() => new AndroidCPLoginV2_1
        {
            OpUserId = user.OpUserId!,
            OpUserName = user.OpUserName!,
            OpToken = user.OpToken!,
            OpProductCode = user.OpProductCode!,
            Operator = user.Operator!,
        }, _serverModelSender.SendAndroidCPLoginV2_1, HandleLoginResult);
    }

    void SendRoleToChannel()
    {
        if (!_cpLoginMode || TavrikClientGlobal.DataCache is not { Data: { } player } cache) return;
        Do<ICPAndroid>(channel => channel.SetRoleData(cache.PlayerPubId ?? "", player.PlayerName ?? "",
            player.CharacterLevel.ToString(), "1", "Default"));
    }

    void ICPAndroidListener.LogInfo(string message) => Rexes.AddUiLog.Invoke(LogMessageType.Info, message);
    void ICPAndroidListener.LogDebug(string message) => Rexes.AddUiLog.Invoke(LogMessageType.Debug, message);

    void ICPAndroidListener.LoginSuccess(long id, string opId, string opUserId, string opUserName, string token, string productCode)
    {
        Rexes.AddUiLog.Invoke(LogMessageType.Info, $"{InternalLocalization.Account_GameLogin}:{opUserName}");
        var user = new AndroidCPLoginVo
        {
            Operator = opId, OpUserId = opUserId, OpUserName = opUserName, OpToken = token, OpProductCode = productCode,
        };
        Rexes.CPUserInfo.Value = user;
        LogInWithChannel(user);
    }

    void ICPAndroidListener.LoginFailed() => FailChannelLogin(InternalLocalization.Account_GameLoginFailed);
    void ICPAndroidListener.LoginDataProblem() => FailChannelLogin(InternalLocalization.Account_GameLoginDataProblem);
    void ICPAndroidListener.ExitNotify() => Rexes.CPUserInfo.Value = null;

    void ICPAndroidListener.LogoutNotify()
    {
        Rexes.CPUserInfo.Value = null;
        Rexes.AddUiLog.Invoke(LogMessageType.Info, InternalLocalization.Account_GameLogout);
    }

    static void FailChannelLogin(string text)
    {
        Rexes.CPUserInfo.Value = null;
        Rexes.AddUiLog.Invoke(LogMessageType.Error, text);
        Rexes.OnLoginAccountFailed.Invoke(AccountStatusCode.UserIdInvalid, TextOf(AccountStatusCode.UserIdInvalid));
    }
}
