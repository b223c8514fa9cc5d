namespace Tavrik.ClientModel;

/// <summary>Asks for a dialog with one button.</summary>
public sealed class OkDialogVo
{
    public string Message { get; set; } = "";
    public Action? OnOk { get; set; }
}

/// <summary>Asks for the window of a won game.</summary>
public sealed class WinVo
{
    public static readonly WinVo Empty = new();
}

/// <summary>Asks for the window of a lost game.</summary>
public sealed class LoseVo
{
    public static readonly LoseVo Lose = new(), GiveUp = new() { Cancelled = true };

    /// <summary>The player gave up.</summary>
    public bool Cancelled { get; init; }
}
