namespace Tavrik.Model;

/// <summary>The profession of a deck.</summary>
[Record]
public enum CardProfession
{
    Neutral, Cooking, Warrior, Energy, Spell, Potion,
}
