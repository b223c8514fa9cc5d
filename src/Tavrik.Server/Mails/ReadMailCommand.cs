namespace Tavrik.Server;

/// <summary>The player has looked at his mails. His client knows already; a mail counts as checked once it is claimed.</summary>
sealed class ReadMailCommand : PlayerCommand<ReadMail, ReadMailResult>
{
    protected override ReadMailResult Execute(Player player, ReadMail request)
    {
        player.Data.NewMailFlag = false;
        return ReadMailResult.Empty;
    }
}
