/*
 * Holds the text and the rewards of a mail in one language, without any state of a single player.
 */
namespace Tavrik.Model;

/// <summary>A mail to all players.</summary>
[Record("0209aa94-dee8-48fd-a697-4ec1a7660f5b")]
public partial class MailInfo
{
    public MailTypes Type;
    public LanguageCodes Language;
    public string Title;
    public string Content;
    public DateTime Time;
    public int RewardGolds;
    public int RewardDiamonds;
}
