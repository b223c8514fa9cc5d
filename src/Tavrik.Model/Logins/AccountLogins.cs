/*
 * Defines four requests for logging in or registering, which share one reply type,
 * UserLoginResultV2. They differ in their credentials: a password, the MD5 value of an earlier
 * reply, or both. Besides these, each request describes the client's version, resources and
 * machine. The classes only carry data and check nothing themselves.
 */
using Tavrik.Model;

namespace Tavrik.LoginModel;

[Record("a2435fb6-05dc-4d0b-a59c-ea5b3359782e"), Request<UserLoginResultV2>]
public partial class PasswordLoginV2
{
    public string UserId;
    [Secret] public string Password;
    public string AppVersion;
    public string ResourceUrl;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

/// <summary>Logs in with the ticket of the last login.</summary>
[Record("7be7850c-ba57-414d-a2ef-fb73cbf7212e"), Request<UserLoginResultV2>]
public partial class MD5LoginV2
{
    [Secret] public string UserId; // a guest's id is enough to log in
    /// <summary>
    /// Comes from the MD5 field of the last UserLoginResultV2, so the client has to keep that value
    /// between logins.
    /// </summary>
    [Secret] public string MD5;
    public string AppVersion;
    public string ResourceUrl;
    /// <summary>
    /// The other three requests have no operator field. LoginServerConfig.GetAppUrl falls back to
    /// DefaultOperator for a null or empty id.
    /// </summary>
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

[Record("0fbe23ee-6b11-4b57-9128-e15dfc79d531"), Request<UserLoginResultV2>]
public partial class RegisterV2
{
    public string UserId;
    [Secret] public string Password;
    public string AppVersion;
    public string ResourceUrl;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

[Record("7bb9a589-5a63-4678-b551-58ca7c97c47e"), Request<UserLoginResultV2>]
public partial class RegistAndLoginV2
{
    public string UserId;
    [Secret] public string Password;
    [Secret] public string MD5;
    public string AppVersion;
    public string ResourceUrl;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

/// <summary>The reply to each login and registration: the game server and a ticket for it.</summary>
[Record("fd181508-85fe-4d83-ae88-39f957a1cf02")]
public partial class UserLoginResultV2
{
    public AccountStatusCode Result;
    public long PlayerId;
    [Secret] public string UserId;
    public DateTime Time;
    public string GameSeverIP;
    public int GameServerPort;
    /// <summary>
    /// Serves as the ticket, and MD5LoginV2 sends it back with the UserId at the next login.
    /// </summary>
    [Secret] public string MD5;
    public string AppUrl;
    public string ResourceUrl;
    public string GameResVersion;
    public string Notice;
    public bool NonResMode;
    /// <summary>
    /// Starts as an empty list, so a reply that names no files can still be enumerated.
    /// </summary>
    public List<ResFileConfig> ResFiles = [];
    public List<string> Flags = [];
}
