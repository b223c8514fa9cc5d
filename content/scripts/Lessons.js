// Everything that lessons have in common. Begin a script with Use("Lessons"), fill `lessons`, and call `watchLessons` and `hearLessons`.
//
// A lesson is a sentence and something to press:
//   name      the name of the lesson. Lesson_<name> is the key of its text, and of the player's progress on the server
//   speaker   who says the sentence. By default, this is the teacher
//   when      whether it is time for the lesson. By default, it always is
//   press     the ids of buttons. The finger points at the first one that can be pressed. While there is none, the lesson doesn't come
//   isTold    whether somebody has already explained it. The lesson then begins with the finger alone
//   isPlain   whether no finger points at the button, because it would seem to point at what the sentence warns of
//   at        the events at which the lesson comes. Use this on the board in place of `press`. The lesson then waits until the player can
//             move, and its words are below the board
//   place     "Top" if the words would cover what they explain below the board
//   point     a function that points at something when the lesson comes. If there is nothing to point at, it returns false
//   learnt    the event or the function that tells that the player has learnt it, even without the finger. By default, this is a press on
//             the first button of `press`. If there is no `press`, the player only has to read both sentences: the first one, and the
//             second one when the lesson comes again
//   isBrief   whether the lesson has only one sentence. The player has learnt it as soon as they have closed it
//   isWarning whether the lesson comes before all others of the same event. Those follow when the player has closed it
//
// Players can ignore lessons: any press closes the sentence and still has its normal effect. If they haven't learnt it ten seconds later,
// or when the lesson comes again, it uses other words. After the third time, it says nothing more.

const Gui = GetType("TavrikScripts.Functions.GuiFunction");
const Game = GetType("TavrikScripts.Functions.GameFunction");

// All but the last are times in steps. A second has 60 steps.
const Patience = 10 * 60, Stroll = 30 * 60, Glance = 10, Calm = 30, Repetitions = 3;

const known = new Set(), said = {};
let lessons = [], steps = 0;
// The lesson that the player should follow now, the id of the button at which its finger points, whether its sentence is still open, and for
// how many steps the player could have followed it.
let shown = null, target = null, isOpen = false, waited = 0;
// The next lessons on the board, which come as soon as the player can move. There are only two if the first is a warning.
let waiting = [];
// Whether the next lesson follows a warning.
let isFollowing = false;
// The next lesson with a button, and since which step its button could be pressed and nothing else was.
let coming = null, seen = 0;
// The button at which the finger pointed while the player pressed something else.
let ignored = null;
// The step in which the player has closed the last sentence.
let closed = -Calm;

function isEvent(context, name) { return context.EventKey == "Tavrik.Functions." + name; }

function isDone(context, { learnt, press }) {
    if (learnt) return typeof learnt == "string" && isEvent(context, learnt);
    return press && isEvent(context, "ButtonClick") && Gui.IsButtonClicked(context, "VuzId." + press[0]);
}

// Whether the player only has to read what the lesson says.
function isExplanation({ isBrief, press, learnt }) { return isBrief || !press && !learnt; }

function isWorn({ name }) { return said[name] >= Repetitions; }

function isDue(context, lesson) { return !knows(context, lesson) && (!lesson.when || lesson.when(context)); }

function knows(context, lesson) {
    if (!known.has(lesson.name) && Gui.HasCustomData(context, "Lesson_" + lesson.name)) known.add(lesson.name);
    return known.has(lesson.name);
}

// The server stores what the player has learnt. `known` is needed until its reply arrives.
function learn(context, lesson) {
    known.add(lesson.name);
    Gui.SetCustomData(context, "Lesson_" + lesson.name, "learnt");
    if (lesson == shown) endLesson(context);
}

// Replaces all lessons and forgets what has been said. Call this at the beginning of each game if the script runs during several games.
function beginLessons(list) {
    [lessons, shown, target, isOpen, waiting] = [list, null, null, false, []];
    for (const name in said) delete said[name];
}

// Call this in DoAction.
function hearLessons(context) {
    if (isEvent(context, "TutorialOK")) [isOpen, closed] = [false, steps];
    if (isEvent(context, "ButtonClick") && Gui.IsButtonClicked(context, "VuzId." + ignored)) ignored = null;
    // Players who are skewering get more time.
    if (isEvent(context, "StickPierce")) {
        waited = 0;
        // The words would cover the skewer while the player uses it. They come in the next step.
        if (isFollowing) waiting = [];
    }
    for (const lesson of lessons)
        if (isDone(context, lesson) && !knows(context, lesson)) learn(context, lesson);
    const due = lessons.filter(lesson => lesson.at && lesson.at.some(event => isEvent(context, event)) && isDue(context, lesson)
        && !isWorn(lesson));
    const next = [due.find(lesson => lesson.isWarning), due.find(lesson => !lesson.isWarning)].filter(lesson => lesson);
    // If the lesson points at something, the player may still be following it.
    if (next.some(lesson => lesson != shown || !lesson.point)) [waiting, isFollowing] = [next, false];
    // After the game, there is nothing more to learn on the board.
    if (isEvent(context, "LevelCleared") || isEvent(context, "LevelFailed")) {
        lessons = lessons.filter(lesson => lesson.press);
        if (shown && !shown.press) endLesson(context);
        waiting = [];
    }
}

// Call this in Update.
function watchLessons(context) {
    const canAct = shown && (shown.press ? target : Game.CanMove(context));
    if (canAct && !isOpen && ++waited >= Patience && isCalm() && !isWorn(shown) && isDue(context, shown)) giveLesson(context, shown);
    // The press that has closed the last sentence may be the beginning of a tap on a food. The next lesson would block it.
    if (waiting.length > 0 && !isOpen && Game.CanMove(context) && steps - closed >= Calm) {
        const lesson = waiting.shift();
        isFollowing = waiting.length > 0;
        if (isDue(context, lesson)) giveLesson(context, lesson);
    }
    if (Gui.IsPressing(context)) {
        seen = steps;
        // The press that closes the sentence says nothing about the finger.
        if (target && !isOpen && steps - closed >= Calm) ignored = target;
    }
    if (++steps % Glance > 0) return;
    for (const lesson of lessons)
        if (typeof lesson.learnt == "function" && !knows(context, lesson) && lesson.learnt(context)) learn(context, lesson);
    if (shown && !isOpen && isExplanation(shown)) {
        if (shown.isBrief || said[shown.name] > 1) learn(context, shown);
        else endLesson(context);
    }
    const next = lessons.find(lesson => lesson.press && isDue(context, lesson) && findTarget(context, lesson));
    // Waits for a moment, because a window may be about to open, and until nobody else speaks. A finger alone shows what they speak of.
    if (next != coming) [coming, seen] = [next, steps];
    const isQuiet = next && (next.isTold && !said[next.name] || !Gui.IsSpeaking(context));
    if (next && next != shown && !isOpen && isCalm() && isQuiet) giveLesson(context, next);
    // A finger that came or went during a press would take away the tooltip that the press has opened.
    if (shown && shown.press && !Gui.IsPressing(context)) pointAtTarget(context, findWanted(context));
}

// A press may lead to another page or window, where the next sentence would no longer make sense.
function isCalm() { return steps - seen >= Calm; }

function giveLesson(context, lesson) {
    endLesson(context);
    ignored = null;
    if (!lesson.point || lesson.point(context) !== false) say(context, lesson);
}

function say(context, lesson) {
    const times = said[lesson.name] || 0;
    [shown, isOpen, waited] = [lesson, !isWorn(lesson) && (times > 0 || !lesson.isTold), 0];
    said[lesson.name] = times + 1;
    if (!isOpen) return;
    const text = "Lesson_" + lesson.name;
    const words = times > 0 ? Gui.GetClientDescription(context, text) : Gui.GetClientText(context, text);
    Gui.ShowCharacterMessage(context, lesson.speaker || "Teacher", words, lesson.place || (lesson.press ? "Top" : "Bottom"), "Tips", false);
}

function endLesson(context) {
    if (shown) Gui.CloseFinger(context);
    shown = target = null;
}

function findTarget(context, lesson) { return lesson.press.find(id => Gui.CanPress(context, id)); }

// The finger would cover what players look at on other pages. It comes back as soon as they have pressed nothing for a while.
function findWanted(context) {
    const id = findTarget(context, shown);
    return id == ignored && steps - seen < Stroll ? undefined : id;
}

function pointAtTarget(context, id) {
    if (id == target) return;
    // Players who have got to the next button get more time.
    [target, waited] = [id, 0];
    Gui.CloseFinger(context);
    if (id && !shown.isPlain) Gui.FingerTipsAtEdge(context, id);
}
