namespace Tavrik.Game;

/// <summary>The view of a piece, on the board, on the stick or in flight.</summary>
public sealed partial class PieceComponent : Component
{
    public const int MaxEffectCount = 40, PieceFlyingRenderOrder = 70, PieceHighlightRenderOrder = 3;

    /// <summary>
    /// The offset from the upper left corner of a cell to its centre. A piece's object is at the corner, and its shape
    /// at the centre.
    /// </summary>
    public static readonly Vector3 ShapeOffset = new(0.5f, -0.5f, 0);

    public static readonly Vector2 ShapeScale_Normal = new(0.89f), ShapeScale_Small = new(0.534f);

    QuorlPiece? _piece;
    SceneObject? _shape, _image;

    /// <summary>The number of stars that fly when it pops.</summary>
    public int PopStarCount { get; set; } = 1;
    public required EffectTypeComponent EffectTypes { get; init; }

    public QuorlPiece PieceMain => _piece!;
    public SceneObject? Shape => _shape.Alive();
    public SceneObject? ShapeImage => _image.Alive();
    public Vector2 ShapeSizeScale => _piece is { IsSmall: true } ? ShapeScale_Small : ShapeScale_Normal;

    // Not cached, since the shape can change.
    Sprite? ImageSprite => GetShapeChildComponent<Sprite>("image");

    /// <summary>Sets the piece to show. Call it only once.</summary>
    public void InitializePiece(QuorlPiece piece)
    {
        ArgumentNullException.ThrowIfNull(piece);
        if (_piece != null) throw new InvalidOperationException("This view has its piece already.");
        _piece = piece;
        var info = piece.Info;
        if (info.SpecialType == SpecialPieceType.Dish) InitializeEmptyDish(info.DishType);
        else
        {
            _shape = Put(info.CreatePieceShape(), ShapeOffset);
            _shape.Scale = ShapeSizeScale;
            ShowImage();
            if (_image == null) Logs.LogError("_image == null : " + info.Key);
            if (info.RandomFan) Put(EffectTypes.RandomFanType(), default).Name = Fan;
            if (info.IsBoss && Theatre.IsWatched) Put(EffectTypes.BossAuraType(), ShapeOffset with { Z = 0.25f });
        }
        PlaySound(info.CreationSound);
    }

    /// <summary>
    /// Selects the drawing of the shape. Drawings already include a margin, so this cancels the scale of the shape and
    /// they fill the cell.
    /// </summary>
    void ShowImage()
    {
        _image = _shape?.Child("image");
        // A boss is larger than its cell.
        _image?.Scale = Vector2.One / ShapeScale_Normal * (_piece is { IsBoss: true } ? 1.25f : 1);
        if (_shape?.Child(Light) is { } light) light.Scale = Vector2.One / ShapeScale_Normal;
    }

    public void SetPosition(Vector3 position, bool global)
    {
        if (global) Object.WorldPosition = position;
        else Object.Position = position;
    }

    public Vector3 GetPosition(bool global) => global ? Object.WorldPosition : Object.Position;

    public T? GetShapeChildComponent<T>(string child) where T : class => Shape?.Child(child)?.Get<T>();

    public void Destroy() => Object.Destroy();

    protected override void OnDestroy() => _piece?.Destroy();

    /// <summary>Adds an object to the view.</summary>
    SceneObject Put(SceneObject part, Vector3 place)
    {
        part.Parent = Object;
        part.Position = place;
        return part;
    }

    static void Remove(ref SceneObject? part)
    {
        part.Alive()?.Destroy();
        part = null;
    }

    static void PlaySound(string? key)
    {
        if (!string.IsNullOrEmpty(key)) Rexes.PlaySound.Invoke(key);
    }
}
