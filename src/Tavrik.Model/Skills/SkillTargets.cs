namespace Tavrik.Model;

/// <summary>Which cells a skill or an action may pick.</summary>
[Record]
public enum PieceFindOptions
{
    None, FoodAll, Defender, FoodUp7, FoodUp5, FoodUp4, FoodBottom, FoodOnDefendAreaBoundary,
    FoodOnAttackAreaBoundary, Target, TargetNotLocked, TargetUp7, BesideTarget, EnergyPiece, Dish, LineDish,
    CrossDish, FixedPosition,
}

/// <summary>In which part of the board a skill or an action picks its pieces.</summary>
[Record]
public enum AreaModes
{
    All, Attack, AttackAndBesides, AttackThenDefend, Defend, DefendThenTop, AttackThenTop,
}

/// <summary>How much of the area around its cell a skill opens or closes.</summary>
[Record]
public enum SkillOpenAreaMode
{
    None, One, Sibling4, Sibling8,
}

/// <summary>Which pieces take damage.</summary>
[Record]
public enum DamageModes
{
    None, First1, First2, First3, Last1, Last2, Last3, All,
}
