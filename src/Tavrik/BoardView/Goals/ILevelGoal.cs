namespace Tavrik.Game;

/// <summary>What the player must reach, as shown and counted above the board.</summary>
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
    /// <summary>Takes a piece that counts. From then on the goal owns its view.</summary>
    bool HandleCollect(QuorlPiece piece);
    bool IsTargetPiece(QuorlPiece? piece);
    bool IsTargetPieceType(string? typeId, bool isSmall);
    bool CalculateLevelClear();
    bool CheckScoreWin();
}
