namespace Tavrik;

/// <summary>A card for one part of a reward, with its picture and amount. The frame shows the rarity.</summary>
public sealed class ChestCardComponent : Component
{
    const float Width = 100, Height = 130, PictureSize = 66;

    Image _frame = null!, _back = null!;
    SceneObject _front = null!, _count = null!;

    /// <summary>The amount that the player receives, such as "+3".</summary>
    public Label CardNum { get; private set; } = null!;
    public SceneObject CardHolder { get; private set; } = null!;
    public SceneObject NewImage { get; private set; } = null!;

    /// <summary>Returns the card for a part of a reward, or null if it has no picture.</summary>
    public static ChestCardComponent? Create(RewardVo reward)
    {
        if (RewardVoHelper.CreateCard(VuzMapper.Global.Get<ICardImageFactory>()!, reward, out var isNew) is not { } picture)
            return null;
        var card = Make<ChestCardComponent>();
        card._frame.Key = CardPictures.OfRarity(RewardVoHelper.GetRarity(reward));
        card._count.Active = reward.Count != 0;
        card.CardNum.Text = $"+{reward.Count:#,0}";
        card.NewImage.Active = isNew;
        // Portraits of pets are as large as the card. All other pictures have to fit into the window of its frame.
        if (reward.Type != ResourceType.Pet)
        {
            picture.Object.Scale = new(PictureSize / MathF.Max(picture.Object.Width, picture.Object.Height));
            picture.Center(down: -3);
        }
        card.CardHolder.With(picture);
        return card;
    }

    /// <summary>Shows the front or the back of the card.</summary>
    public void TurnOver(bool faceUp)
    {
        _back.Active = !faceUp;
        // The ears of pets and the sign "New!" reach beyond the card, so they would be visible above its back.
        _front.Active = faceUp;
    }

    protected override void Build()
    {
        Object.Size = new(Width, Height);
        _front = Box(Width, Height, CardHolder = Box(Width, Height),
            _count = Box(88, 27, Image("Ui/Pill").Fill(), CardNum = Label("", 20, Palette.Paper, 78, 24).Center(down: -1)).Center(down: 48),
            NewImage = Gui_CardItemBehavior.NewSign().At(56, 8));
        Object.With(_frame = Image("Cards/Common"), _front, _back = Image("Cards/Back").Hidden());
    }
}
