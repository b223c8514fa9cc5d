/*
 * Holds one player's copy of a mail, with separate flags for checking it and claiming its reward.
 */
namespace Tavrik.Model;

/// <summary>A mail that a player has received.</summary>
[Record("06e5aee1-8802-4ceb-a156-3c3bc53b0ec7")]
public partial class MailState
{
    public MailTypes Type;
    /// <summary>
    /// A string, whereas MailInfo uses LanguageCodes, so copying needs a conversion.
    /// </summary>
    public string Language;
    public string Title;
    public string Content;
    public DateTime Time;
    public bool MailChecked;
    public int RewardGolds;
    public int RewardDiamonds;
    public bool RewardClaimed;
}

[Record("d75dd706-c34f-4af6-ba06-f064b8e5845d")]
public enum MailTypes
{
    /// <summary>
    /// Numbered 0 to 3 by position, so a new member belongs at the end.
    /// </summary>
    SystemAnnouncement, System, Charge, Message,
}
