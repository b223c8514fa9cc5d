namespace Tavrik;

/// <summary>Shows the goals of a finished game. Those that were reached have a check mark, the others the number that is missing.</summary>
static class GoalSigns
{
    public static SceneObject Make(QuorlBoard board, bool onlyMissing = false)
    {
        var row = Row(16);
        foreach (var (picture, missing) in Find(board))
            if (missing > 0 || !onlyMissing)
                row.With(Box(92, 92, Image("Ui/GoalSlot", 92, 86).Top(), Image(null, 66, 66).Set(icon => icon.Picture = picture).Top(9),
                    missing > 0 ? Count(missing).At(58, 56) : Image("Ui/CheckBoxOn", 30, 30).At(66, 60)));
        return row;

        static Label Count(int missing) => Label($"{missing}", 30).Outlined(4);
    }

    static IEnumerable<(Picture? Picture, int Missing)> Find(QuorlBoard board) => board.LevelGoal switch
    {
        LevelGoalPopPieceComponent pieces => pieces.Goals.Where(static goal => goal.Active)
            .Select(static goal => (goal.IconDisplay?.Get<Image>()?.Picture, goal.RestCount)),
        BattleGoalComponent goal => [(goal.Icon.Picture, goal.RestTargetCount)],
        _ => [],
    };
}
