namespace Tavrik.Game;

using Pets = IEnumerable<PlayerPetItem>;

/// <summary>The combined effect of both sides' pets and buffs on this game.</summary>
public sealed partial class GamePlayAbility
{
    static readonly AttackAbilities[] _attackAbilities = Enum.GetValues<AttackAbilities>();
    static readonly DefendAbilities[] _defendAbilities = Enum.GetValues<DefendAbilities>();

    // The sum of each ability, by its number, or null if no pet and no buff has it.
    readonly float?[] _attack = new float?[_attackAbilities.Length], _defence = new float?[_defendAbilities.Length];

    public GamePlayAbility(QuorlGameSetup gameMode)
    {
        GameMode = gameMode;
        CalulateAbility([], [], null, null);
    }

    public QuorlGameSetup GameMode { get; }

    /// <summary>The factor for points until the level is cleared: the attacker's bonus divided by the defender's.</summary>
    public float ScoreMultiplier => Attack_ScoreMultiplier / (Defend_ScoreMultiplier > 0 ? Defend_ScoreMultiplier : 1);

    /// <summary>Recalculates the totals. Call it when pets or buffs have changed.</summary>
    public void CalulateAbility(Pets myPets, Pets defenderPets, Pets? myBuffs, Pets? defenderBuffs)
    {
        myPets = [.. myPets];
        defenderPets = [.. defenderPets];
        myBuffs = myBuffs?.ToArray();
        defenderBuffs = defenderBuffs?.ToArray();
        foreach (var ability in _attackAbilities)
            _attack[(int)ability] = GameDataCache.HasAbility(ability, myPets, myBuffs)
                ? GameDataCache.GetAbilitySumValue(ability, myPets, myBuffs) : null;
        foreach (var ability in _defendAbilities)
            _defence[(int)ability] = GameDataCache.HasAbility(ability, defenderPets, defenderBuffs)
                ? GameDataCache.GetAbilitySumValue(ability, defenderPets, defenderBuffs) : null;
        Attack_ScoreRate = GameDataCache.GetScoreRate(myPets);
        Attack_DishLength = GameMode.AttackerDishLength + Sum(AttackAbilities.AddDishLength);
    }

    bool Has(AttackAbilities ability) => _attack[(int)ability] != null;
    bool Has(DefendAbilities ability) => _defence[(int)ability] != null;
    int Sum(AttackAbilities ability) => (int)(_attack[(int)ability] ?? 0);
    int Sum(DefendAbilities ability) => (int)(_defence[(int)ability] ?? 0);
    float GetRate(AttackAbilities ability) => (_attack[(int)ability] ?? 0) + 1;
    float GetRate(DefendAbilities ability) => (_defence[(int)ability] ?? 0) + 1;
}
