namespace Tavrik.Game;

// Creates flying objects: projectiles of the effect tables, or a plain picture instead.
partial class EffectHelper
{
    const int PictureOrder = 2;

    public static SceneObject? CreateProjectile(QuorlBoard board, string? actorKey, bool soundEnabled)
    {
        if (string.IsNullOrEmpty(actorKey)
            || VuzMapper.Global.Get<IEffectActorManager>()?.StartAsProjectile(actorKey, soundEnabled) is not { } projectile) return null;
        projectile.Parent = board.BoardView.Object;
        return projectile;
    }

    /// <summary>Creates a picture under the board. Its child "image" gets the order, and the drawing if the index is above 0.</summary>
    public static SceneObject CreateImageEffect(QuorlBoard board, Func<SceneObject> effectType, int sortingOrder, int spriteIndex)
    {
        var effect = effectType();
        effect.Parent = board.BoardView.Object;
        if (effect.Child("image") is not { } image) return effect;
        if (image.Get<Sprite>() is { } sprite) sprite.Order = sortingOrder;
        if (spriteIndex > 0) image.Get<RandomSprite>()?.UpdateIndex(spriteIndex);
        return effect;
    }

    /// <summary>Creates the shape of a kind of piece; a plain picture for an unknown kind.</summary>
    public static SceneObject CreatePieceShape(QuorlBoard board, string? pieceKey, int sortingOrder) =>
        PieceInfoManager.Global.GetInfo(pieceKey)?.CreatePieceShape() ?? CreateImageEffect(board,
            board.BoardView.EffectTypes.StandardEffectType, sortingOrder, -1);

    public static SceneObject CreateProjectileAtOriginPosition(QuorlBoard board, string? actorKey,
        OriginPositionTypes posType, PlayerSides side, bool soundEnabled) =>
        CreateProjectileAtLocalPosition(board, actorKey, board.BoardView.GetOriginPosition(posType, side, false), soundEnabled);

    public static SceneObject CreateImageEffectAtOriginPosition(QuorlBoard board, Func<SceneObject> effectType,
        OriginPositionTypes posType, PlayerSides side, int sortingOrder) =>
        CreateImageEffectAtLocalPosition(board, effectType, board.BoardView.GetOriginPosition(posType, side, false), sortingOrder);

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

    public static SceneObject CreateProjectileAtLocalPosition(QuorlBoard board, string? actorKey, Vector3 position, bool soundEnabled)
    {
        var made = CreateProjectileOrPicture(board, actorKey, soundEnabled);
        made.Position = position;
        return made;
    }

    public static SceneObject CreateImageEffectAtLocalPosition(QuorlBoard board,
        Func<SceneObject> effectType, Vector3 position, int sortingOrder)
    {
        var made = CreateImageEffect(board, effectType, sortingOrder, -1);
        made.Position = position;
        return made;
    }

    // Never null, since the caller needs an object to move.
    static SceneObject CreateProjectileOrPicture(QuorlBoard board, string? actorKey, bool soundEnabled) =>
        CreateProjectile(board, actorKey, soundEnabled) ?? CreateImageEffect(board,
            board.BoardView.EffectTypes.StandardEffectType, PictureOrder, -1);
}
