/*
 * Builds the picture of the win window and keeps the parts that change in fields. The score, title
 * and gain labels start without text, because PrepareShow and CountScore fill them for each game.
 * PrepareShow also calls ShowPets and moves the paper and the button, so the positions set here
 * are only the starting layout.
 */
namespace Tavrik;

partial class WinWindowComponent
{
    /// <summary>
    /// Centres of the stars on the page, from left to right. LightStar lights the first ones, so
    /// one star means the left place.
    /// </summary>
    static readonly (float X, float Y, float Size, float Rotation)[] _starPlaces =
        [(107, 198, 136, 10), (250, 148, 182, 0), (393, 198, 136, -10)];

    // If there is no title, everything below it moves up.
    const float PaperTop = 398, ButtonTop = 648, TitleHeight = 90;

    readonly Image[] _stars = new Image[3];
    HaloEffect _light = null!;
    Label _title = null!, _scoreTitle = null!, _score = null!, _towerGain = null!, _battleScore = null!;
    SceneObject _paper = null!, _goals = null!, _cover = null!, _ribbon = null!, _pets = null!, _towerTip = null!;
    Button _okButton = null!;

    protected override SceneObject BuildWindow()
    {
        _light = Celebration.Rays(out var rays);
        _okButton = Button(ClientText.ButtonText_OK, OnPressed, width: 250, height: 80).Id("Win_Ok", "NormalButton");
        EscapeButton = _okButton;
        var page = Box(PageWidth, PageHeight);
        var skip = PageCover();
        skip.Object.Add<Control>().Clicked += PressAnywhere;
        page.With(skip, rays.At(250, 200));
        for (var star = 0; star < _stars.Length; star++)
        {
            var (x, y, size, rotation) = _starPlaces[star];
            // Turns the centre into a corner: the first star, 136 wide at (107, 198), starts at
            // (39, 130).
            var place = Image("Icons/StarOff", size, size).At(x - size / 2, y - size / 2);
            place.Object.Rotation = rotation;
            // The bright star is a child of the dark one, so PrepareShow can shrink it to nothing
            // while its place stays visible.
            page.With(place.Object.With(_stars[star] = Image("Icons/Star").Fill()));
        }
        page.With(_pets = Box(PageWidth, 160).Bottom(),
            _paper = Panel(400, 236, Skin.Paper, _scoreTitle = Label("", 24, width: 364, height: 30).Top(16),
                _score = Label("", 60).Outlined(5).Top(44).Set(static score => score.Color = Color.Rgb(0xFFC83D)),
                _towerGain = Label("", 34, Palette.Leaf).Top(62).Right(70),
                _towerTip = Box(364, 100).Top(16).Hidden(), _goals = Box(0, 92).Top(128),
                _battleScore = Label("", 26, width: 240, height: 72, align: Align.Left).At(142, 134),
                _cover = Image("Ui/GoalCover", 368, 108).Top(121).Hidden().Object),
            _ribbon = Celebration.Ribbon(_title = Label("", 40, width: 320, height: 52), 456).Top(252),
            _okButton);
        _towerTip.AddTip(ClientText.Tips_OwnTowers);
        return page;
    }

    /// <summary>Shows the player's pets, which jump for joy.</summary>
    void ShowPets()
    {
        _pets.DestroyChildren();
        // Duplicates go before the limit of three, so a repeated pet takes no place from another.
        string[] pets = [.. GamePlays.Setup.GetPets(PlayerSides.MySide).Select(static pet => pet.Pet).Distinct().Take(3)];
        foreach (var (index, pet) in pets.Index())
        {
            var happy = Image(CardPictures.OfPet(pet) + "Happy", 150, 195);
            // Keeps the row centred for each number of pets: three stand at -160, 0 and 160, two
            // at -80 and 80.
            _pets.With(happy.Center(right: (index - (pets.Length - 1) / 2f) * 160, down: 46));
            happy.MoveBy(0, 14, 0.28f, Ease.OutQuad).Delay(index * 0.13f).Loop(repeat: Repeat.BackAndForth);
        }
    }
}
