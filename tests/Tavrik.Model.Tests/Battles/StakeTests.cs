/*
 * Follows a player's hotpots from the slots in `GameData` to the list an attacker sees, and from a
 * grabbed one back to its slot. Other tests choose one of the player's defences by its number of
 * towers, and add up what past attacks cost him in pets, gold and hotpots. Times are set a tick
 * around one fixed noon, and chance comes from `Draws`, so limits and choices can be hit exactly.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Battles;

/// <summary>Tests what attackers can take from a player, and which of the player's defences they meet.</summary>
public class StakeTests : ModelTest
{
    /// <summary>
    /// Adds nothing to `GameDataCache`; the test needs just its `SetData` and `Data`.
    /// </summary>
    sealed class Cache : GameDataCache;

    static readonly DateTime _noon = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Both numbers are ticks relative to noon, so 0 means "right now" and -1 "just over".
    /// </summary>
    static CookingSlotItem Stove(int protectedUntil, int doneAt) => new()
    {
        State = CookingSlotStates.HasHotPot, Hotpot = "soup", ProtectionFinishTime = _noon.AddTicks(protectedUntil),
        FinishTime = _noon.AddTicks(doneAt),
    };

    [Fact]
    public void UnprotectedHotpotsAreAtStakeUntilTheyAreDone()
    {
        var data = new GameData
        {
            HotpotSlots =
            [
                new(), null!,
                new() { State = HotpotSlotStates.HasHotpot, Hotpot = "waits", Duration = 60 },
                new() { State = HotpotSlotStates.HasHotpot, Hotpot = "protected", Protection = true },
                new() { State = HotpotSlotStates.HotpotLost, Hotpot = "lost" },
            ],
            CookingSlots = [Stove(0, 10), Stove(-1, 0), Stove(-1, 1)],
        };

        var stake = HotpotBattleItem.ConvertFromGameData(data, _noon);

        // The first stove is protected up to and including this tick, and the second is done by
        // now, which leaves the third. `Index` is the position in the slot's own list, with empty
        // and null slots counted, because `GrabHotpot` uses it to find the slot again.
        Assert.Equal([(false, 2, "waits", 60), (true, 2, "soup", 0)],
            stake.Select(item => (item.IsCookingHotpot, item.Index, item.Hotpot, item.Duration)));
    }

    [Fact]
    public void HotpotIsAtStakeUntilItIsDone()
    {
        // The last entry names no hotpot and appears in neither list. "done" ends exactly now and
        // no longer counts as cooking.
        HotpotBattleItem[] hotpots =
        [
            new() { Hotpot = "waits" },
            new() { Hotpot = "done", IsCookingHotpot = true, HasFinishTime = true, FinishTime = _noon },
            new() { Hotpot = "cooks", IsCookingHotpot = true, HasFinishTime = true, FinishTime = _noon.AddTicks(1) },
            new(),
        ];
        Assert.Equal(["waits"], hotpots.PreparingHotpots(_noon).Select(h => h.Hotpot));
        Assert.Equal(["cooks"], hotpots.CookingHotpots(_noon).Select(h => h.Hotpot));
    }

    /// <summary>
    /// Without a part the full 3600 seconds count, divided by the time scale, where 0 works like 1.
    /// With one, the time left lies between 50% and 100%, or between 80% and 100% for an NPC:
    /// 0.9999 gives 2880 + 0.9999 × 720, cut to 3599.
    /// </summary>
    [Theory]
    [InlineData(1f, null, false, 3600)]
    [InlineData(2f, null, false, 1800)]
    [InlineData(0f, null, false, 3600)]
    [InlineData(1f, 0.0, false, 1800)]
    [InlineData(1f, 0.9999, false, 3599)]
    [InlineData(1f, 0.0, true, 2880)]
    [InlineData(1f, 0.9999, true, 3599)]
    public void MadeUpHotpotIsDoneInTheSecondPartOfItsTime(float timeScale, double? part, bool forNpc, int seconds)
    {
        Load(("soup", new HotpotInfo { RandomWeight = 1, CookingDuration = 3600 }),
            ("game", new QuorlGameConfig { DebugTimeScale = timeScale }));
        // The first number picks the hotpot and the second the part of its time, so a second one
        // is supplied just when a part is asked for.
        var draws = part is { } drawn ? new Draws(0, drawn) : new Draws(0);

        var hotpot = forNpc
            ? HotpotBattleItem.CreateRandomHotpot(draws, null, _noon, part != null)
            : HotpotBattleItem.CreateRandomHotpot(draws, _noon, part != null);

        Assert.Equal(("soup", _noon.AddSeconds(seconds)), (hotpot!.Hotpot, hotpot.FinishTime));
        Assert.Equal(0, draws.Left);
    }

    /// <summary>
    /// The slot is emptied only if the grabbed hotpot was cooking, the index lies within the list
    /// and the slot still holds the same hotpot. By then the player may have put another one there.
    /// </summary>
    [Theory]
    [InlineData(true, 0, "soup", CookingSlotStates.HotpotLost)]
    [InlineData(true, 0, "stew", CookingSlotStates.HasHotPot)]
    [InlineData(true, 1, "soup", CookingSlotStates.HasHotPot)]
    [InlineData(true, -1, "soup", CookingSlotStates.HasHotPot)]
    [InlineData(false, 0, "soup", CookingSlotStates.HasHotPot)]
    public void GrabbedHotpotIsLostWhereItWas(bool cooking, int index, string hotpot, CookingSlotStates state)
    {
        Load(World.Records);
        var cache = new Cache();
        cache.SetData(new GameData { CookingSlots = [Stove(0, 0)] });
        new BattleNotifyItem { Hotpot = new() { IsCookingHotpot = cooking, Index = index, Hotpot = hotpot } }.GrabHotpot(cache);
        Assert.Equal(state, cache.Data!.CookingSlots[0].State);
    }

    /// <summary>
    /// The defences with the most towers are candidates, two of them when `elected` is 2: b and c
    /// with 7 each. Among equals the one listed first wins, so with one candidate it is b. Fewer
    /// defences than asked for give none.
    /// </summary>
    [Theory]
    [InlineData("5a 7b 7c 2d", 2, 0.0, "b")]
    [InlineData("5a 7b 7c 2d", 2, 0.99, "c")]
    [InlineData("5a 7b 7c 2d", 1, 0.99, "b")]
    [InlineData("5a 7b", 3, null, null)] // too few to choose from
    [InlineData("5a 7b", 0, null, null)]
    public void AttackersMeetOneOfTheBestDefences(string setups, int elected, double? draw, string? level)
    {
        Load(("match", new MatchConfig { PlayerDefenseLevelCountElected = elected }));
        Assert.Equal(level, Defences(setups).GetRandomDefenseInfo(Draws.Of(draw))?.Level);
    }

    /// <summary>
    /// Half is rounded down but is at least one: three defences leave only b, and four leave b and
    /// d. A single candidate needs no draw.
    /// </summary>
    [Theory]
    [InlineData("", null, null)]
    [InlineData("3a", null, "a")]
    [InlineData("3a 9b 1c", null, "b")]
    [InlineData("3a 9b 1c 4d", 0.99, "d")]
    public void OrOneOfTheBetterHalf(string setups, double? draw, string? level) =>
        Assert.Equal(level, Defences(setups).GetRandomDefenseInfoHigher(Draws.Of(draw))?.Level);

    /// <summary>
    /// One digit for the towers, followed by the name of the level, so "7b" has 7 towers and level
    /// "b".
    /// </summary>
    static PlayerBattleData Defences(string setups) => new()
    {
        DefenseInfos = [.. setups.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(s =>
            new PlayerDefenseInfo { TowerCount = s[0] - '0', Level = s[1..] })],
    };

    [Fact]
    public void DefencesWearPetsOut()
    {
        var player = new PlayerBattleData
        {
            Pets = [new() { Pet = "cat", Level = 5 }, new() { Pet = "dog", Level = 2, Strengthen = 2 },
                new() { Pet = "owl", Level = 3, Strengthen = 1 }],
            NotifyItems =
            [
                new() { OnStageDefendPets = ["cat"], DefeatedDefendPets = ["cat", "dog"], GoldMod = 100 },
                new() { OnStageDefendPets = ["dog", "cat", "dog"], GoldMod = -30, Hotpot = new() },
                new() { OnStageDefendPets = ["owl"], DefeatedDefendPets = null!, GoldMod = -20 },
                null!,
            ],
        };

        // Being on stage and being defeated both count, and so does being listed twice. The cat
        // gets 2 from the first battle and 1 from the second, the dog 1 and 2. The owl's battle
        // has no list of defeated pets, and the owl is not counted.
        Assert.Equal([("cat", 3), ("dog", 3)], player.GetOnStagePetsInNotifyItems(BattleSides.Defend));
        Assert.Equal([2, 0, 1], player.FixStrengthenPets().Select(pet => pet.Strengthen));
        // Losses of 30 and 20 add up to 50, and the gain of 100 is not set against them. The null
        // entry is skipped.
        Assert.Equal((50, 1), (player.CountTotalGoldLost(), player.CountTotalHotpotLost()));
    }
}
