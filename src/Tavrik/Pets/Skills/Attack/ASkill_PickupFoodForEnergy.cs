namespace Tavrik.Game;

/// <summary>Picks up what the other pets like, and feeds them.</summary>
public sealed class ASkill_PickupFoodForEnergy : BaseSkill_ChosenCells
{
    const float FeedTime = 0.6f;

    bool _isNobodyHungry;

    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => _isNobodyHungry ? SkillStatusCode.AllPetEnergyMax : SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var pets = board.GetPetList(Side);
        _isNobodyHungry = pets.IsAllEnergyFullyMax;
        return _isNobodyHungry ? [] : board.FindMainPieces(SkillValue, Random, AreaMode,
            piece => IsLiked(piece) && !piece.IsEnergyPiece, piece => IsLiked(piece) && piece.IsEnergyPiece).Select(GetCell);

        bool IsLiked(QuorlPiece piece) =>
            piece.IsFood && pets.ContainsFavorateFood(piece.Info, this) && !board.GetIsLocked(piece.U, piece.V);
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
        {
            var food = board.LayerMain.GetPiece(cell.U, cell.V)!;
            PickUp(board, food);
            board.GetPetList(Side).AniFillEnergyByFood(food, 1, true, this, FeedTime);
            food.Destroy(board);
        }
        DelayFinishSkill(board, 0.7f);
    }
}
