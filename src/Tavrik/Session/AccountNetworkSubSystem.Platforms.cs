using Halvex.Extensions.Engine;
using Tavrik.Helpers;

namespace Tavrik.SubSystems;

// Logins with an account of another platform, where the player has to log in first.
partial class AccountNetworkSubSystem : ISocialListener
{
    void LogInWithGooglePlay()
    {
        if (Get<IGooglePlay>() is not { } platform)
        {
            Logs.LogError("GooglePlay interface not found.");
            ShowFailure(InternalLocalization.Account_GooglePlayLoginFailed);
            return;
        }
        platform.GooglePlayLogin(user =>
        {
            switch (user.Code)
            {
                case GooglePlayResultCode.Ok:
                    Logs.LogDebug($"UserId:{user.Id}\nName:{user.Name}");
                    SendRequest(() => new GooglePlayLogin { UserId = user.Id!, UserName = user.Name! },
                        _serverModelSender.SendGooglePlayLogin, result => HandlePlatformResult(user.Id!, result), OfferLogins);
                    break;
                case GooglePlayResultCode.UserCancelled:
                    Rexes.ShowSocialLoginDialog.Invoke();
                    break;
                default:
                    ShowFailure(InternalLocalization.Account_GooglePlayLoginFailed,
                        $"{InternalLocalization.Account_GooglePlayLoginFailed} : {user.Code}");
                    break;
            }
        });
    }

    void LogInWithFaceBook()
    {
        if (Get<IFaceBook>() is not { } platform)
        {
            Logs.LogError("Facebook interface not found.");
            ShowFailure(InternalLocalization.Account_FaceBookLoginFailed);
            return;
        }
        platform.FaceBookLogin(user =>
        {
            if (user.IsLoggedIn)
            {
                Logs.LogDebug("UserId:" + user.UserId);
                SendRequest(() => new FaceBookLogin { UserId = user.UserId!, TokenString = user.TokenString! },
                    _serverModelSender.SendFaceBookLogin, result => HandlePlatformResult(user.UserId!, result), OfferLogins);
            }
            else if (user.IsUserCancelled) Rexes.ShowSocialLoginDialog.Invoke();
            else ShowFailure(InternalLocalization.Account_FaceBookLoginFailed,
                $"{InternalLocalization.Account_FaceBookLoginFailed} : {user.Error}");
        });
    }

    void LogInWithGameCenter()
    {
        Rexes.AddUiLog.Invoke(LogMessageType.Info, InternalLocalization.Account_IosLoginGameCenter);
        if (Get<IGameCenter>() is not { } platform) OnAnswer(false);
        else platform.Authenticate(OnAnswer);

        void OnAnswer(bool success)
        {
            Logs.LogDebug("IosGameCenter authenticate: success = " + success);
            if (success)
            {
                var user = Get<IGameCenter>()!;
                SendRequest(() => new IosGameCenterLogin { UserId = user.UserId, UserName = user.UserName, Underage = user.IsUnderage },
                    _serverModelSender.SendIosGameCenterLogin, HandleLoginResult);
                return;
            }
            ShowFailure(InternalLocalization.Account_IosLoginGameCenterFailed, InternalLocalization.Account_IosLoginGameCenterHelp);
        }
    }

    /// <param name="playerName">The guest's player, which the account takes over, or an empty text.</param>
    void LogInWithSocial(string operatorId, string playerName)
    {
        _upgradePlayerName = playerName;
        Do<ISocial>(social =>
        {
            social.Listener = this;
            social.DoLogin(operatorId);
        });
    }

    void ISocialListener.LogInfo(string message) => Rexes.AddUiLog.Invoke(LogMessageType.Info, message);

    void ISocialListener.LoginSuccess(string opId, string userId, string userName, string gender)
    {
        RememberLogin(opId, userId);
        SendRequest(() =>
        {
            var request = new MobShareLogin
            {
                UserId = userId, UserName = userName, Gender = gender, Operator = opId, UpgradePlayerName = _upgradePlayerName!,
            };
            _upgradePlayerName = null;
            return request;
        }, _serverModelSender.SendMobShareLogin, HandleLoginResult);
    }

    void ISocialListener.LoginFailed()
    {
        AppPrefs.ForgetLogin();
        FailChannelLogin(InternalLocalization.Account_GameLoginFailed);
        Rexes.ShowSocialLoginDialog.Invoke();
    }

    void HandlePlatformResult(string userId, UserLoginResultV2 result)
    {
        RememberLogin(OpSettings.OpCode, userId);
        HandleLoginResult(result);
    }

    void OfferLogins(ErrorResult error)
    {
        HandleError(error);
        Rexes.ShowSocialLoginDialog.Invoke();
    }

    /// <summary>
    /// Shows a failed login on the loading screen and in a dialog. Afterwards, the player can try again or choose another account.
    /// </summary>
    /// <param name="text">The text of the dialog. The default is the line on the loading screen.</param>
    static void ShowFailure(string line, string? text = null) => QueuedAction.Do(() =>
    {
        Rexes.AddUiLog.Invoke(LogMessageType.Error, line);
        VuzMapper.Global.Handle(new CommonDialogVo
        {
            ButtonText = InternalLocalization.ButtonText_OK,
            ContentText = text ?? line,
            OnClick = Rexes.ShowSocialLoginDialog.Invoke,
        });
    });
}
