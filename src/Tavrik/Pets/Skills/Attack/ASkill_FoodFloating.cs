namespace Tavrik.Game;

/// <summary>Lets foods float. The player can put a floating food on the stick with a tap.</summary>
/// <param name="upper">Whether only foods in the top four rows can float.</param>
/// <param name="same">
/// Whether only foods of the same kind as the top one on the stick can float, preferably in the attack area. If the
/// stick is empty, the kind is random.
/// </param>
public sealed class ASkill_FoodFloating(bool upper, bool same) : BaseSkill_ChosenCells
{
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => (same
        ? FindSame(board)
        : board.FindMainPieces(SkillValue, Random, AreaMode, piece => CanRise(piece) && (!upper || piece.V < 4))).Select(GetCell);

    IEnumerable<QuorlPiece> FindSame(QuorlBoard board)
    {
        var kind = board.StickMain.GetPieceTypeIdAt(0)
            ?? board.PlayingLevel?.GetRandomPieceTypeId(SpawnLibraryType.Default, Random, true, null, 10);
        return board.FindMainPieces(SkillValue, Random, AreaMode,
            piece => CanRise(piece) && piece.TypeId == kind && board.GetIsInAttackArea(piece.U, piece.V),
            piece => CanRise(piece) && piece.TypeId == kind && board.GetIsInDefendArea(piece.U, piece.V));
    }

    static bool CanRise(QuorlPiece piece) => piece is { IsFood: true, IsFloating: false };

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
        {
            var food = board.LayerMain.GetPiece(cell.U, cell.V)!;
            FlyEffectTo(board, food, () => Lift(board, food));
        }
    }

    static void Lift(QuorlBoard board, QuorlPiece food)
    {
        Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace);
        if (food.GetLogic<PieceLogic_SelfFloating>() is not { } floating) return;
        floating.SetSelfFloating();
        food.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
        QueuedAction.Do(() =>
        {
            board.LastPlacedPiece = food;
            Rexes.DoControllerEvent.Invoke(GuiTypes.FloatingPlaced);
        });
    }
}
