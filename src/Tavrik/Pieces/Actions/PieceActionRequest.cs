/*
 * Carries the settings that tell an action where its flights start, which cells it may choose and
 * how it pops pieces. PieceAction reads them while it runs, so a value that is changed after the
 * start can still take effect.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>
/// None is 0 and each other value is a bit of its own, so LayerUpEmpty and Small combine to 9. The
/// next flag would have to be 16.
/// </summary>
[Flags]
public enum PieceFindAdditonalFlags
{
    None, LayerUpEmpty = 1, NotEnergy = 2, Floating = 4, Small = 8,
}

/// <summary>The parameters of an action.</summary>
public sealed class PieceActionRequest
{
    public OriginPositionTypes OriginPosition { get; set; }
    public Vector3 FixedOriginLocalPosition { get; set; }
    public PlayerSides Side { get; set; }
    public PieceFindOptions FindOption { get; set; }
    public PieceFindAdditonalFlags AdditionalFlag { get; set; }
    public Int2 FixedPosition { get; set; }
    public AreaModes AreaMode { get; set; }
    public PopSiblingMode SiblingMode { get; set; } = PopSiblingMode.ByPiece;
    public SkillOpenAreaMode OpenAreaMode { get; set; } = SkillOpenAreaMode.One;
    public DishTypes DishType { get; set; }
    public PieceWrapType WrapType { get; set; }
    public MakeIntent Intent { get; set; }
    public bool DoCollect { get; set; } = true;
    public bool SkipDefendArea { get; set; }
    public int Count { get; set; } = 1;
    public int Power { get; set; } = 1;
    public string? TypeHint { get; set; }
    public float Duration { get; set; } = 1;
    /// <summary>
    /// At zero or below, the action goes on at once instead of starting a waiting flight.
    /// </summary>
    public float Delay { get; set; }
    public string? Sound { get; set; }
    public float ScoreAdd { get; set; }
    public string? EffectActorKey { get; set; }

    internal PopOptions PopOptions =>
        (DoCollect ? PopOptions.None : PopOptions.NoEnergy) | (SkipDefendArea ? PopOptions.SkipDefend : PopOptions.None);
}

/// <summary>Cells that were chosen in advance, with the type of dish for each of them.</summary>
public sealed class MultiplePieceActionRequest
{
    /// <summary>
    /// Null lets the action search for cells, but an empty array counts as a choice of no cells.
    /// </summary>
    public Int2[]? Positions { get; set; }
    public DishTypes[]? DishTypes { get; set; }
}
