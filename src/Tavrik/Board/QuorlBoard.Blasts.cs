/*
 * Queues dishes and rainbows and carries out their blasts. QueueDish and QueueRainbow store the
 * piece with its position, power and option; HandlePieceBlast is later called with doPop false to
 * highlight the cells, and with doPop true to pop them, score and count. It passes dishes to
 * HandleDishBlast and rainbows to HandleRainbowBlast, and both treat single cells through DoBlast.
 * Highlighting and popping share the same search for cells, so a change to the search affects
 * both.
 */
namespace Tavrik.Game;

// Dishes blast lines, crosses or rings. Rainbows blast all pieces of one kind of food.
partial class QuorlBoard
{
    static readonly (int U, int V)[] _rowRays = [(-1, 0), (1, 0)], _columnRays = [(0, -1), (0, 1)],
        _crossRays = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    /// <summary>
    /// Puts a dish into a cell that is free or contains a food or dish, and queues it to blast. Returns null for any other cell.
    /// </summary>
    public QuorlPiece? QueueDish(string? fromTypeId, int u, int v, DishTypes dishType, BlastOptions option, int power)
    {
        // A free cell gives null, which doesn't match the pattern, so it is accepted.
        if (_layerMain.GetPiece(u, v) is { IsFood: false, IsCompondDish: false }) return null;
        var key = dishType switch
        {
            DishTypes.Horizontal => Rules.DishHori,
            DishTypes.Vertical => Rules.DishVert,
            DishTypes.Cross => Rules.DishAutoLine,
            DishTypes.Around => Rules.DishAround,
            _ => null,
        };
        if (CreatePiece(key) is not { } dish) return null;
        _layerMain.SetPiece(u, v, dish, ease: Ease.OutBack);
        // The content decides later whose dish this is, how strong it is and what it leaves
        // behind, in HandlePieceBlast and DoBlast.
        dish.PickedDishContentId = fromTypeId;
        _blastingDishPieces.Add(new(dish, dish.CompondDishType, dish.Layer, u, v, power, fromTypeId) { BlastOption = option });
        return dish;
    }

    /// <summary>Queues a rainbow to blast the kind of food that it was matched with, or a random one.</summary>
    public void QueueRainbow(QuorlPiece piece, string? sourceTypeId, BlastOptions option)
    {
        if (!piece.IsRainbow) throw new InvalidOperationException($"{piece} is not a rainbow.");
        // A rainbow that has already popped must not enter the queue a second time.
        if (piece.Popped) return;
        piece.IsOperating = true;
        piece.PieceView.StartShakeEffect(0.05f, 5, 0.03f);
        piece.PieceView.ReadyBlastEffect();
        // Keeps the given kind only if it is known and doesn't match everything. An unknown kind,
        // or that of another rainbow, is replaced by a random draw. If the draw gives null, an
        // empty string is queued, and HandleRainbowBlast draws again.
        if (PieceInfoManager.Global.GetInfo(sourceTypeId) is not { CanMatchAll: false }) sourceTypeId = DrawFoodType();
        _blastingRainbowPieces.Add(
            new(piece, piece.CompondDishType, piece.Layer, piece.U, piece.V, 0, sourceTypeId ?? "") { BlastOption = option });
    }

    string? DrawFoodType() => _playingLevel?.GetRandomPieceTypeId(SpawnLibraryType.Default, _rnd);

    /// <summary>Triggers the dish, bomb or rainbow in a cell. Returns whether there is one.</summary>
    public bool QueueEnergyPiece(int u, int v, string? typeHint)
    {
        if (_layerMain.GetPiece(u, v) is not { } piece) return false;
        // Dishes and bombs pop at once, while a rainbow only enters the queue. The hint is used
        // for rainbows alone.
        if (piece.IsCompondDish || piece.BombType != BombTypes.None) PopPiece(piece);
        else if (piece.IsRainbow) QueueRainbow(piece, typeHint, BlastOptions.None);
        else return false;
        return true;
    }

    void HandlePieceBlast(PieceRef blast, bool doPop)
    {
        var piece = blast.Piece;
        // A dish that contains an obstacle belongs to the defender.
        var side = IsHarmful(blast.OverrideTypeId) ? PlayerSides.DefenderSide : PlayerSides.MySide;
        // Read before HandleBlastingArea, which can create or remove the attack area in this very
        // cell.
        var inAttackArea = GetIsInAttackArea(blast.U, blast.V);
        if (doPop)
        {
            // PopPiece may have popped the piece already. The check keeps it from being picked up
            // and shown popping twice.
            if (!piece.Popped)
            {
                piece.Pickup(this);
                piece.Popped = true;
                piece.PieceView.DoPop(this, true);
            }
            HandleBlastingArea(blast.U, blast.V, side);
        }
        // A rainbow that is no longer in the board counts as inside the attack area, so its blast
        // skips the defence.
        if (piece.Info.SpecialType == SpecialPieceType.Dish) HandleDishBlast(blast, doPop, side, inAttackArea);
        else if (piece.IsRainbow) HandleRainbowBlast(blast, doPop, inAttackArea || !piece.IsInBoard);
    }

    static bool IsHarmful(string? typeId) => PieceInfoManager.Global.GetInfo(typeId) is { IsObstacle: true } or { IsBoss: true };

    void HandleDishBlast(PieceRef blast, bool doPop, PlayerSides side, bool inAttackArea)
    {
        var (u, v) = (blast.U, blast.V);
        // Skills set a fixed length. Otherwise the side decides, and only the player's dishes gain
        // from defeated pets: an ability length of 3 and a permanent bonus of 1 reach 4 cells in
        // each direction.
        var length = blast.BlastOption switch
        {
            BlastOptions.Skill_FullPenetration or BlastOptions.Skill_FullBubble => 8,
            BlastOptions.Skill_OneAndBubble => 1,
            _ => side == PlayerSides.DefenderSide ? Ability.Defend_DishLength : Ability.Attack_DishLength + _permanentDishLength,
        };
        var dishType = blast.Piece.Info.DishType;
        switch (dishType)
        {
            case DishTypes.Horizontal or DishTypes.Vertical or DishTypes.Cross:
                // A blocked centre cancels the whole blast, including score, combo and statistics.
                if (CheckBlastingBlocked(u, v)) return;
                var bgIndex = dishType == DishTypes.Cross ? 1 : 0;
                var rays = dishType switch { DishTypes.Horizontal => _rowRays, DishTypes.Vertical => _columnRays, _ => _crossRays };
                // Must be read before the next line pops the centre, because the pop can change
                // the piece there. A centre of mode After already uses up one of the cells that a
                // ray may pass.
                var startsBlocked = GetBlockBlastMode(u, v) == DishBlockMode.After ? 1 : 0;
                DoBlast(blast, u, v, blast.Power, doPop, PopSiblingMode.None, bgIndex, inAttackArea);
                foreach (var ray in rays)
                {
                    // Each ray has its own count, so an obstacle on the left doesn't shorten the
                    // ray to the right.
                    var (passed, reach) = (startsBlocked, 0);
                    for (var i = 1; i <= length; i++)
                    {
                        var (cellU, cellV) = (u + ray.U * i, v + ray.V * i);
                        if (!CheckBlastTarget(blast, cellU, cellV, blast.Power, doPop, bgIndex, ref passed, inAttackArea)) break;
                        if (doPop) HandleBlastingArea(cellU, cellV, side);
                        // A cell that stops the ray is blasted but not counted here, so the beam
                        // ends at the cell before it. A ray stopped at once has a reach of 0.
                        reach = i;
                    }
                    if (doPop) BoardView.ShowBeam(u, v, ray.U, ray.V, reach);
                }
                break;
            case DishTypes.Around:
                foreach (var cell in SiblingHelper.GetSibling8(u, v))
                {
                    // Around a dish at the edge, some of the eight neighbours lie outside the
                    // board and are skipped.
                    if (!_layerMain.IsInBoardUV(cell.U, cell.V)) continue;
                    DoBlast(blast, cell.U, cell.V, blast.Power, doPop, PopSiblingMode.None, 0, inAttackArea);
                    if (doPop) HandleBlastingArea(cell.U, cell.V, side);
                }
                break;
        }
        if (!doPop)
        {
            PlaySound(Sounds.Game_DishIndicate);
            return;
        }
        // Blasts caused by skills don't raise the combo, but they still score.
        if (blast.BlastOption == BlastOptions.None) IncreaseCombo();
        Indicator.ShowOneStepCombo();
        HandleDishBlastScore(dishType, u, v);
        PlaySound(Sounds.Game_DishPop);
        // Blasts after the result is known are left out of the statistics. Crosses and rings share
        // one counter.
        if (_gameResult == GameResults.None)
        {
            if (dishType is DishTypes.Horizontal or DishTypes.Vertical) Count(static stats => stats.LineDishBlast++);
            else Count(static stats => stats.CrossDishBlast++);
        }
        RaiseEvent(GuiTypes.DishBlast, blast.Piece);
        // Costs one hit point per dish, however many cells it blasted. Highlighting has returned
        // before this point.
        HandleReduceBuffHp(AttackAbilities.AdditionalDishPowerByHp);
    }

    void HandleRainbowBlast(PieceRef blast, bool doPop, bool inAttackArea)
    {
        // Gives an empty kind one more draw. If that fails too, the rainbow has no target and ends
        // without score or combo.
        if (string.IsNullOrEmpty(blast.OverrideTypeId)) blast.OverrideTypeId = DrawFoodType() ?? "";
        if (blast.OverrideTypeId.Length == 0) return;
        var (u, v) = (blast.U, blast.V);
        var view = blast.Piece.PieceView;
        foreach (var target in FindRainbowTargets(blast))
        {
            // The targets were collected before the loop, so an earlier blast may have removed
            // this one.
            if (!target.IsInBoard) continue;
            // Copied before the blast, which can take the piece off its cell. The attack area
            // below needs the old position.
            var (targetU, targetV) = (target.U, target.V);
            if (doPop) target.PieceView.SetRenderOrderNormal();
            else target.PieceView.SetRenderOrderFlying();
            DoBlast(blast, targetU, targetV, blast.Power, doPop, PopSiblingMode.ByPiece, 3, inAttackArea);
            if (doPop && Rules.CreateAttackAreaRainbow) CreateAttackArea(targetU, targetV, false, false);
        }
        if (!doPop)
        {
            view.SetRenderOrderFlying();
            view.ScaleTo(1.5f);
            view.RainbowHaloEffect();
            Indicator.ShowBlackScreen(0.6f, 0.8f);
            PlaySound(Sounds.Game_RainbowIndicate);
            return;
        }
        view.SetRenderOrderNormal();
        if (blast.BlastOption == BlastOptions.None) IncreaseCombo();
        Indicator.ShowOneStepCombo();
        Indicator.HideBlackScreen(0.8f);
        HandleRainbowBlastScore(u, v);
        PlaySound(Sounds.Game_RainbowBlast);
        if (_gameResult == GameResults.None) Count(static stats => stats.RainbowBlast++);
        StickMain.PopPieceByTypeId(blast.OverrideTypeId);
        RaiseEvent(GuiTypes.RainbowBlast, blast.Piece);
        HandleReduceBuffHp(AttackAbilities.AdditionalDishPowerByHp);
    }

    /// <summary>Returns all pieces of the kind that the rainbow blasts. If there are none, the rainbow tries a few other kinds.</summary>
    QuorlPiece[] FindRainbowTargets(PieceRef blast)
    {
        // Looks up to six times, with a new draw after each of the first five failures. The sixth
        // search returns its result even if it is empty, so the loop ends on a board without food.
        for (var search = 1; ; search++)
        {
            var type = blast.OverrideTypeId;
            var found = _layerMain.FindPiecesToArray(piece => piece.TypeId == type);
            if (found.Length > 0 || search == 6) return found;
            blast.OverrideTypeId = DrawFoodType() ?? type;
        }
    }

    /// <summary>Blasts one cell, or only highlights it.</summary>
    bool DoBlast(PieceRef blast, int u, int v, int power, bool doPop, PopSiblingMode popNeignbor, int bgIndex, bool skipDefend)
    {
        if (!doPop)
        {
            BoardView.MakeBlastingBG(u, v, bgIndex, true);
            return false;
        }
        var contentId = blast.Piece.PickedDishContentId;
        var makesBubbles = blast.BlastOption is BlastOptions.Skill_OneAndBubble or BlastOptions.Skill_FullBubble;
        // Dishes that make bubbles or contain an obstacle or boss hit each cell only once,
        // whatever their power.
        if (makesBubbles || IsHarmful(contentId)) power = 1;
        // Counts successful pops, up to the power, and stops at the first failure. A power of 3
        // can take three layers from a cell; a power of 0, as queued for rainbows, still gives one
        // try.
        var pops = 0;
        while (pops < Math.Max(power, 1) && PopPositionBlast(u, v, popNeignbor, AgainstDefence(skipDefend)).Success) pops++;

        _layerMain.GetPiece(u, v)?.PieceView.StopShakeEffect();
        _layerDown.GetPiece(u, v)?.PieceView.StopShakeEffect();
        // Comes after the pops, so that the new piece isn't hit by the blast that leaves it.
        if (GetBlastRemains(contentId, makesBubbles, !blast.Piece.IsRainbow) is { Length: > 0 } remains)
            CreatePieceOnMainLayerSafe(u, v, remains, Ability.Defend_DishPower);
        BoardView.MakeDishPopEffectUV(u, v, bgIndex);
        return pops > 0;
    }

    /// <summary>
    /// Returns the kind of piece that a blast leaves in each cell, or null. Dishes spread the obstacles or donuts that they contain.
    /// </summary>
    static string? GetBlastRemains(string? contentId, bool makesBubbles, bool isDish)
    {
        // The first match wins: bubbles from a skill, then the content of the dish, then the
        // defender's abilities. Those abilities apply only to dishes, so a rainbow without such
        // content leaves nothing.
        if (makesBubbles) return Rules.BubblePiece;
        if (!string.IsNullOrEmpty(contentId) && (contentId == Rules.PrimaryGarbageKey || contentId == Rules.PrimaryStoneKey
            || contentId == Rules.StoneHotPiece || contentId == Rules.BubblePiece || contentId == Rules.DonutPiece)) return contentId;
        if (!isDish) return null;
        return Ability.Defend_DishBlastingToStone ? Rules.PrimaryStoneKey : Ability.Defend_DishBlastingToBubble ? Rules.BubblePiece : null;
    }

    /// <summary>
    /// Blasts one cell of a ray and returns whether the ray continues. Counts the cells that would usually stop it,
    /// because an ability lets it pass some of them.
    /// </summary>
    bool CheckBlastTarget(PieceRef blast, int u, int v, int power, bool doPop, int bgIndex, ref int passed, bool skipDefend)
    {
        if (!_layerMain.IsInBoardUV(u, v)) return false;
        var goesThrough = blast.BlastOption is BlastOptions.Skill_Penetration or BlastOptions.Skill_FullPenetration;
        if (!goesThrough && CheckBlastingBlocked(u, v)) return false;
        // Read before the blast, since popping can replace the piece and with it the mode.
        var mode = GetBlockBlastMode(u, v);
        DoBlast(blast, u, v, power, doPop, PopSiblingMode.None, bgIndex, skipDefend);
        // Only cells of mode After raise the count. If the ability allows 1, the first such cell
        // gives 1 and the ray goes on; the second gives 2 and stops it. If the centre was such a
        // cell, the count starts at 1 and the first one already stops the ray.
        return goesThrough || mode != DishBlockMode.After || ++passed <= Ability.Attack_DishBlastThough;
    }

    /// <summary>
    /// Cells outside the board and cells of mode Full block a blast. With the defender's ability, a
    /// piece of mode After blocks it too, as long as its next stack piece isn't the primary one.
    /// </summary>
    bool CheckBlastingBlocked(int u, int v) =>
        !_layerMain.IsInBoardUV(u, v) || GetBlockBlastMode(u, v) == DishBlockMode.Full
        || Ability.Defend_CannotPop2StackIce && _layerMain.GetPiece(u, v)?.Info is { BlockBlastMode: DishBlockMode.After } kind
            && kind.NextStackPiece != kind.PrimaryStackPiece;

    /// <summary>
    /// The defender's dishes take attack area away, while the player's dishes add it if the rule is
    /// on.
    /// </summary>
    void HandleBlastingArea(int u, int v, PlayerSides dishSide)
    {
        if (dishSide == PlayerSides.DefenderSide) RemoveAttackArea(u, v);
        else if (Rules.CreateAttackAreaDish) CreateAttackArea(u, v, false, false);
    }
}
