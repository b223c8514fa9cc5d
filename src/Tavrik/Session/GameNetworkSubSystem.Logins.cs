using Halvex.Extensions.Engine;
using Tavrik.Helpers;
using Tavrik.Protocol;

namespace Tavrik.SubSystems;

partial class GameNetworkSubSystem
{
    bool _isLoggedIn;
    bool _hasAnswerSinceLogin;
    int _attempt;

    // Sends the current login. It is also used after a lost connection.
    Func<IFuture<GameLoginResult>> _sendLogin = null!;

    /// <summary>Logs in with the ticket from the login server.</summary>
    void DoGameServerLogin()
    {
        if (Rexes.TargetGameServerConfig.Value is not { } account)
        {
            Rexes.OnNetworkError.InvokeQueued();
            Rexes.GameLoginSuccessful.Value = false;
            return;
        }
        Logs.LogDebug("GameNetworkSubSystem.DoGameServerLogin");
        LogIn(new(account.GameSeverIP, account.GameServerPort), () => TavrikClientGlobal.Sender.SendGameLogin(TicketOf(account)), result =>
        {
            Logs.LogDebug("Logged in to game server.");
            Rexes.PerfectProtect.Value = null;
            AddHeldDefences(result.PerfectProtects);
            InitProtect(result.Data);
            HandleGameLoggedIn();
        });
    }

    /// <summary>Logs a player in without an account, which only a server for developers allows.</summary>
    void DoDebugGameLogin(int playerId) => LogIn(NetworkSettings.SelectedGameEndPoint,
        () => TavrikClientGlobal.Sender.SendDebugLogin(new() { PlayerId = playerId, ClientVersion = OpSettings.Version }), result =>
        {
            Logs.LogDebug("Debug logged in to game sever.");
            Rexes.UpdateControllerFromMainLine.Invoke();
            Rexes.PerformGuiDisplay.Invoke();
            Rexes.OpenDoorEnterMainUI.Invoke();
            InitProtect(result.Data);
            HandleGameLoggedIn();
        });

    void LogIn(ServerEndPoint server, Func<IFuture<GameLoginResult>> send, Action<GameLoginResult> onResult)
    {
        Leave("login");
        _sendLogin = send;
        var attempt = ++_attempt;
        try
        {
            GameClient.Connect(server.IP, server.Port).OnError(FailToConnect).OnResult(_ =>
            {
                if (attempt != _attempt) return;
                send().OnError(Fail).OnResult(result =>
                {
                    if (attempt != _attempt) return;
                    GameClient.TryReconnect = _isLoggedIn = true;
                    onResult(result);
                });
            });
        }
        catch (Exception e) when (e is FormatException or ArgumentException)
        {
            e.LogError($"No address of a game server: {server}");
            FailToConnect(new(StatusCodes.ClientError));
        }

        void FailToConnect(ErrorResult error)
        {
            if (attempt == _attempt) Rexes.OnNetworkError.InvokeQueued();
            Fail(error);
        }

        void Fail(ErrorResult error)
        {
            if (attempt != _attempt) return;
            Logs.LogError($"{error.Message} {StatusCodeHelper.GetText(error.StatusCode)}");
            Rexes.GameLoginSuccessful.Value = false;
            Rexes.OnLoginGameFailed.Invoke(error.StatusCode ?? "");
        }
    }

    /// <summary>Logs the player in again after a lost connection. The ticket is still valid.</summary>
    void LogInAgain()
    {
        if (!_isLoggedIn) return;
        _isLoggingInAgain = true;
        Logs.LogDebug("game server reconnected, try relogin...");
        _sendLogin().OnResult(result =>
        {
            _isKicked = _isLoggingInAgain = false;
            AddHeldDefences(result.PerfectProtects);
            InitProtect(result.Data);
            Rexes.PerformGuiDisplay.Invoke();
            Rexes.GameLoggedInAgain.Invoke();
            Logs.LogDebug("Relogin to game server.");
        }).OnError(error =>
        {
            // The connection was lost again. When it is back, there will be another attempt.
            if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) return;
            Logs.LogError(StatusCodeHelper.GetText(error.StatusCode));
            Reboot("reconnect");
        });
    }

    /// <summary>
    /// Adds the defences that have held in the meantime to those that no window has shown yet. Until the server has
    /// answered another request, each login contains those of the previous one again.
    /// </summary>
    void AddHeldDefences(PerfectProtectInfo? held)
    {
        var isRepeated = !_hasAnswerSinceLogin;
        _hasAnswerSinceLogin = false;
        if (held == null) return;
        if (!isRepeated && Rexes.PerfectProtect.Value is { } untold)
        {
            held.LevelCount += untold.LevelCount;
            held.DiamondWinned += untold.DiamondWinned;
        }
        Rexes.PerfectProtect.Value = held;
    }

    /// <summary>Attacks that weren't played before the program ended only take effect after the next login.</summary>
    static void ListenToLateAttacks(ClientGameDataCache cache)
    {
        // The main screen resets the value when the protection is over.
        cache.BattleProtectEndTimeUpdated.AddListener(notify => Rexes.IsInProtectTime.Value |= notify.EndTime > cache.Now);
        // The player reads about the loss the next time they come home.
        cache.BattleNotifyAdded.AddListener(static notify =>
        {
            if (notify.Notify is { BattleType: BattleNotifyTypes.Defend, AttackerWin: true }) Rexes.PerfectProtect.Value ??= new();
        });
    }

    static GameLogin TicketOf(UserLoginResultV2 account) => new()
    {
        PlayerId = account.PlayerId, ClientVersion = OpSettings.Version, MD5 = account.MD5, Time = account.Time,
    };

    static void HandleGameLoggedIn()
    {
        Rexes.GameData.SetValueQueued(TavrikClientGlobal.DataCache.Data);
        Rexes.MainPageTodoCount.Update();
        Rexes.CardPageTodoCount.Update();
        Rexes.LevelPageTodoCount.Update();
        Rexes.SeasonPageTodoCount.Update();
        var language = LocalizationManager.GetLanguageCode(Theatre.Current.Platform.Language);
        Logs.LogInfo($"Game logged in. System language code : {language} Ads platform : {SocialConfig.Default?.GetAdsPlatform(language)}");
        Rexes.GameLoginSuccessful.Value = true;
        Rexes.GameLoggedIn.Invoke();
        Rexes.DoControllerEvent.Invoke(GuiTypes.OnPlayerLogin);
    }

    static void InitProtect(GameData player) =>
        Rexes.IsInProtectTime.Value = player.BattleProtectEndTime > TavrikClientGlobal.DataCache.Now;
}
