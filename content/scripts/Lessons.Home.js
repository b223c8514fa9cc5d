// The lessons at home and on the map, between the first levels.

Use("Lessons");

const SecondIsland = "Dialog_Level_MainLevel_Level_1_02";
const FirstPets = ["Pet_Rabbit", "Pet_Duck", "Pet_Pig"];

function isNext(level) { return context => Gui.CheckMainLevel(context, level); }
function isCleared(level) { return context => Gui.IsMainLevelCleared(context, level); }
function hasEntered(level) { return context => Game.LastEnterLevelIs(context, level); }
function canPress(id) { return context => Gui.CanPress(context, id); }
function isOn(page) { return context => Gui.CheckPageId(context, page); }

function isCooking(context) {
    return ["Hotpot_Gold_N", "Hotpot_Card_N"].some(hotpot =>
        Gui.CheckCookingHotpotSlot(context, hotpot) && !Gui.CheckHotpotCooked(context, hotpot));
}

lessons = [
    // A guild's adventure is a battle for towers, and the fourth level teaches how these fall.
    {
        name: "Early", when: context => !isCleared("Level_1_04")(context) && canPress("GuildAdventure_Enter")(context),
        press: ["NaviBar_Play"], isPlain: true, isBrief: true,
    },
    { name: "Home", when: isNext("Level_1_01"), press: ["NaviBar_Play"], learnt: hasEntered("Level_1_01") },
    {
        name: "Collect", speaker: "TeacherHappy", press: ["HomePage_CookingSlot_0_Next"], learnt: "ChestHotpot",
        when: context => Game.IsInTutorial(context) && Gui.CheckHotpotCooked(context, "Hotpot_Gold_N"),
    },
    {
        name: "Stove", when: isCleared("Level_1_01"),
        press: ["HotpotMenu_Cook", "HomePage_HotpotSlot_0_Item_Select", "HomePage_HotpotSlot_1_Item_Select"], learnt: "HotpotCooked",
    },
    {
        name: "Map", when: context => isNext("Level_1_02")(context) && isCooking(context), press: ["NaviBar_Play"],
        learnt: canPress(SecondIsland),
    },
    // For players whose first hotpots are no longer cooking.
    { name: "Out", when: isNext("Level_1_02"), press: ["NaviBar_Play"], learnt: canPress(SecondIsland) },
    { name: "Island", when: isNext("Level_1_02"), press: [SecondIsland], learnt: hasEntered("Level_1_02") },
    { name: "Pets", when: isCleared("Level_1_02"), press: ["NaviBar_Card"], learnt: isOn("Card") },
    {
        // The words would cover the button that closes the pet's window.
        name: "LevelUp", speaker: "TeacherHappy", when: context => isOn("Card")(context) && !Gui.IsWindowOpen(context),
        press: ["CardInfo_LevelUp", "CardPage_Slot1"],
        learnt: context => FirstPets.some(pet => !Gui.CheckPetCardLevel(context, pet, 1)),
    },
    {
        name: "Harbour", speaker: "Site_FishingVillage", when: context => Gui.HasQuest(context, "Quest_Harbour1"), press: ["Npc_Mei"],
        learnt: "SiteClicked",
    },
    { name: "Attack", when: isCleared("Level_1_06"), press: ["HomePage_Challenge"], isTold: true },
];

function Update(context) { watchLessons(context); }

function DoAction(context) {
    hearLessons(context);
    // The first press on this button starts the first level without opening the map.
    if (isEvent(context, "ButtonClick") && Gui.IsButtonClicked(context, "VuzId.NaviBar_Play") && isNext("Level_1_01")(context))
        Gui.StartLevel(context, "Level_1_01");
}
