namespace Tavrik;

/// <summary>
/// The amount of a currency in the header. If the currency has a limit, the bar behind the amount fills up towards it.
/// Changes are counted up or down.
/// </summary>
public sealed class CurrencyBar : Component
{
    const float Height = 32, IconSize = 38, CountingTime = 0.6f;

    Label _amount = null!;
    Image? _fill;
    int _goal, _from;
    long _since;

    /// <summary>The icon, to which rewards fly.</summary>
    public Image Icon { get; private set; } = null!;

    /// <param name="fill">The picture of the filled bar, or null for a currency without a limit.</param>
    public static CurrencyBar Create(CurrencyTypes currency, float width, string? fill = null)
    {
        var bar = Make<CurrencyBar>();
        var room = Box(width - 16, Height, Image(fill == null ? "Ui/CurrencyPill" : "Ui/ProgressTrack").Fill());
        if (fill != null) room.With(bar._fill = Image(fill).Fill(5, 5, 5, 6));
        bar._amount = Label("0", 22, Palette.Paper, width - 50, Height).Outlined(3);
        bar._amount.Wraps = false;
        bar.Icon = Image("Icons/" + currency, IconSize, IconSize);
        bar.Object.Sized(width, IconSize).With(room.Right(), bar._amount.Right(6), bar.Icon.Left());
        return bar;
    }

    /// <summary>Makes the text narrower, so that a button over the right end doesn't cover it.</summary>
    public void LeaveRoom(float width) => _amount.Sized(_amount.Object.Width - width, Height).Right(6 + width);

    /// <summary>Counts to a new amount. The rate, from 0 to 1, is how full the bar is.</summary>
    public void Show(int amount, float rate = 0)
    {
        _fill?.Amount = Math.Clamp(rate, 0, 1);
        if (amount == _goal) return;
        (_from, _goal, _since) = (Counted, amount, Theatre.StepCount);
    }

    /// <summary>Shows a text instead of an amount, such as "28/30".</summary>
    public void Show(string text, float rate)
    {
        _amount.Text = text;
        _fill?.Amount = Math.Clamp(rate, 0, 1);
    }

    // Updates the number while it is counted.
    protected override void OnUpdate()
    {
        if (_since == 0) return;
        _amount.Text = $"{Counted:#,0}";
        if (Counted == _goal) _since = 0;
    }

    int Counted => _since == 0 ? _goal
        : (int)(_from + (long)(_goal - _from) * Math.Min(1, (Theatre.StepCount - _since) * Theatre.StepTime / CountingTime));
}
