namespace Tavrik.Game;

/// <summary>
/// Moves objects over the board. A flight calls <c>action</c> once when it lands, or <c>lost</c> once if it can't land
/// because the flight was removed or the object destroyed. When the player leaves the scene, it calls neither.
/// </summary>
public static partial class EffectHelper
{
    static readonly Vector3 _shapeOffset = PieceComponent.ShapeOffset;

    /// <summary>Moves an object to the centre of a cell.</summary>
    public static IFxUpdater CurveMoveToUVMid(QuorlBoard board, SceneObject obj, int u, int v, float scale,
        float duration, float curvePower, Action? action, Action? lost = null) =>
        CurveMoveToGoal(board, obj, new Vector3(board.LayerMain.GetMidX(u), board.LayerMain.GetMidY(v), board.LayerMain.GetPieceZ(v)),
            scale, duration, curvePower, action, lost);

    public static IFxUpdater CurveMoveToUV(QuorlBoard board, SceneObject obj, int u, int v, float scale,
        float duration, float curvePower, Action? action, Action? lost = null) =>
        CurveMoveToGoal(board, obj, board.LayerMain.GetPiecePosition(u, v) + _shapeOffset, scale, duration, curvePower, action, lost);

    public static IFxUpdater CurveMoveToUV(QuorlBoard board, SceneObject obj, Int2 uv, float scale,
        float duration, float curvePower, Action? action, Action? lost = null) =>
        CurveMoveToUV(board, obj, uv.U, uv.V, scale, duration, curvePower, action, lost);

    public static IFxUpdater CurveMoveToOriginPosition(QuorlBoard board, SceneObject obj, OriginPositionTypes position,
        PlayerSides side, float scale, float duration, float curvePower, Action? action, Action? lost = null) =>
        CurveMoveToGoal(board, obj, board.BoardView.GetOriginPosition(position, side, false), scale, duration, curvePower, action, lost);

    public static IFxUpdater CurveMoveToLocalPosition(QuorlBoard board, SceneObject obj, Vector3 position, PlayerSides side,
        float scale, float duration, float curvePower, Action? action, Action? lost = null) =>
        CurveMoveToGoal(board, obj, position, scale, duration, curvePower, action, lost);

    public static IFxUpdater CurveMoveToGoal(QuorlBoard board, SceneObject obj, Vector3 goal, float scale,
        float duration, float curvePower, Action? action, Action? lost = null) =>
        Fly(obj, new CurvedGoalUpdater(goal, scale, duration, curvePower, action, WhileOnStage(board, lost)));

    /// <summary>Moves an object to another one, and follows it if it moves.</summary>
    public static IFxUpdater CurveMoveToGoal(QuorlBoard board, SceneObject obj, SceneObject goal, float scale,
        float duration, float curvePower, Action? action, Action? lost = null) =>
        Fly(obj, new CurvedGoalUpdater(goal, default, scale, duration, curvePower, action, WhileOnStage(board, lost)));

    public static IFxUpdater CurveMoveToPiece(QuorlBoard board, SceneObject obj, QuorlPiece goal, float scale,
        float duration, float curvePower, Action? action, Action? lost = null) =>
        Fly(obj, new CurvedGoalUpdater(goal.PieceView.Object, _shapeOffset, scale, duration, curvePower, action, WhileOnStage(board, lost)));

    /// <summary>Returns the position of a pet by its index, or that of the stick for any other index.</summary>
    public static OriginPositionTypes GetOriginSkillPosition(int index) => index switch
    {
        0 => OriginPositionTypes.Skill1,
        1 => OriginPositionTypes.Skill2,
        2 => OriginPositionTypes.Skill3,
        _ => OriginPositionTypes.Stick,
    };

    /// <summary>Lets an effect burst at its goal, and destroys it afterwards.</summary>
    public static void Impact(SceneObject? effect)
    {
        if (!effect.Exists()) return;
        effect.Send("Impact");
        effect.DestroyAfter(2);
    }

    static CurvedGoalUpdater Fly(SceneObject obj, CurvedGoalUpdater flight)
    {
        obj.GetOrAdd<FxUpdateComponent>().AddUpdater(flight);
        return flight;
    }

    static Action? WhileOnStage(QuorlBoard board, Action? lost) => lost == null ? null : () =>
    {
        if (!board.BoardView.Object.IsDestroyed) lost();
    };
}
