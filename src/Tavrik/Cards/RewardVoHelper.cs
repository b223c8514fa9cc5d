using Tavrik.Helpers;
using static Tavrik.Model.CurrencyTypes;

namespace Tavrik;

/// <summary>Splits rewards into parts that views can show one after the other, and creates the picture of each part.</summary>
public static partial class RewardVoHelper
{
    // The order in which a reward shows its currencies. The most common ones come first.
    static readonly CurrencyTypes[] _currencies =
        [Gold, Vitality, Ring, Wasabi, Ketchup, Beer, Sala, SoySauce, Jam, BlackIronCoin, Diamond, Experience];

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    /// <summary>
    /// Returns all parts of a reward that the player has already received. <see cref="RewardVo.TotalCount"/> is
    /// therefore the amount that they had before. Unknown pets and hotpots are left out.
    /// </summary>
    public static RewardVo[] CreateRewardVos(RewardInfo? reward) => RewardInfo.IsNullOrEmpty(reward) ? [] :
    [
        .. _currencies.Where(type => reward!.GetCurrency(type) > 0).Select(type => OfCurrency(type, reward!.GetCurrency(type))),
        .. reward!.Hotpots.Select(static hotpot => OfHotpot(hotpot)).OfType<RewardVo>(),
        .. SortRare(reward.Cards).Select(static card => OfCards(card)),
        .. reward.InventoryItems.OfType<PlayerInventoryItem>().Select(static item => OfItems(item)),
    ];

    /// <param name="later">
    /// Another reward that the player has already received, but hasn't seen yet. <see cref="RewardVo.TotalCount"/> doesn't include it.
    /// </param>
    /// <inheritdoc cref="CreateRewardVos(RewardInfo)"/>
    public static RewardVo[] CreateRewardVos(RewardInfo? reward, RewardInfo? later)
    {
        var parts = CreateRewardVos(reward);
        if (later == null) return parts;
        foreach (var part in parts) part.TotalCount = Math.Max(0, part.TotalCount - GetCount(later, part.Data));
        return parts;
    }

    /// <summary>Returns all parts of a price, with the amounts that the player has.</summary>
    public static RewardVo[] CreateRewardVos(IEnumerable<CurrencyValue> values) =>
        [.. values.Select(static value => new RewardVo
        {
            Type = ResourceType.Currency, Data = value.CurrencyType,
            Count = value.Value, TotalCount = Cache.GetCurrency(value.CurrencyType),
        })];

    /// <inheritdoc cref="CreateRewardVos(IEnumerable{CurrencyValue})"/>
    public static RewardVo[] CreateRewardVos(IEnumerable<PlayerInventoryItem> items) =>
        [.. items.Select(static item => new RewardVo
        {
            Type = ResourceType.InventoryItem, Data = item.Item, Count = item.Count, TotalCount = Cache.GetInventoryItemCount(item.Item),
        })];

    /// <summary>Returns the cards of known pets. They are sorted by rarity and then by number, in ascending order.</summary>
    public static List<CardInstance> SortRare(List<CardInstance> cards) =>
        [.. cards.Where(IsKnown).OrderBy(static card => card.GetPetCardObject()!.Rare).ThenBy(static card => card.Count)];

    static bool IsKnown(CardInstance? card)
    {
        if (card == null) return false;
        if (card.GetPetCardObject() != null) return true;
        Logs.LogError("A reward holds cards of an unknown pet: " + card.PetCard);
        return false;
    }

    /// <summary>Returns how much a reward contains of a currency, a pet's cards or an item.</summary>
    static int GetCount(RewardInfo reward, object? data) => data switch
    {
        CurrencyTypes type => reward.GetCurrency(type),
        CardInstance card => reward.Cards.Find(other => other.PetCard == card.PetCard)?.Count ?? 0,
        string item => reward.InventoryItems.Find(other => other.Item == item)?.Count ?? 0,
        _ => 0,
    };

    static RewardVo OfCurrency(CurrencyTypes type, int amount)
    {
        var (now, before) = (Cache.GetCurrency(type), Cache.GetCurrency(type) - amount);
        return new()
        {
            Type = ResourceType.Currency, Data = type, Count = amount,
            // Experience starts again at 0 with each level, so the player may now have less than they received.
            TotalCount = type == Experience && before < 0 ? now : before,
        };
    }

    static RewardVo? OfHotpot(HotpotSlotItem? slot)
    {
        if (slot?.GetHotpotObject() is { } hotpot)
            return new() { Type = ResourceType.Hotpot, Data = hotpot, Count = 1, TotalCount = 1 };
        Logs.LogError("A reward holds an unknown hotpot: " + slot?.Hotpot);
        return null;
    }

    static RewardVo OfCards(CardInstance card)
    {
        var pet = Cache.GetPetItem(card.PetCard);
        if (pet == null) Logs.LogWarning("PlayerPetItem not found in my card lib: " + card.PetCard);
        return new() { Type = ResourceType.Pet, Data = card, Count = card.Count, TotalCount = pet == null ? 0 : pet.CardNum - card.Count };
    }

    static RewardVo OfItems(PlayerInventoryItem item)
    {
        var stack = Cache.GetInventoryItem(item.Item);
        if (stack == null) Logs.LogWarning("PlayerInventoryItem not found in my inventory: " + item.Item);
        return new()
        {
            Type = ResourceType.InventoryItem, Data = item.Item,
            Count = item.Count, TotalCount = stack == null ? 0 : stack.Count - item.Count,
        };
    }
}
