namespace Tavrik.Game;

/// <summary>One piece of the game, on the board or off it.</summary>
public sealed partial class QuorlPiece
{
    public QuorlPiece(PieceComponent pieceView) => throw new NotImplementedException();
    public PieceComponent PieceView { get; set; } = null!;
    public bool IsPowerPiece { get; set; }
    public bool Popped { get; set; }
    public bool Collected { get; set; }
    public bool IsOperating { get; set; }
    public bool IsSwapping { get; set; }
    public bool IsSkillAimed { get; set; }
    public bool AttackedThisTurn { get; set; }
    public PieceWrapType WrapType { get; set; }
    public PieceMatch? UMatch { get; set; }
    public PieceMatch? VMatch { get; set; }
    public Int2? SourceDirection { get; set; }
    public string? PickedDishContentId { get; set; }
    public int Hp { get; set; }
    public int ExtraScore { get; set; }
    public int Attack { get; set; }
    public PieceSides PieceSide { get; set; }
    public PieceInfo Info => throw new NotImplementedException();
    public LayerId Layer => throw new NotImplementedException();
    public int U => throw new NotImplementedException();
    public int V => throw new NotImplementedException();
    public DishTypes CompondDishType => throw new NotImplementedException();
    public bool IsJumping => throw new NotImplementedException();
    public bool IsSmall => throw new NotImplementedException();
    public bool IsFloating => throw new NotImplementedException();
    public void InitializePieceInfo(PieceInfo info) => throw new NotImplementedException();
    public void UpdatePosition(QuorlBoard board, LayerId layer, int u, int v) => throw new NotImplementedException();
    public void Pickup(QuorlBoard board) => throw new NotImplementedException();
    public void Destroy(QuorlBoard board) => throw new NotImplementedException();
    public void Destroy() => throw new NotImplementedException();
}
