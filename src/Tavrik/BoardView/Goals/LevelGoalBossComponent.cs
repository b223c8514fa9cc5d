/*
 * Counts down from the number in the win condition instead of searching the board, so bosses that
 * appear later count too. The base class calls CountCollected for each collected piece whose key
 * is in the condition's list.
 */
namespace Tavrik.Game;

/// <summary>The goal to defeat a number of bosses.</summary>
public sealed class LevelGoalBossComponent : BattleGoalComponent
{
    string[] _pieceKeys = [];

    protected override string IconKey => "Pieces/Boss";

    public override bool IsTargetPiece(QuorlPiece? piece) => piece != null && IsTargetPieceType(piece.Info.Key, false);
    public override bool IsTargetPieceType(string? typeId, bool isSmall) => typeId != null && Array.IndexOf(_pieceKeys, typeId) >= 0;

    public override void ShowPreview(float delay)
    {
        base.ShowPreview(delay);
        if (_pieceKeys.Length > 0) Preview?.ShowPreview(_pieceKeys, ClientText.Game_Notice_LevelGoal_PopBoss, delay);
    }

    protected override void SetCondition(LevelWinCondition? condition)
    {
        var bosses = CastOrThrow<LevelWinCondition_DefeatBoss>(condition);
        _pieceKeys = bosses.Pieces;
        Rest = bosses.Count;
        // The first boss lends its picture to the icon, which otherwise keeps its default.
        if (_pieceKeys.Length > 0)
            Icon.Picture = PieceInfoManager.Global.GetInfo(_pieceKeys[0])?.GetPieceSprite() ?? Icon.Picture;
    }

    /// <summary>
    /// Stops at 0, because the base class takes exactly 0 as cleared.
    /// </summary>
    protected override void CountCollected() => Rest = Math.Max(0, Rest - 1);
}
