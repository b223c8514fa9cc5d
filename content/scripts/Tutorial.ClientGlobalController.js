// Runs from the login on, for as long as the player is logged in.

const Gui = GetType("TavrikScripts.Functions.GuiFunction");
const triggers = GetActivator(GetType("Halvex.Controlling.TriggerCollection")).CreateInstance();

function on(event, name, action) {
    const trigger = GetActivator(GetType("Halvex.Controlling.Trigger")).CreateInstance(name, null, action);
    trigger.AddEvent("Tavrik.Functions." + event);
    trigger.IsEnabled = true;
    triggers.AddTrigger(trigger);
}

on("OnPlayerLogin", "OpenMainScreen", context => Gui.LoadMainUI(context));

function DoAction(context) { triggers.DoAction(context); }
function GetTrigger(name) { return triggers.GetTrigger(name); }
