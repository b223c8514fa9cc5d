namespace Tavrik.Server;

partial class Player
{
    /// <summary>
    /// Corrects all times that are too far ahead because the clock was wrong when they were stored: what has happened
    /// can't be in the future, and no end can be further away than its whole time span. Otherwise, the player would have
    /// to wait until the clock reaches these times again.
    /// </summary>
    public void CorrectStoredTimes()
    {
        LimitPastTimes();
        LimitEnds();
        MovePeriods();
        LimitBattles();
    }

    // The daily and weekly resets aren't included, because they only ask whether the date has changed. The end of the
    // guild's week isn't either, because it is copied from the guild, which corrects its own times.
    void LimitPastTimes()
    {
        Limit(ref Data.GoldCat);
        Limit(ref Data.RingCat);
        Limit(ref Data.LevelStartTime);
        Limit(ref Data.LastVitalityRecoverTime);
        Limit(ref Data.LastResIslandRefreshTime);
        Limit(ref Data.LastSoloAdvRefreshTime);
        Limit(ref Data.RefreshBattleResetTime);
        Limit(ref Saved.TVToldTime);
        Limit(ref Saved.GuildToldTime);
        if (Saved.Game is { } game) Limit(ref game.StartTime);
        foreach (var chest in (ChestState[])[Data.TimerChest, Data.ChallengeChest, Data.RingChest, Data.GoldBuyingChest])
            Limit(ref chest.StartTime);
        foreach (var mail in Data.Mails) Limit(ref mail.Time);
    }

    void LimitEnds()
    {
        var (config, match, islands) = (QuorlGameConfig.Default!, MatchConfig.Default!, ResourceIslandConfig.Default!);
        Limit(ref Data.PlayingEndTime, TimeSpan.FromSeconds(match.InitBattleTimeLimit));
        Limit(ref Saved.NextGuildAdventure, GuildAdventures.Cycle);
        Limit(ref Data.BattleProtectEndTime, new BattleMatchInfo().GetProtectingTimeSpan(star: 3));
        Limit(ref Data.ProtectionCat.CoolDownFinishTime, config.GetTimeSpan(TimeSpan.FromHours(PlayerConfig.Default!.ProtectionCatCdHour)));
        foreach (var (index, chest) in ShopConfig.Default!.ShopChests.Index())
            Limit(ref GetOrCreateShopItem(index)!.CoolDownEndTime, config.GetTimeSpan(TimeSpan.FromMinutes(chest.CoolDownM)));
        foreach (var adventure in GetSoloAdventures())
            Limit(ref adventure.FinishTime, TimeSpan.FromHours(SoloAdventureConfig.Default!.DurationH));
        foreach (var island in ResourceIslands)
            if (island.DefendEndTime > Now.AddMinutes(islands.DefendTimeSpanM)) SetTimes(island, islands);
        foreach (var opponent in Internal.MatchChallengedPlayerIds)
            Limit(ref opponent.ClearTime, TimeSpan.FromSeconds(match.ChallengeKeepTime));
    }

    void MovePeriods()
    {
        var config = QuorlGameConfig.Default!;
        foreach (var pet in Data.Pets)
        {
            Move(ref pet.CDStartTimeStamp, ref pet.CDEndTimeStamp);
            // If only the end is damaged, the pet would rest for ever.
            Limit(ref pet.CDEndTimeStamp, TimeSpan.FromSeconds(config.GetStrengthenCD(pet.GetPetObject()?.Rare ?? default)));
        }
        foreach (var offer in Data.ShopCardStrengthen) Move(ref offer.CDStartTimeStamp, ref offer.CDEndTimeStamp);
        foreach (var quest in Data.Quests) Move(ref quest.StartTime, ref quest.EndTime);
        foreach (var stove in Data.CookingSlots)
        {
            var cooking = TimeSpan.FromSeconds(stove.GetHotpotObject()?.CookingDuration ?? 0);
            // Unless a cat protects the stove, the end of its protection is the time when the cooking started.
            var protection = stove.ProtectionDuration == 0 ? default : cooking + TimeSpan.FromHours(1);
            Move(ref stove.ProtectionFinishTime, ref stove.FinishTime, config.GetTimeSpan(protection));
            Limit(ref stove.FinishTime, config.GetTimeSpan(cooking));
        }
        // The trader's next visit is planned when the last one ends. If it is too far away, the trader comes now.
        if (MistBusinessmanConfig.Default is { } trader && GetSiteItem(trader.Site) is { } site
            && site.StartTime > Now.AddHours(trader.DurationTimeH + trader.OpeningTimeMaxH)) Move(ref site.StartTime, ref site.EndTime);
    }

    void LimitBattles()
    {
        foreach (var battle in GetBattleNotifyItemsList().Concat(Battles.Television))
            HaveBattlesChanged |= Limit(ref battle.Time)
                | Limit(ref battle.RevengeEndTime, TimeSpan.FromSeconds(BattleConfig.Default!.RevengeTimeLimit));
        var (islands, attacks) = (ResourceIslandConfig.Default!, 0);
        foreach (var coming in Battles.Coming)
            HaveBattlesChanged |= Limit(ref coming.Battle.Time, coming.Battle.BattleType switch
            {
                BattleNotifyTypes.Defend => TimeSpan.FromHours(++attacks * _hoursBetweenAttacks.Max),
                BattleNotifyTypes.ResourceIslandDefend => TimeSpan.FromMinutes(islands.DefendTimeSpanM - islands.AttackRestM),
                _ => default,
            });
    }

    /// <summary>Moves a time to the latest possible one if it is later. Returns whether it has changed.</summary>
    bool Limit(ref DateTime time, TimeSpan span = default)
    {
        var latest = Now + span;
        if (time <= latest) return false;
        time = latest;
        return true;
    }

    /// <summary>Limits the start of a period, and moves its end by the same time.</summary>
    void Move(ref DateTime start, ref DateTime end, TimeSpan span = default)
    {
        var before = start;
        // Some periods have no end.
        if (!Limit(ref start, span) || end <= Now) return;
        // A damaged file can contain a start that is thousands of years away. With it, the player could never log in again.
        var shift = before - start;
        end = shift < end - DateTime.MinValue ? end - shift : start;
    }
}
