namespace Tavrik.Game;

/// <summary>Gathers foods in the middle of the board and turns them into energy balls.</summary>
public abstract class BaseSkill_AbsorbAllFoodToEnergy : BaseSkill_ChosenCells
{
    const float GatherTime = 0.5f;

    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var foods = board.FindMainPieces(static piece => piece is { IsFood: true, IsEnergyPiece: false }, AreaMode)
            .Select(GetCell).ToArray();
        foods.Shuffle(Random);
        return foods;
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
            TakeAway(board, board.LayerMain.GetPiece(cell.U, cell.V)!, OriginPositionTypes.BoardCenter, GatherTime);
        // The number of energy balls only depends on the card, even if there were fewer foods.
        After(board, GatherTime, () => board.GetPetList(Side).AniFillEnergyBall(OriginPositionTypes.BoardCenter, SkillValue, 0.6f));
    }
}
