namespace Tavrik.Model;

/// <summary>The probability that a drawn card is of a pet that the player doesn't have yet.</summary>
[Record]
public partial class NewCardRateConfig
{
    public float Rate;
}
