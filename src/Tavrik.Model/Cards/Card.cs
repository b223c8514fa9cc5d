namespace Tavrik.Model;

/// <summary>A card of any kind.</summary>
public abstract partial class Card;

/// <summary>The card of a stick.</summary>
[Record("ceed96c8-b757-4df8-b6dd-991e972ca8e9")]
public partial class CardStick : Card
{
    [Key<StickInfo>] public string Stick;
}

/// <summary>The card of a pet.</summary>
[Record]
public partial class CardPet : Card
{
    [Key<PetInfo>] public string Pet;
}

/// <summary>The card of a level.</summary>
[Record]
public partial class CardLevel : Card
{
    [Key<LevelBasicInfo>] public string Level;
}

/// <summary>The card of a magic item.</summary>
[Record]
public partial class CardMagicItem : Card
{
    public MagicItemTypes MagicItemType;
}
