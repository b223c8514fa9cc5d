namespace Tavrik.Game;

public enum ActionState
{
    None, Pierce, TouchFinishStep, TouchOnly,
}

/// <summary>An action that the player can undo until the step ends.</summary>
public abstract class UserAction
{
    /// <summary>The position among the actions that are undone together, starting with the newest.</summary>
    public int Step { get; set; }

    public abstract ActionState Do(QuorlBoard board);
    public abstract void Undo(QuorlBoard board);
}
