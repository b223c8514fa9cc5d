namespace TavrikScripts.Functions;

// The hotpot that a script waits for.
public static partial class GuiFunction
{
    static readonly ProcessValue<string> _listenedHotpot = new();

    internal static string? ListenedHotpot => _listenedHotpot.Value;

    /// <summary>Tells <see cref="GuiTypes.HotpotCanChest"/> once this hotpot is done.</summary>
    public static void ListenHotpotCanChest(FunctionContext? ctx, string hotpot) => _listenedHotpot.Value = hotpot;
}
