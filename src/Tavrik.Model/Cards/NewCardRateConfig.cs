namespace Tavrik.Model;

/// <summary>How likely a drawn card is one that the player doesn't have yet.</summary>
[Record]
public partial class NewCardRateConfig
{
    public float Rate;
}
