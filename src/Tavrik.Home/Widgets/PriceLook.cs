namespace Tavrik;

/// <summary>The look of prices that the player can't pay.</summary>
static class PriceLook
{
    // Red wouldn't be readable on buttons and dark pictures.
    static readonly Color _missing = Color.Rgb(0xFFB3A0);

    /// <summary>Returns the colour of a price on a button or a dark picture.</summary>
    public static Color ColorOf(bool canPay) => canPay ? Palette.Paper : _missing;

    /// <summary>
    /// Shows whether the player can pay the price on a button. If not, the button looks disabled, but can be pressed
    /// to find out what is missing.
    /// </summary>
    /// <param name="price">The label with the price, if it isn't the button's own text.</param>
    public static void ShowPayable(this Button button, bool canPay, Label? price = null)
    {
        button.Grey = !canPay;
        (price ?? button.Label).Color = ColorOf(canPay);
    }
}
