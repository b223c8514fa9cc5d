/*
 * Draws a savings bar with the currency's icon, and swaps between two states whenever
 * UpdateCurrency is called. While the savings are too small, the icon takes the pointer for its
 * tooltip; once they suffice, the button and a pulsing check mark appear. Build must have run
 * before the first update, since it creates the parts that the update changes.
 */
namespace Tavrik;

/// <summary>
/// Shows how much of a currency the player has saved for a chest. If there is enough, the bar is on a button that opens the chest.
/// </summary>
public sealed class BankingCurrencyComponent : Component
{
    const float BarWidth = 210;

    ProgressBarComponent _progressBar = null!;
    Image _okIcon = null!;
    TooltipTrigger _tip = null!;

    public Button BackGroundButton { get; private set; } = null!;
    public Image CurrencyIcon { get; private set; } = null!;

    public void UpdateCurrency(CurrencyTypes currency, int value, int valueMax)
    {
        var isFull = value >= valueMax;
        CurrencyIcon.Key = $"Icons/{currency}";
        CurrencyIcon.CatchesPointer = !isFull;
        _tip.Text = $"{ClientTextInfo.GetTextByEnumValue(currency)}\n{ClientText.Tips_Banking}";
        BackGroundButton.Active = isFull;
        _progressBar.SetText($"{value:#,0}/{valueMax:#,0}");
        // A limit of 0 counts as full, so nothing is divided by zero, and 120 of 100 still fills
        // the bar only to 1.
        _progressBar.UpdateProgress(isFull ? 1 : (float)value / valueMax);
        _okIcon.Active = isFull;
        // Ends the pulse of an earlier update and restores the size, or the next pulse would start
        // from a half-grown icon.
        _okIcon.StopMotions();
        _okIcon.Object.Scale = Vector2.One;
        if (isFull) _okIcon.ScaleTo(1.3f, 0.3f).Loop(repeat: Repeat.BackAndForth);
    }

    protected override void Build()
    {
        _progressBar = ProgressBarComponent.Build(BarWidth).Set(static bar => bar.DisableLightOnFull = true);
        CurrencyIcon = Image(null, 46, 46).Left(6);
        _tip = CurrencyIcon.Object.AddTip();
        Frame(310, 56, null,
            BackGroundButton = Button("", skin: Skin.Button).Fill(),
            _progressBar.Left(50),
            CurrencyIcon,
            _okIcon = Image("Icons/Check", 34, 34).Right(10));
    }
}
