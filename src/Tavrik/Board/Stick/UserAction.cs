namespace Tavrik.Game;

public enum ActionState
{
    None, Pierce, TouchFinishStep, TouchOnly,
}

/// <summary>Something that the player can take back until the step ends.</summary>
public abstract class UserAction
{
    /// <summary>Its place among the actions taken back together, the newest first.</summary>
    public int Step { get; set; }

    public abstract ActionState Do(QuorlBoard board);
    public abstract void Undo(QuorlBoard board);
}
