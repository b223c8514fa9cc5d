using Halvex.Controlling;
using Halvex.Extensions;

namespace Tavrik.SubSystems;

/// <summary>
/// Runs the game's scripts: one for the level being played, one for the place in the story, and one for the whole game. All are
/// told whatever happens, in this order. A script that fails stops nobody else.
/// </summary>
public sealed partial class ControllerSubSystem : VuzModule
{
    const string GlobalControllerKey = "Tutorial.ClientGlobalController";

    readonly FunctionContext _context = new();
    Controller? _levelController, _mainlineController, _globalController;

    /// <summary>The level whose script runs; null for none.</summary>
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
        TavrikClientGlobal.DataCache.ClientGlobalTriggerUpdated.AddListener(notify => SwitchGlobalTrigger(notify.Key, notify.Enabled));
    }

    void DoAction(FunctionContext ctx)
    {
        foreach (var controller in Controllers) Guard.Run(controller.DoAction, ctx);
    }

    /// <summary>Replaces a script by another, or by none.</summary>
    void Install(ref Controller? place, Controller? controller)
    {
        if (place is { } old)
        {
            place = null;
            Guard.Run(old.Exit, _context);
            Guard.Run(old.Stop, _context);
        }
        place = controller;
        if (controller == null) return;
        Guard.Run(controller.Start, _context);
        Guard.Run(controller.Enter, _context);
    }

    // A script that can't be read is as good as none.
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

    // Whoever logs in next may be somebody else, with other data.
    void RemoveControllers()
    {
        Install(ref _levelController, null);
        Install(ref _mainlineController, null);
        Install(ref _globalController, null);
        LevelKey = null;
        JsControllerManager.Clear();
    }
}
