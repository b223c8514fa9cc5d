/*
 * Defines how a player arranges decks: opening pet slots, placing pets, and choosing decks and
 * professions. The requests are answered by EmptyResult, so the new values aren't in the reply.
 * The notifications have the fields for them, and those for pets, decks and professions match
 * their requests field for field.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("ccbf1af9-99e5-40b4-a64e-e977d0ac734c"), Request<EmptyResult>]
public partial class OpenPetSlot
{
    public BattleSides Type;
    public int Count;
    public bool UseDiamond;
}

/// <summary>Puts a pet into a slot of a deck, or moves it there.</summary>
[Record("a03a32cd-1ccf-4a46-bdd2-dc7654e90f24"), Request<EmptyResult>]
public partial class EquipPetAt
{
    public string Key;
    public CardDeckTypes CardDeck;
    /// <summary>
    /// The target slot within CardDeck. The request doesn't name the slot that a moved pet leaves.
    /// </summary>
    public int Index;
}

/// <summary>Chooses the decks that attack and defend.</summary>
[Record("80a003ed-5ea2-44ca-a7aa-65e697555feb"), Request<EmptyResult>(channel: 4)]
public partial class ChangeCardDeck
{
    /// <summary>
    /// Both decks are sent together, so a client that changes one also has to fill in the other. An
    /// enum left unset would be sent as its zero value.
    /// </summary>
    public CardDeckTypes AttackCardDeck;
    public CardDeckTypes DefendCardDeck;
}

[Record("d354753b-6ffb-4e47-b012-81142ef126c7"), Request<EmptyResult>]
public partial class ChangeProfession
{
    public CardDeckTypes CardDeck;
    public CardProfession Profession;
}

[Record("76253e0e-19f6-430f-baf8-fbf1d6191fd5"), Notification]
public partial class PetEquipNotify
{
    public string Key;
    public CardDeckTypes CardDeck;
    public int Index;
}

[Record("74657347-607e-4843-a382-de4ab2ce1c12"), Notification]
public partial class CardDeckNotify
{
    public CardDeckTypes AttackCardDeck;
    public CardDeckTypes DefendCardDeck;
}

[Record("af0c6020-d53e-4022-baee-ba65328210bb"), Notification]
public partial class EquipPetOpenSlotNotify
{
    public int EquipPetSlots;
}

[Record("6a836d44-a62f-4add-abed-d8e59a63c5de"), Notification]
public partial class CharacterAbilityNotify
{
    public CharacterAbilityInfo Ability;
}

[Record("2b6c25fb-2994-4979-aa8d-ab8c24432847"), Notification]
public partial class ProfessionUnlockNotify
{
    /// <summary>
    /// Without a deck, because unlocking isn't tied to one. The profession in use is set per deck,
    /// through ChangeProfession.
    /// </summary>
    public CardProfession Profession;
}

[Record("09ea8114-8a37-4341-8752-ed8c45ac819c"), Notification]
public partial class ProfessionNotify
{
    public CardDeckTypes CardDeck;
    public CardProfession Profession;
}
