namespace Tavrik.Server;

// Applies the attacks that neighbours have planned, when their time has come.
partial class Player
{
    /// <summary>
    /// Applies all attacks that are due, in order of time, as soon as the last of them has been played. Together they can
    /// only take a limited part of the player's gold and rings, and each successful one protects the player for a while.
    /// </summary>
    void ApplyAttacks()
    {
        var due = Battles.Coming.Where(IsDue).OrderBy(coming => coming.Battle.Time).ToList();
        if (due.Count == 0 || due.Exists(coming => coming.Result == null)) return;
        HaveBattlesChanged |= Battles.Coming.RemoveAll(due.Contains) > 0;
        var (gold, ring, grabbed) = (Data.Gold, Data.Ring, 0);
        foreach (var coming in due)
        {
            var battle = coming.Battle;
            if (battle.BattleType == BattleNotifyTypes.ResourceIslandDefend)
            {
                ApplyIslandAttack(coming);
                continue;
            }
            if (Data.BattleProtectEndTime > battle.Time) continue;
            if (battle.AttackerWin) LoseDefence(battle, gold, ring, ref grabbed);
            else HoldDefence(coming);
            ReduceStrengthening(battle.Replay.DefenderPets);
            AddBattleNotify(battle);
        }
    }

    /// <summary>
    /// Postpones the attacks that were planned for the player's last session until its end. Call this at login, before the
    /// time of the login is updated. Otherwise, an attacker could have stolen a hotpot before the player won it.
    /// </summary>
    public void PostponeAttacks()
    {
        foreach (var coming in Battles.Coming.Where(coming => coming.Battle.BattleType == BattleNotifyTypes.Defend
            && coming.Battle.Time > Internal.LastLoginTime && coming.Battle.Time < Internal.LastLogoutTime))
        {
            coming.Battle.Time = Internal.LastLogoutTime;
            HaveBattlesChanged = true;
        }
    }

    // The stall is only attacked while the player is away, but islands are attacked at any time.
    bool IsDue(ComingBattle coming) => coming.Battle.BattleType switch
    {
        BattleNotifyTypes.Defend => coming.Battle.Time <= Internal.LastLoginTime,
        BattleNotifyTypes.ResourceIslandDefend => coming.Battle.Time <= Now,
        _ => false,
    };

    /// <summary>Whether an attack is decided and only waits until others have been played, too. Its result can't change any more.</summary>
    bool IsDecided(ComingBattle coming) => coming.Result != null && IsDue(coming);

    /// <summary>
    /// Returns how many defences have held since the last login, or null if there is no news. The number is returned again
    /// until <see cref="ForgetReportedDefences"/> is called, because the reply to the login may get lost.
    /// </summary>
    public PerfectProtectInfo? ReportHeldDefences()
    {
        if (Saved.HeldDefences is not { } held) return Saved.ReportedDefences;
        Saved.HeldDefences = null!;
        var reported = Saved.ReportedDefences ?? new();
        return Saved.ReportedDefences = new()
        {
            LevelCount = held.LevelCount + reported.LevelCount,
            DiamondWinned = held.DiamondWinned + reported.DiamondWinned,
        };
    }

    /// <summary>Call this for each request after the login, which shows that the client has received the reply to the login.</summary>
    public void ForgetReportedDefences() => Saved.ReportedDefences = null!;

    void HoldDefence(ComingBattle coming)
    {
        var held = Saved.HeldDefences ??= new();
        held.LevelCount++;
        Stats.ProtectedTimes++;
        if (coming.Result.TargetRests >= coming.Result.TowerCount) Stats.PerfectProtectedTimes++;
        coming.Battle.ProtectedTimesInARow = ++Saved.DefencesHeldInARow;
        if (BattleConfig.Default is { ProtectedTimesInARow: > 0 } config && Saved.DefencesHeldInARow % config.ProtectedTimesInARow == 0)
            held.DiamondWinned += coming.Battle.DiamondMod = Earn(CurrencyTypes.Diamond, config.ProtectedInARowDiamond);
        Count(new DefenceHeld());
    }

    void LoseDefence(BattleNotifyItem battle, int gold, int ring, ref int grabbed)
    {
        var (config, star) = (BattleConfig.Default!, battle.Replay.Star);
        var match = new BattleMatchInfo
        {
            Gold = (int)(gold * config.GoldProtectionRate),
            Ring = (int)(ring * config.RingProtectionRate),
            Hotpots = HotpotBattleItem.ConvertFromGameData(Data, Now),
        };
        Saved.DefencesHeldInARow = 0;
        battle.GoldMod = -Rob(CurrencyTypes.Gold, match.GetGoldByScoreStar(star, 1), (int)(gold * (1 - config.GoldProtectionRateMax)));
        battle.RingMod = -Rob(CurrencyTypes.Ring, match.GetRingByScoreStar(star, 1), (int)(ring * (1 - config.RingProtectionRateMax)));
        Stats.DefendGoldLosts -= battle.GoldMod;
        Stats.DefendRingLosts -= battle.RingMod;
        if (grabbed < PlayerConfig.Default!.GetCharLevelConfigMinMax(Data.CharacterLevel)?.MaxGrabbedHotpotCount
            && match.GetRandomHotpots(Random, star) is { } hotpot)
        {
            grabbed++;
            battle.Hotpot = hotpot;
            battle.GrabHotpot(this);
            Stats.HotpotLostTimes++;
        }
        // Without this, the player would only notice the loss by chance. The notice for stolen hotpots doesn't mention the gold.
        Saved.HeldDefences ??= new();
        UpdateProtectionEndTime(battle.Time + match.GetProtectingTimeSpan(star));
        // A defence that was defeated loses a part of its score.
        if (Saved.Defences.Find(defence => defence.Level == battle.Level) is { } lost)
            lost.Score -= (int)(lost.Score * config.ProtectedScoreDecreaseRate);
    }

    /// <summary>Takes a currency from the player, but never the part that is safe. Returns how much was taken.</summary>
    int Rob(CurrencyTypes currency, int amount, int safe)
    {
        var taken = Math.Clamp(GetCurrency(currency) - safe, 0, amount);
        UpdateCurrency(currency, GetCurrency(currency) - taken);
        return taken;
    }
}
