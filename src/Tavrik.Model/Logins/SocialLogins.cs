/*
 * Defines the logins through social accounts, which also lead to UserLoginResultV2, and a separate
 * record for a social profile. The logins repeat the same fields about client and device, so a
 * change to those has to be made in all three.
 */
namespace Tavrik.LoginModel;

[Record("fa1ba353-dd11-4c2d-93fb-4455815831a7"), Request<UserLoginResultV2>]
public partial class FaceBookLogin
{
    public string UserId;
    /// <summary>
    /// The token goes with UserId and is Secret, while the id itself isn't.
    /// </summary>
    [Secret] public string TokenString;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    [Secret] public string MachineCode;
    public bool SkipResCheck;
}

/// <summary>Logs in through a social network.</summary>
[Record("2de97db8-7350-4d35-9d96-e434af9dbccc"), Request<UserLoginResultV2>]
public partial class MobShareLogin
{
    public string UserId;
    public string UserName;
    public string Gender;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    [Secret] public string MachineCode;
    public string UpgradePlayerName;
    public bool SkipResCheck;
}

/// <summary>Logs in again with the user of an earlier login through a social network.</summary>
[Record("f8ae1240-acee-4973-8388-5e39cd471d61"), Request<UserLoginResultV2>]
public partial class MobShareFastLogin
{
    public string UserId;
    public string AppVersion;
    public string ResourceUrl;
    public string Operator;
    public int Platform;
    public string MachineId;
    public string OsVersion;
    [Secret] public string MachineCode;
    public bool SkipResCheck;
}

[Record("51ff4729-3542-42aa-9d77-4e7d3915c1db")]
public partial class UserSocialInfo
{
    public string Language;
    public string Sex;
    public string NickName;
    public string City;
    public string Province;
    public string Country;
}
