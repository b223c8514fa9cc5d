/*
 * Explodes bombs over their own cell and the eight around it. ExplodeIfBomb chooses by the bomb
 * type and passes the piece's attack value, which is the number of hits per cell for a Bomb and
 * the garbage stack for a GarbageBomb. The first skips the defence and can create attack area; the
 * second removes attack area and leaves garbage behind.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    void ExplodeIfBomb(QuorlPiece piece, int u, int v)
    {
        switch (piece.BombType)
        {
            case BombTypes.Bomb: ExplodeBomb(piece.Attack, u, v); break;
            case BombTypes.GarbageBomb: ExplodeGarbageBomb(piece.Attack, u, v); break;
        }
    }

    void ExplodeBomb(int power, int u, int v)
    {
        foreach (var cell in SiblingHelper.GetSibling8AndSelf(u, v))
        {
            var hits = 0;
            for (var i = 0; i < power; i++)
            {
                // A failed pop doesn't end the loop, so hits counts only the successes: with a
                // power of 3 and one failure it is 2, and the number is shown.
                if (!PopPosition(cell.U, cell.V, PopIntent.Bomb, PopSiblingMode.None, PopOptions.SkipDefend).Success) continue;
                hits++;
                HandleSimplePopScore(1, cell.U, cell.V);
            }
            if (Rules.CreateAttackAreaBomb) CreateAttackArea(cell.U, cell.V, false, false);
            if (hits >= 2) BoardView.CreateReduceHpPop(cell.U, cell.V, hits);
        }
        ShowExplosion(PlayerSides.MySide, u, v, "EffectActor.Bomb");
    }

    void ExplodeGarbageBomb(int stack, int u, int v)
    {
        foreach (var cell in SiblingHelper.GetSibling8AndSelf(u, v))
        {
            if (PopPosition(cell.U, cell.V, PopIntent.Bomb, PopSiblingMode.None).Success) HandleSimplePopScore(1, cell.U, cell.V);
            RemoveAttackArea(cell.U, cell.V);
        }
        var garbage = Rules.GetGarbageKey(stack);
        // A second pass, after all cells have popped. In a single pass, new garbage could be hit
        // by the same explosion.
        foreach (var cell in SiblingHelper.GetSibling8AndSelf(u, v))
            if (_layerMain.IsInBoardUV(cell.U, cell.V) && !_layerDown.GetBlockPiece(cell.U, cell.V)) LeaveGarbage(cell.U, cell.V);
        // The centre gets garbage even above a blocking piece on the lower layer. If the loop has
        // already filled it, this call does nothing.
        LeaveGarbage(u, v);
        ShowExplosion(PlayerSides.DefenderSide, u, v, "EffectActor.BombGarbage");

        void LeaveGarbage(int u, int v)
        {
            if (_layerMain.IsInBoardUV(u, v) && _layerMain.GetPiece(u, v) == null)
                _layerMain.CreatePiece(u, v, garbage)?.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
        }
    }

    void ShowExplosion(PlayerSides side, int u, int v, string effect)
    {
        this.CreatePopperTimer(OriginPositionTypes.Stick, side, 0.2f, null);
        PlaySound(Sounds.Game_Bomb);
        BoardView.StartEffectActorUV(u, v, effect);
    }
}
