/*
 * Changes the board's pieces in bulk: the towers of a defence, upgraded kinds and stoves, and also
 * replaces the goal and switches the stick hint. For a defence, SetupDefenseTower places the saved
 * towers, UpgradeTower adds storeys while LevelGoal counts too few targets, and WearTowers takes
 * storeys off in a guild adventure. In the chain of kinds, PrevStackPiece leads to the thicker one
 * and NextStackPiece to the thinner one. Tower growth and wear each start a new SeededRandom from
 * Seed, while stoves draw from the game's _rnd.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Replaces the pieces of the Main and Down layers by the towers of the saved defence.</summary>
    public void SetupDefenseTower()
    {
        var towers = GamePlays.Setup.DefenseTowers.ToArray();
        // Without saved towers the level keeps its own pieces, because the loop below would clear
        // them with nothing to replace them.
        if (towers.Length == 0) return;
        for (var u = 0; u < _layerArea.SizeU; u++)
            for (var v = 0; v < _layerArea.SizeV; v++)
            {
                // Pieces that the user can't edit belong to the level and stay.
                if (_layerMain.GetPiece(u, v)?.CanUserEdit == true) _layerMain.DestroyPiece(u, v);
                if (_layerDown.GetPiece(u, v)?.CanUserEdit == true) _layerDown.DestroyPiece(u, v);
            }
        // A tower outside the board or of an unknown kind is skipped. The layer comes from the
        // kind, not from the saved tower.
        foreach (var tower in towers)
            if (_layerArea.IsInBoardUV(tower.U, tower.V) && PieceInfoManager.Global.GetInfo(tower.TowerKey) is { } kind)
                GetLayer(kind.Layer)?.CreatePiece(tower.U, tower.V, kind.Key);
    }

    /// <summary>
    /// Growth stops at the requested count, so WearTowers only has work if the level already had
    /// more targets than that.
    /// </summary>
    public int UpgradeTower()
    {
        var setup = GamePlays.Setup;
        var count = UpgradeTower(setup.DefenseTowerCount, setup.DefenseTowerStackMax);
        return setup.GuildAdventure == null ? count : WearTowers(count, setup.DefenseTowerCount);
    }

    /// <summary>Adds storeys to random towers until there are enough targets or no tower can grow. Returns the number of targets.</summary>
    public int UpgradeTower(int requestCount, int towerStackMax)
    {
        if (LevelGoal == null) return 0;
        LevelGoal.CalculateLevelClear();
        var count = LevelGoal.RestTargetCount;
        if (count == 0 || count >= requestCount) return count;

        // A separate random source, so that the growth of a defence doesn't change the game's random numbers.
        var random = new SeededRandom(Seed);
        var towers = _layerMain.FindPieces(CanGrow).Concat(_layerDown.FindPieces(CanGrow)).ToList();
        // Each storey counts as one target: with 7 targets and a request of 10, three storeys are
        // added.
        for (; count < requestCount; count++)
        {
            if (PickGrowing(towers, random, towerStackMax) is not { } index) return count;
            var tower = towers[index];
            // The cell, layer and next kind are read before Destroy takes the tower off the board.
            var (layer, u, v) = (GetLayer(tower.Layer)!, tower.U, tower.V);
            var thicker = tower.Info.PrevStackPiece;
            tower.Destroy(this);
            if (layer.CreatePiece(u, v, thicker) is not { } grown) return count;
            // The grown tower keeps its place in the list, so a later round can pick it again.
            towers[index] = grown;
        }
        return count;

        static bool CanGrow(QuorlPiece piece) => piece.Info.IsBattleTower && !string.IsNullOrEmpty(piece.Info.PrevStackPiece);
    }

    /// <summary>
    /// Removes the storeys that the guild has already torn down. All members find the same towers, because the order is
    /// always the same.
    /// </summary>
    int WearTowers(int count, int requestCount)
    {
        var random = new SeededRandom(Seed);
        var towers = _layerMain.FindPieces(IsTower).Concat(_layerDown.FindPieces(IsTower)).ToList();
        // With 12 targets and a request of 9, three storeys go. A tower can be picked again until
        // its last storey is gone.
        for (; count > requestCount && towers.Count > 0; count--)
        {
            var index = random.Range(0, towers.Count);
            var tower = towers[index];
            var (layer, u, v, thinner) = (GetLayer(tower.Layer)!, tower.U, tower.V, tower.Info.NextStackPiece);
            tower.Destroy(this);
            // A kind without a thinner one was the last storey, so its tower leaves the list.
            if (!string.IsNullOrEmpty(thinner) && layer.CreatePiece(u, v, thinner) is { } worn) towers[index] = worn;
            else towers.RemoveAt(index);
        }
        return count;

        static bool IsTower(QuorlPiece piece) => piece.Info.IsBattleTower;
    }

    /// <summary>
    /// Draws towers until one can grow, and drops the others from the caller's list for good. The
    /// index fits the shortened list; null means that the list is now empty.
    /// </summary>
    static int? PickGrowing(List<QuorlPiece> towers, SeededRandom random, int towerStackMax)
    {
        while (towers.Count > 0)
        {
            var index = random.Range(0, towers.Count);
            // The limit applies to the kind after growth: with a maximum of 5, a thicker kind of 5
            // is allowed and one of 6 isn't.
            if (towers[index].Info.PrevStackPiece_Object is { } thicker && thicker.StackNum <= towerStackMax) return index;
            towers.RemoveAt(index);
        }
        return null;
    }

    /// <summary>
    /// Needs a playing level, whose upgrades are applied in their listed order.
    /// </summary>
    void UpgradePieces()
    {
        foreach (var upgrade in _playingLevel!.PieceUpgrades) UpgradePiece(upgrade.Piece, upgrade.Count);
    }

    /// <summary>Makes all pieces of a kind thicker. If even the thickest kind isn't enough, hit points make up for the rest.</summary>
    public void UpgradePiece(string key, int maxCount)
    {
        bool IsKind(QuorlPiece piece) => piece.Info.Key == key;
        // Collected before the loop, because the loop replaces pieces on these same layers.
        QuorlPiece[] pieces = [.. _layerMain.FindPieces(IsKind), .. _layerUp.FindPieces(IsKind), .. _layerDown.FindPieces(IsKind)];
        foreach (var piece in pieces)
        {
            if (piece.TotalStackCount >= maxCount) continue;
            var kind = piece.Info;
            // With maxCount 10, Hp 1 and StackNum 3, 6 are missing. If the chain has two thicker
            // kinds, 4 remain and the new piece gets 4 + 1 = 5 hit points.
            var missing = maxCount - piece.Hp - kind.StackNum;
            for (; missing > 0 && kind.PrevStackPiece_Object is { } thicker; missing--) kind = thicker;

            var (layer, u, v, hp) = (GetLayer(piece.Layer)!, piece.U, piece.V, piece.Hp);
            if (kind != piece.Info) piece.Destroy(this);
            if (CreatePiece(kind.Key) is not { } grown) continue;
            layer.SetPiece(u, v, grown, ease: Ease.OutBack);
            if (missing > 0) grown.SetHp(missing + Math.Max(hp, 1));
        }
    }

    /// <summary>Replaces the level's goal.</summary>
    public void ChangeLevelGoal(LevelWinCondition? condition)
    {
        // Null keeps the current goal.
        if (condition == null) return;
        LevelGoal = BoardView.SetupLevelGoal(condition);
        LevelGoal?.SetupCounter();
    }

    public void MakeStove(int stoveCount)
    {
        if (stoveCount < 1) return;
        // A stove needs a cell that is free on the Down layer and has either food or nothing on
        // the Main layer. With fewer such cells than requested, fewer stoves appear.
        var cells = FindPositions(cell => _layerDown.GetPiece(cell.U, cell.V) == null
            && _layerMain.GetPiece(cell.U, cell.V) is null or { IsFood: true }).ToArray();
        cells.Shuffle(_rnd);
        foreach (var cell in cells.Take(stoveCount))
        {
            if (_layerDown.CreatePiece(cell.U, cell.V, Rules.StovePiece) is not { } stove) continue;
            stove.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
            // LastPlacedPiece is set in the same queued action as the event, so that listeners
            // find this stove and not a later one.
            QueuedAction.Do(() =>
            {
                LastPlacedPiece = stove;
                RaiseEvent(GuiTypes.StovePlaced);
            });
        }
    }

    public void RemoveStove(int stoveCount)
    {
        if (stoveCount < 1) return;
        var stoves = _layerDown.FindPiecesToArray(piece => piece.IsStove);
        stoves.Shuffle(_rnd);
        foreach (var stove in stoves.Take(stoveCount)) stove.FallOff(this);
    }

    /// <summary>The defence editor can change every cell.</summary>
    public bool GetCanDefenseEdit(int u, int v) => true;

    public void SetStickHintEnabled(bool enabled)
    {
        // Skips refreshing the hint when nothing changes.
        if (_autoStickEnabled == enabled) return;
        _autoStickEnabled = enabled;
        BoardView.CheckShowStickHint(true);
    }
}
