/*
 * Creates flying objects as children of the board view and puts them at their starting place.
 * CreateProjectile asks the registered IEffectActorManager, and CreateImageEffect calls a given
 * function and adjusts the picture. The methods for origin and cell positions only compute a point
 * and pass it to the ones for local positions, while those for global positions set world
 * coordinates. Projectile methods that take a position fall back to a plain picture, so their
 * callers get an object in any case. Moving and destroying the object is left to the caller.
 */
namespace Tavrik.Game;

// Creates objects that fly: projectiles from the effect tables, or plain pictures.
partial class EffectHelper
{
    /// <summary>
    /// Applies only to the picture that replaces a missing projectile. Real projectiles keep the
    /// order from their template or table.
    /// </summary>
    const int PictureOrder = 2;

    /// <summary>
    /// Returns null for an empty key, without a registered manager, or when the manager finds no
    /// usable effect. Callers that need an object have to use one of the methods with a position.
    /// </summary>
    public static SceneObject? CreateProjectile(QuorlBoard board, string? actorKey, bool soundEnabled)
    {
        if (string.IsNullOrEmpty(actorKey)
            || VuzMapper.Global.Get<IEffectActorManager>()?.StartAsProjectile(actorKey, soundEnabled) is not { } projectile) return null;
        // Attached before the callers below set a position, so that a local position counts from
        // the board view.
        projectile.Parent = board.BoardView.Object;
        return projectile;
    }

    /// <summary>
    /// Creates a picture on the board. Its child "image" gets the drawing order. An index above 0 selects one of its drawings.
    /// </summary>
    public static SceneObject CreateImageEffect(QuorlBoard board, Func<SceneObject> effectType, int sortingOrder, int spriteIndex)
    {
        var effect = effectType();
        effect.Parent = board.BoardView.Object;
        // An effect without this child is returned as it is, and both the order and the index are
        // ignored.
        if (effect.Child("image") is not { } image) return effect;
        if (image.Get<Sprite>() is { } sprite) sprite.Order = sortingOrder;
        // Needs a RandomSprite on the child. The callers in this class pass -1, which leaves the
        // drawing as the effect type has made it.
        if (spriteIndex > 0) image.Get<RandomSprite>()?.UpdateIndex(spriteIndex);
        return effect;
    }

    /// <summary>Creates an object that looks like a kind of piece, or a plain picture if the kind is unknown.</summary>
    public static SceneObject CreatePieceShape(QuorlBoard board, string? pieceKey, int sortingOrder) =>
        PieceInfoManager.Global.GetInfo(pieceKey)?.CreatePieceShape() ?? CreateImageEffect(board,
            board.BoardView.EffectTypes.StandardEffectType, sortingOrder, -1);

    /// <summary>
    /// The side matters here because GetOriginPosition uses it to find the point. The result is a
    /// local position on the board view.
    /// </summary>
    public static SceneObject CreateProjectileAtOriginPosition(QuorlBoard board, string? actorKey,
        OriginPositionTypes posType, PlayerSides side, bool soundEnabled) =>
        CreateProjectileAtLocalPosition(board, actorKey, board.BoardView.GetOriginPosition(posType, side, false), soundEnabled);

    public static SceneObject CreateImageEffectAtOriginPosition(QuorlBoard board, Func<SceneObject> effectType,
        OriginPositionTypes posType, PlayerSides side, int sortingOrder) =>
        CreateImageEffectAtLocalPosition(board, effectType, board.BoardView.GetOriginPosition(posType, side, false), sortingOrder);

    /// <summary>
    /// The centre of the cell comes from the board view and is used as a local position, not as a
    /// world position.
    /// </summary>
    public static SceneObject CreateProjectileAtUVPosition(QuorlBoard board, string? actorKey,
        int u, int v, PlayerSides side, bool soundEnabled) =>
        CreateProjectileAtLocalPosition(board, actorKey, board.BoardView.GetPiecePositionCenter(u, v, false), soundEnabled);

    public static SceneObject CreateImageEffectAtUVPosition(QuorlBoard board, Func<SceneObject> effectType,
        int u, int v, PlayerSides side, int sortingOrder) =>
        CreateImageEffectAtLocalPosition(board, effectType, board.BoardView.GetPiecePositionCenter(u, v, false), sortingOrder);

    public static SceneObject CreateProjectileAtGlobalPosition(QuorlBoard board, string? actorKey,
        Vector3 position, PlayerSides side, bool soundEnabled)
    {
        var made = CreateProjectileOrPicture(board, actorKey, soundEnabled);
        // Set after the object has joined the board, so the place holds in world coordinates
        // wherever the board view is.
        made.WorldPosition = position;
        return made;
    }

    public static SceneObject CreateImageEffectAtGlobalPosition(QuorlBoard board, Func<SceneObject> effectType,
        Vector3 position, PlayerSides side, int sortingOrder)
    {
        var made = CreateImageEffect(board, effectType, sortingOrder, -1);
        made.WorldPosition = position;
        return made;
    }

    /// <summary>
    /// The origin and cell methods for projectiles end here. With a non-empty key and no window,
    /// the manager supplies a bare object, so the fallback picture is not created and the caller
    /// can still move something.
    /// </summary>
    public static SceneObject CreateProjectileAtLocalPosition(QuorlBoard board, string? actorKey, Vector3 position, bool soundEnabled)
    {
        var made = CreateProjectileOrPicture(board, actorKey, soundEnabled);
        made.Position = position;
        return made;
    }

    public static SceneObject CreateImageEffectAtLocalPosition(QuorlBoard board,
        Func<SceneObject> effectType, Vector3 position, int sortingOrder)
    {
        // Passes -1 as the index, so an effect type with several drawings keeps the one it has
        // chosen itself.
        var made = CreateImageEffect(board, effectType, sortingOrder, -1);
        made.Position = position;
        return made;
    }

    // Never returns null, because the caller needs an object that it can move.
    static SceneObject CreateProjectileOrPicture(QuorlBoard board, string? actorKey, bool soundEnabled) =>
        CreateProjectile(board, actorKey, soundEnabled) ?? CreateImageEffect(board,
            board.BoardView.EffectTypes.StandardEffectType, PictureOrder, -1);
}
