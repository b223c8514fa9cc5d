using Stage;
using Tavrik;
using Tavrik.Data;
using static Stage.Widgets;

namespace Quorl.Desktop;

/// <summary>
/// The list of levels. A won level leads to the next one. Stars are kept until the program ends.
/// </summary>
static class LevelChoice
{
    public const string Scene = "levels";

    static readonly Dictionary<string, int> _stars = new(StringComparer.Ordinal);

    static string[] Levels =>
        field ??= LevelInfoManager.Global.ToArray().Select(level => level.Key).Order(StringComparer.Ordinal).ToArray();

    /// <summary>The first one that isn't won yet.</summary>
    static string Open => Levels.FirstOrDefault(level => !_stars.ContainsKey(level)) ?? Levels[^1];

    /// <summary>Stores the stars of a won level; returns an action that opens the next one, or null after the last.</summary>
    public static Action? Win(string level, int earned)
    {
        _stars[level] = Math.Max(earned, _stars.GetValueOrDefault(level));
        var next = Array.IndexOf(Levels, level) + 1;
        return next > 0 && next < Levels.Length ? () => Trials.Play(Levels[next]) : null;
    }

    public static void Show()
    {
        var cards = Grid(3, 14);
        for (var i = 0; i < Levels.Length; i++) cards.With(Card(i));
        var (background, awning) = (Image("Backgrounds/Market"), Image("Home/Awning", PageWidth * 2, 60));
        Page("Levels", background.Center(), Image("Board/Counter").Bottom(-30), awning.Top(),
            Image("Home/Logo", 270, 0).Top(76), cards.Top(196));
        Rexes.PlayBGM_MainUI.Invoke();

        // They appear one after the other; the next one to play pulses.
        var delay = 0f;
        var open = cards.Children[Array.IndexOf(Levels, Open)];
        foreach (var card in cards.Children)
        {
            card.Scale = default;
            var arrival = card.ScaleTo(1, 0.3f, Ease.OutBack).Delay(delay += 0.03f);
            if (card == open) arrival.Then(() => open.ScaleTo(1.05f, 0.6f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth));
        }
    }

    static Button Card(int index)
    {
        var level = Levels[index];
        var card = Button("", () => Trials.Play(level), level == Open ? Skin.Button : Skin.Quiet, 128, 118);
        card.Content.With(Label($"{index + 1}", 46).Outlined(4).Center(down: -18));
        for (var star = 1; star <= 3; star++)
            card.Content.With(Image(_stars.GetValueOrDefault(level) >= star ? "Icons/Star" : "Icons/StarOff", 30, 30)
                .Center(right: (star - 2) * 32, down: 28));
        return card;
    }
}
