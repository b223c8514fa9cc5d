namespace Tavrik;

/// <summary>The card of another player's pet. Pressing it opens the window about the pet.</summary>
public sealed class Gui_Item_TVCardBehavior() : ViewBehaviour<PlayerPetItem>(provideMe: false)
{
    const float Width = 100, Height = 130, SmallScale = 0.56f;

    /// <summary>The width of a card after <see cref="Shrunk"/>.</summary>
    public const float SmallWidth = Width * SmallScale;

    CardImageComponent? _cardItem;

    public SceneObject CardImage { get; private set; } = null!;
    public Image CardFrame { get; private set; } = null!;
    public Control MenuBtn { get; private set; } = null!;
    public Label CardLevel { get; private set; } = null!;
    public Image LevelBg { get; private set; } = null!;

    /// <summary>The rays behind a strengthened pet.</summary>
    public HaloEffect Light { get; private set; } = null!;

    /// <summary>Makes the card small enough for a row of six.</summary>
    public SceneObject Shrunk()
    {
        Object.Scale = new(SmallScale);
        return Object;
    }

    protected override void Build()
    {
        Object.Size = new(Width, Height);
        Object.Pivot = new(0, 1);
        // The usual light colour of the rays can't be seen on paper.
        var rays = Image("Effects/Rays", 190, 190).Center();
        rays.Color = Palette.Lantern;
        Light = rays.Object.Add<HaloEffect>();
        // Only above and below the card, because its neighbours are close.
        var column = Box(Width, 190, rays).Center();
        column.ClipsChildren = true;
        CardFrame = Image("Cards/PortraitCommon").At(0, 0);
        CardFrame.CatchesPointer = true;
        MenuBtn = CardFrame.Object.Add<Control>();
        MenuBtn.Clicked += ClickInfo;
        Object.With(column, CardFrame, CardImage = Box(Width, Height).At(0, 0),
            Box(46, 46, LevelBg = Image("Cards/LevelCommon", 46, 46).Fill(), CardLevel = Label("", 30).Outlined(4).Center()).At(-6, 82));
    }

    protected override void UpdateDisplay()
    {
        Light.Stop();
        CardLevel.Text = $"{Data.Level}";
        var rare = Data.GetPetObject()?.Rare ?? default;
        CardFrame.Key = CardPictures.OfRarity(rare, "Portrait");
        var isStrong = Data.Strengthen > 0;
        LevelBg.Key = CardPictures.OfRarity(rare, isStrong ? "StrongLevel" : "Level");
        if (isStrong) Light.Play();
        if (_cardItem == null) CardImage.With((_cardItem = CardImageComponent.Create(CardPictures.OfPet(Data.Pet))).Center());
        else _cardItem.LoadPetCard(Data.Pet);
    }

    void ClickInfo()
    {
        Rexes.PlaySound.Invoke(Sounds.UI_PopUp);
        Handle(new CardInfoVo { Pet = Data, State = CardUseState.Show });
    }
}
