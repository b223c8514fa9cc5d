namespace Tavrik.Game;

public enum BlastOptions
{
    None, Skill, Skill_Penetration, Skill_FullPenetration, Skill_OneAndBubble, Skill_FullBubble,
}

/// <summary>The state of a piece at the time when it was skewered or queued to blast.</summary>
public sealed partial class PieceRef(QuorlPiece piece, DishTypes compondDishType, LayerId layer,
    int u, int v, int power, string? overrideTypeId = null)
{
    public QuorlPiece Piece { get; } = piece;
    public DishTypes CompondDishType { get; } = compondDishType;
    public LayerId Layer { get; } = layer;
    public int U { get; } = u;
    public int V { get; } = v;
    public int Power { get; } = power;
    /// <summary>
    /// The kind that the piece counts as. For a rainbow, this is the kind that it blasts. If there are no such pieces,
    /// the rainbow changes it.
    /// </summary>
    public string OverrideTypeId { get; set; } = overrideTypeId ?? piece.TypeId;
    public BlastOptions BlastOption { get; set; }
}
