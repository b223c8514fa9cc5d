using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// One currency in the header: its icon over a bar that shows how full the purse is, or over a plain pill. Amounts count up.
/// </summary>
public sealed class PurseBar : Component
{
    const float Height = 32, IconSize = 38, CountingTime = 0.6f;

    Label _amount = null!;
    Image? _fill;
    int _goal, _from;
    long _since;

    /// <summary>What flies here aims at the icon.</summary>
    public Image Icon { get; private set; } = null!;

    /// <param name="fill">The drawing of the bar's filling; none for a currency without a limit.</param>
    public static PurseBar Of(CurrencyTypes currency, float width, string? fill = null)
    {
        var purse = Make<PurseBar>();
        var room = Box(width - 16, Height, Image(fill == null ? "Ui/CurrencyPill" : "Ui/ProgressTrack").Fill());
        if (fill != null) room.With(purse._fill = Image(fill).Fill(5, 5, 5, 6));
        purse._amount = Label("0", 22, Palette.Paper, width - 50, Height).Outlined(3);
        purse._amount.Wraps = false;
        purse.Icon = Image("Icons/" + currency, IconSize, IconSize);
        purse.Object.Sized(width, IconSize).With(room.Right(), purse._amount.Right(6), purse.Icon.Left());
        return purse;
    }

    /// <summary>Counts to an amount; the rate fills the bar.</summary>
    public void Show(int amount, float rate = 0)
    {
        if (_fill != null) _fill.Amount = Math.Clamp(rate, 0, 1);
        if (amount == _goal) return;
        (_from, _goal, _since) = (Counted, amount, Theatre.StepCount);
    }

    /// <summary>Shows a text of its own, such as "28/30".</summary>
    public void Show(string text, float rate)
    {
        _amount.Text = text;
        if (_fill != null) _fill.Amount = Math.Clamp(rate, 0, 1);
    }

    // Not a motion, since all of them are stopped when a scene changes.
    protected override void OnUpdate()
    {
        if (_since == 0) return;
        _amount.Text = FormattableString.Invariant($"{Counted:#,0}");
        if (Counted == _goal) _since = 0;
    }

    int Counted => _since == 0 ? _goal
        : (int)(_from + (long)(_goal - _from) * Math.Min(1, (Theatre.StepCount - _since) * Theatre.StepTime / CountingTime));
}
