namespace Tavrik.Game.PieceActions;

public sealed partial class LightSourcePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request);
