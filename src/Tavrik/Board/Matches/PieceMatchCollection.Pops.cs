/*
 * Pops runs in groups and turns long groups into new pieces. PopOneStep takes the run at _index,
 * and PopMatch pops its pieces and goes on through PopCrossing into the runs that share a piece
 * with it, adding their totals to the first run. LeaveReward then uses these totals to choose
 * between a rainbow, a cross dish and a line dish. Calculate has to run before, as it fills
 * _matches and links the pieces to their runs.
 */
namespace Tavrik.Game;

partial class PieceMatchCollection
{
    // After this many runs in a step, long runs no longer leave dishes or rainbows. These clear so much that a chain
    // reaction might never end.
    const int LongestChain = 40;

    /// <summary>Pops the next run together with all runs that cross it. A long one leaves a dish or a rainbow.</summary>
    public PieceMatch? PopOneStep(QuorlBoard board)
    {
        if (!HasPop) return null;
        var match = _matches[_index];
        if (match.Popped)
        {
            // Null doesn't mean that the work is done, as it is also returned for a run that has
            // popped already. Only HasPop tells whether runs are left.
            _index++;
            return null;
        }
        PopMatch(board, match);
        board.Count(static stats => stats.BoardMatchPopTimes++);
        if (!board.Config.DisableMakeDish && board.StatsRound.BoardMatchPopTimes <= LongestChain) LeaveReward(board, match);
        while (HasPop && _matches[_index].Popped) _index++;
        return match;
    }

    static void PopMatch(QuorlBoard board, PieceMatch match)
    {
        // This has to be set first. The pieces point back to this run through UMatch or VMatch, so
        // two crossing runs would otherwise pop each other without end.
        match.Popped = true;
        var opensArea = GameConfigInfo.Default.CreateAttackAreaFar
            || match.MatchedPieces.Any(piece => board.GetIsInAttackArea(piece.U, piece.V));
        foreach (var piece in match.MatchedPieces)
        {
            match.PopNum++;
            if (opensArea) board.CreateAttackArea(piece.U, piece.V, false, true);
            if (piece.IsRainbow) board.QueueRainbow(piece, match.TypeId, BlastOptions.None);
            else board.PopPosition(piece.U, piece.V, PopIntent.MatchInBoard);
            PopCrossing(board, match, piece.UMatch);
            PopCrossing(board, match, piece.VMatch);
        }
    }

    static void PopCrossing(QuorlBoard board, PieceMatch match, PieceMatch? crossing)
    {
        if (crossing is not { Popped: false }) return;
        PopMatch(board, crossing);
        // The piece that both runs share counts only once.
        match.PopNum += crossing.PopNum - 1;
        match.MatchLineNum += crossing.MatchLineNum;
    }

    static void LeaveReward(QuorlBoard board, PieceMatch match)
    {
        // Each further run takes one off. Two crossing runs of three have 5 pieces and count as 5
        // - 2 + 1 = 4, like a straight run of four.
        var length = match.PopNum - match.MatchLineNum + 1;
        if (length >= GamePlays.Option_MatchRainbowCount_InBoard) MakeRainbow(match, board);
        else if (length >= GamePlays.Option_MatchCrossDishCount_InBoard)
        {
            MakeCrossDish(match, board);
            // Each dish asks for a cell again, so a further one goes to a cell without an energy
            // piece. If the run has no such cell left, none is made.
            var further = GamePlays.Ability.Attack_CreateAdditionalDish;
            if (further > 0) board.FindOriginPosition(AttackAbilities.CreateDoubleDish, true);
            for (; further > 0; further--) MakeCrossDish(match, board);
        }
        else if (length >= GamePlays.Option_MatchDishCount_InBoard) MakeLineDish(match, board);
    }

    static void MakeRainbow(PieceMatch match, QuorlBoard board)
    {
        if (match.GetEnergyPiecePosition(board) is not { } cell) return;
        var rainbow = board.LayerMain.CreatePiece(cell.U, cell.V, GameConfigInfo.Default.RainbowPiece);
        if (rainbow != null)
        {
            rainbow.PieceView.ScaleUpDownEffect(2, 0.3f, 2, 0);
            rainbow.PieceView.StartEffectActor("EffectActor.CombineRainbow");
        }
        if (board.GameResult == GameResults.None)
        {
            board.Count(static stats => stats.RainbowMade++);
            if (rainbow != null) Rexes.DoControllerAction.Invoke(new(GuiTypes.RainbowMadeInBoard, rainbow));
        }
        Rexes.PlaySound.Invoke(Sounds.Game_DishMake2);
    }

    static void MakeCrossDish(PieceMatch match, QuorlBoard board) =>
        MakeDish(match, board, DishTypes.Cross, static stats => stats.CrossDishMade++);
    static void MakeLineDish(PieceMatch match, QuorlBoard board) =>
        MakeDish(match, board, DishTypes.Line, static stats => stats.LineDishMade++);

    static void MakeDish(PieceMatch match, QuorlBoard board, DishTypes type, Action<LevelStats> count)
    {
        if (match.GetEnergyPiecePosition(board) is not { } cell) return;
        var rules = GameConfigInfo.Default;
        // TypeId is null for a run of rainbows only, so its dish gets the rainbow's kind.
        var typeId = GamePlays.Ability.Defend_DishFoodToStone ? rules.PrimaryStoneKey : match.TypeId ?? rules.RainbowPiece;
        if (board.LayerMain.CreatePiece(cell.U, cell.V, typeId) is { } dish)
        {
            dish.MakeCompondDish(board, type, true);
            // The check looks at the finished dish, so one that was made of something other than
            // food is neither counted nor reported.
            if (dish.IsFood && board.GameResult == GameResults.None)
            {
                board.Count(count);
                Rexes.DoControllerAction.Invoke(new(GuiTypes.DishMadeInBoard, dish));
            }
        }
        Rexes.PlaySound.Invoke(Sounds.Game_DishMake2);
    }
}
