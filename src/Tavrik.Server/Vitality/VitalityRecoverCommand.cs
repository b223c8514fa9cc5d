namespace Tavrik.Server;

/// <summary>
/// Adds the vitality that is due, and always returns the time of the last recovery. If it failed when nothing is due, a
/// client that has missed a reply would keep asking.
/// </summary>
sealed class VitalityRecoverCommand : PlayerCommand<VitalityRecover, VitalityRecoverResult>
{
    protected override VitalityRecoverResult Execute(Player player, VitalityRecover request)
    {
        player.RecoverVitality();
        return new() { Success = true, RecoverTime = player.Data.LastVitalityRecoverTime };
    }
}
