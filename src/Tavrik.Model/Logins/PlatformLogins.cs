/*
 * Defines six ways to log in, which share the reply type UserLoginResultV2 and differ in how they
 * identify the player. They repeat the same block about client and device, from AppVersion to
 * SkipResCheck. There is no common base class, so a change to that block has to be made in each of
 * them. Values marked Secret are the credentials, and which field is one depends on the kind of
 * login.
 */
namespace Tavrik.LoginModel;

[Record("ee5ca190-3767-44fd-be8a-f2013d1fcc28"), Request<UserLoginResultV2>]
public partial class PlatformLoginV2
{
    public string UserId;
    [Secret] public string Password;
    [Secret] public string MD5;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

/// <summary>Logs in from a device without an account. The device's code identifies the player.</summary>
[Record("d52ebbdb-ea80-4fb2-a129-1658c0251c7a"), Request<UserLoginResultV2>]
public partial class AndroidMachineCodeLoginV2
{
    /// <summary>
    /// Secret here, unlike the UserId of the other logins in this group, because the device's code
    /// is all that identifies the player.
    /// </summary>
    [Secret] public string UserId;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

/// <summary>Logs in with the data from the login of a distribution platform.</summary>
[Record("5622b2e1-6230-4b4a-b2e3-886322a92756"), Request<UserLoginResultV2>]
public partial class AndroidCPLoginV2
{
    public string OpUserId;
    public string OpUserName;
    [Secret] public string OpToken;
    public string OpProductCode;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    public bool SkipResCheck;
}

[Record("51072bc4-8b8f-4b10-9873-0d9b0db9cc99"), Request<UserLoginResultV2>]
public partial class AndroidCPLoginV2_1
{
    public string OpUserId;
    public string OpUserName;
    [Secret] public string OpToken;
    public string OpProductCode;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    [Secret] public string MachineCode;
    public bool SkipResCheck;
}

[Record("894a1c75-41f1-42ee-832b-1967991951c0"), Request<UserLoginResultV2>]
public partial class IosGameCenterLogin
{
    public string UserId;
    public string UserName;
    public bool Underage;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    [Secret] public string MachineCode;
    public bool SkipResCheck;
}

[Record("3c4de91d-4e6f-4945-8e11-8f6b35530e63"), Request<UserLoginResultV2>]
public partial class GooglePlayLogin
{
    public string UserId;
    public string UserName;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    [Secret] public string MachineCode;
    public bool SkipResCheck;
}
