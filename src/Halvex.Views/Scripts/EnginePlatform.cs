/*
 * Gives scripts static functions for the pointer, the objects of the stage, the log and the step
 * time. EnginePlatformFormatter.Initialize registers the class with ObjectType. Each function
 * takes a FunctionContext first, but only GetMyGameObject reads it, and it returns null if there
 * is no context or if "MyObject" isn't a component. The class keeps no state of its own.
 */
namespace Halvex.Extensions.Engine;

/// <summary>The functions of the stage that scripts can call.</summary>
public static class EnginePlatform
{
    /// <summary>
    /// Looked up again on each call, so that scripts follow Theatre.Current when another stage
    /// takes its place.
    /// </summary>
    static Pointer Pointer => Theatre.Current.Pointer;

    /// <summary>
    /// The pointer's positions are flat. Z is filled with 0, so that scripts handle Vector3 for all
    /// positions.
    /// </summary>
    public static Vector3 GetMouseScreenPosition(FunctionContext? ctx) => new(Pointer.Screen, 0);
    public static Vector3 GetMouseWorldPosition(FunctionContext? ctx) => new(Pointer.World, 0);
    public static Vector3 GetMouseObjectPosition(FunctionContext? ctx, SceneObject obj) => new(obj.ToLocal(Pointer.World), 0);

    // The left button is 0, the right one 1, and the middle one 2.
    public static bool GetMouseButtonDown(FunctionContext? ctx, int button) => Pointer.WasButtonPressed(button);
    public static bool GetMouseButtonUp(FunctionContext? ctx, int button) => Pointer.WasButtonReleased(button);
    public static bool GetMouseButton(FunctionContext? ctx, int button) => Pointer.IsButtonHeld(button);

    /// <summary>
    /// Works in world space, whereas SetLocalPosition below sets the position relative to the
    /// object's parent.
    /// </summary>
    public static void SetPosition(FunctionContext? ctx, SceneObject obj, Vector3 pos) => obj.WorldPosition = pos;
    public static Vector3 GetPosition(FunctionContext? ctx, SceneObject obj) => obj.WorldPosition;
    public static void SetLocalPosition(FunctionContext? ctx, SceneObject obj, Vector3 pos) => obj.Position = pos;
    public static Vector3 GetLocalPosition(FunctionContext? ctx, SceneObject obj) => obj.Position;
    /// <summary>
    /// Z is dropped: (2, 3, 5) sets the scale to (2, 3).
    /// </summary>
    public static void SetScale(FunctionContext? ctx, SceneObject obj, Vector3 scale) => obj.Scale = new(scale.X, scale.Y);

    public static void Print(FunctionContext? ctx, object? message) => Logs.LogDebug(message);
    public static float DeltaTime(FunctionContext? ctx) => Theatre.StepTime;

    /// <summary>Returns the object whose component has called the script.</summary>
    public static SceneObject? GetMyGameObject(FunctionContext? ctx) => (ctx?.GetArgument("MyObject") as Component)?.Object;

    public static void Destroy(FunctionContext? ctx, SceneObject obj) => obj.Destroy();

    /// <summary>
    /// Throws before it touches either object, so the tree is unchanged after the call.
    /// </summary>
    public static void SetParent(FunctionContext? ctx, SceneObject obj, SceneObject parent, bool worldPositionStays) =>
        throw new NotImplementedException("Scripts leave the tree of objects as it is.");

    public static Vector3 GetScale(FunctionContext? ctx, SceneObject obj) =>
        throw new NotImplementedException("Scripts set sizes, they don't build on them.");

    /// <summary>Creates a copy that looks the same as the object but has no behaviour.</summary>
    public static SceneObject Instantiate(FunctionContext? ctx, SceneObject source) => source.CopyLook();
}
