using Tavrik.LoginModel;

namespace Tavrik.Server;

// The same operator and user id always belong to the same account, whichever command is used.

sealed class GooglePlayLoginCommand : MachineLoginCommand<GooglePlayLogin>
{
    protected override (string?, string?, string?) GetCredentials(GooglePlayLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class MobShareLoginCommand : MachineLoginCommand<MobShareLogin>
{
    protected override (string?, string?, string?) GetCredentials(MobShareLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class MobShareFastLoginCommand : MachineLoginCommand<MobShareFastLogin>
{
    protected override (string?, string?, string?) GetCredentials(MobShareFastLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class FaceBookLoginCommand : MachineLoginCommand<FaceBookLogin>
{
    protected override (string?, string?, string?) GetCredentials(FaceBookLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class IosGameCenterLoginCommand : MachineLoginCommand<IosGameCenterLogin>
{
    protected override (string?, string?, string?) GetCredentials(IosGameCenterLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class AndroidCPLoginCommand : MachineLoginCommand<AndroidCPLoginV2_1>
{
    protected override (string?, string?, string?) GetCredentials(AndroidCPLoginV2_1 request) =>
        (request.Operator, request.OpUserId, request.MachineCode);
}

/// <summary>Logs in with nothing but the machine's code. The code's hash serves as the user id, because user ids aren't secret.</summary>
sealed class AndroidMachineCodeLoginCommand : MachineLoginCommand<AndroidMachineCodeLoginV2>
{
    protected override (string?, string?, string?) GetCredentials(AndroidMachineCodeLoginV2 request) =>
        ("machine", Convert.ToHexString(Accounts.Hash(request.UserId ?? "")), request.UserId);
}
