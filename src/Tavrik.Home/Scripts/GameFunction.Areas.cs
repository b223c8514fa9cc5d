namespace TavrikScripts.Functions;

// Dishes, and the areas in which the player can move pieces by hand.
partial class GameFunction
{
    public static void SetCanMakeDish(FunctionContext? ctx, bool enable) => Config?.DisableMakeDish = !enable;

    /// <summary>Lets all dishes and rainbows appear in this cell, whatever the rules would choose.</summary>
    public static void LockDishPosition(FunctionContext? ctx, int u, int v) => Board?.LockDishPosition(u, v);
    public static void UnlockDishPosition(FunctionContext? ctx) => Board?.UnlockDishPosition();

    /// <summary>Whether the player's area can grow and shrink.</summary>
    public static void SetCanMakeMoveArea(FunctionContext? ctx, bool enable) => Config?.DisableMakeMoveArea = !enable;

    /// <summary>Whether rows at the bottom close when the player's area fills them.</summary>
    public static void SetCanCloseArea(FunctionContext? ctx, bool enable) => Config?.DisableCloseArea = !enable;

    /// <summary>Shows or hides the marks of the cells in which the player can move pieces.</summary>
    public static void SetDragAreaVisible(FunctionContext? ctx, bool visible, bool animate) => Board?.SetAreaVisible(visible, animate);

    /// <summary>Starts or stops the pulsing of the marks that <see cref="SetDragAreaVisible"/> shows.</summary>
    public static void SetDragAreaScaleRepeatedly(FunctionContext? ctx, bool enabled) => Board?.SetAreaScaleRepeatedly(enabled);
}
