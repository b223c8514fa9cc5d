/*
 * Runs the side effects of buffs: where an ability's effect starts, what using it costs, and what
 * happens when a buff is damaged or defeated. The card of the buff supplies most values, and
 * LockTargets and MakeGarbage turn them into placers that start at the buff. CalculateAbility has
 * to run after a buff is lost, because the blast and attack code reads the combined Ability values
 * and not the single buffs.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Returns the position of the buff or pet that has an ability, where the effect of the ability starts.</summary>
    public OriginPositionTypes FindOriginPosition(AttackAbilities ability, bool highlight)
    {
        // Buffs are searched before pets. If neither has the ability, the effect starts at the
        // step counter, or at the tower for the defender's abilities.
        var position = MyBuffList.FindPosition(ability, highlight);
        if (position == OriginPositionTypes.None) position = MyPetList.FindPosition(ability);
        return position == OriginPositionTypes.None ? OriginPositionTypes.Step : position;
    }

    public OriginPositionTypes FindOriginPosition(DefendAbilities ability, bool highlight)
    {
        var position = DefenderBuffList.FindPosition(ability, highlight);
        if (position == OriginPositionTypes.None) position = DefenderPetList.FindPosition(ability);
        return position == OriginPositionTypes.None ? OriginPositionTypes.Tower : position;
    }

    /// <summary>Takes a hit point from the buff that has an ability. Some abilities cost this each time they are used.</summary>
    public void HandleReduceBuffHp(AttackAbilities ability) => ReduceBuffHp(MyBuffList, MyBuffList.FindBuff(ability));
    public void HandleReduceBuffHp(DefendAbilities ability) => ReduceBuffHp(DefenderBuffList, DefenderBuffList.FindBuff(ability));
    public void HandleReduceBuffHp(PlayerSides side, string petKey) => ReduceBuffHp(GetBuffList(side), GetBuffList(side).FindBuff(petKey));

    void ReduceBuffHp(QuorlBuffList buffs, QuorlBuff? buff)
    {
        // Callers don't check whether a buff has the ability. If none does, using it costs
        // nothing.
        if (buff == null) return;
        buff.BuffView.HighlightEffect(BoardView);
        buffs.HandleBuffDamage(buff, 1, 1);
        // The combined abilities change only when the buff has lost its last hit point, so they
        // aren't calculated for each hit.
        if (buff.Hp < 1) CalculateAbility();
    }

    /// <summary>Runs the abilities that take effect when a buff is damaged.</summary>
    public void HandleBuffDamaged(QuorlBuff buff)
    {
        // Without a card there are no ability values to read, so nothing is triggered.
        if (buff.PetItem is not { } card) return;
        if (buff.Side == PlayerSides.DefenderSide)
        {
            LockTargets(buff, Value(card, DefendAbilities.DamagedLockTarget), 2);
            MakeGarbage(buff, Value(card, DefendAbilities.DamagedMakeGarbage), PieceFindOptions.FoodAll);
            AddEnergy(DefenderPetList, Value(card, DefendAbilities.DamagedAddEnergy));
        }
        else AddEnergy(MyPetList, Value(card, AttackAbilities.DamagedAddEnergy));

        void AddEnergy(QuorlPetList pets, int energy)
        {
            // A value of zero means that the card lacks the ability, and no animation is started.
            if (energy >= 1) pets.AniFillEnergyAll(BoardView.GetOriginPosition(buff.PositionType, buff.Side, true), energy, 0.6f);
        }
    }

    public void HandleBuffDefeated(QuorlBuff buff)
    {
        if (buff.PetItem is not { } card) return;
        if (buff.Side == PlayerSides.DefenderSide) HandleDefenderDefeated(buff, card);
        else
        {
            RaiseEvent(GuiTypes.AttackerPetDefeated, buff);
            Count(static stats => stats.MyPetDefeated++);
            if (Value(card, AttackAbilities.DefeatedAddEnergy) is >= 1 and var energy) MyPetList.FillEnergyAll(energy);
            // Comes from the defender's combined abilities and not from the card of the defeated
            // buff, because here the other side profits.
            LockTargets(buff, Ability.Defend_DefeatLockTarget, 3);
            // Adds up over several defeats and stays after the buff is gone. HandleDishBlast adds
            // it to the length of the player's dishes.
            _permanentDishLength += Value(card, AttackAbilities.DefeatedDishLength);
        }
        // Runs last, so that the effects above still use the abilities as they were before the
        // defeat.
        CalculateAbility();
    }

    void HandleDefenderDefeated(QuorlBuff buff, PlayerPetItem card)
    {
        RaiseEvent(GuiTypes.DefenderPetDefeated, buff);
        Count(static stats => stats.OpponentPetDefeated++);
        // The player's combined ability decides this, while the effects below use the card of the
        // defeated defender.
        if (Ability.Attack_DefeatPopTarget > 0)
            this.CreatePopperTarget(buff.PositionType, buff.Side, AreaModes.All, true, Ability.Attack_DefeatPopTarget, 3, skipDefend: true);
        LockTargets(buff, Value(card, DefendAbilities.DefeatedLockTarget), 3);
        MakeGarbage(buff, Value(card, DefendAbilities.DefeatedMakeGarbage), PieceFindOptions.FoodAll);
        MakeGarbage(buff, Value(card, DefendAbilities.DefeatedMakeGarbageBottom), PieceFindOptions.FoodBottom);
        if (Value(card, DefendAbilities.DefeatedMakeGarbageBomb) is >= 1 and var bombs)
            this.CreatePlacerBombGarbage(buff.PositionType, buff.Side, AreaModes.All, SkillOpenAreaMode.One, bombs, 1, false, null);
        // Creates one placer per bubble, so a value of 2 gives two placers and a value of 0 gives
        // none.
        for (var i = Value(card, DefendAbilities.DefeatedMakeBubble); i > 0; i--)
            this.CreatePlacerBubble(buff.PositionType, buff.Side, AreaModes.All, SkillOpenAreaMode.None, PieceFindOptions.FoodAll, 0);
        if (Value(card, DefendAbilities.DefeatedAddEnergy) is >= 1 and var energy) DefenderPetList.FillEnergyAll(energy);
    }

    void LockTargets(QuorlBuff buff, int count, int power)
    {
        // Each placer stands for one lock: a count of 3 creates three, and a count of zero or less
        // creates none. The power is 2 for damage and 3 for a defeat.
        for (; count > 0; count--)
            this.CreatePlacerLock(buff.PositionType, buff.Side, AreaModes.All, SkillOpenAreaMode.One, PieceFindOptions.TargetUp7, power, 0);
    }

    void MakeGarbage(QuorlBuff buff, int count, PieceFindOptions where)
    {
        for (; count > 0; count--)
            this.CreatePlacerGarbage(buff.PositionType, buff.Side, AreaModes.All, SkillOpenAreaMode.One, where, 1, 0);
    }

    /// <summary>
    /// A missing ability counts as 0, so callers can use the result directly as a count. Fractions
    /// are cut off: 2.9 gives 2.
    /// </summary>
    static int Value(PlayerPetItem card, AttackAbilities ability) => (int)(card.GetAbilityValue(ability) ?? 0);
    static int Value(PlayerPetItem card, DefendAbilities ability) => (int)(card.GetAbilityValue(ability) ?? 0);
}
