namespace Tavrik.Server;

/// <summary>
/// Brings a player's data up to date at login. Changes without a notification, such as new quest offers, have to be
/// made here, because a running client wouldn't receive them.
/// </summary>
static class LoginUpdates
{
    /// <returns>The defences that held while the player was away, or null.</returns>
    public static PerfectProtectInfo? Apply(Player player, ServerOptions options)
    {
        player.CorrectStoredTimes();
        player.PostponeAttacks();
        player.Internal.LastLoginTime = player.Internal.LastLogoutTime = ModelClock.Now;
        player.Stats.LoginTimes++;
        // A damaged file can contain a negative rank. The search for opponents fails for the lowest ones, so the
        // player could never log in again.
        player.Data.BattleRank = Math.Max(player.Data.BattleRank, 0);
        // Negative amounts of gold or rings have the same effect, because neighbours can't steal a part of them.
        player.Data.Gold = Math.Max(player.Data.Gold, 0);
        player.Data.Ring = Math.Max(player.Data.Ring, 0);
        player.Data.Authority.Remove(DevAuthority.ModifyCurrency);
        if (options.Developer) player.Data.Authority.Add(DevAuthority.ModifyCurrency);
        player.OpenNextLevel();
        player.SkipSeasonLevels();
        player.RecoverVitality();
        player.BeginDay();
        // The client may have stored that the battle was won, and reports it after the login.
        player.ProlongBattle();
        // Before the time passes, because neighbours then plan their attacks on these defences.
        player.UpdateOutdatedDefences();
        player.PassTime();
        player.RepeatOutdatedBattles();
        player.RenewShops();
        player.RenewQuestOffers();
        player.ContinueStories();
        player.UpdateQuests();
        // Reminds a player who has read a mail but not taken its gift.
        player.Data.NewMailFlag |= player.Data.Mails.Exists(static mail => !mail.RewardClaimed && mail.RewardGolds + mail.RewardDiamonds > 0);
        return player.ReportHeldDefences();
    }
}
