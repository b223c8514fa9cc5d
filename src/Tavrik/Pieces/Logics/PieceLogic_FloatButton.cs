namespace Tavrik.Game.PieceLogic;

/// <summary>Marks its piece, without a behaviour of its own.</summary>
public sealed class PieceLogic_FloatButton : QuorlPieceLogic;
