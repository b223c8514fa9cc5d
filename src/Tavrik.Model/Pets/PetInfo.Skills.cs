namespace Tavrik.Model;

// The statistics of a pet at a card level. Each is the sum of a common value and a value for the pet's side of the board.
partial class PetInfo
{
    public int GetSkillEnergy(int level, PlayerSides side) => Sum(side, u => u.GetSkillEnergy(level));
    public int GetSkillValue(int level, PlayerSides side) => Sum(side, u => u.GetSkillValue(level));
    public int GetSkillPower(int level, PlayerSides side) => Sum(side, u => u.GetSkillPower(level));
    public int GetBuffDuration(int level, PlayerSides side) => Sum(side, u => u.GetBuffDuration(level));
    public int GetAttack(int level, PlayerSides side) => Sum(side, u => u.GetAttack(level));
    public int GetGroupAttack(int level, PlayerSides side) => Sum(side, u => u.GetGroupAttack(level));
    public int GetMultiple(int level, PlayerSides side) => Sum(side, u => u.GetMultiple(level));

    /// <summary>Returns the length of the pet's stick, or 0 if the pet isn't one.</summary>
    public int GetStickLength(int level, PlayerSides side) =>
        GetPetAsStickObject() is { } stick && IsSide(side) ? stick.StickLength + Sum(side, u => u.GetStickLength(level)) : 0;

    // Without a side, these methods return the higher value of both.
    public int GetBuffDuration(int level) => MaxOfSides(side => GetBuffDuration(level, side));
    public int GetAttack(int level) => MaxOfSides(side => GetAttack(level, side));
    public int GetStickLength(int level) => MaxOfSides(side => GetStickLength(level, side));
    public int GetGroupAttack(int level) => MaxOfSides(side => GetGroupAttack(level, side));
    public int GetMultiple(int level) => MaxOfSides(side => GetMultiple(level, side));

    /// <summary>Returns the part that the pet adds to the factor for the score.</summary>
    public float GetScoreRate(int level, bool strengthen)
    {
        var rate = GetScoreRateObject()?.GetValue(level - 1, Rare) ?? 0;
        return strengthen && BattleConfig.Default is { } battle ? rate * battle.StrengthenEffectRate : rate;
    }

    int Sum(PlayerSides side, Func<SkillUpgradeInfo, int> statistic)
    {
        if (!IsSide(side)) return 0;
        var own = side == PlayerSides.MySide ? AttackUpgrades : DefendUpgrades;
        return (Upgrades == null ? 0 : statistic(Upgrades)) + (own == null ? 0 : statistic(own));
    }

    static bool IsSide(PlayerSides side) => side is PlayerSides.MySide or PlayerSides.DefenderSide;
    static int MaxOfSides(Func<PlayerSides, int> statistic) => Math.Max(statistic(PlayerSides.MySide), statistic(PlayerSides.DefenderSide));
}
