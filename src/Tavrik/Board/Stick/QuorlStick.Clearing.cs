namespace Tavrik.Game;

// Removes pieces from the stick. This gives no points, but can give energy to the pets.
partial class QuorlStick
{
    const int OverflowPopCount = 4;

    public void ClearStick() => ClearStickFromTop(PieceCount, false);

    public void ClearStickFromTop(int count, bool increaseEnergy)
    {
        PopPieceFromTop(0, count, increaseEnergy);
        ShowRest();
    }

    public void ClearStickFromBottom(int count, bool increaseEnergy)
    {
        PopPieceFromBottom(count, increaseEnergy);
        ShowRest();
    }

    void ShowRest()
    {
        StickView.UpdatePiecesPosition(true);
        BoardMain.UpdateBasicUI(false);
    }

    /// <summary>Drops up to the given number of pieces, starting at an index. Returns how many were dropped.</summary>
    public int PopPieceFromTop(int index, int count, bool increaseEnergy)
    {
        var dropped = 0;
        while (dropped < count && Drop(index, increaseEnergy)) dropped++;
        return dropped;
    }

    public int PopPieceFromBottom(int count, bool increaseEnergy)
    {
        var dropped = 0;
        while (dropped < count && Drop(PieceCount - 1, increaseEnergy)) dropped++;
        return dropped;
    }

    bool Drop(int index, bool increaseEnergy)
    {
        if (InternalRemoveAt(index)?.Piece is not { } piece) return false;
        StickView.UnsetStickPiece(piece);
        if (increaseEnergy)
            for (var times = Ability.Attack_StickDoubleEnergy ? 2 : 1; times > 0; times--)
                BoardMain.MyPetList.AniFillEnergyByFood(piece, 1, true, null, 0.6f);
        piece.PieceView.GravityPop(BoardMain, true);
        return true;
    }

    /// <summary>
    /// Handles a stick that is still full in the defender's turn, or that has become too short. It drops its lowest
    /// pieces, unless the whole stick gets lost instead.
    /// </summary>
    public void HandleStickOverflow()
    {
        if (Ability.Attack_StickClearEachStep) return;
        if (!CanOverflowLostStick)
        {
            StickView.StartMatchPopParticleEffect();
            if (Ability.Attack_StickOverflowCleanAll || Rules.StickOverflowClearAll) PopPieceFromTop(0, PieceCount, false);
            else PopPieceFromTop(Math.Max(0, PieceCount - OverflowPopCount), OverflowPopCount, false);
            if (Ability.Defend_StickOverflowGarbage)
                for (var i = 0; i < GamePlays.Option_OverflowGarbage; i++)
                    BoardMain.CreatePlacerGarbage(OriginPositionTypes.Stick, PlayerSides.MySide, AreaModes.All,
                        SkillOpenAreaMode.Sibling4, PieceFindOptions.FoodUp7, 1, i * 0.1f);
        }
        BoardMain.OnStickOverflow();
        BoardMain.UpdateBasicUI(false);
    }

    /// <summary>Highlights the lowest pieces, which would be dropped.</summary>
    public void ShowClearStickPreview(int count)
    {
        for (var i = Math.Max(0, PieceCount - Math.Max(1, count)); i < PieceCount; i++) _pieces[i].Piece.PieceView.ShowFocus();
    }

    public void HideClearStickPreview()
    {
        foreach (var piece in Pieces) piece.PieceView.HideFocus();
    }
}
