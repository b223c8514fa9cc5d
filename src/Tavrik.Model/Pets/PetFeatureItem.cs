/*
 * Stores a pet's features as separate flags and answers queries for one of them by its PetFeatures
 * value. HasFeature links the two by hand, so a new feature needs a flag, an enum member and a
 * line in the switch. If that line is left out, the code still compiles, but the query returns
 * false.
 */
namespace Tavrik.Model;

/// <summary>The features of a pet, with a flag for each.</summary>
[Record]
public partial class PetFeatureItem
{
    /// <summary>
    /// The flags are independent: several can be true at once, and a new item starts with all of
    /// them false.
    /// </summary>
    public bool IsPotion;
    public bool IsSword;
    public bool IsShield;
    public bool IsNinja;
    public bool IsFighter;
    public bool IsArcherGunner;
    public bool IsMage;
    public bool IsFemale;
    public bool IsHammer;
    public bool IsChopstick;
    public bool IsBomb;
    public bool IsActiveSkill;
    public bool IsPassiveSkill;
    public bool IsEnergySkill;
    public bool IsFillFoodSkill;
    public bool IsFillCardSkill;
    public bool IsDishSkill;
    public bool IsBlastSkill;
    public bool IsGroupAttack;
    public bool IsMultiple;
    public bool IsBlackIron;

    /// <summary>
    /// None and undefined values give false. With only IsSword and IsMage set, Sword and Mage give
    /// true and Bomb gives false.
    /// </summary>
    public bool HasFeature(PetFeatures feature) => feature switch
    {
        PetFeatures.Potion => IsPotion,
        PetFeatures.Sword => IsSword,
        PetFeatures.Shield => IsShield,
        PetFeatures.Ninja => IsNinja,
        PetFeatures.Fighter => IsFighter,
        PetFeatures.ArcherGunner => IsArcherGunner,
        PetFeatures.Mage => IsMage,
        PetFeatures.Female => IsFemale,
        PetFeatures.Hammer => IsHammer,
        PetFeatures.Chopstick => IsChopstick,
        PetFeatures.Bomb => IsBomb,
        PetFeatures.ActiveSkill => IsActiveSkill,
        PetFeatures.PassiveSkill => IsPassiveSkill,
        PetFeatures.EnergySkill => IsEnergySkill,
        PetFeatures.FillFoodSkill => IsFillFoodSkill,
        PetFeatures.FillCardSkill => IsFillCardSkill,
        PetFeatures.DishSkill => IsDishSkill,
        PetFeatures.BlastSkill => IsBlastSkill,
        PetFeatures.GroupAttack => IsGroupAttack,
        PetFeatures.Multiple => IsMultiple,
        PetFeatures.BlackIron => IsBlackIron,
        _ => false,
    };
}

/// <summary>The features of pets, in the order of the flags.</summary>
[Record]
public enum PetFeatures
{
    /// <summary>
    /// None is 0, so Potion is 1 and BlackIron is 21. A member inserted in the middle raises the
    /// numbers after it, which would change the meaning of values kept as numbers.
    /// </summary>
    None, Potion, Sword, Shield, Ninja, Fighter, ArcherGunner, Mage, Female, Hammer, Chopstick, Bomb, ActiveSkill,
    PassiveSkill, EnergySkill, FillFoodSkill, FillCardSkill, DishSkill, BlastSkill, GroupAttack, Multiple, BlackIron,
}
