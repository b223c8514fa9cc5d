/*
 * Rewards a popped match according to its length. Pop calls GiveRewards once per match, and this
 * tries the handlers from the longest length down. A handler returns true if its reward settles
 * the match, or false to let the next shorter length pay as well. Each one first tries the rainbow
 * or dish that the setup allows, and looks up the profession's abilities only if it allows none.
 */
namespace Tavrik.Game;

// Rewards for longer runs: dishes and rainbows, or the profession's other rewards.
partial class QuorlStick
{
    void GiveRewards(string typeId, int count)
    {
        // If there is no reward for a length, the run earns the one for the next shorter length.
        if (count >= GamePlays.Option_MatchRainbowCount_InStick && HandleMatch6(typeId, count)) return;
        if (count >= GamePlays.Option_MatchCrossDishCount_InStick && HandleMatch5(typeId)) return;
        if (count >= GamePlays.Option_MatchDishCount_InStick) HandleMatch4(typeId);
    }

    bool HandleMatch4(string typeId) => MakeDish(typeId, DishTypes.Line) || HandleMatch45(static ability => ability.Value);
    /// <summary>
    /// A longer run uses ValueAlt instead of Value. With healing it can get both, since Heal
    /// returns false and HandleMatch4 then heals again with Value.
    /// </summary>
    bool HandleMatch5(string typeId) => MakeDish(typeId, DishTypes.Cross) || HandleMatch45(static ability => ability.ValueAlt);

    bool MakeDish(string typeId, DishTypes dishType)
    {
        if (!GamePlays.Setup.StickMakeDish) return false;
        var further = Ability.Attack_CreateAdditionalDish;
        if (further > 0) BoardMain.FindOriginPosition(AttackAbilities.CreateDoubleDish, true);
        // The bound is inclusive, for one dish plus the further ones. If further is 2, three
        // dishes are made.
        for (var i = 0; i <= further; i++)
            BoardMain.CreatePlacerDish(OriginPositionTypes.Stick, PlayerSides.MySide, AreaModes.All, dishType, typeId, null, 0);
        return true;
    }

    /// <summary>
    /// Only the first ability found counts, so the order of these checks is their priority. Without
    /// any, the result is false.
    /// </summary>
    bool HandleMatch45(Func<ProfessionAbilityInfo, int> getValue)
    {
        if (Find(CharacterAbilities.Match45AddShield) is { } shield) return AddShield(getValue(shield));
        if (Find(CharacterAbilities.Match45AddEnergy) is { } energy) return AddEnergy(getValue(energy));
        if (Find(CharacterAbilities.Match45DrawCard) is { } cards) return DrawCards(getValue(cards), cards.Power);
        if (Find(CharacterAbilities.Match45AddHp) is { } heal) return Heal(getValue(heal), heal.Power);
        return Find(CharacterAbilities.Match45FoodFloat) is { } floating && FloatFood(getValue(floating));
    }

    bool HandleMatch6(string typeId, int count)
    {
        if (GamePlays.Setup.StickMakeRainbow)
        {
            BoardMain.CreatePlacerRainbow(OriginPositionTypes.Stick, PlayerSides.MySide, AreaModes.All, 1, typeId);
            return true;
        }
        // The shield grows by one for each piece beyond the rainbow count. If that count is 6 and
        // Value is 10, a run of 8 gives 8 + 10 - 6 = 12.
        if (Find(CharacterAbilities.Match6AddShield) is { } shield)
            return AddShield(count + shield.Value - GamePlays.Option_MatchRainbowCount_InStick);
        if (Find(CharacterAbilities.Match6AddEnergy) is { } energy) return AddEnergy(energy.Value);
        if (Find(CharacterAbilities.Match6DrawCard) is { } cards) return DrawCards(cards.Value, cards.Power);
        if (Find(CharacterAbilities.Match6AddHp) is { } heal) return Heal(heal.Value, heal.Power);
        return Find(CharacterAbilities.Match6FoodFloat) is { } floating && FloatFood(floating.Value);
    }

    static ProfessionAbilityInfo? Find(CharacterAbilities ability) => GamePlays.Setup.GetProfessionAbility(ability, PlayerSides.MySide);

    bool AddShield(int hp)
    {
        BoardMain.MyBuffList.CreateShield(OriginPositionTypes.Stick, hp, true);
        return true;
    }

    bool AddEnergy(int count)
    {
        BoardMain.MyPetList.AniFillEnergyBall(OriginPositionTypes.Stick, count, 0.6f);
        return true;
    }

    /// <summary>
    /// Energy is given only if FillExtraPets returns false. The result is true either way, so no
    /// reward for a shorter length follows.
    /// </summary>
    bool DrawCards(int count, int energyInstead) => BoardMain.MyPetList.FillExtraPets(count) || AddEnergy(energyInstead);

    // These two rewards return false, so that the run also earns the one for a shorter length.
    bool Heal(int count, int power)
    {
        BoardMain.CreateBuffHeal(PlayerSides.MySide, count, power, false, false, 0);
        return false;
    }

    bool FloatFood(int count)
    {
        BoardMain.CreatePopperFoodFloat(OriginPositionTypes.SkillFocus, PlayerSides.MySide,
            AreaModes.All, count, ClientEffectConfig.Default?.FloatFoodEachStep);
        return false;
    }
}
