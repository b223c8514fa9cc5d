/*
 * Tries to push the stick into one cell and can take that move back. Do first lets the board
 * decide whether the stick merely touches something, then looks for a piece that can be skewered,
 * and only then changes the stick and shows the result. The skewered piece is kept in Piece, which
 * is all that Undo needs to find it on the stick and return it to the same cell. Undo therefore
 * does nothing after a Do that skewered nothing.
 */
namespace Tavrik.Game;

/// <summary>Moves the stick into a cell, where it hits an obstacle or skewers the piece.</summary>
public sealed class StickPierceAction(int u, int v, bool exactPosition, bool includeFloating) : UserAction
{
    public int U { get; } = u;
    public int V { get; } = v;

    /// <summary>The skewered piece, or null.</summary>
    public PieceRef? Piece { get; private set; }

    public override ActionState Do(QuorlBoard board)
    {
        switch (board.StickTouch(U, V, exactPosition, false))
        {
            case StickTouchState.TouchFinishStep: return ActionState.TouchFinishStep;
            case StickTouchState.TouchOnly: return ActionState.TouchOnly;
        }
        // The pattern also fails for an empty cell, so past this block the piece is neither null
        // nor jumping.
        if (board.GetIsLocked(U, V) || board.LayerMain.GetPiece(U, V) is not { CanPutInStick: true, IsJumping: false } piece)
        {
            // Only an exact hit shows the refusal; otherwise the action fails silently.
            if (exactPosition) ShowTooHard(board);
            return ActionState.None;
        }
        if (piece.IsFloating && !includeFloating) return ActionState.None;

        var stick = board.StickMain;
        // Has to be read first, because the lesson ends when its last piece has been skewered.
        var isTaught = board.HasTutorialFocusingPieces;
        Piece = stick.Skewer(piece, true);
        ShowPierce(board, stick, piece, isTaught);
        return ActionState.Pierce;
    }

    void ShowTooHard(QuorlBoard board)
    {
        // A lock in the upper layer is what stops the stick, so it shakes in place of the piece
        // below it.
        var target = board.LayerUp.GetPiece(U, V) is { IsLock: true } cover ? cover : board.LayerMain.GetPiece(U, V);
        if (target is { IsOperating: false, IsJumping: false }) target.PieceView.WrongEffect(0.2f, 0.5f);
    }

    void ShowPierce(QuorlBoard board, QuorlStick stick, QuorlPiece piece, bool isTaught)
    {
        var indicator = board.BoardView.Indicator;
        if (isTaught) piece.PieceView.SetRenderOrderFlying();
        else if (!board.IsReplaying && !board.Config.UndoDisabled) indicator.ShowUndo();

        stick.StickView.UpdatePiecesPosition(true);
        Rexes.PlaySound.Invoke(Sounds.Game_Pierce);
        // The match is checked before the full-stick hint, which needs the result.
        var isMatched = stick.CheckMatch();
        if (stick.StickView.PierceEffect is { } makeEffect)
        {
            var effect = makeEffect();
            effect.SetParent(board.BoardView.Object);
            effect.Position = new(board.LayerMain.GetX(U), board.LayerMain.GetY(V), effect.Z);
            effect.DestroyAfter(stick.StickView.PierceEffectDuration);
        }
        board.UpdateBasicUI(false);
        if (!stick.IsFull || !stick.HasStick) return;
        indicator.ShowStickFull(isMatched, !board.Config.FinishStepDisabled);
        stick.StickView.ShakeEffect();
    }

    /// <summary>Puts the piece back unchanged, unless it has left the stick since.</summary>
    public override void Undo(QuorlBoard board)
    {
        if (Piece is not { Piece: var piece } taken || !board.StickMain.Contains(taken)) return;
        board.StickMain.InternalRemove(taken);
        // Whatever lies in the cell by now is destroyed first, because the returning piece takes
        // its place.
        board.DestroyPiece(board.LayerMain.GetPiece(U, V));
        piece.MakeCompondDish(board, taken.CompondDishType, false);
        piece.GetLogic<PieceLogic_Food>()?.SetOverHot(board, taken.Power);
        // The last argument grows with Step, for example 0.3 for step 3, so pieces undone together
        // get different values.
        board.LayerMain.SetPiece(U, V, piece, true, Ease.OutQuad, 0, Step * 0.1f);
        piece.Send_OnUndoBoard(board);
    }
}
