namespace Tavrik;

// Starts scripts and notifies them of events.
partial class Rexes
{
    /// <summary>Starts the script that belongs to the player's latest main level.</summary>
    public static readonly VuzAction UpdateControllerFromMainLine = new(VuzTree.Global, "Controller.Actions.UpdateController");

    public static readonly VuzProperty<string?> LevelController = new(VuzTree.Global, "Controller.Actions.LevelController");
    public static readonly VuzAction<FunctionContext> DoControllerAction = new(VuzTree.Global, "Controller.Actions.DoControllerAction");

    /// <summary>Notifies the scripts of an event. <see cref="GuiTypes"/> contains the names.</summary>
    public static readonly VuzAction<string> DoControllerEvent = new(VuzTree.Global, "Controller.Actions.DoControllerEvent");

    /// <summary>Raised once a second in real time, for everything that counts down.</summary>
    public static readonly VuzAction SecondAction = new(VuzTree.Global, "Controller.Actions.SecondAction");

    /// <summary>Runs an action within the next second.</summary>
    public static readonly VuzAction<Action?> QueueSlowAction = new(VuzTree.Global, "Controller.Actions.QueueSlowAction");

    public static readonly VuzAction<string, bool> SetGlobalTriggerEnabled =
        new(VuzTree.Global, "Controller.Actions.SetGlobalTriggerEnabled");
}
