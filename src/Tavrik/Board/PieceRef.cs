namespace Tavrik.Game;

public enum BlastOptions
{
    None, Skill, Skill_Penetration, Skill_FullPenetration, Skill_OneAndBubble, Skill_FullBubble,
}

/// <summary>A piece as it was when it was taken, or queued to blast.</summary>
public sealed partial class PieceRef(QuorlPiece piece, DishTypes compondDishType, LayerId layer,
    int u, int v, int power, string? overrideTypeId = null)
{
    public QuorlPiece Piece { get; } = piece;
    public DishTypes CompondDishType { get; } = compondDishType;
    public LayerId Layer { get; } = layer;
    public int U { get; } = u;
    public int V { get; } = v;
    public int Power { get; } = power;
    /// <summary>The kind it counts as. A rainbow that finds none of its kind takes another.</summary>
    public string OverrideTypeId { get; set; } = overrideTypeId ?? piece.TypeId;
    public BlastOptions BlastOption { get; set; }
}
