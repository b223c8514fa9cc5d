/*
 * Fills the role of a level goal with fixed answers: it collects no pieces, has no targets and
 * never reports a win. RestTargetCount is 0 while IsLevelCleared is false, so here a count of zero
 * does not mean that the level is won.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>The goal of a battle in which only the score counts.</summary>
public sealed class LevelGoalFreeBattleComponent : Component, ILevelGoal
{
    public bool BattleMode => true;
    public int RestTargetCount => 0;
    public int RestTowerCount => 0;
    public bool IsLevelCleared => false;

    public void SetupGoal(QuorlBoard board, LevelWinCondition? condition) { }
    public void SetupCounter() { }
    public void ShowPreview(float delay) { }
    public void HidePreview() { }
    public bool HandleCollect(QuorlPiece piece) => false;
    public bool IsTargetPiece(QuorlPiece? piece) => false;
    public bool IsTargetPieceType(string? typeId, bool isSmall) => false;
    public bool CalculateLevelClear() => false;
    public bool CheckScoreWin() => false;

    protected override void Build() => Frame(280, 118, new("Ui/GoalPanel"), Image("Icons/Trophy", 80, 80).Center(down: -4));
}
