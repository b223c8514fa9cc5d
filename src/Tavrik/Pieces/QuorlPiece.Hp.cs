namespace Tavrik.Game;

partial class QuorlPiece
{
    int _unshownDamage;

    public int Hp { get; set; }

    void SetInitialHp()
    {
        Hp = Info.HpMax > 0 ? Info.HpMax : Info.IsBoss ? 1 : 0;
        if (Hp > 0) PieceView.UpdateHp(Hp, Hp > 1);
    }

    public void SetHp(int value)
    {
        Hp = value;
        PieceView.UpdateHp(value, value > 1);
    }

    /// <summary>Damages the piece. At 0 hit points, it stays on the board until it pops.</summary>
    public void ReduceHp(QuorlBoard board, int value)
    {
        if (IsInvicible)
        {
            PieceView.HitEffect();
            Send_OnReduceHp(board);
            return;
        }
        Hp = Math.Max(0, Hp - value);
        _unshownDamage += value;
        PieceView.UpdateHp(Hp, true);
        PieceView.HitEffect();
        Send_OnReduceHp(board);

        // Hits in the same step of the stage are shown as a single number.
        var (u, v) = (U, V);
        QueuedAction.Do(() =>
        {
            var damage = _unshownDamage;
            _unshownDamage = 0;
            if (damage > 0) board.BoardView.CreateReduceHpPop(u, v, damage);
        });
    }

    /// <summary>Gives the piece more hit points. If it has none, its stack gets more layers.</summary>
    public void Upgrade(QuorlBoard board, int value)
    {
        if (Hp > 0)
        {
            Hp += value;
            PieceView.UpdateHp(Hp, true);
            ShowUpgrade(this);
            return;
        }
        if (!IsInBoard || Info.Group?.GetPieceKeyMinMax(value + Info.StackNum) is not { } key || board.CreatePiece(key) is not { } thicker)
            return;
        var (layer, u, v) = (board.GetLayer(Layer)!, U, V);
        Destroy(board);
        layer.SetPiece(u, v, thicker, ease: Ease.OutBack);
        ShowUpgrade(thicker);
    }

    static void ShowUpgrade(QuorlPiece piece) => piece.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);

    /// <summary>How hard it is to clear the piece's cell, depending on its hit points, layers and kind.</summary>
    public int TotalStackCount
    {
        get
        {
            var weight = Info.IsObstacle || Info.IsBoss || IsGarbage || Info.IsLandscape ? 2 : IsFood ? 1 : 0;
            return Hp + Info.StackNum + weight + (WrapType == PieceWrapType.Ice ? 0 : 1);
        }
    }
}
