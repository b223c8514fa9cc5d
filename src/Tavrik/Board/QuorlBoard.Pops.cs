/*
 * Takes pieces off the board and passes the consequences on to the goal, pets, dishes and
 * neighbours. PopPosition and PopPositionBlast choose the topmost piece of a cell for PopPiece,
 * which either weakens it and returns a failed state, or removes it and leaves a thinner piece or
 * a dish. Neighbours come back to PopPosition through PopSiblings and PopAsSibling. RemoveAsPopped
 * sets the Popped flag, which keeps PopPiece from taking a piece twice. DestroyPiece, RemovePiece
 * and CollectPiece bypass PopPiece, and with it hit points, ice and stack layers.
 */
namespace Tavrik.Game;

// All pieces that the player removes go through PopPiece. Replays rely on the order of its steps, and on the order in which neighbours pop.
partial class QuorlBoard
{
    /// <summary>
    /// Pops a piece by all the rules. Instead of the piece itself, this may only remove a hit point, its ice or a layer
    /// of its stack.
    /// </summary>
    public PopState PopPiece(QuorlPiece? piece, PopIntent intent = PopIntent.Normal,
        PopSiblingMode siblingMode = PopSiblingMode.ByPiece, PopOptions options = PopOptions.None)
    {
        if (piece == null || piece.Popped || !piece.CanPop) return PopState.GetFailed();
        // Read while the piece still lies in its cell. RemoveAsPopped picks it up later, but the
        // steps after that need the old cell and layer.
        var (u, v, layer) = (piece.U, piece.V, piece.Layer);
        var wasInBoard = piece.IsInBoard;
        var dishType = piece.CompondDishType;
        CountPop(piece, intent);
        // Read before CreateAttackArea below can change this cell. The neighbours get it as
        // skipDefend, so defend areas don't stop a pop that starts inside an attack area.
        var inAttackArea = GetIsInAttackArea(u, v);
        HandlePopStart(piece, intent);

        if (piece.IsRainbow)
        {
            // An attack destroys a rainbow without triggering it. Other intents without
            // QueueRainbow go on and pop it like an ordinary piece.
            if (intent == PopIntent.Attack)
            {
                PlaySound(Sounds.Game_Attack_Mid);
                piece.Destroy(this);
                return PopState.GetSuccess(PopResult.Pop, piece);
            }
            if (options.HasFlag(PopOptions.QueueRainbow))
            {
                QueueRainbow(piece, null, BlastOptions.None);
                return PopState.GetSuccess(PopResult.QueueRainbow, piece);
            }
        }
        if (piece.IsBlastingDish)
        {
            // A dish that is already blasting stays. It only passes the hit on, and only for an
            // explicit sibling mode, not for ByPiece.
            if (siblingMode is PopSiblingMode.Sibling or PopSiblingMode.PowerSibling && wasInBoard && !GetIsInvincible(u, v))
                PopSiblings(u, v, siblingMode, inAttackArea);
            return PopState.GetFailed();
        }
        if (piece.WrapType == PieceWrapType.Light) MakeLightSourcePop(piece);

        // Counted before the checks below, so hits that only weaken a piece count too: a boss that
        // falls at the third hit adds 3 to BossPopTimes.
        CountPopKind(piece);
        var position = piece.PieceView.GetPosition(true);
        if (wasInBoard && !options.HasFlag(PopOptions.SkipDefend) && Rules.OptionProtectTargetFromDefendArea
            && GetIsTargetPiece(piece) && GetIsInDefendArea(u, v))
            return PopState.GetFailed(PopResult.DefendArea);
        if (RecorderExInfoEnabled) RecordExInfo("PopPiece", u, v, piece.Hp, piece.TypeId);
        // With 3 hit points, the first two calls leave 2 and 1 and return ReduceHp, and the third
        // leaves 0 and goes on. A piece that starts with 0 goes on at once.
        if (piece.Hp >= 1) piece.ReduceHp(this, 1);
        if (piece.Hp > 0 || piece.IsInvicible) return PopState.GetFailed(PopResult.ReduceHp);
        // Ice uses up one pop. With Replace it must not, because the piece has to make room now.
        if (piece.WrapType == PieceWrapType.Ice && intent != PopIntent.Replace)
        {
            piece.SetWrap(PieceWrapType.None, true);
            return PopState.GetFailed(PopResult.Unwrap);
        }
        if (!options.HasFlag(PopOptions.NoEnergy) && piece.Info.FavorateFoodIndex >= 1) FeedPets(piece, wasInBoard);
        var next = options.HasFlag(PopOptions.WholeStack) ? null : piece.Info.NextStackPiece;
        // Only the last layer pays the extra score. Before that, LeaveThinnerPiece hands it on, so
        // paying here too would count it twice.
        if (piece.ExtraScore >= 1 && string.IsNullOrEmpty(next)) HandlePieceExtraPopScore(piece);

        RemoveAsPopped(piece);
        piece.PieceView.SetPosition(position, true);
        if (piece.Info.PopCreateAttackArea) CreateAttackArea(u, v, false, false);
        var isCollected = OfferToGoal(piece);
        if (!isCollected) piece.PieceView.DoPop(this, true);

        // A stack gives its dish and the energy for its kind only when nothing thinner takes its
        // place. Three layers with a dish thus blast once, after the third pop.
        if (!LeaveThinnerPiece(piece, next, layer, u, v, dishType))
        {
            if (string.IsNullOrEmpty(next) && dishType != DishTypes.None && wasInBoard) LeaveDish(piece, intent, u, v, dishType);
            FeedPetsByKind(piece, position);
        }
        // This has to come after the next thinner piece was placed, because that one can be a target, too.
        if (isCollected) CheckGoalAfterCollecting();
        // Has to follow LeaveThinnerPiece, because a thinner piece in the cell still shields the
        // floor.
        if (layer == LayerId.Main) PopPieceBelow(piece, u, v, options);

        var takesNeighbours = siblingMode is PopSiblingMode.Sibling or PopSiblingMode.PowerSibling
            || siblingMode == PopSiblingMode.ByPiece && piece.CanPopNeignbor;
        // A piece from outside the board, such as from the stick, has no neighbours to hit, and
        // one with a dish doesn't hit them here.
        if (takesNeighbours && dishType == DishTypes.None && wasInBoard && !piece.IsSmall && !GetIsInvincible(u, v))
            PopSiblings(u, v, siblingMode, inAttackArea);
        if (wasInBoard) ExplodeIfBomb(piece, u, v);
        return PopState.GetSuccess(PopResult.Pop, piece);
    }

    /// <summary>
    /// Runs before hit points are checked, so a hit that doesn't remove the piece also brings extra
    /// pops and an event. Intents without an event of their own, such as Attack or Replace, raise
    /// PiecePopNormal.
    /// </summary>
    void HandlePopStart(QuorlPiece piece, PopIntent intent)
    {
        if (intent == PopIntent.MatchInBoard)
            PopFurther(piece, AttackAbilities.AdditionalPopPower, Ability.Attack_AdditionalPopPower,
                PopSiblingMode.Sibling, ClientEffectConfig.Default?.AdditionalPopPower);
        else if (intent == PopIntent.Blast)
        {
            PopFurther(piece, AttackAbilities.AdditionalDishPower, Ability.Attack_AdditionalDishPower,
                PopSiblingMode.None, ClientEffectConfig.Default?.AdditionalDishPower);
            // The two powers aren't added up: 2 and 1 make two poppers with these powers, not one
            // with 3. A power of 0 makes none.
            PopFurther(piece, AttackAbilities.AdditionalDishPower, Ability.Attack_AdditionalDishPowerByHp,
                PopSiblingMode.None, ClientEffectConfig.Default?.AdditionalDishPower);
        }
        RaiseEvent(intent switch
        {
            PopIntent.Sibling => GuiTypes.PiecePopSibling,
            PopIntent.MatchInBoard => GuiTypes.PiecePopMatch,
            PopIntent.Blast => GuiTypes.PiecePopBlast,
            PopIntent.StickTouch => GuiTypes.PiecePopStickTouch,
            PopIntent.Bomb => GuiTypes.PiecePopBomb,
            PopIntent.Skill => GuiTypes.PiecePopSkill,
            _ => GuiTypes.PiecePopNormal,
        }, piece);
    }

    void PopFurther(QuorlPiece piece, AttackAbilities ability, int power, PopSiblingMode siblingMode, string? effect)
    {
        if (power < 1) return;
        this.CreatePopperPosition(FindOriginPosition(ability, true), PlayerSides.MySide, new(piece.U, piece.V),
            power, siblingMode, effectActorKey: effect);
    }

    void CountPopKind(QuorlPiece piece)
    {
        if (piece.Info.IsBattleTower) Count(static stats => stats.TowerPopTimes++);
        if (piece.IsBossOrAnyObstacle) Count(static stats => stats.ObstaclePopTimes++);
        if (piece.IsBoss) Count(static stats => stats.BossPopTimes++);
    }

    /// <summary>
    /// A piece from the board feeds both sides once. One from outside feeds my pets twice with
    /// Attack_StickDoubleEnergy, and the defender's pets not at all with StickIncreaseMyEnergyOnly.
    /// Once the game is decided, the defender's pets get nothing.
    /// </summary>
    void FeedPets(QuorlPiece piece, bool wasInBoard)
    {
        MyPetList.AniFillEnergyByFood(piece, 1, true, null, 0.6f);
        if (!wasInBoard && Ability.Attack_StickDoubleEnergy) MyPetList.AniFillEnergyByFood(piece, 1, true, null, 0.6f);
        if (_gameResult == GameResults.None && (wasInBoard || !Rules.StickIncreaseMyEnergyOnly))
            DefenderPetList.AniFillEnergyByFood(piece, 1, true, null, 0.6f);
    }

    void FeedPetsByKind(QuorlPiece piece, Vector3 position)
    {
        if (piece.Info.IsBattleTower && Rules.PopTowerIncreaseMyEnergy) MyPetList.AniFillEnergyAll(position, 1, 0.6f);
        if (piece.Info.IsLandscape && Rules.PopLandscapeIncreaseMyEnergy) MyPetList.AniFillEnergyAll(position, 1, 0.6f);
    }

    /// <summary>
    /// The flag is set before the notification, so if a reaction pops the same piece again,
    /// PopPiece refuses. Callers read the view's position beforehand and restore it afterwards, so
    /// that the piece vanishes where it stood.
    /// </summary>
    void RemoveAsPopped(QuorlPiece piece)
    {
        piece.Pickup(this);
        piece.Popped = true;
        piece.Send_OnPiecePopped(this);
    }

    /// <summary>
    /// Offers a piece to the level's goal. Returns whether the goal takes it. If so, the goal owns the piece's view
    /// from then on.
    /// </summary>
    bool OfferToGoal(QuorlPiece piece)
    {
        if (LevelGoal?.HandleCollect(piece) != true) return false;
        CountCollected();
        return true;
    }

    void CountCollected()
    {
        Count(static stats => stats.TargetCollected++);
        Indicator.ShowCombo(StatsRound.TargetCollected);
    }

    /// <summary>
    /// Puts the next layer into the same cell and hands on the extra score and the dish. False
    /// means that there is no next piece, no such board layer, or that the piece couldn't be
    /// created.
    /// </summary>
    bool LeaveThinnerPiece(QuorlPiece piece, string? next, LayerId layerId, int u, int v, DishTypes dishType)
    {
        if (string.IsNullOrEmpty(next) || GetLayer(layerId) is not { } layer || CreatePiece(next) is not { } thinner)
            return false;
        layer.SetPiece(u, v, thinner, ease: Ease.OutBack);
        thinner.ExtraScore += piece.ExtraScore;
        if (dishType != DishTypes.None) thinner.MakeCompondDish(this, dishType, false);
        return true;
    }

    void LeaveDish(QuorlPiece piece, PopIntent intent, int u, int v, DishTypes dishType)
    {
        if (piece.IsStone && v == _layerMain.SizeV - 1 || piece.TypeId == Rules.EggClosedPiece) return;
        if (intent == PopIntent.Attack) PlaySound(Sounds.Game_Attack_Mid);
        else QueueDish(piece.TypeId, u, v, dishType, BlastOptions.None, 1);
    }

    void PopPieceBelow(QuorlPiece piece, int u, int v, PopOptions options)
    {
        // The floor piece gets mode None, so it doesn't hit the neighbours in addition to the
        // piece above it.
        if (!piece.CanPopLayerDown || _layerMain.GetPiece(u, v) != null) return;
        if (_layerDown.GetPiece(u, v) is not { ShouldRemoveFromLayerDown: true } below) return;
        if (PopPiece(below, PopIntent.Sibling, PopSiblingMode.None, options).Success) HandleSimplePopScore(1, u, v);
    }

    void PopSiblings(int u, int v, PopSiblingMode siblingMode, bool skipDefend)
    {
        foreach (var offset in SiblingHelper.Sibling4Offsets) PopAsSibling(u + offset.U, v + offset.V, siblingMode, skipDefend);
    }

    /// <summary>Pops the topmost piece in a cell: the cover, the piece on the Main layer, or the floor.</summary>
    public PopState PopPosition(int u, int v, PopIntent intent = PopIntent.Normal,
        PopSiblingMode siblingMode = PopSiblingMode.ByPiece, PopOptions options = PopOptions.None)
    {
        if (_layerUp.GetPiece(u, v) is { PopInstead: true } cover)
        {
            // ByPiece becomes None, so a cover passes the hit on to neighbours only when the
            // caller demands it.
            var mode = siblingMode is PopSiblingMode.Sibling or PopSiblingMode.PowerSibling ? siblingMode : PopSiblingMode.None;
            return PopPiece(cover, intent, mode, options);
        }
        if (_layerMain.GetPiece(u, v) is { } piece)
        {
            // A rainbow is only queued here, which counts as success although it hasn't popped
            // yet. An attack goes to PopPiece, which destroys it.
            if (!piece.IsRainbow || intent == PopIntent.Attack) return PopPiece(piece, intent, siblingMode, options);
            QueueRainbow(piece, null, BlastOptions.None);
            return PopState.GetSuccess(PopResult.QueueRainbow, piece);
        }
        if (_layerDown.GetPiece(u, v) is { } below) return PopPiece(below, intent, siblingMode, options);
        // An empty cell passes an explicit sibling hit on but still reports failure. ByPiece does
        // nothing, as there is no piece to decide.
        if (siblingMode is PopSiblingMode.Sibling or PopSiblingMode.PowerSibling)
            PopSiblings(u, v, siblingMode, options.HasFlag(PopOptions.SkipDefend));
        return PopState.GetFailed();
    }

    /// <summary>Pops the topmost piece in a cell that was reached by a blast.</summary>
    public PopState PopPositionBlast(int u, int v, PopSiblingMode popNeignbor, PopOptions options = PopOptions.None)
    {
        QuorlPiece? hit;
        if (_layerUp.GetPiece(u, v) is { PopInstead: true } cover)
        {
            hit = cover;
            if (popNeignbor != PopSiblingMode.Sibling) popNeignbor = PopSiblingMode.None;
        }
        else if (_layerMain.GetPiece(u, v) is { } piece)
        {
            if (piece.IsRainbow && piece.CanPopByBlast)
            {
                QueueRainbow(piece, null, BlastOptions.None);
                return PopState.GetSuccess(PopResult.QueueRainbow, piece);
            }
            hit = piece;
        }
        else hit = _layerDown.GetPiece(u, v);
        // If the topmost piece resists blasts, the blast ends there and doesn't try the layers
        // below.
        return hit?.CanPopByBlast == true
            ? PopPiece(hit, PopIntent.Blast, popNeignbor, options)
            : PopState.GetFailed();
    }

    /// <summary>Hits the topmost piece in a cell after a neighbour has popped. Returns false if its kind doesn't react to that.</summary>
    public bool PopAsSibling(int u, int v, PopSiblingMode siblingMode, bool skipDefend)
    {
        // Read before the pop, which can remove the target.
        var isGoal = GetIsTarget(u, v) || GetIsLandscape(u, v);
        if (!CanPopAsSibling(u, v, siblingMode == PopSiblingMode.PowerSibling)) return false;
        if (PopPosition(u, v, PopIntent.Sibling, PopSiblingMode.None, AgainstDefence(skipDefend)).Success)
            HandleSimplePopScore(1, u, v);
        // Success isn't required: a target that only lost a hit point opens an attack area too.
        if (skipDefend && isGoal && Rules.CreateAttackAreaPopTarget) CreateAttackArea(u, v, false, false);
        return true;
    }

    /// <summary>
    /// The topmost piece that can pop decides alone, so a cover that ignores neighbours protects
    /// the pieces under it. A piece with CanPop false is passed over.
    /// </summary>
    bool CanPopAsSibling(int u, int v, bool withPower)
    {
        if (_layerUp.GetPiece(u, v) is { CanPop: true } cover) return cover.CanPopByNeignbor(withPower);
        if (_layerMain.GetPiece(u, v) is { CanPop: true } piece)
        {
            if (piece.CanPopByNeignbor(withPower)) return true;
            if (!Ability.Attack_PopNearDish || !piece.IsCompondDish) return false;
            FindOriginPosition(AttackAbilities.PopNearDish, true);
            return true;
        }
        return _layerDown.GetPiece(u, v) is { CanPop: true } below && below.CanPopByNeignbor(withPower);
    }

    static PopOptions AgainstDefence(bool skipDefend) => skipDefend ? PopOptions.SkipDefend : PopOptions.None;

    /// <summary>Pops a cell several times, as skills do.</summary>
    /// <param name="multipleSiblingPop">
    /// Whether the neighbours are hit at the end, as often as the cell itself. Otherwise, they are hit with each pop.
    /// </param>
    public void PopPositionMultiple(int u, int v, int power, PopIntent intent, bool multipleSiblingPop = false,
        bool skipDefend = false, Action<QuorlPiece, Int2>? popCallBack = null)
    {
        var siblingMode = multipleSiblingPop ? PopSiblingMode.None : PopSiblingMode.ByPiece;
        var takesNeighbours = false;
        // With power 3 and 2 hit points, the first pop fails, the second removes the piece, and
        // the third hits whatever then lies in the cell.
        for (var i = 0; i < power; i++)
        {
            var state = PopPosition(u, v, intent, siblingMode, AgainstDefence(skipDefend));
            if (!state.Success) continue;
            takesNeighbours |= state.Piece!.CanPopNeignbor;
            popCallBack?.Invoke(state.Piece, new(u, v));
            HandleSimplePopScore(1, u, v);
        }
        if (!multipleSiblingPop || !takesNeighbours) return;
        // Follows the cell's own pops, and only if a popped piece hits its neighbours. Power 3
        // goes around the four sides three times.
        for (var i = 0; i < power; i++) PopSiblings(u, v, PopSiblingMode.PowerSibling, skipDefend);
    }

    /// <summary>
    /// Pops a piece with all its layers to make room for another one. Each layer counts for the goal. A piece that
    /// would survive a pop is destroyed.
    /// </summary>
    public void PopWholeStack(QuorlPiece piece)
    {
        ArgumentNullException.ThrowIfNull(piece);
        var position = piece.PieceView.GetPosition(true);
        // Off the board, the piece isn't held by a defend area, leaves no dish and hits no
        // neighbours in PopPiece.
        piece.Pickup(this);
        // Leaves one hit point for PopPiece to take: 4 is reduced by 3, while 0 and 1 stay as they
        // are.
        if (piece.Hp > 1) piece.ReduceHp(this, piece.Hp - 1);
        PopPiece(piece, PopIntent.Replace);
        if (!piece.Popped) piece.Destroy(this);
        // The recursion goes down one layer per call and ends when there is no next piece or it
        // belongs to another stack.
        if (piece.Info.NextStackPiece_Object is not { } next || next.PrimaryStackPiece != piece.PrimaryTypeId) return;
        if (CreatePiece(next) is not { } thinner) return;
        BoardView.SetPiecePosition(thinner, position, true);
        PopWholeStack(thinner);
    }

    /// <summary>Removes a piece without giving points or energy, and without hitting its neighbours.</summary>
    public void DestroyPiece(QuorlPiece? piece)
    {
        if (piece == null) return;
        var position = piece.PieceView.GetPosition(true);
        // Reactions to Send_OnPiecePopped still run, but the piece isn't offered to the goal.
        RemoveAsPopped(piece);
        piece.PieceView.SetPosition(position, true);
        piece.PieceView.DoPop(this, true);
    }

    /// <summary>Removes a piece without popping it.</summary>
    public void RemovePiece(QuorlPiece piece)
    {
        ArgumentNullException.ThrowIfNull(piece);
        if (!piece.IsInBoard) return;
        // Otherwise, a pending match or blast would still pop the piece.
        piece.Popped = true;
        RemoveWithoutPop(piece);
    }

    /// <summary>Gives a piece to the level's goal, or pops it if the goal doesn't need it. Returns whether the goal has taken it.</summary>
    public bool CollectPiece(QuorlPiece? piece)
    {
        // False can also mean that nothing happened, as for a popped piece or a blasting dish.
        // Otherwise the piece leaves whole, whatever its hit points.
        if (piece == null || piece.Popped || piece.IsBlastingDish) return false;
        var position = piece.PieceView.GetPosition(false);
        RemoveAsPopped(piece);
        piece.PieceView.SetPosition(position, false);
        var isCollected = OfferToGoal(piece);
        if (isCollected) CheckGoalAfterCollecting();
        else piece.PieceView.DoPop(this, true);
        return isCollected;
    }
}
