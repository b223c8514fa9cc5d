namespace Tavrik.Game.PieceLogic;

/// <summary>Marks its piece, but has no behaviour of its own.</summary>
public sealed class PieceLogic_FloatButton : QuorlPieceLogic;
