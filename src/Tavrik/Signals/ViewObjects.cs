namespace Tavrik.ClientModel;

/// <summary>Asks for a dialog with one button.</summary>
public sealed class OkDialogVo
{
    public string Message { get; set; } = "";
    public Action? OnOk { get; set; }
}

/// <summary>Asks for the window in which the player looks at an opponent before the battle.</summary>
public sealed class AssessmentChallengeVo
{
    public BattleMatchInfo? Match { get; set; }
}

/// <summary>The same for the battle for an island.</summary>
public sealed class AssessmentResourceIslandVo
{
    public ResourceIslandBattleData? Data { get; set; }
}

/// <summary>The same for an adventure of the guild.</summary>
public sealed class AssessmentGuildAdventureVo
{
    public GuildAdventureInfo? Data { get; set; }
}

/// <summary>Asks for the window in which the player lays out the defence.</summary>
public sealed class DefenseSetupVo
{
    public static readonly DefenseSetupVo Empty = new();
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
