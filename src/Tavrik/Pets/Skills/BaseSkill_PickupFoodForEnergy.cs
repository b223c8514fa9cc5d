/*
 * Searches for foods that the side's pets like, then removes them and feeds the pets. The search
 * also records whether all energy is full, and NotFoundStatusCode reads that record, so it is only
 * right after FindPositions has run.
 */
namespace Tavrik.Game;

/// <summary>Picks up foods that the side's other pets like, and gives these pets the energy.</summary>
public abstract class BaseSkill_PickupFoodForEnergy : BaseSkill_ChosenCells
{
    const float FeedTime = 0.6f;

    bool _isNobodyHungry;

    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => _isNobodyHungry ? SkillStatusCode.AllPetEnergyMax : SkillStatusCode.NoFood;

    /// <summary>Returns further conditions for the foods, in order of preference.</summary>
    protected abstract Predicate<QuorlPiece>[] GetTiers(QuorlBoard board);

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var pets = board.GetPetList(Side);
        _isNobodyHungry = pets.IsAllEnergyFullyMax;
        // The shared conditions are wrapped around each tier, so derived classes only give what
        // sets their tiers apart.
        return _isNobodyHungry ? [] : board.FindMainPieces(SkillValue, Random, AreaMode, Array.ConvertAll(GetTiers(board),
            tier => new Predicate<QuorlPiece>(piece => piece.IsFood && pets.ContainsFavorateFood(piece.Info, this) && tier(piece))))
            .Select(GetCell);
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
        {
            var food = board.LayerMain.GetPiece(cell.U, cell.V)!;
            PickUp(board, food);
            board.GetPetList(Side).AniFillEnergyByFood(food, 1, true, this, FeedTime);
            // Has to come last, because picking up and feeding still use the piece.
            food.Destroy(board);
        }
        DelayFinishSkill(board, 0.7f);
    }
}
