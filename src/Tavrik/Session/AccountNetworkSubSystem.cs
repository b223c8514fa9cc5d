using System.Runtime.InteropServices;
using Halvex.Extensions.Engine;
using Halvex.Networking;
using Halvex.Networking.Client;
using Halvex.Vuz;

namespace Tavrik.SubSystems;

/// <summary>What the login server said about the files of the resources.</summary>
public interface IServerResourceInfoService
{
    /// <summary>The size of a file in megabytes; 0 for one that the server didn't mention.</summary>
    float GetResFileSizeM(string name);
}

/// <summary>
/// Talks to the login server: is this client up to date, and who is the player? Each exchange has a connection of its own. The actions
/// below "Account.Actions" start one, and its outcome starts the next step of the boot.
/// </summary>
public sealed partial class AccountNetworkSubSystem : VuzModule, IServerResourceInfoService
{
    const int Channel = 1;

    readonly TcpNetworkClient _accountClient = new(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true)
    {
        Name = "LoginServer",
        TryReconnect = false,
    };
    readonly LoginModelSender _serverModelSender = new();
    List<ResFileConfig> _resFileInfos = [];
    int _exchange;

    public AccountNetworkSubSystem()
    {
        _serverModelSender.SetRequester(_accountClient);
        Rexes.AccountCheckServerVersion.AddActionListener(CheckVersion);
        Rexes.AccountMD5Login.AddActionListener(LogInWithTicket);
        Rexes.AccountPasswordLogin.AddActionListener(LogInWithPassword);
        Rexes.AccountRegister.AddActionListener(Register);
        Rexes.AccountAndroidMachineCodeLogin.AddActionListener(LogInAsGuest);
        Rexes.AccountAndroidCPLogin.AddActionListener(LogInWithChannel);
        Rexes.AccountIosGameCenterLogin.AddActionListener(LogInWithGameCenter);
        Rexes.AccountFaceBookLogin.AddActionListener(LogInWithFaceBook);
        Rexes.AccountGooglePlayLogin.AddActionListener(LogInWithGooglePlay);
        Rexes.AccountMobLogin.AddActionListener(LogInWithSocial);
        Rexes.AccountFastLogin.AddActionListener(LogInFast);
        Rexes.SecondAction.AddActionListener(_accountClient.HealthCheck);
        Rexes.AccountEndPoint.Value = NetworkSettings.SelectedLoginEndPoint;
        Rexes.GameLoginSuccessful.AsVuzListener().Where(successful => successful).Subscribe(_ => TellChannelOfRole());
        Provide<IServerResourceInfoService>(this);
    }

    public float GetResFileSizeM(string name) => _resFileInfos.Find(file => file?.ResFullName == name)?.FileSizeM ?? 0;

    public void Close()
    {
        // Who closes doesn't want to hear that it is closed.
        _exchange++;
        _accountClient.Close("bye");
    }

    protected override void OnStart() => QueuedAction.Do(() => Do<ICPAndroid>(channel => channel.Listener = this));

    /// <summary>Connects, sends one request and hands its reply over. Whatever a later exchange replaces isn't heard any more.</summary>
    /// <param name="onError">Takes what went wrong; <see cref="HandleError"/> otherwise.</param>
    void Ask<TRequest, TResult>(Func<TRequest> create, Func<TRequest, NetworkDeliveryMethods, int, IFuture<TResult>> send,
        Action<TResult> onResult, Action<ErrorResult>? onError = null) where TRequest : class
    {
        Close();
        var exchange = _exchange;
        var server = NetworkSettings.SelectedLoginEndPoint;
        try
        {
            _accountClient.Connect(server.IP, server.Port).OnError(Fail).OnResult(_ =>
            {
                if (exchange != _exchange) return;
                send(Complete(create()), NetworkDeliveryMethods.Default, Channel).OnError(Fail).OnResult(result =>
                {
                    if (exchange == _exchange) onResult(result);
                });
            });
        }
        catch (Exception e) when (e is FormatException or ArgumentException)
        {
            e.LogError($"No address of a login server: {server}");
            Fail(new(StatusCodes.ClientError));
        }

        void Fail(ErrorResult error)
        {
            if (exchange != _exchange) return;
            // One failure ends it, also when closing the connection brings another.
            _exchange++;
            (onError ?? HandleError)(error);
        }
    }

    // What every request tells, as far as its record has the field.
    static T Complete<T>(T request) where T : class
    {
        foreach (var (field, value) in new (string, object)[]
        {
            ("AppVersion", OpSettings.Version),
            ("ResourceUrl", AppPrefs.ResoureUrl),
            ("Platform", PlatformCode),
            ("MachineId", RuntimeInformation.ProcessArchitecture.ToString()),
            ("OsVersion", RuntimeInformation.OSDescription),
            ("MachineCode", AppPrefs.MachineCode),
            ("SkipResCheck", NetworkSettings.SkipResCheck),
        }) ObjectType.SetProperty(request, field, value);
        if (ObjectType.GetProperty(request, "Operator") == null) ObjectType.SetProperty(request, "Operator", OpSettings.OpCode);
        return request;
    }

    static int PlatformCode => OperatingSystem.IsMacOS() ? 1 : OperatingSystem.IsWindows() ? 2 : 13;
}
