using Tavrik.LoginModel;

namespace Tavrik.Server;

// One account, whichever of these it comes with.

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
    protected override (string?, string?, string?) Who(MobShareFastLogin request) => (request.Operator, request.UserId, request.MachineCode);
}
