namespace Tavrik.Game;

/// <summary>
/// Makes effects and lets them fly. A flight calls <c>action</c> once when it lands, or <c>lost</c> once when it never will, because it
/// was removed or its object is gone.
/// </summary>
public static partial class EffectHelper
{
    public static IFxUpdater CurveMoveToUV(QuorlBoard board, SceneObject obj, int u, int v, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static IFxUpdater CurveMoveToUVMid(QuorlBoard board, SceneObject obj, int u, int v, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static IFxUpdater CurveMoveToOriginPosition(QuorlBoard board, SceneObject obj, OriginPositionTypes position, PlayerSides side, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static IFxUpdater CurveMoveToLocalPosition(QuorlBoard board, SceneObject obj, Vector3 position, PlayerSides side, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static IFxUpdater CurveMoveToGoal(QuorlBoard board, SceneObject obj, Vector3 goal, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static IFxUpdater CurveMoveToGoal(QuorlBoard board, SceneObject obj, SceneObject goal, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static IFxUpdater CurveMoveToPiece(QuorlBoard board, SceneObject obj, QuorlPiece goal, float scale, float duration, float curvePower, Action? action, Action? lost = null) => throw new NotImplementedException();
    public static SceneObject? CreateProjectile(QuorlBoard board, string? actorKey, bool soundEnabled) => throw new NotImplementedException();
    public static SceneObject CreateImageEffect(QuorlBoard board, Func<SceneObject> effectType, int sortingOrder, int spriteIndex) => throw new NotImplementedException();
    public static SceneObject CreatePieceShape(QuorlBoard board, string pieceKey, int sortingOrder) => throw new NotImplementedException();
    public static SceneObject? CreateProjectileAtOriginPosition(QuorlBoard board, string? actorKey, OriginPositionTypes posType, PlayerSides side, bool soundEnabled) => throw new NotImplementedException();
    public static SceneObject CreateImageEffectAtOriginPosition(QuorlBoard board, Func<SceneObject> effectType, OriginPositionTypes posType, PlayerSides side, int sortingOrder) => throw new NotImplementedException();
    public static SceneObject? CreateProjectileAtUVPosition(QuorlBoard board, string? actorKey, int u, int v, PlayerSides side, bool soundEnabled) => throw new NotImplementedException();
    public static SceneObject? CreateProjectileAtLocalPosition(QuorlBoard board, string? actorKey, Vector3 position, bool soundEnabled) => throw new NotImplementedException();
    public static OriginPositionTypes GetOriginSkillPosition(int index) => throw new NotImplementedException();
}
