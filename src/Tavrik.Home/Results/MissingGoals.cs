/*
 * Shows a slot with the picture and the missing number for each goal that Find returns, below a
 * heading. The board is read once, in Build, so later changes of the counts don't appear. Without
 * a board, the row stays empty.
 */
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The goals that a lost game has missed.</summary>
public sealed class MissingGoals : Component
{
    protected override void Build()
    {
        var row = Row(18);
        if (VuzMapper.Global.Get<QuorlBoard>() is { } board)
            foreach (var (picture, missing) in Find(board))
                row.With(Box(84, 124, Image("Ui/GoalSlot", 84, 84).Top(), Icon(picture).Top(10),
                    Label(FormattableString.Invariant($"{missing}"), 34).Bottom()));
        Frame(300, 166, null, Label(ClientText.Game_Missing, 24).Top(), row.Top(36));
    }

    static Image Icon(Picture? picture) => Image(null, 64, 64).Set(icon => icon.Picture = picture);

    /// <summary>
    /// Of pieces with 3, 0 and 5 left, only the first and the last are listed. The goal of a battle
    /// is listed even at 0.
    /// </summary>
    static IEnumerable<(Picture? Picture, int Missing)> Find(QuorlBoard board) => board.LevelGoal switch
    {
        LevelGoalPopPieceComponent pieces => pieces.Goals.Where(static goal => goal is { Active: true, RestCount: > 0 })
            .Select(static goal => (goal.IconDisplay?.Get<Image>()?.Picture, goal.RestCount)),
        BattleGoalComponent goal => [(goal.Icon.Picture, goal.RestTargetCount)],
        _ => [],
    };
}
