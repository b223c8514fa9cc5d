namespace Tavrik.Game;

/// <summary>The goal of a level. It is shown above the board and counts the remaining targets.</summary>
public interface ILevelGoal
{
    bool BattleMode { get; }
    int RestTargetCount { get; }
    int RestTowerCount { get; }
    bool IsLevelCleared { get; }
    void SetupGoal(QuorlBoard board, LevelWinCondition? condition);
    void SetupCounter();
    void ShowPreview(float delay);
    void HidePreview();
    /// <summary>
    /// Collects a piece if it counts for the goal, and returns whether it does. The goal then moves and destroys the piece's view.
    /// </summary>
    bool HandleCollect(QuorlPiece piece);
    bool IsTargetPiece(QuorlPiece? piece);
    bool IsTargetPieceType(string? typeId, bool isSmall);
    bool CalculateLevelClear();
    bool CheckScoreWin();
}
