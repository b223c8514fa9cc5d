// Teaches how to skewer and what it leads to, in the first levels. Also explains the side levels that have no script of their own, and brings
// the monsters of night adventures.

Use("Lessons");
Use("Lessons.Battle");

const Foods = ["Piece_Corn", "Piece_Pepper", "Piece_Tomato", "Piece_Shrimp", "Piece_Fish", "Piece_Mushroom"];
const SkewerSize = 7;

// If the player doesn't cast skills by hand, the pet does it immediately. Then there is only time to explain it afterwards.
const castLessons = [
    {
        name: "Cast", at: ["MyPetEnergyFull"], speaker: "TeacherHappy", when: context => !Game.GetAutoCastMySkill(context),
        point: pointAtPet, learnt: "SkillUsedAttack",
    },
    { name: "Helped", at: ["SkillUsedAttack"], speaker: "TeacherHappy", place: "Top", when: Game.GetAutoCastMySkill, isBrief: true },
    { name: "Helper", at: ["LevelNewStep"], place: "Top", when: context => Game.HasGameBuff(context, "MySide"), isBrief: true },
];

// A poke ends the step, so this comes before the player can tap anything.
const pokeLesson = { name: "Poke", at: NewStep, when: Game.CanStickTouch, isBrief: true, isWarning: true };

// Whether the first dish of the game has been made.
let hasDish = false;

const lessonsByLevel = {
    Level_1_01: [
        { name: "Skewer", at: NewStep, point: context => pointAtRun(context, 3), learnt: "StickPierce" },
        { name: "Mixed", at: ["StickPierce"], when: isMixed, point: pointAtSkewer, learnt: "LevelFinishStep" },
        { name: "Three", at: ["StickPierce"], point: pointAtNext, learnt: "StickMatched" },
        // For players who have skewered something else first.
        { name: "Row", at: NewStep, point: context => pointAtRun(context, 3), learnt: "StickMatched" },
        { name: "Finish", at: ["StickMatched"], speaker: "TeacherHappy", point: pointAtSkewer, learnt: "LevelFinishStep" },
        { name: "Alone", at: ["LevelNewStep"], learnt: context => Game.GetStepUsed(context) > 1 },
        { name: "Chest", speaker: "TeacherHappy", press: ["ChestGet_Next"], learnt: "OnChestWindowClose" },
    ],
    Level_1_02: [
        { name: "Four", at: NewStep, speaker: "TeacherHappy", point: context => pointAtRun(context, 4), learnt: "DishMadeInStick" },
        { name: "Dish", at: ["DishMadeInStick"], speaker: "TeacherScared", point: pointAtLast, learnt: "DishBlast" },
    ],
    Level_1_03: [
        // Nothing is lit here and in similar lessons. A tap on an obstacle would poke it and end the step.
        { name: "Stone", at: NewStep, learnt: hasHit("Stone") },
        { name: "Food", at: NewStep, point: context => pointAtRun(context, 3, "Piece_Tomato"), learnt: "MyPetEnergyFull" },
        pokeLesson,
        ...castLessons,
    ],
    // The cast lessons come again for players who have won the third level before a pet had full energy.
    Level_1_04: [
        towerLesson,
        pokeTowerLesson,
        ...castLessons,
    ],
    Level_1_06: [{ name: "Glutton", at: NewStep, speaker: "TeacherScared", learnt: "LevelFinishStep" }],
    Level_2_01: [{ name: "Ice", at: NewStep, learnt: hasHit("Ice") }, pokeLesson],
    Level_2_02: [{ name: "Lock", at: NewStep, learnt: hasHit("Lock") }, pokeLesson],
    Level_2_03: [{ name: "Wind", at: NewStep }],
    Level_2_04: [{ name: "Hatch", at: NewStep }],
    Level_2_05: [{ name: "Swap", at: NewStep }],
    Level_3_01: [{ name: "Donut", at: NewStep }],
    Level_3_02: [{ name: "Garbage", at: NewStep }],
    Level_3_03: [{ name: "Egg", at: NewStep }],
    Level_3_04: [{ name: "IceBlock", at: NewStep }],
    Level_3_05: [{ name: "Bomb", at: NewStep }],
    Level_3_06: [
        // This lesson doesn't come in the first step. Afterwards, it is urgent, because robots clear the way when garbage has blocked it.
        { name: "Robot", at: ["LevelNewStep"], when: hasPiece("Piece_RobotBlue") },
        { name: "Hound", at: NewStep, speaker: "TeacherScared" },
    ],
    Level_4_01: [{ name: "Bush", at: NewStep }],
    Level_4_02: [{ name: "Crystal", at: NewStep }],
    Level_4_03: [{ name: "Turn", at: NewStep }],
    Level_4_04: [{ name: "Slide", at: NewStep }],
    Level_4_05: [{ name: "WaterLeaf", at: NewStep }],
    Level_4_06: [{ name: "Pagoda", at: NewStep }],
    Level_5_01: [{ name: "HotPlate", at: NewStep }],
    Level_5_02: [{ name: "GarbageBomb", at: NewStep, speaker: "TeacherScared" }],
    Level_5_03: [{ name: "Crane", at: NewStep }],
    Level_5_04: [{ name: "Smoke", at: NewStep }],
    Level_5_05: [{ name: "HotBelt", at: NewStep }],
    Level_5_06: [{ name: "Pot", at: NewStep, speaker: "TeacherScared" }],
    Level_S_03: [{ name: "Table", at: NewStep, speaker: "Site_FishingVillage", learnt: "LevelFinishStep" }],
    Level_S_04: [{ name: "Bridge", at: NewStep, speaker: "Site_TribalIsland", learnt: "LevelFinishStep" }],
    Level_S_05: [{ name: "Ferry", at: NewStep, speaker: "Site_FishingVillage", learnt: "LevelFinishStep" }],
    Level_S_06: [{ name: "Kitchen", at: NewStep, speaker: "Site_TribalIsland", learnt: "LevelFinishStep" }],
};

// For night adventures. The lessons about single monsters are those of the levels in which players may already have met them.
const nightLessons = [
    { name: "Night", at: NewStep, speaker: "TeacherScared", learnt: "LevelFinishStep" },
    { name: "GarbageBomb", at: NewStep, speaker: "TeacherScared", when: hasPiece("Piece_BombGarbage") },
    { name: "RobotRed", at: NewStep, speaker: "TeacherScared", when: hasPiece("Piece_RobotRed") },
    { name: "Robot", at: NewStep, when: hasPiece("Piece_RobotBlue") },
    { name: "Egg", at: NewStep, when: hasPiece("Piece_EggClosed") },
    { name: "Hound", at: NewStep, speaker: "TeacherScared", when: hasPiece("Piece_TianGou") },
];

// Only added together with the rainbow. Otherwise, it would count as learnt if another rainbow had blasted before.
const rainbowLesson = { name: "Rainbow", at: NewStep, speaker: "TeacherHappy", point: pointAtRainbow, learnt: "RainbowBlast" };

function Update(context) { watchLessons(context); }

function DoAction(context) {
    if (isEvent(context, "LevelStarted")) {
        hasDish = false;
        lessons = hasMonsters(context) ? nightLessons
            : isFirstTime(context) ? listLessons(lessonsByLevel[Game.GetPlayingLevelKey(context)] || []) : [];
    }
    noteStep(context);
    if (isEvent(context, "LevelFinishStep")) taps = [];
    if (Game.GetPlayingLevelKey(context) == "Level_1_02") arrangeSecondLevel(context);
    if (isEvent(context, "LevelPieceInitialized") && hasMonsters(context)) bringBosses(context);
    if (isEvent(context, "LevelInitializeStep") && hasMonsters(context)) wakeMonsters(context);
    if (isEvent(context, "TutorialOK")) {
        // This removes all fingers. Without a target, the finger at a button is shown again.
        Game.CancelHighlightPieces(context, "Main");
        target = null;
    }
    hearLessons(context);
    // Moves the finger to the next cell and repeats the sentence. A press closes it and frees the other cells, which are blocked.
    if (isEvent(context, "StickPierce") && !isOpen && shown && !isWorn(shown) && findNextTap(context)) waiting = [shown];
}

// Everything that this level teaches is there for all players, because a replay has to repeat it.
function arrangeSecondLevel(context) {
    if (isEvent(context, "LevelInitializeStep")) bringRunOfFour(context);
    if (isEvent(context, "StickMatched") && !hasDish) chooseDish(context);
    if (isEvent(context, "DishMadeInStick")) hasDish = true;
    if (isEvent(context, "DishMadeInStick") || isEvent(context, "LevelFinishStep")) Game.UnlockDishPosition(context);
    if (isEvent(context, "LevelNewStep") && Game.GetStepUsed(context) == 1) {
        bringRainbow(context);
        if (isFirstTime(context)) lessons = [rainbowLesson, ...lessons];
    }
}

// What is new in a level comes before what holds for all levels. The lessons of the first levels point at runs, so without a run, the player
// needs the common lesson first. Some levels also have cannons or an opponent's pets.
function listLessons(own) {
    const all = own.some(lesson => lesson.point) ? [...commonLessons, ...own] : [...own, ...commonLessons];
    return [...attackLessons, ...all];
}

// Whether the player has skewered several foods that don't pop, and not those that the finger has shown.
function isMixed(context) { return Game.GetStickFoodCountStep(context) >= 3 && !findNextTap(context); }

// Returns false in adventures, which use the same boards.
function isFirstTime(context) {
    return Game.IsInMainLevel(context) && !Gui.IsMainLevelCleared(context, Game.GetPlayingLevelKey(context));
}

function hasPiece(kind) { return context => Game.GetPieceCount(context, kind, "Main") > 0; }

// Returns the foods of each column, by row.
function readFoods(context, foods = Foods) {
    const columns = Array.from({ length: 8 }, () => []);
    for (const food of foods)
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

// Returns the cells of a run of this length in two columns, each from the bottom up. The first column alone isn't enough, and the second is
// as near to it as possible.
function findRun(context, count, food) {
    const columns = lookFromBelow(context).filter(column => !food || column.food == food);
    let best = null;
    for (const first of columns.filter(column => column.cells.length > 0 && column.cells.length < 3))
        for (const second of columns) {
            const rest = count - first.cells.length;
            if (second == first || second.food != first.food || second.cells.length < rest) continue;
            const distance = Math.abs(second.cells[0].U - first.cells[0].U) - first.cells.length / 10;
            if (best && distance >= best.distance) continue;
            best = { distance, cells: [first.cells, second.cells.slice(0, rest)] };
        }
    return best ? best.cells : [];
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

// Lets the first dish appear at the bottom of a column. Elsewhere, there could be more foods below it than the skewer has room for.
function chooseDish(context) {
    const { cells: [lowest] } = lookFromBelow(context).find(column => column.cells.length > 0);
    Game.LockDishPosition(context, lowest.U, lowest.V);
}

// Puts a rainbow where it can make a run: on a single food, if the skewer meets the same food in another column.
function bringRainbow(context) {
    const columns = lookFromBelow(context);
    const u = columns.findIndex(({ food, cells }, u) => cells.length == 1 && cells[0].V > 0
        && columns.some((other, otherU) => otherU != u && other.food == food));
    if (u >= 0) Game.CreatePiece(context, "Main", u, columns[u].cells[0].V - 1, "Piece_Rainbow");
}

// Returns the cells of a run with the rainbow, as findRun does. The rainbow counts as any food, so it joins the foods below it and those of
// another column.
function findRainbowRun(context) {
    const columns = lookFromBelow(context);
    for (const rainbow of Game.GetPiecePositionsByTypeId(context, "Piece_Rainbow", "Main")) {
        const below = columns[rainbow.U].cells.filter(cell => cell.V > rainbow.V);
        const rest = 2 - below.length;
        if (below.length > 0 && below.at(-1).V != rainbow.V + 1) continue;
        const first = [...below, rainbow];
        if (rest <= 0) return [first];
        const other = columns.find((column, u) => u != rainbow.U && column.cells.length >= rest
            && (below.length == 0 || column.food == columns[rainbow.U].food));
        if (other) return [first, other.cells.slice(0, rest)];
    }
    return [];
}

// The cells that each tap of the shown run takes, from the bottom up, and the number of foods that were on the skewer before.
let taps = [], held = 0;

function pointAtRun(context, count, food) { return pointAtTaps(context, count, () => findRun(context, count, food)); }
function pointAtRainbow(context) { return pointAtTaps(context, 3, () => findRainbowRun(context)); }

function pointAtTaps(context, count, find) {
    // Continues with the same run if the player is already skewering it.
    if (!findNextTap(context)) [taps, held] = [find(), Game.GetStickFoodCount(context)];
    // Foods from earlier steps can still be on the skewer and leave too little room.
    return held + count <= SkewerSize && pointAtNext(context);
}

// Players who have skewered something else see no finger.
function pointAtNext(context) { return pointAt(context, findNextTap(context)); }

// Returns the highest cell of the first tap that hasn't taken everything yet, or nothing if the player hasn't followed the finger.
function findNextTap(context) {
    const foods = readFoods(context, [...Foods, "Piece_Rainbow"]);
    const left = taps.map(cells => cells.filter(({ U, V }) => foods[U][V]));
    const taken = taps.flat().length - left.flat().length;
    return Game.GetStickFoodCount(context) == held + taken ? left.flatMap(cells => cells.slice(-1))[0] : undefined;
}

function pointAtLast(context) { return pointAt(context, Game.GetLastPlacedPosition(context)); }

function pointAt(context, cell) {
    if (!cell || cell.U < 0) return false;
    Game.HighlightPieces(context, [cell], "Main", "None");
}

function pointAtPet(context) { Game.HighlightPet(context, "MySide", Game.GetFirstEnergyFullPet(context, "MySide"), true); }

// The cells of the bosses in night adventures. In both of their levels, foods fall beside these.
const BossCells = [{ U: 3, V: 4 }, { U: 4, V: 4 }];
const Ordinary = 1, Elite = 2, Boss = 3;

// Only night adventures have monsters. They are won when the bosses are defeated, whatever the goal of the level is.
function hasMonsters(context) { return Game.GetMonsterPieceCount(context, Boss, 0) > 0; }

function bringBosses(context) {
    const boss = Game.GetMonsterPieceId(context, Boss, 0), count = Game.GetMonsterPieceCount(context, Boss, 0);
    for (const { U, V } of BossCells.slice(0, count)) Game.CreatePiece(context, "Main", U, V, boss);
    Game.SetLevelGoal_Boss(context, [boss], count);
}

// Nothing falls any more, so the player sees how the others jump out of the food. The bosses wake up: they get the hit points of the player's
// rank.
function wakeMonsters(context) {
    Game.CreateMonsterByConfig(context, Boss, 0, "Target", "None");
    for (const grade of [Ordinary, Elite])
        for (let i = 0; Game.GetMonsterPieceCount(context, grade, i) > 0; i++)
            Game.CreateMonsterByConfig(context, grade, i, "FoodUp7", "None");
}
