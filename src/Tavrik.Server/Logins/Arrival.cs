namespace Tavrik.Server;

/// <summary>
/// What changes for a player when he logs in. What no message brings to a running client, such as new mails and quest
/// offers, belongs here.
/// </summary>
static class Arrival
{
    /// <returns>The defences that have held meanwhile.</returns>
    public static PerfectProtectInfo? Prepare(Player player, ServerOptions options)
    {
        player.Internal.LastLoginTime = ModelClock.Now;
        player.Stats.LoginTimes++;
        player.Data.Authority.Remove(DevAuthority.ModifyCurrency);
        if (options.Developer) player.Data.Authority.Add(DevAuthority.ModifyCurrency);
        player.OpenNextLevel();
        player.SkipSeasonLevels();
        player.RecoverVitality();
        player.BeginDay();
        var held = player.SufferAttacks();
        player.PassTime();
        player.RenewShops();
        player.RenewQuestOffers();
        player.FollowQuests();
        return held;
    }
}
