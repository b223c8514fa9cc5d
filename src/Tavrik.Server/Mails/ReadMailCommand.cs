namespace Tavrik.Server;

/// <summary>Removes the hint that there are new mails. The client has already done the same, so it isn't notified.</summary>
sealed class ReadMailCommand : PlayerCommand<ReadMail, ReadMailResult>
{
    protected override ReadMailResult Execute(Player player, ReadMail request)
    {
        player.Data.NewMailFlag = false;
        return ReadMailResult.Empty;
    }
}
