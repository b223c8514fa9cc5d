using Tavrik.Helpers;

namespace Tavrik;

// Creates the pictures of rewards and the texts beside them.
partial class RewardVoHelper
{
    /// <summary>Whether a reward is a pet that the player doesn't have or hasn't looked at yet.</summary>
    public static bool IsNew(RewardVo? reward) =>
        reward is { Type: ResourceType.Pet, Data: CardInstance card } && Cache.GetPetItem(card.PetCard)?.IsNew != false;

    /// <param name="isNew">The result of <see cref="IsNew"/>.</param>
    public static CardImageComponent? CreateCard(ICardImageFactory factory, RewardVo? msg, out bool isNew)
    {
        ArgumentNullException.ThrowIfNull(factory);
        isNew = IsNew(msg);
        return msg?.Type switch
        {
            ResourceType.Currency => factory.CreateCurrencyCard($"{msg.Data}"),
            ResourceType.Pet => factory.CreatePetCard(((CardInstance)msg.Data!).PetCard),
            ResourceType.Skill => factory.CreateSkill((SkillIcons)msg.Data!),
            ResourceType.InventoryItem => factory.CreateInventoryCard((string)msg.Data!),
            ResourceType.Level => factory.CreateLevelCard(""),
            ResourceType.Hotpot => CreateHotpotCard(factory, (HotpotInfo?)msg.Data),
            ResourceType.Food => factory.CreateFoodCard((PetFoodType)msg.Data!),
            ResourceType.GameSystem => factory.CreateGameSystem((GameSystemEnum)msg.Data!),
            ResourceType.Piece => factory.CreatePiece((string?)msg.Data ?? ""),
            ResourceType.Profession => factory.CreateProfession((CardProfession)msg.Data!),
            ResourceType.Custom => factory.CreateCustom((string?)msg.Data ?? ""),
            _ => null,
        };
    }

    /// <summary>Creates the picture of a reward in a certain size. Returns null if it has no picture.</summary>
    public static CardImageComponent? CreatePicture(RewardVo? reward, float size)
    {
        var picture = CreateCard(VuzMapper.Global.Get<ICardImageFactory>()!, reward, out _);
        picture?.Object.Scale = new(size / MathF.Max(picture.Object.Width, picture.Object.Height));
        return picture;
    }

    /// <summary>Returns the rarity of a reward. Everything that has none is common, for example currencies.</summary>
    public static RareValue GetRarity(RewardVo reward) => reward.Data switch
    {
        CardInstance card => card.GetPetCardObject()?.Rare,
        HotpotInfo hotpot => hotpot.Rare,
        string item when reward.Type == ResourceType.InventoryItem => DataStorage.GetObject<InventoryItemInfo>(item)?.Rare,
        _ => null,
    } ?? RareValue.Normal;

    /// <summary>Returns the name of a reward in the colour of its rarity.</summary>
    public static string GetName(RewardVo reward) => reward.Data switch
    {
        CurrencyTypes currency => currency.GetText(),
        CardInstance card => CardHelper.GetRareLightString(GetRarity(reward), TextHelper.GetPetName(card.PetCard)),
        HotpotInfo hotpot => CardHelper.GetRareLightString(hotpot.Rare, TextHelper.GetText(hotpot)),
        string item when reward.Type == ResourceType.InventoryItem =>
            CardHelper.GetRareLightString(GetRarity(reward), TextHelper.GetText<InventoryItemInfo>(item)),
        _ => "",
    };

    /// <summary>Creates the picture of a hotpot with a sign for its content.</summary>
    static CardImageComponent? CreateHotpotCard(ICardImageFactory factory, HotpotInfo? hotpot)
    {
        if (hotpot == null) return null;
        var card = factory.CreateHotpotCard(CardHelper.GetHotpotRes(true, hotpot.ImageKey));
        card.ShowType(CardPictures.OfHotpotType(hotpot.Type));
        return card;
    }
}
