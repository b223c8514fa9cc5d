namespace Tavrik.Game;

using Pets = IEnumerable<PlayerPetItem>;

/// <summary>The combined effect of both sides' pets and buffs on this game.</summary>
public sealed partial class GamePlayAbility
{
    public GamePlayAbility(QuorlGameSetup gameMode)
    {
        GameMode = gameMode;
        CalulateAbility([], [], null, null);
    }

    public QuorlGameSetup GameMode { get; }

    /// <summary>The factor for points until the level is cleared: the attacker's bonus divided by the defender's.</summary>
    public float ScoreMultiplier { get; private set; }

    /// <summary>Recalculates the totals. Call it when pets or buffs have changed.</summary>
    public void CalulateAbility(Pets myPets, Pets defenderPets, Pets? myBuffs, Pets? defenderBuffs)
    {
        myPets = [.. myPets];
        defenderPets = [.. defenderPets];
        myBuffs = myBuffs?.ToArray();
        defenderBuffs = defenderBuffs?.ToArray();
        CalculateAttack(myPets, myBuffs);
        CalculateDefence(defenderPets, defenderBuffs);
        ScoreMultiplier = Attack_ScoreMultiplier / (Defend_ScoreMultiplier > 0 ? Defend_ScoreMultiplier : 1);
    }

    static int Sum(AttackAbilities ability, Pets pets, Pets? buffs) => (int)GameDataCache.GetAbilitySumValue(ability, pets, buffs);
    static int Sum(DefendAbilities ability, Pets pets, Pets? buffs) => (int)GameDataCache.GetAbilitySumValue(ability, pets, buffs);
}
