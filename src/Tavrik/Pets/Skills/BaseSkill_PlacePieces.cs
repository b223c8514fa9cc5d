namespace Tavrik.Game;

/// <summary>Turns pieces into special ones, and shows the new pieces while the player aims.</summary>
public abstract class BaseSkill_PlacePieces : BaseSkill_ChosenCells
{
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.PlaceNotFound;

    /// <summary>The kind of the new pieces.</summary>
    protected abstract string PieceKey { get; }
    protected abstract PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request);

    protected override void Aim(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells)
            board.BoardView.ShowSkillAiming(cell.U, cell.V, EffectHelper.CreatePieceShape(board, PieceKey, 2),
                true, BoardComponent.PieceOffsetX, BoardComponent.PieceOffsetY);
    }

    protected override void Act(QuorlBoard board, Int2[] cells) =>
        Place(board, CreatePlacer(board, new() { OriginPosition = FocusPosition, Side = Side }), new() { Positions = cells });
}
