namespace Tavrik.Game;

/// <summary>Prefers ordinary foods to dishes, because dishes blast when they are picked up.</summary>
public sealed class ASkill_PickupFoodForEnergy : BaseSkill_PickupFoodForEnergy
{
    protected override Predicate<QuorlPiece>[] GetTiers(QuorlBoard board) =>
    [
        piece => !piece.IsEnergyPiece && !board.GetIsLocked(piece.U, piece.V),
        piece => piece.IsEnergyPiece && !board.GetIsLocked(piece.U, piece.V),
    ];
}
