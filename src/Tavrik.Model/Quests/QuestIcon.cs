/*
 * Describes the picture of a quest or of a calculated reward, with one subclass for each kind of
 * source. QuestInfo and RewardStrategyInfo hold it as the abstract base, so a reader has to test
 * the runtime type to know which field selects the picture. The subclasses hold keys or enum
 * values, not image data, and QuestIcon_Empty declares no field here.
 */
using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>The picture of a quest.</summary>
public abstract partial class QuestIcon;

[Record("405ed6f7-0878-4e55-8b4d-84c2b7f50757")]
public partial class QuestIcon_Pet : QuestIcon
{
    [Key<PetInfo>] public string Pet;
}

[Record("3b83d00a-84c6-4796-add7-ebef49869acd")]
public partial class QuestIcon_Food : QuestIcon
{
    public PetFoodType FoodType;
}

[Record("9eb15736-8f78-4266-9670-936156e75a40")]
public partial class QuestIcon_Piece : QuestIcon
{
    /// <summary>
    /// A plain string: without a Key attribute, nothing here ties it to a record type, unlike Pet
    /// in QuestIcon_Pet.
    /// </summary>
    public string PieceKey;
}

[Record("34d2a1a9-e34f-401a-9db5-2c804a3da7ef")]
public partial class QuestIcon_Skill : QuestIcon
{
    public SkillIcons SkillIcon;
}

[Record("c4e059fa-3f4d-4c6f-ba10-dddd37e12cc8")]
public partial class QuestIcon_Currency : QuestIcon
{
    public CurrencyTypes Currency;
}

[Record("873d5119-955e-4c7b-abac-92317871f872")]
public partial class QuestIcon_Hotpot : QuestIcon
{
    public HotpotTypes Type;
    public RareValue Rare;
}

[Record("10410c5a-9b1e-433f-ab0a-554db1e5424d")]
public partial class QuestIcon_GameSystem : QuestIcon
{
    public GameSystemEnum System;
}

[Record("f2691d72-0fa4-40d1-b692-72611168d517")]
public partial class QuestIcon_Profession : QuestIcon
{
    public CardProfession Profession;
}

[Record("e5ebd694-e538-45c4-949c-2ea5422cfcb8")]
public partial class QuestIcon_InventoryItem : QuestIcon
{
    [Key<InventoryItemInfo>] public string Item;
}

/// <summary>Any other picture, by its key.</summary>
[Record("47654f72-98a0-4953-98ae-194bddfb37be")]
public partial class QuestIcon_Custom : QuestIcon
{
    public string Key;
}

[Record("b539cc16-9479-44b2-8ec0-6f0f9fa7afa7")]
public partial class QuestIcon_Empty : QuestIcon;
