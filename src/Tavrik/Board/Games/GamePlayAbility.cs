namespace Tavrik.Game;

using Pets = IEnumerable<PlayerPetItem>;

/// <summary>What the pets and buffs of both sides add up to in this game.</summary>
public sealed partial class GamePlayAbility
{
    public GamePlayAbility(QuorlGameSetup gameMode)
    {
        GameMode = gameMode;
        CalulateAbility([], [], null, null);
    }

    public QuorlGameSetup GameMode { get; }

    /// <summary>How much more each award scores: the attacker's factor against the defender's.</summary>
    public float ScoreMultiplier { get; private set; }

    /// <summary>Adds up again, after pets or buffs have changed.</summary>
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
