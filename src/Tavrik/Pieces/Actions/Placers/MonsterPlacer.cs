namespace Tavrik.Game.PieceActions;

/// <summary>Places a monster of the requested kind with the requested number of hit points.</summary>
public sealed class MonsterPlacer(QuorlBoard board, PieceActionRequest request) : ObstaclePlacer(board, request)
{
    protected override string? PieceKey => Request.TypeHint;
    protected override string PlacedEvent => GuiTypes.HotStonePlaced;

    protected override void OnPieceCreated(QuorlPiece piece) => piece.SetHp(Request.Power);
}
