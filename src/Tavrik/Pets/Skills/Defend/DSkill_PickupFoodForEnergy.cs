namespace Tavrik.Game;

/// <summary>Never picks up dishes. Locked foods are only picked up if there aren't enough others.</summary>
public sealed class DSkill_PickupFoodForEnergy : BaseSkill_PickupFoodForEnergy
{
    public override bool RequireUndoStickAction => false;

    protected override Predicate<QuorlPiece>[] GetTiers(QuorlBoard board) =>
    [
        piece => !piece.IsEnergyPiece && !board.GetIsLocked(piece.U, piece.V),
        piece => !piece.IsEnergyPiece && board.GetIsLocked(piece.U, piece.V),
    ];
}
