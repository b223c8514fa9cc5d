namespace Tavrik.Game;

// Passive abilities of the player's pets and character. Their order is part of the replay format: most draw random numbers.
partial class QuorlBoard
{
    void HandleMyPassive_NewStep()
    {
        var setup = GamePlays.Setup;
        if (Ability.Attack_AddEnergy > 0 && !Config.DisableEnergyBall)
            MyPetList.AniFillEnergyBall(FindOriginPosition(AttackAbilities.AddEnergy, true), Ability.Attack_AddEnergy, 0.6f);
        if (Ability.Attack_AddEnergyForHigherOne > 0)
            FeedHungriest(MyPetList, FindOriginPosition(AttackAbilities.AddEnergyForHigherOne, true), Ability.Attack_AddEnergyForHigherOne);
        if (Ability.Attack_StickClearEachStep)
        {
            FindOriginPosition(AttackAbilities.StickClearEachStep, true);
            StickMain.ClearStick();
        }
        if (Ability.Attack_FillEmptyPlace)
        {
            FindOriginPosition(AttackAbilities.FillEmptyPlace, true);
            foreach (var cell in FindPositions(GetIsFillable).ToArray())
                _layerMain.CreateRandomPiece(cell.U, cell.V, false, true, SpawnLibraryType.Default)?.PieceView.ScaleEnterEffect(0.3f, 0);
        }
        for (var i = 0; i < Ability.Attack_CreateDishEachStep; i++)
            this.CreatePlacerDish(FindOriginPosition(AttackAbilities.CreateDishEachStep, true),
                PlayerSides.MySide, AreaModes.All, DishTypes.Line, null, null, 0)?.Start();
        if (Ability.Attack_FillEnergyFoodEachStep > 0)
            FillEnergyFoods(MyPetList, Ability.Attack_FillEnergyFoodEachStep,
                () => FindOriginPosition(AttackAbilities.FillEnergyFoodEachStep, true), PlayerSides.MySide);
        if (Ability.Attack_CreateDonutEachStep > 0)
            this.CreateDonutPlacers(Ability.Attack_CreateDonutEachStep, _rnd,
                FindOriginPosition(AttackAbilities.CreateDonutEachStep, true), PlayerSides.MySide, 0.8f);
        if (setup.GetAttackAbilityValue(CharacterAbilities.FillEnergyFoodEachStep) is > 0 and var foods)
            FillEnergyFoods(MyPetList, foods, static () => OriginPositionTypes.Step, PlayerSides.MySide);
        if (Ability.Attack_PopObstacleEachStep > 0)
            PopObstacles(Ability.Attack_PopObstacleEachStep, FindOriginPosition(AttackAbilities.PopObstacleEachStep, true));
        if (setup.GetAttackAbilityValue(CharacterAbilities.ClearObstacleEachStep) is > 0 and var obstacles)
            PopObstacles(obstacles, OriginPositionTypes.Step);
        if (setup.GetAttackAbilityValue(CharacterAbilities.FoodFloatingEachStep) is > 0 and var floating)
            this.CreatePopperFoodFloat(OriginPositionTypes.Step, PlayerSides.MySide, AreaModes.All,
                floating, ClientEffectConfig.Default?.FloatFoodEachStep);
    }

    void HandleMyPassive_FinishStep()
    {
        var effects = ClientEffectConfig.Default;
        if (Ability.Attack_PopFoodEachStep > 0)
            this.CreatePopperFood(FindOriginPosition(AttackAbilities.PopFoodEachStep, true), PlayerSides.MySide, AreaModes.All,
                Ability.Attack_PopFoodEachStep, 1, PopSiblingMode.Sibling, true, effects?.PopFoodEachStep);
        if (Ability.Attack_PopTargetEachStep > 0)
            this.CreatePopperTarget(FindOriginPosition(AttackAbilities.PopTargetEachStep, true), PlayerSides.MySide, AreaModes.All, true,
                1, Ability.Attack_PopTargetEachStep, skipDefend: true, effectActorKey: effects?.PopTargetEachStep);
        if (Ability.Attack_FloatFoodEachStep > 0)
            this.CreatePopperFoodFloat(FindOriginPosition(AttackAbilities.FloatFoodEachStep, true), PlayerSides.MySide, AreaModes.All,
                Ability.Attack_FloatFoodEachStep, effects?.FloatFoodEachStep);
        if (Ability.Attack_BlastEachStep > 0)
            this.CreatePopper(FindOriginPosition(AttackAbilities.BlastEachStep, true), PlayerSides.MySide, AreaModes.All,
                static piece => piece.IsCompondDish && !piece.IsObstacle, Ability.Attack_BlastEachStep, 1, PopSiblingMode.None,
                effectActorKey: effects?.BlastEachStep);
        if (Ability.Attack_StickFoodAttackEachStep > 0)
        {
            var count = Math.Min(Ability.Attack_StickFoodAttackEachStep, StickMain.PieceCount);
            this.CreatePopperStickFoodAttack(AreaModes.All, count, 1, PopSiblingMode.ByPiece, "EffectActor.StickFootAttack");
            StickMain.ClearStickFromTop(count, false);
        }
        if (Ability.Attack_MoveMatchPiece > 0) MoveMatchPieces(Ability.Attack_MoveMatchPiece);
    }

    void FeedHungriest(QuorlPetList pets, OriginPositionTypes origin, int energy) =>
        pets.AniFillEnergyForHigherOne(BoardView.GetOriginPosition(origin, pets.Side, true), energy, 0.6f);

    void FillEnergyFoods(QuorlPetList pets, int count, Func<OriginPositionTypes> findOrigin, PlayerSides side)
    {
        var foods = pets.FindFavorateFoods().ToArray();
        if (foods.Length == 0) return;
        var food = foods[_rnd.Range(0, foods.Length)];
        this.CreateFoodPlacers(food, count, _rnd, findOrigin(), side, 0.8f);
    }

    void PopObstacles(int count, OriginPositionTypes origin)
    {
        var cells = this.FindPositions(count, _rnd, AreaModes.All,
            cell => GetIsBoss(cell.U, cell.V),
            cell => GetIsObstacle(cell.U, cell.V),
            cell => GetIsLockedPoppable(cell.U, cell.V),
            cell => GetIsLandscape(cell.U, cell.V),
            cell => GetIsFood(cell.U, cell.V)).ToArray();
        this.CreatePopper(origin, PlayerSides.MySide, AreaModes.All, cells, count, 1, PopSiblingMode.None,
            effectActorKey: ClientEffectConfig.Default?.PopObstacleEachStep);
    }

    /// <summary>Moves pieces so that they match.</summary>
    void MoveMatchPieces(int count)
    {
        FillFoods();
        _moveHints.Calculate(this, false, false);
        count = Math.Min(count, _moveHints.Hints.Count);
        if (count < 1) return;
        FindOriginPosition(AttackAbilities.MoveMatchPiece, true);
        _moveHints.Hints.Shuffle(_rnd);
        foreach (var hint in _moveHints.Hints.Take(count))
        {
            _layerMain.SwapPiece(hint.FromU, hint.FromV, hint.ToU, hint.ToV, Ease.OutBack, 0);
            BoardView.MakeBlastingBG(hint.FromU, hint.FromV, 0, false);
            BoardView.MakeBlastingBG(hint.ToU, hint.ToV, 0, false);
            this.CreatePopperTimer(OriginPositionTypes.Stick, PlayerSides.MySide, 0.3f, null);
        }
    }
}
