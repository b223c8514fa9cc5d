namespace Tavrik.Server;

/// <summary>
/// What changes for a player when he logs in. What no message brings to a running client, such as new mails and quest
/// offers, belongs here.
/// </summary>
static class Arrival
{
    public static void Prepare(Player player, ServerOptions options)
    {
        player.Internal.LastLoginTime = ModelClock.Now;
        player.Stats.LoginTimes++;
        player.Data.Authority.Remove(DevAuthority.ModifyCurrency);
        if (options.Developer) player.Data.Authority.Add(DevAuthority.ModifyCurrency);
        player.OpenNextLevel();
        player.SkipSeasonLevels();
        player.RecoverVitality();
        player.BeginDay();
        player.PassTime();
        player.RenewShops();
        player.RenewQuestOffers();
        player.FollowQuests();
    }
}
