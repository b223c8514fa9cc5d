/*
 * Builds a page with one track for each value of Ease, and a row of toys with other motions below.
 * All runners cover the same distance in the same time, so that only their curves differ. Show
 * places each toy on a named stand, and the motions start once the row is on the page.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows all easings side by side, and other motions.</summary>
static class Tweenings
{
    static readonly string[] _foods = ["Tomato", "Shrimp", "Corn", "Pepper", "Mushroom", "Fish"];

    public static void Show()
    {
        var page = SamplePage.Show("Tweens");
        var track = SamplePage.Sheet("Easings", 470, 530).Top(92);
        page.With(track);
        var row = 0;
        foreach (var ease in Enum.GetValues<Ease>())
        {
            // Rows are 31 apart, and the pictures repeat after six. The runner's centre starts at
            // 160 + 15 = 175, next to the line's start at 176, and its way of 230 is the length of
            // the line.
            var runner = Image($"Pieces/{_foods[row % _foods.Length]}", 30, 30).At(160, 46 + row * 31);
            track.With(Label(ease.ToString(), 17).At(28, 50 + row * 31), Fill(Palette.PaperEdge, 230, 3).At(176, 60 + row * 31), runner);
            runner.MoveBy(230, 0, 1.2f, ease).Delay(0.4f).Loop(repeat: Repeat.BackAndForth);
            row++;
        }

        var (shaken, pulsing, turning, flipped, flown) = (Toy("Stone"), Toy("Pepper"), Toy("Rainbow"), Toy("Corn"), Toy("Fish"));
        page.With(Row(34, Show(shaken, "shake"), Show(pulsing, "pulse"), Show(turning, "turn"), Show(flipped, "flip"), Show(flown, "fly"))
            .Top(660));
        shaken.Every(1.5f, () => shaken.Shake(6, 0.6f, vibrato: 20));
        pulsing.Pulse(0.2f, 0.8f).Loop();
        turning.RotateBy(360, 3, Ease.Linear).Loop();
        flipped.TiltTo(180, 0.8f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        Fly();

        // Fly starts itself again after each return, which makes the loop endless. The way back
        // ends at (0, 12), so the 12 must match the Y that Show gives each toy.
        void Fly() => flown.FlyTo(shaken, 0.9f, bend: 2).Then(() => flown.MoveTo(0, 12, 0.3f, Ease.OutBack).Delay(0.3f).Then(Fly));
    }

    static Image Toy(string name) => Image($"Pieces/{name}", 56, 56);

    static SceneObject Show(Image toy, string name)
    {
        var stand = Box(60, 90, Label(name, 18, Palette.Paper).Bottom(), toy);
        toy.Object.Y = 12;
        return stand;
    }
}
