// Teaches what is different in battles. They have no script of their own, so the script for the whole game uses this one. Lessons.Board uses
// it, too, because levels also have the lessons about towers and about the skewer.

Use("Lessons");

const NewStep = ["LevelInitializeStep", "LevelNewStep"];

// What has happened between the player's last step and this one, whether there is no run that fits on the skewer, and the number of foods on
// the skewer when the defender's turn began.
const happened = new Set();
let isStuck = false, heldBefore = 0;

// Without a run, only a full skewer drops foods. This can also happen when the time of a step is up, so it doesn't show that the player knows
// it. If obstacles keep the skewer from most foods, the player can't fill it.
const stuckLesson = {
    name: "Stuck", at: ["LevelNewStep"], when: context => isStuck && Game.CanFillStick(context), learnt: () => said.Stuck > 0 && !isStuck,
};
const fullLesson = {
    name: "Full", at: ["StickFullIndicator"], when: context => Game.IsStickFull(context), point: pointAtSkewer, learnt: "StickOverflow",
};
const commonLessons = [stuckLesson, fullLesson];

// For the first attacks that take steps, and not only a part of the shield.
const attackLessons = [
    { name: "PetAttack", at: ["LevelNewStep"], speaker: "TeacherScared", when: () => happened.has("PetAttack"), isBrief: true },
    { name: "CannonAttack", at: ["LevelNewStep"], speaker: "TeacherScared", when: () => happened.has("CannonAttack"), isBrief: true },
];

// A poke ends the step, so the first of these comes before the player can tap anything. Players who know stones may still tap a tower out of
// curiosity, so towers have a lesson of their own.
const pokeTowerLesson = { name: "PokeTower", at: NewStep, when: Game.CanStickTouch, isBrief: true, isWarning: true };
const towerLesson = { name: "Tower", at: NewStep, learnt: hasHit("Tower") };

// Some kitchens contain what a level or a quest explains. Players who don't know its lesson yet only hear the first sentence here, and nothing
// more in the level.
const kitchenLessons = [
    { name: "Wind", kitchens: ["Level_B_03", "Level_G_02"] },
    { name: "Hatch", kitchens: ["Level_B_08"] },
    { name: "Swap", kitchens: ["Level_B_09"] },
    { name: "Ferry", kitchens: ["Level_B_10"] },
    { name: "Turn", kitchens: ["Level_B_11"] },
    { name: "Kitchen", kitchens: ["Level_B_12"] },
    { name: "Bomb", kitchens: ["Level_B_13"] },
].map(({ name, kitchens }) => ({
    name, at: NewStep, when: context => kitchens.includes(Game.GetPlayingLevelKey(context)), isBrief: true,
}));

// This also explains the defender's turn.
const fedLesson = {
    name: "Fed", at: ["LevelNewStep"], speaker: "TeacherScared", when: context => Game.GetStickFoodCount(context) > heldBefore,
    isBrief: true,
};

// There is one of these at the beginning of a step, the most urgent first.
const battleLessons = [
    ...attackLessons,
    fedLesson,
    ...commonLessons,
    { name: "TimeUp", at: ["LevelNewStep"], speaker: "TeacherScared", when: () => happened.has("StepTimeUp") },
    {
        name: "Guard", at: ["LevelNewStep"], when: context => happened.has("SkillUsedDefend") && !knows(context, fedLesson),
        isBrief: true,
    },
    towerLesson,
    ...kitchenLessons,
    { name: "Clock", at: NewStep, isBrief: true },
    { name: "Overtime", at: ["LevelTimeUp"], isBrief: true },
    pokeTowerLesson,
];

let isInBattle = false;

// Call this in Update.
function watchBattle(context) {
    if (!isInBattle) return;
    watchLessons(context);
    // Reading doesn't cost the player any time.
    Game.SetClocksEnabled(context, !isOpen);
}

// Call this in DoAction.
function hearBattle(context) {
    if (isEvent(context, "LevelStarted") || isEvent(context, "MainUIStarted")) {
        isInBattle = Game.IsInAnyBattle(context);
        beginLessons(isInBattle ? battleLessons : []);
    }
    if (!isInBattle) return;
    noteStep(context);
    if (isEvent(context, "TutorialOK")) Gui.CloseFinger(context);
    hearLessons(context);
}

// Notes what the lessons above depend on. Call this before hearLessons.
function noteStep(context) {
    if (isEvent(context, "LevelStarted")) isStuck = false;
    for (const event of ["StepTimeUp", "SkillUsedDefend", "PiecePopSibling"])
        if (isEvent(context, event)) happened.add(event);
    if (isEvent(context, "StepAttacked")) happened.add(Game.IsPieceAttacking(context) ? "CannonAttack" : "PetAttack");
    if (isEvent(context, "DefenderTurn")) heldBefore = Game.GetStickFoodCount(context);
    // The event StickNoHintIndicator isn't enough, because it isn't raised while a skill is ready.
    if (isEvent(context, "LevelNewStep")) isStuck = !Game.HasStickHint(context);
    // Foods can also fall and pop before the first step.
    if (isEvent(context, "LevelInitializeStep") || isEvent(context, "LevelFinishStep")) happened.clear();
}

// Returns a condition for lessons on obstacles: whether falling food has hit something since the player has heard of it.
function hasHit(name) { return () => said[name] > 0 && happened.has("PiecePopSibling"); }

function pointAtSkewer(context) { Gui.FingerTips(context, "None", "Stick", 0, 0); }
