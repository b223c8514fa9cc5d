namespace TavrikScripts.Functions;

// Dishes, and the areas where the player moves pieces by hand.
public static partial class GameFunction
{
    public static void SetCanMakeDish(FunctionContext? ctx, bool enable) => Config?.DisableMakeDish = !enable;

    /// <summary>Where the next dishes and rainbows come, whatever the rules would choose.</summary>
    public static void LockDishPosition(FunctionContext? ctx, int u, int v) => Board?.LockDishPosition(u, v);
    public static void UnlockDishPosition(FunctionContext? ctx) => Board?.UnlockDishPosition();

    /// <summary>Whether the player's area grows and shrinks.</summary>
    public static void SetCanMakeMoveArea(FunctionContext? ctx, bool enable) => Config?.DisableMakeMoveArea = !enable;

    /// <summary>Whether bottom rows close that the player has filled.</summary>
    public static void SetCanCloseArea(FunctionContext? ctx, bool enable) => Config?.DisableCloseArea = !enable;

    /// <summary>Shows or hides the marks of cells where pieces can be moved.</summary>
    public static void SetDragAreaVisible(FunctionContext? ctx, bool visible, bool animate) => Board?.SetAreaVisible(visible, animate);

    /// <summary>Lets these marks pulse.</summary>
    public static void SetDragAreaScaleRepeatedly(FunctionContext? ctx, bool enabled) => Board?.SetAreaScaleRepeatedly(enabled);
}
