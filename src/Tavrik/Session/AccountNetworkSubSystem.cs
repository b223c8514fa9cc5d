using System.Runtime.InteropServices;
using Halvex.Extensions.Engine;
using Halvex.Networking;
using Halvex.Networking.Client;
using Halvex.Vuz;

namespace Tavrik.SubSystems;

/// <summary>Information from the login server about the resource files.</summary>
public interface IServerResourceInfoService
{
    /// <summary>Returns the size of a file in megabytes, or 0 if the server hasn't mentioned it.</summary>
    float GetResFileSizeM(string name);
}

/// <summary>
/// Asks the login server whether the client is up to date, and logs the player in. Each request has its own connection.
/// The actions under "Account.Actions" send the requests, and the replies start the next step of the boot.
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
        Rexes.GameLoginSuccessful.AsVuzListener().Where(successful => successful).Subscribe(_ => SendRoleToChannel());
        Provide<IServerResourceInfoService>(this);
    }

    public float GetResFileSizeM(string name) => _resFileInfos.Find(file => file?.ResFullName == name)?.FileSizeM ?? 0;

    public void Close()
    {
        // Otherwise, the pending request would report the closed connection as an error.
        _exchange++;
        _accountClient.Close("bye");
    }

    protected override void OnStart() => QueuedAction.Do(() => Do<ICPAndroid>(channel => channel.Listener = this));

    /// <summary>
    /// Connects to the server, sends a request and passes on the reply. If another request is made before that, the
    /// reply is ignored.
    /// </summary>
    /// <param name="onError">Handles errors. The default is <see cref="HandleError"/>.</param>
    void SendRequest<TRequest, TResult>(Func<TRequest> create, Func<TRequest, NetworkDeliveryMethods, int, IFuture<TResult>> send,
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
            // Ignores further errors of this request, for example when its connection is closed.
            _exchange++;
            (onError ?? HandleError)(error);
        }
    }

    // Fills in the fields that most requests have in common, if the request has them.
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
