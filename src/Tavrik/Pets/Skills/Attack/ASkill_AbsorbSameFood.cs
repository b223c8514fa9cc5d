namespace Tavrik.Game;

/// <summary>
/// Removes all foods from the board that are of the same kind as the top one on the stick, and adds one more of them to the stick.
/// </summary>
public sealed class ASkill_AbsorbSameFood : QuorlSkill
{
    const float FlightTime = 0.8f;

    public override bool RequireUndoStickAction => false;
    public override bool AutoMatchPopStick => false;

    protected override SkillStatusCode OnCheckSkill(QuorlBoard board) =>
        GetKind(board) == null ? SkillStatusCode.AtLeastOneFoodOnStick : SkillStatusCode.Success;

    protected override void OnShowSkillAiming(QuorlBoard board)
    {
        foreach (var piece in FindPieces(board)) board.BoardView.ShowSkillAiming(piece.U, piece.V, true);
    }

    protected override SkillStatusCode OnDoSkill(QuorlBoard board)
    {
        if (GetKind(board) is not { } kind) return SkillStatusCode.AtLeastOneFoodOnStick;
        foreach (var piece in FindPieces(board))
        {
            PickUp(board, piece);
            TakeAway(board, piece, OriginPositionTypes.Stick, FlightTime);
        }
        Rexes.PlaySound.Invoke(Sounds.Game_Pierce);
        After(board, FlightTime, () =>
        {
            if (board.CreatePiece(kind) is { } piece) board.StickMain.Skewer(piece, false);
            board.StickMain.UnsafeMatchPop();
        });
        return SkillStatusCode.Success;
    }

    /// <summary>Returns the kind of the top piece, or null if the stick is empty or full.</summary>
    static string? GetKind(QuorlBoard board) => board.StickMain.IsFull ? null : board.StickMain.GetPieceTypeIdAt(0);

    static QuorlPiece[] FindPieces(QuorlBoard board)
    {
        var kind = GetKind(board);
        return board.LayerMain.FindPiecesToArray(piece => piece.TypeId == kind);
    }
}
