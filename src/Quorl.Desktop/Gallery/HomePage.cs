/*
 * Fills the scene with a night background and one page made of a header, a stall, a storage panel
 * and a row of places. Show only assembles these blocks; each method builds its own part of the
 * tree at fixed positions and starts the animations in it, so nothing has to drive them from
 * outside. Amounts, level and pots are constants in the calls. The menu icon is the one button
 * with an action: it loads the entrance scene.
 */
using Stage;
using static Stage.Widgets;

namespace Quorl.Gallery;

/// <summary>A mock-up of the home screen: pots cook and steam, finished ones glow, and the gold counts up.</summary>
static class HomePage
{
    static readonly ParticleStyle _steam = new("Effects/Puff")
    {
        Rate = 5, Life = (1.2f, 2f), Speed = (0.4f, 0.7f), Direction = (80, 100), Size = (0.25f, 0.4f), Growth = 2.4f,
        Area = new(1.6f, 0.1f), Color = Color.White with { A = 0.35f }, EndColor = Color.Transparent, Spin = (-30, 30),
    };

    public static void Show()
    {
        SamplePage.Night();
        Page("PageHome", 1, Stall(), Header().At(0, 0), Storage().At(14, 462), Places());
    }

    static SceneObject Header() => Box(PageWidth, 100,
        Image("Ui/GoalPanel", 76, 76).At(12, 22), Image("Pets/Cat", 80, 104).At(10, 2),
        Purse("Gold", 8250).At(108, 11), Purse("Diamond", 140).At(235, 11), Purse("Vitality", 28, "/30").At(362, 11),
        Level(7, 0.66f).At(104, 53),
        IconButton("Icons/Mail", skin: Skin.Round).Sized(44, 44).At(397, 52),
        IconButton("Icons/Menu", () => Theatre.Current.Scenes.Load(SampleScenes.Entrance), Skin.Round).Sized(44, 44).At(445, 52));

    static SceneObject Purse(string currency, int amount, string after = "")
    {
        var number = Label("0", 22, Palette.Paper).Center(right: 14);
        // The callback writes each step into the label, without decimals and with the suffix: 28
        // and "/30" end as "28/30".
        number.Animate(0, amount, 0.9f, v => number.Text = $"{v:0}{after}");
        return Box(126, 36, Image("Ui/Pill", 106, 36).Right(), Image("Icons/" + currency, 40, 40).Left(), number);
    }

    static SceneObject Level(int level, float progress)
    {
        var fill = Image("Ui/ProgressFillLantern", 174, 18).At(27, 12);
        // progress is a fraction of the bar, so 0.66 stops the fill at about two thirds of the
        // picture.
        fill.Animate(0, progress, 0.9f, v => fill.Amount = v);
        return Box(206, 42, Image("Ui/Pill", 182, 26).At(23, 8), fill, Image("Icons/Star", 42, 42).Left(),
            Label($"{level}", 22).Outlined(2.5f).At(14, 9));
    }

    static SceneObject Stall()
    {
        // Stoves and buttons share columns 162 apart: stoves at 22, 184 and 346, buttons at 24,
        // 186 and 348. The third stove has no pot, so it is put together here instead of in Stove.
        // Its y of 168 is the 90 of the other two plus the 78 by which Stove lowers its picture;
        // change them together.
        var stall = Box(PageWidth, 340,
            Image("Home/Stall").At(0, 6), Lantern().At(145, 54), Lantern().At(307, 54), Image("Home/Awning").At(0, -1),
            Image("Ui/NavBar", PageWidth, 88).At(0, 251),
            Stove("Card_N").At(22, 90), Stove("Vitality_N", cooks: true).At(184, 90),
                Image("Home/Stove", 132, 92).At(346, 168), Image("Home/NoPot").At(352, 112),
            Button("Collect", width: 128, height: 54).Set(b => b.Label.FontSize = 24).At(24, 272),
            Cooking(12 * 60 + 40).At(186, 280),
            Button("Cook", null, Skin.Confirm, 128, 54).Set(b => b.Label.FontSize = 24).At(348, 272));
        return stall.At(0, 100);
    }

    static Image Lantern()
    {
        var lantern = Image("Home/Lantern", 48, 60);
        // The pivot is the middle of the upper edge, so the lantern swings as if from a hook. It
        // starts at -4 and turns by 8, which makes the swing even: from -4 to 4 and back.
        lantern.Object.Pivot = new(0.5f, 1);
        lantern.Object.Turn = -4;
        lantern.TurnBy(8, 1.6f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return lantern;
    }

    /// <summary>A pot on its stove: over a fire it steams, and without one it is ready and glows.</summary>
    static SceneObject Stove(string pot, bool cooks = false)
    {
        var stove = Box(132, 170, Image("Home/Stove", 132, 92).At(0, 78));
        var bowl = Image("Hotpot/Hotpot.Hotpot_" + pot, 132, 106).At(0, 1);
        if (cooks)
        {
            var fire = Image("Home/Fire", 132, 92).At(0, 78);
            // With the pivot near the lower edge, the flames stretch upwards while their base
            // hardly moves.
            fire.Object.Pivot = new(0.5f, 0.1f);
            fire.ScaleY(1.12f, 0.3f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
            // The bowl is added after the fire, so that the flames stay behind it. The steam's
            // style uses small numbers such as a size of 0.25, so its object is scaled by
            // UnitsPerCell to suit a page where a stove is 132 wide.
            return stove.With(fire, bowl,
                new SceneObject("Steam") { Scale = new(Camera.UnitsPerCell) }.Center(down: -60).Add(new Emitter(_steam) { Order = 1 }));
        }
        bowl.Pulse(0.04f, 1.4f).Loop();
        stove.With(Image("Effects/Glow", 192, 160).Center(down: -40), bowl);
        // The delay depends on x, so the sparks twinkle out of step: x = -4 gives 0.08 and x = 121
        // gives 0.705. The added 0.1 keeps it positive for the negative x. The f suffixes in the
        // first tuple make all x values floats; with integers, x / 200 would be 0 for each spark.
        foreach (var (x, y, size) in new[] { (-4f, 16f, 24f), (112, 2, 24), (121, 60, 17), (22, -2, 17) })
        {
            var spark = Image("Effects/Spark", size, size).At(x, y);
            spark.ScaleTo(0.3f, 0.6f, Ease.InOutQuad).Delay(x / 200 + 0.1f).Loop(repeat: Repeat.BackAndForth);
            stove.With(spark);
        }
        return stove;
    }

    static SceneObject Cooking(int seconds)
    {
        var left = Label("", 22).Outlined(2.5f).Center(down: -1);
        // Fills the label at once, because the timer calls Show only after its first interval.
        Show();
        left.Every(1, Show);
        return Box(128, 32, Image("Ui/ProgressTrack").Fill(), Image("Ui/ProgressFill", 78, 22).At(5, 5), left);

        // Both parts of the text use the old value, since the decrement happens after the second
        // read. 760 gives "12:40" and leaves 759 in the captured parameter for the next call,
        // "12:39".
        void Show() => left.Text = $"{seconds / 60}:{seconds-- % 60:00}";
    }

    static SceneObject Storage()
    {
        var slots = Grid(4, 12);
        // Eight entries fill two rows of four. A count of 0 stands for an empty slot, which shows
        // a plus, and its pot name isn't used.
        foreach (var (pot, count) in new[] { ("Card_N", 3), ("Vitality_N", 1), ("Gold_N", 2),
            ("Ring_R", 1), ("Diamond_SR", 1), ("Strengthen_SR", 4), ("", 0), ("", 0) })
        {
            var slot = Box(100, 114, Image("Ui/Slot").Fill());
            slots.With(count == 0
                ? slot.With(Image("Icons/Plus").Set(i => i.Color = Color.Rgb(0xDDB478)).Center())
                : slot.With(Image("Hotpot/Hotpot.Hotpot_" + pot, 88, 70).Top(8), Label($"x{count}", 23).Bottom(6)));
        }
        return Panel(472, 330, Skin.Paper, slots.Center(down: 22), Image(Skin.Title.Picture).Top(-12),
            Label("Hotpots", 27).Outlined().Top(-4));
    }

    static SceneObject Places()
    {
        var places = Box(PageWidth, 88, Image("Ui/NavBar").Fill(), Image("Ui/NavHere").Bottom());
        var x = 0;
        foreach (var name in new[] { "Shop", "Pets", "Home", "Islands", "Guild" })
        {
            var isHere = name == "Home";
            var size = isHere ? 66 : 48;
            var icon = Image("Nav/" + name, size, size).Center(down: isHere ? -32 : -14);
            if (isHere) icon.Pulse(0.05f, 1.6f).Loop();
            // x counts the places, so each gets a column 100 wide: Shop at 0, Home at 200, Guild
            // at 400.
            places.With(Box(100, 88, icon, Label(name, 22).Outlined(2.5f).Bottom(5)).At(100 * x++, 0));
        }
        return places.At(0, PageHeight - 84);
    }
}
