namespace Tavrik.Game;

/// <summary>Dishes last, since they blast.</summary>
public sealed class ASkill_PickupFoodForEnergy : BaseSkill_PickupFoodForEnergy
{
    protected override Predicate<QuorlPiece>[] GetTiers(QuorlBoard board) =>
    [
        piece => !piece.IsEnergyPiece && !board.GetIsLocked(piece.U, piece.V),
        piece => piece.IsEnergyPiece && !board.GetIsLocked(piece.U, piece.V),
    ];
}
