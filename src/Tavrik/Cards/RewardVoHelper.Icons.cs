/*
 * Builds RewardVo objects from rewards, quest icons and shop offers. The small factories pair a
 * ResourceType with its Data, and the methods that take whole records choose among them by the
 * record's kind. CreateCard later reads Data according to Type, so a pair must stay matched: a pet
 * needs a CardInstance, an inventory item its key as a string. A reward item or quest icon of an
 * unlisted kind gives null, for which CreateCard returns no picture.
 */
using Tavrik.Helpers;
using static Tavrik.Model.CurrencyTypes;

namespace Tavrik;

// Creates the icons of whole rewards, quests and offers. They only have an amount if their record contains one.
partial class RewardVoHelper
{
    // The most valuable ones come first.
    static readonly CurrencyTypes[] _iconCurrencies =
        [Diamond, Ring, Wasabi, Ketchup, Beer, Sala, SoySauce, Jam, Gold, BlackIronCoin];

    /// <summary>Returns the most valuable part of a reward, or null if it only contains vitality and experience.</summary>
    public static RewardVo? CreateRewardVoOne(RewardInfo? reward)
    {
        if (reward == null) return null;
        // Cards come before items, items before hotpots and hotpots before currencies, and only
        // the first entry of each list is considered. A first card with an empty key therefore
        // ends the search with null.
        if (reward.Cards.FirstOrDefault() is { } card) return CreateRewardVoPet(card.PetCard);
        if (reward.InventoryItems.FirstOrDefault() is { } item) return CreateRewardVoInventory(item.Item);
        // If the hotpot's record isn't found, the search goes on with the currencies.
        if (reward.Hotpots.FirstOrDefault()?.GetHotpotObject() is { } hotpot) return CreateRewardVo(hotpot.Type, hotpot.Rare);
        // The order of the array decides, not the amount: 500 Gold and 2 Diamond give Diamond.
        // Without a positive amount, FirstOrDefault returns the enumeration's zero value, which
        // the next line expects to be None.
        var currency = _iconCurrencies.FirstOrDefault(type => reward.GetCurrency(type) > 0);
        return currency == None ? null : CreateRewardVo(currency);
    }

    public static RewardVo CreateRewardVo(CurrencyTypes currencyType) => new() { Type = ResourceType.Currency, Data = currencyType };

    public static RewardVo? CreateRewardVoPet(string? petKey) =>
        string.IsNullOrEmpty(petKey) ? null : new() { Type = ResourceType.Pet, Data = new CardInstance { PetCard = petKey } };

    public static RewardVo? CreateRewardVoInventory(string? itemKey) =>
        string.IsNullOrEmpty(itemKey) ? null : new() { Type = ResourceType.InventoryItem, Data = itemKey };

    /// <summary>
    /// ImageKey later selects the drawing through CardHelper.GetHotpotRes, and the type selects the
    /// sign in its corner. Epic gives "SR", for example, while a rarity outside the four listed
    /// leaves the key null.
    /// </summary>
    public static RewardVo CreateRewardVo(HotpotTypes type, RareValue rare) => new()
    {
        Type = ResourceType.Hotpot, Count = 1, TotalCount = 1,
        Data = new HotpotInfo
        {
            Type = type, Rare = rare,
            ImageKey = rare switch
            {
                RareValue.Normal => "N",
                RareValue.Rare => "R",
                RareValue.Epic => "SR",
                RareValue.Legend => "SSR",
                _ => null!,
            },
        },
    };

    public static RewardVo CreateRewardVo(PetFoodType type) => new() { Type = ResourceType.Food, Data = type };
    public static RewardVo CreateRewardVo(SkillIcons skill) => new() { Type = ResourceType.Skill, Data = skill };
    public static RewardVo CreateRewardVo(GameSystemEnum gameSystem) => new() { Type = ResourceType.GameSystem, Data = gameSystem };
    public static RewardVo CreateRewardVo(CardProfession profession) => new() { Type = ResourceType.Profession, Data = profession };
    /// <summary>
    /// A null key still gives a reward here, unlike for pets and items. CreateCard replaces it with
    /// an empty string.
    /// </summary>
    public static RewardVo CreateRewardVoPiece(string? pieceKey) => new() { Type = ResourceType.Piece, Data = pieceKey };
    public static RewardVo CreateRewardVoCustom(string? key) => new() { Type = ResourceType.Custom, Data = key };

    /// <summary>Returns the icon for a reward of a season or a quest, with its amount.</summary>
    public static RewardVo? CreateRewardVo(RewardItem? item) => item switch
    {
        RewardItemCurrency currency => With(CreateRewardVo(currency.Currency), currency.Value, Cache.GetCurrency(currency.Currency)),
        RewardItemInventoryItem stack => With(CreateRewardVoInventory(stack.Item), stack.Count, Cache.GetInventoryItemCount(stack.Item)),
        RewardItemHotpot pot => new() { Type = ResourceType.Hotpot, Data = pot.GetHotpotObject(), Count = 1 },
        RewardItemCard card => new()
        {
            Type = ResourceType.Pet, Data = new CardInstance { PetCard = card.Card, Count = card.Count },
            Count = card.Count, TotalCount = Cache.GetPetItem(card.Card)?.CardNum ?? 0,
        },
        RewardItemRareCard cards => With(CreateRewardVoCustom(Enum.IsDefined(cards.Rare) ? $"Card{cards.Rare}" : null), cards.Count, 0),
        _ => null,
    };

    /// <summary>
    /// The icon of the offer's handler takes precedence over its reward. If that icon is of an
    /// unlisted kind, the result is null and the reward isn't tried.
    /// </summary>
    public static RewardVo? CreateRewardVo(SiteShopItem shopItem) =>
        shopItem.GetCustomRewardHandlerObject()?.Icon is { } icon ? CreateRewardVo(icon) : CreateRewardVoOne(shopItem.Reward);

    /// <summary>
    /// The results carry no amount, except for hotpots, whose factory sets the count to 1.
    /// </summary>
    public static RewardVo? CreateRewardVo(QuestIcon? questIcon) => questIcon switch
    {
        QuestIcon_Currency icon => CreateRewardVo(icon.Currency),
        QuestIcon_Pet icon => CreateRewardVoPet(icon.Pet),
        QuestIcon_Hotpot icon => CreateRewardVo(icon.Type, icon.Rare),
        QuestIcon_InventoryItem icon => CreateRewardVoInventory(icon.Item),
        QuestIcon_Food icon => CreateRewardVo(icon.FoodType),
        QuestIcon_Skill icon => CreateRewardVo(icon.SkillIcon),
        QuestIcon_GameSystem icon => CreateRewardVo(icon.System),
        QuestIcon_Piece icon => CreateRewardVoPiece(icon.PieceKey),
        QuestIcon_Profession icon => CreateRewardVo(icon.Profession),
        QuestIcon_Custom icon => CreateRewardVoCustom(icon.Key),
        _ => null,
    };

    /// <summary>
    /// Writes the amounts into the object it receives, which is fine because the factories create a
    /// new one per call. Null passes through, so a stack with an empty item key stays without an
    /// icon.
    /// </summary>
    static RewardVo? With(RewardVo? reward, int count, int total)
    {
        if (reward != null) (reward.Count, reward.TotalCount) = (count, total);
        return reward;
    }
}
