namespace Tavrik.Game;

// The attack area is the player's part of the board. It grows when the player pops pieces, and shrinks when the defender attacks.
partial class QuorlBoard
{
    /// <summary>Adds a cell to the attack area and, depending on the mode, its neighbours.</summary>
    public bool CreateAttackArea(int u, int v, SkillOpenAreaMode mode, bool mustNoDefendArea, bool forceCreate) =>
        Rules.OptionCanCreateAttackArea && ChangeArea(GetCells(u, v, mode), cell => Open(cell.U, cell.V, mustNoDefendArea, forceCreate));

    public bool CreateAttackArea(int u, int v, bool mustNoDefendArea, bool forceCreate) =>
        CreateAttackArea(u, v, SkillOpenAreaMode.One, mustNoDefendArea, forceCreate);

    /// <summary>
    /// Removes a cell from the attack area and, depending on the mode, its neighbours. The player can no longer move
    /// pieces by hand there.
    /// </summary>
    public bool RemoveAttackArea(int u, int v, SkillOpenAreaMode mode) => ChangeArea(GetCells(u, v, mode), cell => Close(cell.U, cell.V));

    public bool RemoveAttackArea(int u, int v) => RemoveAttackArea(u, v, SkillOpenAreaMode.One);

    public void RemoveAllAttackArea()
    {
        if (!_layerArea.FindPositionsByTypeId(Rules.AttackAreaPiece).Any()) return;
        _layerArea.ClearByTypeId(Rules.AttackAreaPiece);
        BoardView.UpdateMyBorder();
    }

    /// <summary>Returns the area in which a side looks for cells.</summary>
    /// <param name="onlyOwn">Whether it only looks in its own area, even if there is none.</param>
    public static AreaModes GetAreaMode(PlayerSides side, bool onlyOwn) => (side, onlyOwn) switch
    {
        (PlayerSides.MySide, true) => AreaModes.Attack,
        (PlayerSides.MySide, false) => AreaModes.AttackThenDefend,
        (_, true) => AreaModes.Defend,
        (_, false) => AreaModes.DefendThenTop,
    };

    static IEnumerable<Int2> GetCells(int u, int v, SkillOpenAreaMode mode) => mode switch
    {
        SkillOpenAreaMode.One => [new(u, v)],
        SkillOpenAreaMode.Sibling4 => SiblingHelper.GetSibling4AndSelf(u, v),
        SkillOpenAreaMode.Sibling8 => SiblingHelper.GetSibling8AndSelf(u, v),
        _ => [],
    };

    bool ChangeArea(IEnumerable<Int2> cells, Predicate<Int2> change)
    {
        if (Config.DisableMakeMoveArea || _gameResult != GameResults.None) return false;
        var changed = false;
        foreach (var cell in cells) changed |= change(cell);
        if (changed) BoardView.UpdateMyBorder();
        return changed;
    }

    bool Open(int u, int v, bool mustNoDefendArea, bool forceCreate)
    {
        if (!_layerArea.IsInBoardUV(u, v) || _layerDown.GetIsOutSide(u, v)) return false;
        if (!forceCreate && (mustNoDefendArea && GetIsInDefendArea(u, v) || GetIsTargetAdvanced(u, v, TargetFindModes.BlockPiece)))
            return false;
        if (_layerArea.GetPiece(u, v) is { } marker)
        {
            if (marker.Info.SpecialType != SpecialPieceType.DefendArea) return false;
            if (marker.TypeId == Rules.AttackAreaPiece) return true;
            RemoveWithoutPop(marker);
        }
        if (_layerDown.GetPiece(u, v)?.Info.PopOnAttackAreaOpen == true)
            _layerDown.PopPiece(u, v, PopIntent.Normal, PopSiblingMode.ByPiece);
        _layerArea.CreatePiece(u, v, Rules.AttackAreaPiece)?.PieceView.ScaleEnterEffect(0.3f, 0);
        BoardView.CreateAttackAreaEffect(u, v);
        return true;
    }

    bool Close(int u, int v)
    {
        if (!_layerArea.IsInBoardUV(u, v)) return false;
        if (_layerArea.GetPiece(u, v) is { } marker && marker.Info.SpecialType != SpecialPieceType.DefendArea)
        {
            RemoveWithoutPop(marker);
            BoardView.CreateDefendAreaEffect(u, v);
        }
        return true;
    }

    /// <summary>Adds whole rows to the attack area, from the bottom up, as the score grows.</summary>
    void GrowAttackArea()
    {
        var full = Math.Max(GamePlays.Setup.GetStarScore(3), 1);
        var rows = Math.Min((int)(TotalScore / full * _layerArea.SizeV), _layerArea.SizeV);
        for (; _scoreToOpenAttackAreaRow < rows; _scoreToOpenAttackAreaRow++)
            CreateAttackAreaRow(_layerArea.SizeV - 1 - _scoreToOpenAttackAreaRow);
    }

    void CreateAttackAreaRow(int v)
    {
        for (var u = 0; u < _layerArea.SizeU; u++) CreateAttackArea(u, v, false, true);
    }
}
