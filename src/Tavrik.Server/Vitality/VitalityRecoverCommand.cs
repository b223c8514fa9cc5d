namespace Tavrik.Server;

/// <summary>Succeeds also when nothing is due, with the time that counts: whoever missed a reply would ask for ever.</summary>
sealed class VitalityRecoverCommand : PlayerCommand<VitalityRecover, VitalityRecoverResult>
{
    protected override VitalityRecoverResult Execute(Player player, VitalityRecover request)
    {
        player.RecoverVitality();
        return new() { Success = true, RecoverTime = player.Data.LastVitalityRecoverTime };
    }
}
