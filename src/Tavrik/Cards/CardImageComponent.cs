using static Stage.Widgets;

namespace Tavrik;

/// <summary>The picture of a pet, an item, a hotpot or a piece, or the back of a card.</summary>
public sealed class CardImageComponent : Component
{
    public Image Card { get; private set; } = null!;

    /// <summary>A small sign in the lower corner of the picture. It is hidden until <see cref="ShowType"/> is called.</summary>
    public Image CardType { get; private set; } = null!;

    public static CardImageComponent Create(string picture)
    {
        var image = Make<CardImageComponent>();
        image.Card.Key = picture;
        image.Object.Size = image.Card.Picture!.Size;
        return image;
    }

    public void LoadPetCard(string? pet) => Card.Key = CardPictures.OfPet(pet);
    public void LoadInventory(string? item) => Card.Key = CardPictures.OfItem(item);
    public void LoadHotpotCard(string? hotpot) => Card.Key = CardPictures.OfHotpot(hotpot);
    public void LoadCardBack() => Card.Key = "Cards/Back";

    /// <summary>Shows a kind of piece. If the kind is unknown, the picture stays the same.</summary>
    public void LoadPieceCard(string? piece)
    {
        if (PieceInfoManager.Global.GetInfo(piece) is { } info) Card.Picture = info.GetPieceSprite();
    }

    public void ShowType(string sign)
    {
        CardType.Key = sign;
        CardType.Active = true;
    }

    public void SetGray(bool gray) => Card.Grey = gray ? 1 : 0;
    public void SetColor(Color color) => Card.Color = color;

    protected override void Build() => Object.With(Card = Image().Fill(), CardType = Image(null, 34, 34).Right(-4).Bottom(-6).Hidden());
}
