// Teaches how to skewer and what it leads to, in the first levels. Also explains the side levels that have no script of their own.

Use("Lessons");

const Foods = ["Piece_Corn", "Piece_Pepper", "Piece_Tomato", "Piece_Shrimp", "Piece_Fish", "Piece_Mushroom"];
const SkewerSize = 7;
const NewStep = ["LevelInitializeStep", "LevelNewStep"];

const castLesson = { name: "Cast", at: ["MyPetEnergyFull"], speaker: "TeacherHappy", point: pointAtPet, learnt: "SkillUsedAttack" };

const lessonsByLevel = {
    // In this level, there are no pets beside the skewer. The words can be at the bottom, where they don't cover the goal or the steps.
    Level_1_01: [
        { name: "Skewer", at: NewStep, align: "Bottom", point: context => pointAtRun(context, 3), learnt: "StickPierce" },
        { name: "Three", at: ["StickPierce"], align: "Bottom", point: pointAtNext, learnt: "StickMatched" },
        // For players who have skewered something else first.
        { name: "Row", at: NewStep, align: "Bottom", point: context => pointAtRun(context, 3), learnt: "StickMatched" },
        { name: "Finish", at: ["StickMatched"], align: "Bottom", speaker: "TeacherHappy", point: pointAtSkewer, learnt: "LevelFinishStep" },
        { name: "Alone", at: ["LevelNewStep"], align: "Bottom", learnt: context => Game.GetStepUsed(context) > 1 },
        { name: "Chest", speaker: "TeacherHappy", press: ["ChestGet_Chest"], learnt: "OnChestWindowClose" },
    ],
    Level_1_02: [
        {
            name: "Four", at: NewStep, align: "Bottom", speaker: "TeacherHappy", point: context => pointAtRun(context, 4),
            learnt: "DishMadeInStick",
        },
        { name: "Dish", at: ["DishMadeInStick"], align: "Bottom", speaker: "TeacherScared", point: pointAtLast, learnt: "DishBlast" },
    ],
    Level_1_03: [
        { name: "Food", at: NewStep, point: context => pointAtRun(context, 3, "Piece_Tomato"), learnt: "MyPetEnergyFull" },
        castLesson,
    ],
    // The cast lesson comes again for players who have won the third level before a pet had full energy.
    Level_1_04: [{ name: "Deck", at: NewStep, learnt: "LevelFinishStep" }, castLesson],
    Level_1_06: [{ name: "Glutton", at: NewStep, speaker: "TeacherScared", learnt: "LevelFinishStep" }],
    Level_S_03: [{ name: "Table", at: NewStep, speaker: "Site_FishingVillage", learnt: "LevelFinishStep" }],
    Level_S_04: [{ name: "Bridge", at: NewStep, speaker: "Site_TribalIsland", learnt: "LevelFinishStep" }],
    Level_S_05: [{ name: "Ferry", at: NewStep, speaker: "Site_FishingVillage", learnt: "LevelFinishStep" }],
    Level_S_06: [{ name: "Kitchen", at: NewStep, speaker: "Site_TribalIsland", learnt: "LevelFinishStep" }],
};

// Only added together with the rainbow. Otherwise, it would count as learnt if another rainbow had blasted before.
const rainbowLesson = {
    name: "Rainbow", at: NewStep, align: "Bottom", speaker: "TeacherHappy", point: pointAtRainbow, learnt: "RainbowBlast",
};

function Update(context) {
    // After a win, the last lesson must not be repeated over the stars.
    if (shown && shown.at && Gui.CanPress(context, "Win_Ok")) endLesson(context);
    watchLessons(context);
}

function DoAction(context) {
    if (isEvent(context, "LevelInitializeStep") && Game.GetPlayingLevelKey(context) == "Level_1_02") bringRunOfFour(context);
    if (isEvent(context, "LevelNewStep") && Game.GetPlayingLevelKey(context) == "Level_1_02" && Game.GetStepUsed(context) == 1) {
        bringRainbow(context);
        if (isFirstTime(context)) lessons = [rainbowLesson, ...lessons];
    }
    if (isEvent(context, "LevelStarted")) lessons = isFirstTime(context) ? lessonsByLevel[Game.GetPlayingLevelKey(context)] || [] : [];
    if (isEvent(context, "TutorialOK")) {
        // This removes all fingers. Without a target, the finger at a button is shown again.
        Game.CancelHighlightPieces(context, "Main");
        target = null;
    }
    hearLessons(context);
    // Moves the finger to the second column and repeats the sentence. A press closes it and frees the other cells, which are blocked.
    if (isEvent(context, "StickPierce") && !isOpen && shown && !isWorn(shown) && pointAtNext(context) !== false) say(context, shown);
}

// Returns false in adventures, which use the same boards.
function isFirstTime(context) {
    return Game.IsInMainLevel(context) && !Gui.IsMainLevelCleared(context, Game.GetPlayingLevelKey(context));
}

// Returns the foods of each column, by row.
function readFoods(context) {
    const columns = Array.from({ length: 8 }, () => []);
    for (const food of Foods)
        for (const cell of Game.GetPiecePositionsByTypeId(context, food, "Main")) columns[cell.U][cell.V] = food;
    return columns;
}

// Returns the food that the skewer meets first in each column, and the cells above it that contain the same food without a gap.
function lookFromBelow(context) {
    return readFoods(context).map((column, u) => {
        const lowest = column.findLastIndex(food => food);
        const cells = [];
        for (let v = lowest; v >= 0 && column[v] == column[lowest]; v--) cells.push({ U: u, V: v });
        return { food: column[lowest], cells };
    });
}

// Returns the two cells to tap for a run of this length. The first alone isn't enough, and the second is as near to it as possible.
function findRun(context, count, food) {
    const columns = lookFromBelow(context).filter(column => !food || column.food == food);
    let best = null;
    for (const first of columns.filter(column => column.cells.length > 0 && column.cells.length < 3))
        for (const second of columns) {
            const rest = count - first.cells.length;
            if (second == first || second.food != first.food || second.cells.length < rest) continue;
            const distance = Math.abs(second.cells[0].U - first.cells[0].U) - first.cells.length / 10;
            if (best && distance >= best.distance) continue;
            best = { distance, taps: [first.cells.at(-1), second.cells[rest - 1]] };
            firstTakes = first.cells.length;
        }
    return best ? best.taps : [];
}

// The level begins with runs of four, but foods that match before the first step can break up all of them. Then this puts a new one into
// the lower left corner.
function bringRunOfFour(context) {
    if (findRun(context, 4).length > 0) return;
    const columns = readFoods(context), neighbours = [columns[0][5], columns[1][5], columns[2][6], columns[2][7]];
    // There are more kinds of food than neighbours, so one of them doesn't match any.
    const food = Foods.find(food => !neighbours.includes(food));
    for (const [u, v] of [[0, 6], [1, 6], [0, 7], [1, 7]]) Game.CreatePiece(context, "Main", u, v, food);
}

// Puts a rainbow where it can make a run: on a single food, if the skewer meets the same food in another column.
function bringRainbow(context) {
    const columns = lookFromBelow(context);
    const u = columns.findIndex(({ food, cells }, u) => cells.length == 1 && cells[0].V > 0
        && columns.some((other, otherU) => otherU != u && other.food == food));
    if (u >= 0) Game.CreatePiece(context, "Main", u, columns[u].cells[0].V - 1, "Piece_Rainbow");
}

// Returns the cells to tap for a run with the rainbow. It counts as any food, so it joins the foods below it and those of another column.
function findRainbowRun(context) {
    const columns = lookFromBelow(context);
    for (const rainbow of Game.GetPiecePositionsByTypeId(context, "Piece_Rainbow", "Main")) {
        const below = columns[rainbow.U].cells.filter(cell => cell.V > rainbow.V);
        const rest = 2 - below.length;
        if (below.length > 0 && below.at(-1).V != rainbow.V + 1) continue;
        firstTakes = below.length + 1;
        if (rest <= 0) return [rainbow];
        const other = columns.find((column, u) => u != rainbow.U && column.cells.length >= rest
            && (below.length == 0 || column.food == columns[rainbow.U].food));
        if (other) return [rainbow, other.cells[rest - 1]];
    }
    return [];
}

// The cells to tap, the number of foods that the first tap skewers, and the number of foods that were on the skewer before.
let run = [], firstTakes = 0, held = 0;

function pointAtRun(context, count, food) { return pointAtFirst(context, count, findRun(context, count, food)); }
function pointAtRainbow(context) { return pointAtFirst(context, 3, findRainbowRun(context)); }

function pointAtFirst(context, count, taps) {
    [run, held] = [taps, Game.GetStickFoodCount(context)];
    // Foods from earlier steps can still be on the skewer and leave too little room.
    return held + count <= SkewerSize && pointAt(context, run.slice(0, 1));
}

// Points at the second cell if the player has followed the finger. Players who have skewered something else see no finger.
function pointAtNext(context) {
    return run.length > 1 && Game.GetStickFoodCount(context) == held + firstTakes && isFree(context, run[0])
        && pointAt(context, run.slice(1));
}

function isFree(context, { U, V }) {
    return ![...Foods, "Piece_Rainbow"].some(food =>
        [...Game.GetPiecePositionsByTypeId(context, food, "Main")].some(cell => cell.U == U && cell.V == V));
}

function pointAtLast(context) { return pointAt(context, [Game.GetLastPlacedPosition(context)]); }

function pointAt(context, cells) {
    if (cells.length == 0 || cells[0].U < 0) return false;
    Game.HighlightPieces(context, cells, "Main", "None");
}

function pointAtSkewer(context) { Gui.FingerTips(context, "None", "Stick", 0, 0); }

function pointAtPet(context) { Game.HighlightPet(context, "MySide", Game.GetFirstEnergyFullPet(context, "MySide"), true); }
