namespace Tavrik.ClientModel;

/// <summary>Where a card is shown.</summary>
[Record("1fc62453-ec8c-468b-a8fd-767e368f4b0d")]
public enum CardUseState
{
    /// <summary>In a slot of the deck.</summary>
    Equip,

    /// <summary>The player owns the card, but it isn't in the deck.</summary>
    UnEquip,

    /// <summary>The player doesn't own the card yet.</summary>
    Unopen,

    /// <summary>The card is only shown.</summary>
    Show,

    /// <summary>On the board.</summary>
    Game,

    /// <summary>The card is shown before a game, with its level but without energy.</summary>
    GamePreview,
}

/// <summary>Opens the window of a card.</summary>
[Record("c537cd61-9387-41be-8a6f-b0534d3fad94")]
public partial class CardInfoVo : ViewObject
{
    public PlayerPetItem? Pet;
    public CardUseState State;

    /// <summary>The card's slot in the deck.</summary>
    public int EquipIndex;

    public PlayerSides Side;
}

/// <summary>Opens the window that strengthens a pet: one of the player's own, or an offer of the shop.</summary>
[Record("bbe1c2c8-4cd5-4715-996c-0bede8ff5d94")]
public partial class StrengthenVo : ViewObject
{
    public PlayerPetItem? PlayerPet;
    public ShopCardItem? ShopCard;
}

/// <summary>Opens the celebration of a pet's new level.</summary>
[Record("e4700bd2-6e3b-4007-b9c4-98d157202b9a")]
public partial class PetLevelUpVo : ViewObject
{
    [Key<PetInfo>] public string? Pet;
    public int Level;
    [NotWritten] public Action? CallBack;
}
