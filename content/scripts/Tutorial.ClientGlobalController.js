// Runs while the player is logged in. Asks for the player's name, opens the main screen, and unlocks the parts of the game one by one:
// one at each return to the main screen. Also teaches what is different in battles.

Use("Lessons");
Use("Lessons.Battle");

const triggers = GetActivator(GetType("Halvex.Controlling.TriggerCollection")).CreateInstance();

// The parts of the game, in the order in which they are unlocked. The speaker explains each of them once. By default, this is the teacher.
const openings = [
    { name: "PetSlot", when: context => Gui.CanOpenEquipSlot(context) },
    { name: "Site_Harbour", when: context => Gui.HasQuest(context, "Quest_Harbour1") },
    { name: "ShopCard", isSystem: true, when: hasCleared("Level_1_04") },
    { name: "ChallengeMode", isSystem: true, when: hasCleared("Level_1_06"), speaker: "TeacherHappy" },
    { name: "ChallengeCat", isSystem: true, when: hasCleared("Level_1_06") },
    // At the top, the words would cover the stoves.
    { name: "ProtectCat", isSystem: true, when: hasCleared("Level_1_06"), place: "Bottom" },
    { name: "SoloAdventure", isSystem: true, when: hasCleared("Level_2_01"), speaker: "TeacherScared" },
    { name: "Site_Teahouse", when: context => Gui.HasQuest(context, "Quest_Teahouse1") },
    { name: "CardDeck", when: hasLevel(4) },
    { name: "PetStrengthen", isSystem: true, when: hasCleared("Level_2_03") },
    { name: "Guild", when: context => hasLevel(5)(context) && !Gui.IsInGuild(context) },
    { name: "ResourceIsland", isSystem: true, when: hasLevel(6), speaker: "Site_FishingVillage" },
    { name: "BlackIronActivity", isSystem: true, when: hasLevel(7), speaker: "TeacherScared" },
];

function hasCleared(level) { return context => Gui.IsMainLevelCleared(context, level); }
function hasLevel(level) { return context => Gui.GetCharacterLevel(context) >= level; }

function on(event, name, action) {
    const trigger = GetActivator(GetType("Halvex.Controlling.Trigger")).CreateInstance(name, null, action);
    trigger.AddEvent("Tavrik.Functions." + event);
    trigger.IsEnabled = true;
    triggers.AddTrigger(trigger);
}

on("OnPlayerLogin", "AskForName", context => { if (Gui.CheckSetUsername(context)) Gui.LoadMainUI(context); });
on("SetUsername", "OpenMainScreen", context => Gui.LoadMainUI(context));
// Not for players who have found the cook-offs themselves.
on("OnChallengeInvite", "InviteToBattle", context => { if (!Gui.CheckBattleTimes(context, 1)) Gui.ShowChallengeInvite(context); });

let hasOpened = false;
on("MainUIStarted", "ReturnHome", () => { hasOpened = false; });
for (const opening of openings)
    on("MainUIEntered", "Open_" + opening.name, context => {
        // This would close a notice that the player hasn't read yet, so it waits for the next return.
        if (!hasOpened && !Gui.IsWindowOpen(context) && opening.when(context)) open(context, opening);
    });

function open(context, { name, isSystem, speaker, place }) {
    hasOpened = true;
    // The program may end in between. In this order, the worst case is that the explanation comes twice.
    if (isSystem) Gui.OpenGameSystem(context, name);
    Gui.SetClientGlobalTriggerEnabled(context, "Open_" + name, false);
    Gui.ShowCharacterMessage(context, speaker || "Teacher", Gui.GetClientText(context, "Open_" + name), place || "Top", "Tips", false);
    if (isSystem) Gui.HighlightGameSystem(context, name);
}

function Update(context) { watchBattle(context); }

function DoAction(context) {
    triggers.DoAction(context);
    hearBattle(context);
}

function GetTrigger(name) { return triggers.GetTrigger(name); }
