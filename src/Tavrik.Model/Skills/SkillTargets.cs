namespace Tavrik.Model;

/// <summary>The cells that a skill or an action can pick.</summary>
[Record]
public enum PieceFindOptions
{
    None, FoodAll, Defender, FoodUp7, FoodUp5, FoodUp4, FoodBottom, FoodOnDefendAreaBoundary,
    FoodOnAttackAreaBoundary, Target, TargetNotLocked, TargetUp7, BesideTarget, EnergyPiece, Dish, LineDish,
    CrossDish, FixedPosition,
}

/// <summary>The part of the board in which a skill or an action picks its cells.</summary>
[Record]
public enum AreaModes
{
    All, Attack, AttackAndBesides, AttackThenDefend, Defend, DefendThenTop, AttackThenTop,
}

/// <summary>The cells around its target that a skill adds to the attack area, or removes from it.</summary>
[Record]
public enum SkillOpenAreaMode
{
    None, One, Sibling4, Sibling8,
}

/// <summary>The pieces that take damage.</summary>
[Record]
public enum DamageModes
{
    None, First1, First2, First3, Last1, Last2, Last3, All,
}
