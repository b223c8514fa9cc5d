using Tavrik.Helpers;
using static Tavrik.Model.CurrencyTypes;

namespace Tavrik;

/// <summary>Turns rewards into what views show one after the other, and makes the picture of each.</summary>
public static partial class RewardVoHelper
{
    // What one has plenty of comes first, what is rare comes last.
    static readonly CurrencyTypes[] _currencies =
        [Gold, Vitality, Ring, Wasabi, Ketchup, Beer, Sala, SoySauce, Jam, BlackIronCoin, Diamond, Experience];

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    /// <summary>
    /// All that a reward holds. The player has received it already, so <see cref="RewardVo.TotalCount"/> tells what he had before. What
    /// has no record any more is left out.
    /// </summary>
    public static RewardVo[] CreateRewardVos(RewardInfo? reward) => RewardInfo.IsNullOrEmpty(reward) ? [] :
    [
        .. _currencies.Where(type => reward!.GetCurrency(type) > 0).Select(type => OfCurrency(type, reward!.GetCurrency(type))),
        .. reward!.Hotpots.Select(static hotpot => OfHotpot(hotpot)).OfType<RewardVo>(),
        .. SortRare(reward.Cards).Select(static card => OfCards(card)),
        .. reward.InventoryItems.OfType<PlayerInventoryItem>().Select(static item => OfItems(item)),
    ];

    /// <summary>What one pays, with what the player has of it.</summary>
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

    /// <summary>The cards of known pets: common ones first, and of these the fewest.</summary>
    public static List<CardInstance> SortRare(List<CardInstance> cards) =>
        [.. cards.Where(IsKnown).OrderBy(static card => card.GetPetCardObject()!.Rare).ThenBy(static card => card.Count)];

    static bool IsKnown(CardInstance? card)
    {
        if (card == null) return false;
        if (card.GetPetCardObject() != null) return true;
        Logs.LogError("A reward holds cards of an unknown pet: " + card.PetCard);
        return false;
    }

    static RewardVo OfCurrency(CurrencyTypes type, int amount)
    {
        var (now, before) = (Cache.GetCurrency(type), Cache.GetCurrency(type) - amount);
        return new()
        {
            Type = ResourceType.Currency, Data = type, Count = amount,
            // Experience begins anew with each level.
            TotalCount = type == Experience && before < 0 ? now : before,
        };
    }

    static RewardVo? OfHotpot(HotpotSlotItem? slot)
    {
        if (slot?.GetHotpotObject() is { } hotpot) return new() { Type = ResourceType.Hotpot, Data = hotpot, Count = 1, TotalCount = 1 };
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
