/*
 * Handles battles for islands in both directions. FinishIslandBattle settles the player's own
 * attack and, on a win, hands over the island. Neighbours' attacks are created ahead of time by
 * PlanIslandAttacks, are found by IsUnderAttack while they wait in Battles.Coming, and take effect
 * in ApplyIslandAttack. Saved.AttackedIslands holds the ids of islands that have had their
 * attempt.
 */
namespace Tavrik.Server;

partial class Player
{
    public FinishResIslandBattleResult FinishIslandBattle(FinishLevelInfo info)
    {
        var result = new FinishResIslandBattleResult { Duration = GameDuration };
        // Comes before the island is looked up, so the battle uses up strengthening even if the
        // island is gone.
        ReduceStrengthening(Saved.Game.Player.Cards);
        if (GetResourceIsland(Saved.Game.Index) is not { } island) return result;

        result.Star = info.IsWon ? island.GetScoreStar(info.Score) : 0;
        var notify = BattleReports.Create(BattleNotifyTypes.ResourceIslandAttack, Now, island.Level,
            BattleReports.GetReplay(Saved.Game.Player, Saved.Game.Match));
        BattleReports.Finish(notify, info, result.Star);
        (result.OldDefendScore, result.OldDefendTower) = (island.Score, island.TowerCount);
        // The old values have to be read before TakeIsland changes score and towers. After a
        // defeat, old and new are the same.
        if (result.Star > 0)
        {
            // Drawn before TakeIsland raises RewardIndex: at index 3, the loot is that of 3, while
            // the island then yields that of 4.
            var reward = result.BattleReward = GiveLoot(DrawIslandBattle(island));
            (notify.GoldMod, notify.RingMod, notify.DiamondMod) = (reward.Gold, reward.Ring, reward.Diamond);
            TakeIsland(island, PlayerId, info.Score);
            // PlanIslandAttacks skips ids in this list, so a recaptured island must leave it to be
            // attacked again.
            Saved.AttackedIslands.Remove(island.Id);
            UpdateResourceIsland(Saved.Game.Index, island);
            PlanBattles();
        }
        (result.NewDefendScore, result.NewDefendTower) = (island.Score, island.TowerCount);
        AddBattleNotify(notify);
        return result;
    }

    RewardInfo DrawIslandBattle(ResourceIslandBattleData island)
    {
        var reward = new RewardInfo { Type = RewardTypes.Challenge };
        // Without yields, only lobsters and season items can be drawn.
        if (island.GetRewardKeyObject() is { } yields)
        {
            reward.Gold = yields.GetBattleGold(island.RewardIndex);
            reward.Ring = yields.GetBattleRing(island.RewardIndex);
            reward.Diamond = yields.GetBattleDiamond(island.RewardIndex);
            reward.Experience = yields.GetBattleExp(island.RewardIndex);
        }
        DrawLobsters(reward, ResourceIslandConfig.Default!.LobsterReward);
        DrawSeasonItems(reward, SeasonConfig.Default?.ResourceIslandItemReward);
        return reward;
    }

    /// <summary>
    /// Draws for the current RewardIndex, so each change of hands counts. Without yields, the chest
    /// stays empty.
    /// </summary>
    public RewardInfo DrawIslandYield(ResourceIslandBattleData island)
    {
        var reward = new RewardInfo { Type = RewardTypes.Chest };
        if (island.GetRewardKeyObject() is not { } yields) return reward;
        foreach (var currency in RewardInfo.Currencies) reward.AddCurrency(currency, yields.GetWinCurrency(currency, island.RewardIndex));
        foreach (var rare in Enum.GetValues<RareValue>())
            DrawCards(reward, rare, yields.GetWinCard(rare, island.RewardIndex), kinds: 1, newCardRate: null);
        return reward;
    }

    /// <summary>
    /// Plans the neighbours' attacks on the islands that the player holds. There is only one attempt for each island, at a
    /// random time.
    /// </summary>
    void PlanIslandAttacks()
    {
        // Forgets islands that are no longer on the map, so the list can't grow forever.
        Saved.AttackedIslands.RemoveAll(id => GetResourceIsland(id) == null);
        foreach (var island in ResourceIslands.Where(island => island.GetDefenderId() == PlayerId
            && !island.GetAttackTimeIsUp(Now) && !Saved.AttackedIslands.Contains(island.Id)).ToArray())
        {
            // The upper bound is exclusive: with 600 seconds left, the attack comes 0 to 599
            // seconds from now, before AttackEndTime.
            var time = Now.AddSeconds(Random.Next((int)(island.AttackEndTime - Now).TotalSeconds));
            // An island without an attacker isn't noted as attacked, so the next planning tries it
            // again.
            if (CreateIslandAttack(time, island) is not { } attack) continue;
            Plan(attack, island.Id);
            Saved.AttackedIslands.Add(island.Id);
        }
    }

    /// <summary>Returns null if nobody wants the island back.</summary>
    BattleNotifyItem? CreateIslandAttack(DateTime time, ResourceIslandBattleData island)
    {
        if (island.GetAttackerSetup() is not { } attacker) return null;
        // Side A is the player's, as set in CreateIsland, so its cards and profession defend.
        var match = GetOwnDefence(island.Level, island.Score, island.TowerCount);
        (match.PlayerPets, match.Profession) = (island.PlayerSetupA.Cards, island.PlayerSetupA.Profession);
        return BattleReports.Create(BattleNotifyTypes.ResourceIslandDefend, time, island.Level,
            ObjectType.Clone(BattleReports.GetReplay(attacker, match))!);
    }

    /// <summary>Whether a neighbour's attack on the island isn't decided yet.</summary>
    public bool IsUnderAttack(ResourceIslandBattleData island) => Battles.Coming.Exists(coming => coming.Island == island.Id);

    void ApplyIslandAttack(ComingBattle coming)
    {
        var index = GetIndexOfResourceIsland(coming.Island);
        // If the island is gone or has another holder by now, the attack lapses without a report.
        if (GetResourceIsland(index) is not { } island || island.GetDefenderId() != PlayerId) return;
        // Defending costs strengthening whoever wins.
        ReduceStrengthening(coming.Battle.Replay.DefenderPets);
        if (coming.Battle.AttackerWin)
        {
            TakeIsland(island, coming.Battle.Replay.PlayerId, coming.Battle.Replay.Score);
            UpdateResourceIsland(index, island);
        }
        else Count(new DefenceHeld());
        AddBattleNotify(coming.Battle);
    }
}
