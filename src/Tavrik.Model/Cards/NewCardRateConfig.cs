namespace Tavrik.Model;

/// <summary>The probability that a drawn card is of a pet that the player doesn't have yet.</summary>
[Record]
public partial class NewCardRateConfig
{
    /// <summary>A shared record with a probability of 0. Don't change it.</summary>
    public static readonly NewCardRateConfig Zero = new();

    public float Rate;
}
