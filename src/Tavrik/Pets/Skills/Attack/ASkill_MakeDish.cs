namespace Tavrik.Game;

/// <summary>Turns pieces into dishes: first obstacles, then foods beside targets, then foods near the top, then any others.</summary>
/// <param name="changeType">The kind of piece that the dishes contain, or null to keep the foods.</param>
public sealed class ASkill_MakeDish(DishTypes dishType, string? changeType = null) : BaseSkill_ChosenCells
{
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.PlaceNotFound;

    static int Further => Math.Max(GamePlays.Ability.Attack_CreateAdditionalDish, 0);

    public override int GetPieceCountMax() => SkillValue + Further;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        return board.FindMainPieces(GetPieceCountMax(), Random, AreaMode,
            static piece => piece.IsObstacle,
            piece => IsPlainFood(piece) && board.GetIsBesideTarget(piece.U, piece.V),
            static piece => IsPlainFood(piece) && piece.V < 4,
            static piece => IsPlainFood(piece) && piece.V > 3).Select(GetCell);

        static bool IsPlainFood(QuorlPiece piece) => piece is { IsFood: true, IsEnergyPiece: false };
    }

    protected override void Aim(QuorlBoard board, Int2[] cells)
    {
        HighlightAbility(board);
        foreach (var cell in cells) AimAsDish(board, cell, ChooseDishType(dishType));
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        HighlightAbility(board);
        var request = new PieceActionRequest
        {
            OriginPosition = FocusPosition,
            Side = Side,
            WrapType = SleepIf(GameConfigInfo.Default.EnergyPieceSleepOneStep),
            Intent = MakeIntent.Skill,
        };
        Place(board, new DishPlacer(board, request, changeType),
            new() { Positions = cells, DishTypes = Array.ConvertAll(cells, _ => ChooseDishType(dishType)) });
    }

    // Highlights the buff whose ability creates the additional dishes.
    static void HighlightAbility(QuorlBoard board)
    {
        if (Further > 0) board.FindOriginPosition(AttackAbilities.CreateDoubleDish, true);
    }
}
