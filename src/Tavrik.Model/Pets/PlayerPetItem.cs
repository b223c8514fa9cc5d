/*
 * Holds the state of one owned pet and reaches the fixed data of its kind through the key in Pet.
 * The other methods of the class build on GetPetObject, Level and Strengthen, and most replace a
 * missing PetInfo with a neutral result, while AssertIsValid throws.
 */
namespace Tavrik.Model;

/// <summary>A pet that a player owns, with its level, its cards and its strengthening.</summary>
[Record("5bd09c9e-07f3-49f8-bedb-c1da38235f93")]
public partial class PlayerPetItem
{
    [Key<PetInfo>] public string Pet;
    public int Version;
    public int Level;
    public int CardNum;
    public int CardNumTotal;
    public bool IsNew;
    public bool SocialSharedNewCard;
    public bool SocialInvited;
    /// <summary>
    /// Stays within Level if callers ask CanStrengthen first: at level 5 with 3 strengthenings, 2
    /// remain.
    /// </summary>
    public int Strengthen;
    public DateTime CDStartTimeStamp;
    /// <summary>
    /// IsInCD compares this field alone with the clock, so the start time doesn't influence whether
    /// the cooldown is running.
    /// </summary>
    public DateTime CDEndTimeStamp;

    public bool HasFeature(PetFeatures feature) => GetPetObject()?.Features?.HasFeature(feature) == true;
    public PetFoodType GetFavFood() => GetPetObject()?.FavorateFood ?? PetFoodType.Any;
    public RareValue GetRare() => GetPetObject()?.Rare ?? RareValue.Normal;
    public CardUnlockMode GetUnlockMode() => GetPetObject()?.UnlockMode ?? CardUnlockMode.None;
    public bool GetIsStick() => GetPetObject()?.GetPetAsStickObject() != null;
    public bool GetIsEnabled() => GetPetObject()?.GetIsEnabled() == true;

    public bool HasSkill(PlayerSides side) => GetPetObject() is { } pet &&
        (side == PlayerSides.MySide ? pet.AttackSkill != AttackSkillTypes.None : pet.DefendSkill != DefendSkillTypes.None);

    /// <summary>Throws an exception unless the pet is enabled.</summary>
    public void AssertIsValid() =>
        (GetPetObject() ?? throw new InvalidOperationException("PetInfo key is not defined : " + Pet)).AssertIsEnabled(Pet);
}
