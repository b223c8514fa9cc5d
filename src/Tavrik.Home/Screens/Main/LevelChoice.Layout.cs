/*
 * Builds the page of LevelChoice: a strip with the player's name and currencies, and a scrolled
 * grid with three cards to a row. Stars and the open level are read while the page is built, so a
 * card doesn't follow later changes. Each card starts its own level through Play, even if an
 * earlier one isn't won yet; the open one only looks different and pulses.
 */
using System.Globalization;
using static Stage.Widgets;

namespace Tavrik;

partial class LevelChoice
{
    protected override void Build()
    {
        var cards = Grid(3, 14);
        // Levels sorts the keys anew on each access, and OpenLevel does so again, so both are read
        // once before the loop.
        var (levels, open) = (Levels, OpenLevel);
        for (var i = 0; i < levels.Length; i++) cards.With(Card(i, levels[i], levels[i] == open));
        Object.With(Page("Levels", Image("Backgrounds/Market").Center(), Image("Board/Counter").Bottom(-30),
            Image("Home/AwningWide").Top(), Player()?.Top(70), Scroll(440, PageHeight - 170, cards).Top(160)));
    }

    /// <summary>Who plays, and what he has.</summary>
    static SceneObject? Player()
    {
        if (TavrikClientGlobal.DataCache.Data is not { } player) return null;
        var name = Label(string.IsNullOrEmpty(player.PlayerName) ? " " : player.PlayerName, 26).Outlined();
        name.Marks = false;
        return Column(6, name,
            Row(12, Pill("Icons/Gold", player.Gold), Pill("Icons/Diamond", player.Diamond), Pill("Icons/Vitality", player.Vitality)));
    }

    static SceneObject Pill(string icon, int amount) => Box(132, 36, Image("Ui/CurrencyPill").Fill(), Image(icon, 38, 38).Left(-6),
        Label(amount.ToString(CultureInfo.InvariantCulture), 20, width: 88, height: 28).Outlined().Center(right: 14));

    static Button Card(int index, string level, bool isOpen)
    {
        var card = Button("", () => Play(level), isOpen ? Skin.Button : Skin.Quiet, 128, 118).Id("LevelChoice_" + level, "NormalButton");
        card.Content.With(Label($"{index + 1}", 46).Outlined(4).Center(down: -18));
        // Stars stand 32 apart around the middle: 1, 2 and 3 give -32, 0 and 32. A level without
        // an entry has 0, so none is lit.
        for (var star = 1; star <= 3; star++)
            card.Content.With(Image(Stars.GetValueOrDefault(level) >= star ? "Icons/Star" : "Icons/StarOff", 30, 30)
                .Center(right: (star - 2) * 32, down: 28));
        if (isOpen) card.ScaleTo(1.05f, 0.6f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return card;
    }
}
