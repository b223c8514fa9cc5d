namespace Tavrik.Model;

/// <summary>The pictures of skills and abilities. Each value is the index of its picture.</summary>
[Record]
public enum SkillIcons
{
    None, Pop, PopTarget, Food, SameFood, SmallFood, Match, Dish, DishLength, DoubleDish, DishDonut, DishGarbage,
    DishStoneHot, DishEggClosed, Blast, Move, Stick, Floating, FloatingDish, Energy, EnergyGreen, Lock, LockTarget,
    Shffle, DuplicateSkill, Bomb, Donut, Rainbow, BombGarbage, Bubble, Ice, Stove, Garbage, Egg, EggClosed, Stone,
    StoneHot, TianGou, Score, Attack, Shield, MultipleAttack, RobotBlue, RobotRed, Sibling, Heart,
}
