/*
 * Draws three empty stars and lays a lit one over each that the score has earned, while the score
 * counts up below them. Build places everything and starts the count, and Win animates a single
 * star with its sound and sparks. If nobody is watching, the final state appears at once.
 */
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The stars and the score of the game that has just ended, one after the other.</summary>
public sealed class ScoreStars : Component
{
    protected override void Build()
    {
        var score = (int)(VuzMapper.Global.Get<QuorlBoard>()?.TotalScore ?? 0);
        var earned = GamePlays.Setup.GetStarByScore(score);
        var text = Label("0", 34).Bottom(4);
        Frame(300, 140, null, text);
        for (var star = 1; star <= 3; star++)
        {
            // The stars are 88 apart, at 20, 108 and 196, and the middle one is 12 higher.
            var place = Image("Icons/StarOff", 84, 84).At(20 + (star - 1) * 88, star == 2 ? 0 : 12);
            Object.With(place);
            if (star <= earned) Win(place, star);
        }
        if (Theatre.IsWatched) text.Animate(0, score, 0.9f, value => text.Text = FormattableString.Invariant($"{value:#,0}")).Delay(0.2f);
        else text.Text = FormattableString.Invariant($"{score:#,0}");
    }

    static void Win(Image place, int star)
    {
        var lit = Image("Icons/Star", 84, 84).Fill();
        place.Object.With(lit);
        if (!lit.Theatre.IsWatched) return;
        // The star starts at size zero, so it stays invisible until its delay is over. The delays
        // are 0.45, 0.8 and 1.15 s, which lights the stars one after the other.
        lit.Object.Scale = default;
        lit.ScaleTo(1, 0.35f, Ease.OutBack).Delay(0.1f + star * 0.35f).OnBegin(() =>
        {
            Rexes.PlaySound.Invoke(FormattableString.Invariant($"UI_Star{star}"));
            new SceneObject("Sparks", lit.Object) { Scale =
                new(Camera.UnitsPerCell) }.Add(new Emitter(EffectStyles.Stars) { Order = 81, LeavesWhenDone = true }).Burst(14);
            // Only the third star adds confetti to its sparks.
            if (star < 3) return;
            new SceneObject("Confetti", lit.Object) { Scale = new(Camera.UnitsPerCell) }
                .Add(new Emitter(EffectStyles.Confetti with { Direction = (20, 160) }) { Order = 81, LeavesWhenDone = true }).Burst(50);
        });
    }
}
