/*
 * Defines the kinds of card as subclasses of one abstract type, each holding either a record's key
 * or, for magic items, an enum value.
 */
namespace Tavrik.Model;

public abstract partial class Card;

[Record("ceed96c8-b757-4df8-b6dd-991e972ca8e9")]
public partial class CardStick : Card
{
    [Key<StickInfo>] public string Stick;
}

[Record]
public partial class CardPet : Card
{
    [Key<PetInfo>] public string Pet;
}

[Record]
public partial class CardLevel : Card
{
    [Key<LevelBasicInfo>] public string Level;
}

[Record]
public partial class CardMagicItem : Card
{
    public MagicItemTypes MagicItemType;
}
