// What all lessons have in common. A script that gives some begins with Use("Lessons"), fills `lessons`, and passes on its calls.
//
// A lesson is one sentence and one thing to press:
//   name      names its text, Lesson_<name>, and what the player has learnt
//   speaker   says it; the teacher unless another is named
//   when      whether it is time for it; always, if it is left out
//   press     the ids of what leads there. The finger points at the first that can be pressed, and there is no lesson without one
//   isAtEdge  what leads there lies at the right edge of the page, where a finger would stick out
//   isTold    somebody else has said already what it is about: at first there is only the finger
//   align     where the words stand: "Top", if it is left out, or "Bottom"
//   at        the events at which its moment comes, in place of `press`
//   point     points at something at that moment, and answers false when there is nothing
//   learnt    the event after which the player can do it, wherever he has pressed, or a question that tells; if it is left out, the first
//             of `press`
//
// Nobody has to listen: any press closes the sentence, and does what it always does. Who hasn't done it ten seconds later, or at its next
// moment, hears it in other words. After the third time the lesson leaves him alone.

const Gui = GetType("TavrikScripts.Functions.GuiFunction");
const Game = GetType("TavrikScripts.Functions.GameFunction");

// A second has 60 steps.
const Patience = 10 * 60, Glance = 10, Calm = 30, Repetitions = 3;

const known = new Set(), said = {};
let lessons = [], shown = null, target = null, isOpen = false, waited = 0, steps = 0, coming = null, seen = 0;

function isEvent(context, name) { return context.EventKey == "Tavrik.Functions." + name; }

function isDone(context, { learnt, press }) {
    if (learnt) return typeof learnt == "string" && isEvent(context, learnt);
    return isEvent(context, "ButtonClick") && Gui.IsButtonClicked(context, "VuzId." + press[0]);
}

function isWorn({ name }) { return said[name] >= Repetitions; }

function isDue(context, lesson) { return !knows(context, lesson) && (!lesson.when || lesson.when(context)); }

function knows(context, lesson) {
    if (!known.has(lesson.name) && Gui.HasCustomData(context, "Lesson_" + lesson.name)) known.add(lesson.name);
    return known.has(lesson.name);
}

// The server remembers it. Until its word comes back, this script does.
function learn(context, lesson) {
    known.add(lesson.name);
    Gui.SetCustomData(context, "Lesson_" + lesson.name, "learnt");
    if (lesson == shown) endLesson(context);
}

// To be called for whatever happens.
function hearLessons(context) {
    if (isEvent(context, "TutorialOK")) isOpen = false;
    // Whoever is skewering isn't hurried.
    if (isEvent(context, "StickPierce")) waited = 0;
    for (const lesson of lessons)
        if (isDone(context, lesson) && !knows(context, lesson)) learn(context, lesson);
    const next = lessons.find(lesson => lesson.at && lesson.at.some(event => isEvent(context, event)) && isDue(context, lesson)
        && !isWorn(lesson));
    if (next && next != shown) giveLesson(context, next);
}

// To be called in each step.
function watchLessons(context) {
    if (shown && !isOpen && (target || !shown.press) && ++waited == Patience && !isWorn(shown)) giveLesson(context, shown);
    if (++steps % Glance > 0) return;
    for (const lesson of lessons)
        if (typeof lesson.learnt == "function" && !knows(context, lesson) && lesson.learnt(context)) learn(context, lesson);
    const next = lessons.find(lesson => lesson.press && isDue(context, lesson) && findTarget(context, lesson));
    // A window may just be on its way, or somebody else speaks.
    if (next != coming) [coming, seen] = [next, steps];
    if (next && next != shown && !isOpen && steps - seen >= Calm && !Gui.IsSpeaking(context)) giveLesson(context, next);
    if (shown && shown.press) pointAtTarget(context, findTarget(context, shown));
}

function giveLesson(context, lesson) {
    endLesson(context);
    if (!lesson.point || lesson.point(context) !== false) say(context, lesson);
}

function say(context, lesson) {
    const times = said[lesson.name] || 0;
    [shown, isOpen, waited] = [lesson, !isWorn(lesson) && (times > 0 || !lesson.isTold), 0];
    said[lesson.name] = times + 1;
    if (!isOpen) return;
    const text = "Lesson_" + lesson.name;
    const words = times > 0 ? Gui.GetClientDescription(context, text) : Gui.GetClientText(context, text);
    Gui.ShowCharacterMessage(context, lesson.speaker || "Teacher", words, lesson.align || "Top", "Tips", false);
}

function endLesson(context) {
    if (shown) Gui.CloseFinger(context);
    shown = target = null;
}

function findTarget(context, lesson) { return lesson.press.find(id => Gui.CanPress(context, id)); }

function pointAtTarget(context, id) {
    if (id == target) return;
    // Whoever is on his way isn't hurried.
    [target, waited] = [id, 0];
    Gui.CloseFinger(context);
    // Beside the middle, where the words stand.
    if (id) Gui.FingerTips(context, "None", id, shown.isAtEdge ? -0.6 : 0.5, -0.35);
}
