// The dark lighthouse: every third step, its beam comes round and lights two foods. If they were in the dark, they are free then.

Use("Lessons");

const Mei = "Site_FishingVillage", StepsPerTurn = 3;

lessons = [{ name: "Lighthouse", speaker: Mei, at: ["LevelInitializeStep"], learnt: "LevelFinishStep" }];

function Update(context) { watchLessons(context); }

function DoAction(context) {
    // There is no lesson in trials and adventures on this board.
    if (Game.IsInMainLevel(context)) hearLessons(context);
    if (isEvent(context, "LevelNewStep") && Game.GetStepUsed(context) % StepsPerTurn == 0) Game.MakeLightFoods(context, 2);
}
