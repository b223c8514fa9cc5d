using Tavrik.LoginModel;

namespace Tavrik.Server;

// The same operator and user are one account, whichever of these brings them.

sealed class GooglePlayLoginCommand : MachineLoginCommand<GooglePlayLogin>
{
    protected override (string?, string?, string?) Who(GooglePlayLogin request) => (request.Operator, request.UserId, request.MachineCode);
}

sealed class MobShareLoginCommand : MachineLoginCommand<MobShareLogin>
{
    protected override (string?, string?, string?) Who(MobShareLogin request) => (request.Operator, request.UserId, request.MachineCode);
}

sealed class MobShareFastLoginCommand : MachineLoginCommand<MobShareFastLogin>
{
    protected override (string?, string?, string?) Who(MobShareFastLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class FaceBookLoginCommand : MachineLoginCommand<FaceBookLogin>
{
    protected override (string?, string?, string?) Who(FaceBookLogin request) => (request.Operator, request.UserId, request.MachineCode);
}

sealed class IosGameCenterLoginCommand : MachineLoginCommand<IosGameCenterLogin>
{
    protected override (string?, string?, string?) Who(IosGameCenterLogin request) =>
        (request.Operator, request.UserId, request.MachineCode);
}

sealed class AndroidCPLoginCommand : MachineLoginCommand<AndroidCPLoginV2_1>
{
    protected override (string?, string?, string?) Who(AndroidCPLoginV2_1 request) =>
        (request.Operator, request.OpUserId, request.MachineCode);
}

/// <summary>The machine's code is all that there is. It names the account by its hash, which may be seen.</summary>
sealed class AndroidMachineCodeLoginCommand : MachineLoginCommand<AndroidMachineCodeLoginV2>
{
    protected override (string?, string?, string?) Who(AndroidMachineCodeLoginV2 request) =>
        ("machine", Convert.ToHexString(Accounts.Hash(request.UserId ?? "")), request.UserId);
}
