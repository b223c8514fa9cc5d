/*
 * Chooses the controllers that run: one for the whole game, one for a level and one for the
 * lessons of the main line. Each comes from Create, and ReplaceController swaps the last two when
 * the level or the player's progress changes. Triggers of the global controller can be switched
 * one by one, and such a change is also sent to the server.
 */
namespace Tavrik.SubSystems;

// Decides which scripts run.
partial class ControllerSubSystem
{
    /// <summary>Called after the login. Starts the script for the whole game, which opens the main screen.</summary>
    void InitializeGlobalController()
    {
        RemoveControllers();
        _globalController = Create(GlobalControllerKey);
        if (_globalController == null)
        {
            Logs.LogError("Global controller not found.");
            // The game can't go on without this script, so the dialog's button restarts it.
            Handle(new CommonDialogVo
            {
                ContentText = InternalLocalization.Bootstrap_DataCorrupted,
                ButtonText = InternalLocalization.ButtonText_Retry,
                OnClick = Rexes.ForceReboot.Invoke,
            });
            return;
        }
        // The saved triggers are switched off after the start and through SwitchGlobalTrigger,
        // because the server already knows their state.
        Guard.Run(_globalController.Enter, _context);
        foreach (var name in DataCache.Data?.DisabledClientGlobalTriggers ?? [])
            SwitchGlobalTrigger(name, false);
    }

    void SetLevelController(string? levelKey)
    {
        // The same level again leaves its running script alone instead of restarting it.
        if (levelKey == LevelKey) return;
        var level = DataStorage.GetObject<LevelBasicInfo>(levelKey);
        if (levelKey != null && level == null) Logs.LogError("Set Level JsController Failed : " + levelKey);
        ReplaceController(ref _levelController, Create(level?.Controller));
        // Stays null if no controller was made, so that a later call with the same key tries
        // again.
        LevelKey = _levelController == null ? null : levelKey;
        Logs.LogDebug($"Set Level JsController : {(LevelKey == null ? "null" : level!.Controller)}");
    }

    /// <summary>Starts the script with the lessons for the player's latest level of the main line.</summary>
    void UpdateControllerFromMainLine()
    {
        if (QuorlGameConfig.Default is not { EnableTutorial: true })
        {
            LevelKey = null;
            ReplaceController(ref _levelController, null);
            return;
        }
        // With 3 levels this reads index 2; the check of the count prevents an access at -1 when
        // there are none.
        var latest = DataCache.MainLevelCount > 0 ? DataCache.GetMainLevelAt(DataCache.MainLevelCount - 1)?.Level : null;
        var tutorial = DataStorage.GetObject<MainLevelInfo>(latest)?.Tutorial;
        ReplaceController(ref _mainlineController, Create(tutorial));
        Logs.LogDebug($"Set Mainline JsController : {(_mainlineController == null ? "null" : tutorial)}");
    }

    void SetGlobalTriggerEnabled(string key, bool enabled)
    {
        // Nothing is sent if the trigger is already in the wanted state.
        if (_globalController is not { } controller || controller.GetTriggerEnabled(key) == enabled) return;
        SwitchGlobalTrigger(key, enabled);
        Sender.SendSetClientGlobalTrigger(new() { Key = key, Enabled = enabled })
            .OnResult(_ => Logs.LogDebug($"ClientGlobalTrigger {key} = {enabled}"))
            .OnError(error => Logs.LogError(StatusCodeHelper.GetText(error.StatusCode)));
    }

    void SwitchGlobalTrigger(string key, bool enabled)
    {
        if (_globalController is { } controller) Guard.Run(() => controller.SetTriggerEnabled(key, enabled));
    }
}
