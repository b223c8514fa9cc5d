namespace Tavrik.Model;

// Reads and changes the content of a reward.
partial class RewardInfo
{
    /// <summary>The currencies that a reward can contain. Stars and rank points aren't among them.</summary>
    public static IReadOnlyList<CurrencyTypes> Currencies { get; } =
    [
        CurrencyTypes.Experience, CurrencyTypes.Vitality, CurrencyTypes.Gold, CurrencyTypes.Diamond, CurrencyTypes.Ring,
        CurrencyTypes.Wasabi, CurrencyTypes.Ketchup, CurrencyTypes.Beer, CurrencyTypes.Sala, CurrencyTypes.SoySauce,
        CurrencyTypes.Jam, CurrencyTypes.BlackIronCoin,
    ];

    public static bool IsNullOrEmpty(RewardInfo? info) => info == null || info.IsEmpty();

    public bool IsEmpty() => Currencies.All(type => Amount(type) <= 0)
        && Hotpots is not { Count: > 0 } && Cards is not { Count: > 0 } && InventoryItems is not { Count: > 0 };

    public int GetCurrency(CurrencyTypes type) => Currencies.Contains(type) ? Amount(type) : 0;

    public bool AddCurrency(CurrencyTypes type, int value)
    {
        if (!Currencies.Contains(type)) return false;
        Add(ref Amount(type), value);
        return true;
    }

    public bool AddInventoryItem(string? key, int count) =>
        !string.IsNullOrEmpty(key) && AddInventoryItem(new PlayerInventoryItem { Item = key, Count = count });

    /// <summary>Adds items to those of the same kind. If there are none, the given object itself becomes part of the reward.</summary>
    public bool AddInventoryItem(PlayerInventoryItem? item)
    {
        if (item == null || InventoryItems.Any(held => ReferenceEquals(held, item))) return false;
        if (InventoryItems.Find(held => held.Item == item.Item) is { } stack) Add(ref stack.Count, item.Count);
        else InventoryItems.Add(item);
        return true;
    }

    public bool AddCard(string? key, int count) => AddCard(new CardInstance { PetCard = key!, Count = count });

    /// <summary>Adds cards to those of the same pet. If there are none, the given object itself becomes part of the reward.</summary>
    public bool AddCard(CardInstance? card)
    {
        if (string.IsNullOrEmpty(card?.PetCard)) return false;
        if (Cards.Find(held => held.PetCard == card.PetCard) is { } same) Add(ref same.Count, card.Count);
        else Cards.Add(card);
        return true;
    }

    /// <summary>Returns a new reward with the content of both.</summary>
    public RewardInfo Combine(RewardInfo? other)
    {
        var sum = ObjectType.Clone(this)!;
        if (other == null) return sum;

        foreach (var type in Currencies) Add(ref sum.Amount(type), other.Amount(type));
        sum.Hotpots.AddRange(other.Hotpots.Select(hotpot => ObjectType.Clone(hotpot)!));
        foreach (var card in other.Cards)
        {
            if (sum.Cards.Find(held => held.PetCard == card.PetCard) is { } same)
            {
                Add(ref same.Count, card.Count);
                Add(ref same.Strengthen, card.Strengthen);
            }
            else sum.Cards.Add(ObjectType.Clone(card)!);
        }
        foreach (var item in other.InventoryItems)
        {
            if (sum.InventoryItems.Find(held => held.Item == item.Item) is { } stack) Add(ref stack.Count, item.Count);
            else sum.InventoryItems.Add(ObjectType.Clone(item)!);
        }
        return sum;
    }

    /// <summary>Multiplies all currencies, cards and items by a rate, and rounds up. Hotpots stay as they are.</summary>
    public void Multiply(float rate)
    {
        int Scale(int amount) => (int)MathF.Ceiling(amount * rate);

        foreach (var type in Currencies) Amount(type) = Scale(Amount(type));
        foreach (var card in Cards) card.Count = Scale(card.Count);
        foreach (var item in InventoryItems) item.Count = Scale(item.Count);
    }

    /// <summary>Throws an exception if one of the cards belongs to a pet that isn't enabled.</summary>
    public void AssertIsValid()
    {
        foreach (var card in Cards)
            (card.GetPetCardObject() ?? throw new InvalidOperationException("PetInfo key is not defined : " + card.PetCard))
                .AssertIsValid();
    }

    // A sum that is too large becomes int.MaxValue.
    static void Add(ref int amount, int more) => amount = int.CreateSaturating((long)amount + more);

    ref int Amount(CurrencyTypes type)
    {
        switch (type)
        {
            case CurrencyTypes.Experience: return ref Experience;
            case CurrencyTypes.Vitality: return ref Vitality;
            case CurrencyTypes.Gold: return ref Gold;
            case CurrencyTypes.Diamond: return ref Diamond;
            case CurrencyTypes.Ring: return ref Ring;
            case CurrencyTypes.Wasabi: return ref Wasabi;
            case CurrencyTypes.Ketchup: return ref Ketchup;
            case CurrencyTypes.Beer: return ref Beer;
            case CurrencyTypes.Sala: return ref Sala;
            case CurrencyTypes.SoySauce: return ref SoySauce;
            case CurrencyTypes.Jam: return ref Jam;
            case CurrencyTypes.BlackIronCoin: return ref BlackIronCoin;
            default: throw new ArgumentOutOfRangeException(nameof(type), type, "Rewards can't contain this.");
        }
    }
}
