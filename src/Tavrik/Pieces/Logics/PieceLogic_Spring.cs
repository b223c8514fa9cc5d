namespace Tavrik.Game.PieceLogic;

/// <summary>Only marks its piece; nothing jumps yet.</summary>
public sealed class PieceLogic_Spring : QuorlPieceLogic;
