// The tea garden: every third step, it rains and two young leaves grow thicker. Players who wait can harvest more.

Use("Lessons");

const Gong = "Site_TribalIsland", StepsPerRain = 3;

lessons = [{ name: "TeaGarden", speaker: Gong, at: ["LevelInitializeStep"], learnt: "LevelFinishStep" }];

function Update(context) { watchLessons(context); }

function DoAction(context) {
    // There is no lesson in trials and adventures on this board.
    if (Game.IsInMainLevel(context)) hearLessons(context);
    if (isEvent(context, "LevelNewStep") && Game.GetStepUsed(context) % StepsPerRain == 0) rain(context);
}

function rain(context) {
    for (const leaf of Game.GetPiecePositionsByTypeId(context, "Piece_Leaf1", "Up").slice(0, 2))
        Game.CreatePiece(context, "Up", leaf.U, leaf.V, "Piece_Leaf2");
}
