namespace Tavrik;

// What scripts hear and decide.
public static partial class Rexes
{
    /// <summary>Chooses the global script anew.</summary>
    public static readonly VuzAction UpdateControllerFromMainLine = new(VuzTree.Global, "Controller.Actions.UpdateController");

    public static readonly VuzProperty<string?> LevelController = new(VuzTree.Global, "Controller.Actions.LevelController");
    public static readonly VuzAction<FunctionContext> DoControllerAction = new(VuzTree.Global, "Controller.Actions.DoControllerAction");

    /// <summary>Tells the scripts one of <see cref="GuiTypes"/>.</summary>
    public static readonly VuzAction<string> DoControllerEvent = new(VuzTree.Global, "Controller.Actions.DoControllerEvent");

    /// <summary>Once a second of real time: for whatever counts down.</summary>
    public static readonly VuzAction SecondAction = new(VuzTree.Global, "Controller.Actions.SecondAction");

    /// <summary>Does something in one of the next steps, one thing in each.</summary>
    public static readonly VuzAction<Action?> QueueSlowAction = new(VuzTree.Global, "Controller.Actions.QueueSlowAction");

    public static readonly VuzAction<string, bool> SetGlobalTriggerEnabled =
        new(VuzTree.Global, "Controller.Actions.SetGlobalTriggerEnabled");
}
