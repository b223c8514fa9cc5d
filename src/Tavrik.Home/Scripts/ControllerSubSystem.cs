using Halvex.Controlling;
using Halvex.Extensions;

namespace Tavrik.SubSystems;

/// <summary>
/// Runs the game's scripts: one for the current level, one for the player's progress on the main line, and one for the
/// whole game. They receive all events in this order. If a script fails, the others continue.
/// </summary>
public sealed partial class ControllerSubSystem : VuzModule
{
    const string GlobalControllerKey = "Tutorial.ClientGlobalController";

    readonly FunctionContext _context = new();
    Controller? _levelController, _mainlineController, _globalController;

    /// <summary>The level whose script is running, or null if there is none.</summary>
    public string? LevelKey { get; private set; }

    IEnumerable<Controller> Controllers => new[] { _levelController, _mainlineController, _globalController }.OfType<Controller>();

    protected override void OnStart()
    {
        Rexes.GameLoggedIn.AddActionListener(InitializeGlobalController);
        Rexes.UpdateControllerFromMainLine.AddActionListener(UpdateControllerFromMainLine);
        Rexes.DoControllerAction.AddActionListener(DoAction);
        Rexes.DoControllerEvent.AddActionListener(key => DoAction(new(key)));
        Rexes.QueueSlowAction.AddActionListener(_secondActionQueue.QueueAction!);
        Rexes.SetGlobalTriggerEnabled.AddActionListener(SetGlobalTriggerEnabled);
        Rexes.LevelController.SetComputed(() => LevelKey, SetLevelController);
        Rexes.ForceReboot.AddActionListener(RemoveControllers);
        EngineVuzApplication.UpdateAction.AddActionListener(Update);
        DataCache.ClientGlobalTriggerUpdated.AddListener(notify => SwitchGlobalTrigger(notify.Key, notify.Enabled));
    }

    void DoAction(FunctionContext ctx)
    {
        foreach (var controller in Controllers) Guard.Run(controller.DoAction, ctx);
    }

    /// <summary>Stops a script and starts another one in its place. Null only stops it.</summary>
    void ReplaceController(ref Controller? place, Controller? controller)
    {
        if (place is { } old)
        {
            place = null;
            Guard.Run(old.Exit, _context);
            Guard.Run(old.Stop, _context);
        }
        place = controller;
        _updateErrors.Clear();
        if (controller == null) return;
        Guard.Run(controller.Start, _context);
        Guard.Run(controller.Enter, _context);
    }

    // If a script contains errors, the game continues without it.
    static Controller? Create(string? name)
    {
        try
        {
            return JsControllerManager.GetController(name);
        }
        catch (Exception e)
        {
            e.LogError($"The script {name} can't run.");
            return null;
        }
    }

    // The next login may be a different player's, with different data.
    void RemoveControllers()
    {
        ReplaceController(ref _levelController, null);
        ReplaceController(ref _mainlineController, null);
        ReplaceController(ref _globalController, null);
        LevelKey = null;
        JsControllerManager.Clear();
    }
}
