/*
 * Holds the string keys under which effects are looked up in the effect tables, plus three methods
 * that pick a key from game values. With the exception of ConfettiBlast_, each value is the
 * constant's own name behind the prefix "EffectActor.". EffectActorManager passes such a key to
 * DataStorage and logs an error when no entry is found, so a changed value here has to change in
 * the tables too. The values are compile-time constants, which the compiler copies into the code
 * that uses them, so other assemblies must be rebuilt after a change.
 */
namespace Tavrik.Data;

/// <summary>The keys of the board's effects in the effect tables.</summary>
public static class EffectActorKeys
{
    /// <summary>
    /// The digits 0 to 3 have to stay at the end of these four values, because GetConfettiBlast
    /// builds the same strings from a number instead of using the constants.
    /// </summary>
    public const string ConfettiBlast0 = "EffectActor.ConfettiBlast0";
    public const string ConfettiBlast1 = "EffectActor.ConfettiBlast1";
    public const string ConfettiBlast2 = "EffectActor.ConfettiBlast2";
    public const string ConfettiBlast3 = "EffectActor.ConfettiBlast3";
    public const string CombineDishLine = "EffectActor.CombineDishLine";
    public const string CombineDishCross = "EffectActor.CombineDishCross";
    public const string CombineRainbow = "EffectActor.CombineRainbow";
    public const string BlastLine = "EffectActor.BlastLine";
    public const string BlastCross = "EffectActor.BlastCross";
    public const string BlastRainbow = "EffectActor.BlastRainbow";
    public const string ShowRainbow = "EffectActor.ShowRainbow";
    public const string CardReadyGreen = "EffectActor.CardReadyGreen";
    public const string CardReadyBlue = "EffectActor.CardReadyBlue";
    public const string CardReadyPink = "EffectActor.CardReadyPink";
    public const string CardReadyYellow = "EffectActor.CardReadyYellow";
    /// <summary>
    /// GetDishBonusKey returns this key or the cross one for sides other than the defender. It does
    /// not return the rainbow key for any dish type, so that one has to be named directly.
    /// </summary>
    public const string DishBonusLine = "EffectActor.DishBonusLine";
    public const string DishBonusCross = "EffectActor.DishBonusCross";
    public const string DishBonusRainbow = "EffectActor.DishBonusRainbow";
    /// <summary>
    /// The defender's result in GetDishBonusKey when the piece info is null or does not describe a
    /// boss.
    /// </summary>
    public const string DishGarbage = "EffectActor.DishGarbage";
    public const string DishDark = "EffectActor.DishDark";
    public const string DishBoss = "EffectActor.DishBoss";
    /// <summary>
    /// GetStickTouch builds these four keys from a power of 1 to 4, so the numbering must stay
    /// without gaps.
    /// </summary>
    public const string StickTouch1 = "EffectActor.StickTouch1";
    public const string StickTouch2 = "EffectActor.StickTouch2";
    public const string StickTouch3 = "EffectActor.StickTouch3";
    public const string StickTouch4 = "EffectActor.StickTouch4";
    public const string TowerHit = "EffectActor.TowerHit";
    public const string BossHit = "EffectActor.BossHit";
    public const string GarbageHit = "EffectActor.GarbageHit";
    public const string PlantHit = "EffectActor.PlantHit";
    public const string PlacementDust = "EffectActor.PlacementDust";
    public const string BuffWithAbilityAura = "EffectActor.BuffWithAbilityAura";
    public const string BuffDestroyed = "EffectActor.BuffDestroyed";
    public const string BuffHighLight = "EffectActor.BuffHighLight";
    public const string EnergyHighLight = "EffectActor.EnergyHighLight";
    public const string FillEnergy = "EffectActor.FillEnergy";
    public const string EnergyBall = "EffectActor.EnergyBall";
    public const string StickFootAttack = "EffectActor.StickFootAttack";
    public const string Bomb = "EffectActor.Bomb";
    public const string BombGarbage = "EffectActor.BombGarbage";
    public const string FireBallGreenOBJ = "EffectActor.FireBallGreenOBJ";
    public const string FireBallBlueOBJ = "EffectActor.FireBallBlueOBJ";
    public const string FireBallPinkOBJ = "EffectActor.FireBallPinkOBJ";
    public const string FireBallFireOBJ = "EffectActor.FireBallFireOBJ";
    /// <summary>
    /// The pink key of these four ends in _Fast and the other three end in _Slow. Replacing only
    /// the colour in one of them therefore does not always give another valid key.
    /// </summary>
    public const string FireBallGreenOBJ1_Slow = "EffectActor.FireBallGreenOBJ1_Slow";
    public const string FireBallBlueOBJ1_Slow = "EffectActor.FireBallBlueOBJ1_Slow";
    public const string FireBallPinkOBJ1_Fast = "EffectActor.FireBallPinkOBJ1_Fast";
    public const string FireBallFireOBJ1_Slow = "EffectActor.FireBallFireOBJ1_Slow";
    public const string MagicSoftGreenOBJ = "EffectActor.MagicSoftGreenOBJ";
    public const string MagicSoftBlueOBJ = "EffectActor.MagicSoftBlueOBJ";
    public const string MagicSoftPinkOBJ = "EffectActor.MagicSoftPinkOBJ";
    public const string MagicSoftFireOBJ = "EffectActor.MagicSoftFireOBJ";
    public const string NovaGreenOBJ = "EffectActor.NovaGreenOBJ";
    public const string NovaBlueOBJ = "EffectActor.NovaBlueOBJ";
    public const string NovaPinkOBJ = "EffectActor.NovaPinkOBJ";
    public const string NovaFireOBJ = "EffectActor.NovaFireOBJ";
    public const string SingleBeamOBJ = "EffectActor.SingleBeamOBJ";
    public const string NinjaSmall = "EffectActor.NinjaSmall";
    public const string NinjaMedium = "EffectActor.NinjaMedium";
    public const string NinjaBig = "EffectActor.NinjaBig";
    public const string BowSmall = "EffectActor.BowSmall";
    public const string BowMedium = "EffectActor.BowMedium";
    public const string BowBig = "EffectActor.BowBig";
    /// <summary>
    /// This group has no small size, unlike the Ninja and Bow keys, so a key composed from a group
    /// and a size would not match a constant for each combination.
    /// </summary>
    public const string FighterMedium = "EffectActor.FighterMedium";
    public const string FighterBig = "EffectActor.FighterBig";
    public const string Panda = "EffectActor.Panda";
    public const string GunSmall = "EffectActor.GunSmall";
    public const string Mouse = "EffectActor.Mouse";
    public const string Fox = "EffectActor.Fox";
    public const string Samurai = "EffectActor.Samurai";
    public const string BronzeSword = "EffectActor.BronzeSword";
    public const string BronzeWarrior = "EffectActor.BronzeWarrior";
    public const string BlackIronBullet = "EffectActor.BlackIronBullet";
    public const string BlackIronFire = "EffectActor.BlackIronFire";
    public const string BlackIronRocket = "EffectActor.BlackIronRocket";
    public const string EarthShieldSimple = "EffectActor.EarthShieldSimple";
    public const string LightSource = "EffectActor.LightSource";
    public const string Dark = "EffectActor.Dark";
    public const string HolyShield = "EffectActor.HolyShield";
    public const string SmoothShield = "EffectActor.SmoothShield";
    public const string SmoothShield2 = "EffectActor.SmoothShield2";
    public const string AirShield = "EffectActor.AirShield";
    public const string ShadowShield = "EffectActor.ShadowShield";
    public const string EarthDome = "EffectActor.EarthDome";
    /// <summary>
    /// Only the beginning of a key: GetConfettiBlast appends the number. The underscore keeps the
    /// name apart from the numbered constants and is not part of the value.
    /// </summary>
    public const string ConfettiBlast_ = "EffectActor.ConfettiBlast";
    /// <summary>
    /// The common beginning of the four numbered keys, to which GetStickTouch appends the power.
    /// </summary>
    public const string StickTouch = "EffectActor.StickTouch";

    /// <summary>
    /// Appends the number without checking it: 2 gives "EffectActor.ConfettiBlast2". The caller has
    /// to pass 0 to 3 to get one of the keys declared above.
    /// </summary>
    public static string GetConfettiBlast(int star) => $"{ConfettiBlast_}{star}";

    /// <summary>
    /// Powers from 1 to 4 select their own key and other values fall back to 4, so the result is
    /// always one of the declared keys. For example, 3 gives "EffectActor.StickTouch3", while 0 and
    /// 9 both give "EffectActor.StickTouch4".
    /// </summary>
    public static string GetStickTouch(int power) => $"{StickTouch}{(power is >= 1 and <= 4 ? power : 4)}";

    /// <summary>Returns the effect that flies to a cell where the player gets a dish, or where the defender spoils one.</summary>
    public static string GetDishBonusKey(DishTypes dishType, PlayerSides side, PieceInfo? changeInfo)
    {
        // The side is tested first, so the dish type plays no part for the defender. The pattern
        // also covers a null changeInfo, which counts as not being a boss.
        if (side == PlayerSides.DefenderSide) return changeInfo is { IsBoss: true } ? DishBoss : DishGarbage;
        // Compares the numeric values of the enum: Vertical and the members before it give the
        // line effect, and those after it give the cross effect. Reordering DishTypes would change
        // the result.
        return dishType > DishTypes.Vertical ? DishBonusCross : DishBonusLine;
    }
}
