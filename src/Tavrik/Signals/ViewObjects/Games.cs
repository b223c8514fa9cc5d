namespace Tavrik.ClientModel;

/// <summary>Opens the window of a won game.</summary>
[Record("b54a8dc5-e1fa-4641-92ee-154ce5d47b12")]
public partial class WinVo : ViewObject
{
    public static readonly WinVo Empty = new();
}

/// <summary>Opens the window of a lost game.</summary>
[Record("8e0acbac-8a1e-4658-ab2f-448e852c3f0e")]
public partial class LoseVo : ViewObject
{
    public static readonly LoseVo Lose = new(), GiveUp = new() { Cancelled = true };

    /// <summary>Whether the player has given up.</summary>
    public bool Cancelled;
}

/// <summary>Opens the question whether an item should empty the stick.</summary>
[Record("5b2f8a98-1536-4e4f-8ae9-b7be9b9bfd7e")]
public partial class ClearStickVo : ViewObject
{
    [NotWritten] public Action? OnYes;
    [NotWritten] public Action? OnNo;
}

/// <summary>Opens the tip about the stick in use.</summary>
[Record("34e9f2b0-b1a5-4b10-864b-9bb0048b2e6c")]
public partial class StickInfoTipsVo;

/// <summary>
/// Opens the window about attacks that the player's defences have survived. The data is in <see cref="Rexes.PerfectProtect"/>.
/// </summary>
[Record("78d51b7c-50a5-4835-9af0-260dbe564821")]
public partial class PerfectProtectVo : ViewObject;
