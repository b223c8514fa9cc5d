/*
 * Builds the loading screen from a shade, the pets, a row of foods and a plate with messages,
 * download progress and a tip. Everything hangs below _front, so Leave can fade and lift it all at
 * once. The progress bar and the tip start hidden; OnUpdate shows the bar during a download, and
 * the tip appears once the data is loaded.
 */
namespace Tavrik;

partial class GameLoadingComponent
{
    const int Order = 96;
    const float TipWidth = 410;

    /// <summary>
    /// Pets are added in this order, so the later ones stand in front, with the cat in the middle
    /// before its neighbours. Middle is the horizontal centre.
    /// </summary>
    static readonly (string Pet, float Size, float Middle)[] _pets =
        [("Rabbit", 142, 66), ("Frog", 142, 430), ("Panda", 160, 158), ("Fox", 160, 342), ("Cat", 180, 250)];

    static readonly string[] _foods = ["Tomato", "Shrimp", "Mushroom", "Fish", "Corn"];

    SceneObject _front = null!;
    Label _tips = null!;

    internal ProgressBarComponent ProgressBar { get; private set; } = null!;

    protected override void Build()
    {
        ProgressBar = ProgressBarComponent.Build(400).Hidden();
        ProgressBar.DisableLightOnFull = true;
        _tips = Label("", 22, width: TipWidth).Outlined().Hidden();
        // Without a fixed height, the label is as high as its text.
        var news = Label("", 24, width: TipWidth).Outlined();
        news.Object.Add<UiLogBehaviour>();
        var plate = Column(14, news, ProgressBar, _tips);
        var flow = plate.Get<Flow>()!;
        (flow.Padding, flow.MinSize) = (new(20, 26, 20, 26), new(452, 0));
        plate.Add<Image>().Key = "Ui/Plate";

        _front = Box(PageWidth, PageHeight, Image("Ui/GateShade", PageWidth * 2, 329).Bottom());
        for (var i = 0; i < _pets.Length; i++) _front.With(Pet(i));
        Object.With(Page("Loading", Order, _front.With(Logo(), plate.Bottom(190))));
    }

    // Foods that appear below the sign of the market.
    static SceneObject Logo()
    {
        var foods = _foods.Select(static food => Image(ResPathHelper.Path_Pieces + food, 56, 56).Object).ToArray();
        foods[^1].Scale = foods[^2].Scale = new(-1, 1);
        return Row(12, foods).Top(292).Add(new LogoAnimactionComponent { LogoElements = foods }).Object;
    }

    // The pets move up and down, each at its own speed.
    static Image Pet(int index)
    {
        var (name, size, middle) = _pets[index];
        // The lower part stays below the page: the cat is 234 high, but starts only 167.4 above
        // the lower edge.
        var pet = Image($"Pets/{name}Happy", size, size * 1.3f).At(middle - size / 2, PageHeight - size * 0.93f);
        pet.Object.MoveBy(0, 5, 0.9f + index * 0.13f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return pet;
    }

    void Leave()
    {
        _front.FadeTo(0, 0.4f);
        _front.MoveBy(0, -40, 0.4f, Ease.InQuad);
    }
}
