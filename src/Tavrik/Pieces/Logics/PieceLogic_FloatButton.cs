namespace Tavrik.Game.PieceLogic;

/// <summary>Only marks its piece.</summary>
public sealed class PieceLogic_FloatButton : QuorlPieceLogic;
