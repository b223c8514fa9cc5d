/*
 * Each test logs in a beginner, calls update methods of the player, and compares the resulting
 * data and the queued notifications with the expected ones. Told() returns the queued
 * notifications as one text and empties the queue, so where its result is ignored, it only
 * discards what the preparation sent. Device.Now is the clock for the tests that depend on time,
 * and they move it by assigning to it.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Players;

/// <summary>Tests what each change does to the player's data, and which notifications it sends.</summary>
public class ChangeTests : CacheTest
{
    public ChangeTests() => Player.SetData(Beginner);

    /// <summary>
    /// A negative balance becomes 0, so the beginner's 250 gold give an increment of -250, and the
    /// text leaves out Value because it is 0. Setting the same 250 again sends nothing. Vitality
    /// rises from 50 to its limit of 103. None and a number outside the enum are ignored without an
    /// exception.
    /// </summary>
    [Theory]
    [InlineData(CurrencyTypes.Gold, -5, "CurrencyUpdateNotify{CurrencyType=Gold, Increment=-250}")]
    [InlineData(CurrencyTypes.Gold, 250, "")]
    [InlineData(CurrencyTypes.Vitality, 1000, "CurrencyUpdateNotify{CurrencyType=Vitality, Value=103, Increment=53}")]
    [InlineData(CurrencyTypes.None, 7, "")]
    [InlineData((CurrencyTypes)99, 7, "")]
    public void BalancesKeepTheirLimits(CurrencyTypes type, int value, string told)
    {
        Player.UpdateCurrency(type, value);
        Assert.Equal(told, Told());
    }

    [Fact]
    public void InventoryCountsWhatIsThere()
    {
        // The expected pairs are count and increment. Removing 5 of 3 leaves 0 but reports -5, the
        // amount asked for. The second removal finds nothing and the second update to 2 changes
        // nothing, so both are silent.
        Player.AddInventoryItem("shell", 3);
        Player.RemoveInventoryItem("shell", 5);
        Player.RemoveInventoryItem("shell", 1);
        Player.UpdateInventoryItem("shell", 2);
        Player.UpdateInventoryItem("shell", 2);
        Player.UpdateInventoryItem("shell", 0);
        Assert.Equal(["3 3", "0 -5", "2 2", "0 -2"], Player.Notifications.Cast<InventoryUpdateNotify>()
            .Select(item => $"{item.Count} {item.Increment}"));
        Assert.Empty(Player.Data!.InventoryItems);

        Player.AddInventoryItem("shell", int.MaxValue);
        // The sum stops at the limit, because wrapping around would make the count negative.
        Player.AddInventoryItem("shell", 1);
        Assert.Equal(int.MaxValue, Player.GetInventoryItemCount("shell"));
    }

    /// <summary>
    /// Half an hour gives 50 gold, a rate of 100 an hour, so the limit of 800 is reached after 8
    /// hours. The longest case is 72,000,000,000 seconds, more than an int can hold.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0.5, 50)]
    [InlineData(100, 800)]
    [InlineData(20_000_000, 800)] // two thousand years
    public void CatsCollectUntilTheyAreFull(double hours, int gold)
    {
        Player.UpdateGoldCatState(new() { LastReceiveTime = new(2026, 1, 1) });
        Assert.Equal(gold, Player.GetGoldCatReceive(new DateTime(2026, 1, 1).AddHours(hours)));
    }

    [Theory]
    [InlineData(0, "pond")]
    [InlineData(50, "reef")]
    [InlineData(100, "reef")] // the last chapter there is
    public void ChallengesComeFromTheChapterOfTheRank(int rank, string level)
    {
        // Each chapter gets one level, which makes the random choice predictable. The levels are
        // loaded in the opposite order of their chapters, so their position can't decide.
        Load(("shore", new ChallengeChapterInfo()), ("deep", new ChallengeChapterInfo()),
            ("reef", new LevelChallengeInfo { Chapter = "deep" }), ("pond", new LevelChallengeInfo { Chapter = "shore" }));
        Player.Data!.BattleRank = rank;
        var levels = new DataCollection(null, null);
        foreach (var key in World.Levels) levels.AddDataObject(new(key, key));
        var config = new DefaultConfigProvider(new(null, null), levels, new(null, null));

        Assert.Equal(level, Player.GetRandomChallengeLevelKey(config));
        Assert.Null(Player.GetRandomChallengeLevelKey(null));
        Assert.Equal((1, -1, "level2", null), (config.IndexOfMainLevel("level2"), config.IndexOfMainLevel("cave"),
            config.GetMainLevelId(1), config.GetMainLevelId(4)));
        Assert.Equal((1, -1, null), (config.IndexOfChapter("deep"), config.IndexOfChapter("sky"), config.GetChapterId(2, false)));
    }

    [Fact]
    public void HotpotsGoByTheirSlots()
    {
        Player.UpdateHotpotSlot(1, new() { State = HotpotSlotStates.HasHotpot, Hotpot = "soup" });
        Player.UpdateCookingSlot(0, new() { State = CookingSlotStates.HotpotLost });
        Player.UpdateCookingSlot(1, new() { State = CookingSlotStates.HasHotPot, Hotpot = "stew", FinishTime = Device.Now.AddHours(2) });
        Assert.Equal((1, 1, 0, 0), (Player.GetIdleHotpotCount(), Player.GetCookableHotpotCount(),
            Player.FindEmptyHotpotSlot(), Player.FindEmptyCookingSlot()));
        // IsCookingSlotFull is true although FindEmptyCookingSlot has just returned 0, where the
        // lost hotpot is. Neither method can stand in for the other.
        Assert.Equal((true, false, true), (Player.IsCookingSlotFull(), Player.IsHotpotSlotFull(), Player.IsAnyHotpotLost()));
        // Slot 1 is open, slot 2 can be opened at level 5, and slot 4 doesn't exist.
        Assert.Equal((-1, 5, -1, 100), (Player.GetHotpotSlotOpenLevel(1), Player.GetHotpotSlotOpenLevel(2),
            Player.GetHotpotSlotOpenLevel(4), Player.GetHotpotSlotOpenPrice(2)));
        Assert.False(Player.CanHotpotSlotOpen(2));

        Told();
        // The second call is refused while the first protection lasts, and it adds no notification
        // to the two below.
        Assert.True(Player.ProtectCooking(1));
        Assert.False(Player.ProtectCooking(1));
        Assert.Equal(["ProtectionCatStateNotify", "CookingSlotStateNotify"], Player.Notifications.Select(notify => notify.GetType().Name));
        Assert.Equal((Device.Now.AddHours(3), 3 * 3600),
            (Player.GetCookingSlotAt(1)!.ProtectionFinishTime, Player.GetCookingSlotAt(1)!.ProtectionDuration));
        // After 2.5 hours the stew, due after 2, is finished, but the protection of 3 hours still
        // runs, so slot 1 counts for both.
        Device.Now = Device.Now.AddHours(2.5);
        Assert.Equal((1, 1), (Player.GetFinishedHotpotCount(), Player.FindProtectingCookingSlot()));
    }

    // Deck A has four open slots, with ant and bee in the first two.
    [Theory]
    [InlineData("cat", 1, "ant cat")]
    [InlineData("ant", 1, "bee ant")]
    [InlineData("ant", 0, null)]
    [InlineData("cat", 2, "ant bee cat")]
    [InlineData("cat", 4, null)]
    [InlineData("cat", -1, null)]
    [InlineData("owl", 0, null)]
    public void PetsTakeSlotsOrChangePlaces(string pet, int slot, string? deck)
    {
        // These are ant, bee and cat, so owl is refused as a pet that the player doesn't have. In
        // slot 1, cat replaces bee, while ant changes places with it. Putting ant in slot 0 would
        // change nothing and is refused too.
        foreach (var key in World.Pets.Take(3)) Player.EnsurePetItem(key);
        Player.EquipPetAt("ant", CardDeckTypes.A, 0);
        Player.EquipPetAt("bee", CardDeckTypes.A, 1);
        Told();
        // This has to be asked before equipping, which changes the answer: once ant is in slot 1,
        // moving it there is refused.
        Assert.Equal(deck != null, Player.CanEquipPetAt(pet, CardDeckTypes.A, slot));
        Assert.Equal(deck != null, Player.EquipPetAt(pet, CardDeckTypes.A, slot));
        Assert.Equal(deck ?? "ant bee", string.Join(' ', Player.GetAttackPets().Select(item => item.Pet)));
        Assert.Equal(deck == null ? 0 : 1, Player.Notifications.Count);
    }

    [Fact]
    public void PetOfADeckStaysOutOfEmptySlots()
    {
        Player.EnsurePetItem("ant");
        Player.EquipPetAt("ant", CardDeckTypes.A, 0);
        Assert.False(Player.CanEquipPetAt("ant", CardDeckTypes.A, 1));
        // The refusals in the cases above return false, but this one throws. The deck must be
        // unchanged afterwards.
        Assert.Equal("PetPositionInvalid", Assert.Throws<TavrikException>(() => Player.EquipPetAt("ant", CardDeckTypes.A, 1)).Message);
        Assert.Equal("ant", Player.GetCardDeck(CardDeckTypes.A)!.Cards[0]);
    }

    [Fact]
    public void BestResultOfALevelStays()
    {
        Player.UpdateLevelStateAsPlayed("level1");
        Player.UpdateLevelState("level1", 3, 400);
        Player.UpdateLevelState("level1", 2, 500);
        Player.UpdateLevelState("level1", 2, 500);
        Player.UpdateLevelStateAsPlayed("level1");
        Player.UpdateLevelState("cave", 3, 100);
        // The three changes are played, 3 stars and 500 points. Stars and score are kept
        // separately, so the result with 2 stars still raises the score.
        Assert.Equal(3, Player.Notifications.Count);
        var level = Assert.Single(Player.GetMainLevelItems());
        Assert.Equal((LevelPlayState.Cleared, 3, 500), (level.State, level.Star, level.HighScore));

        Assert.True(Player.IsMainLevelCleared());
        Assert.False(Player.HasTutorialLevel());
        Told();
        Player.AddLevel("level2", notify: true);
        Player.AddLevel("level2", notify: true);
        Player.AddLevel("cave", notify: true);
        Assert.Equal("LevelAddNotify{Key=\"level2\"} LevelAddNotify{Key=\"cave\"}", Told());
        Assert.Equal((2, false, true), (Player.MainLevelCount, Player.IsMainLevelCleared(), Player.HasTutorialLevel()));
    }

    [Theory]
    [InlineData(5, 10, 40)]
    [InlineData(5, 7200, 10)]
    [InlineData(0, 10, 10)]
    public void OpponentsBecomeDearer(int times, int secondsAgo, int price)
    {
        Player.UpdateRefreshBattleTimes(times, Device.Now.AddSeconds(-secondsAgo), 0);
        Assert.Equal(price, Player.GetRefreshBattlePrice(Device.Now));
    }

    [Fact]
    public void AttacksOfOnePlayerShareARevenge()
    {
        foreach (var (player, level) in new[] { (1, "level1"), (2, "level1"), (1, "level2"), (1, "level1") })
            Player.AddBattleNotify(new() { BattleType = BattleNotifyTypes.Defend, Level = level, Replay = new() { PlayerId = player } });
        // Player and level must both match. The kept attacks are player 2 on level1, player 1 on
        // level2 and player 1 on level1, so only the last one fits.
        Player.UpdateRevengeState(1, "level1", Device.Now);
        // Only three attacks are kept, so the first one is gone.
        Assert.Equal([false, false, true], Player.GetBattleNotifyItemsList().Select(item => item.RevengeStarted));
    }

    [Fact]
    public void EventsAdvanceDailyTasks()
    {
        Player.UpdateDailyTask(0, new() { DailyTask = "clear", Value = 1 });
        Player.UpdateDailyTask(2, new() { DailyTask = "clear", Value = 3 });
        Told();
        Player.HandleDailyTaskEvent("Tavrik.LevelCleared");
        Player.HandleDailyTaskEvent("Tavrik.ChallengeWin");
        Assert.Equal("DailyTaskNotify{Item=DailyTaskSlotItem{DailyTask=\"clear\", Value=2}}", Told());
        // The finished task in slot 2 counts as a reward only once RingCat is unlocked.
        Assert.Equal(0, Player.CountDailyTaskReward());
        Player.UnlockGameSystem(GameSystemEnum.RingCat);
        Assert.Equal(1, Player.CountDailyTaskReward());
    }

    [Fact]
    public void GuildCanBeLeft()
    {
        Player.UpdateGuild(new()
        {
            Id = "g",
            Members = [new() { Id = 42, Title = GuildModel.GuildMemberTitle.ViceCaptain }, new() { Id = 7 }],
        });
        Assert.Equal(("g", true, false), (Player.Data!.Guild.GuildId, Player.CanKickGuildMember(7), Player.CanKickGuildMember(42)));
        Told();
        // Null means that the player has left, which clears the guild and the player's own guild
        // data, each with a notification.
        Player.UpdateGuild(null);
        Assert.Equal("GuildDataNotify{} PlayerGuildDataNotify{Data=PlayerGuildData{}}", Told());
        Assert.False(Player.CanKickGuildMember(7));
    }
}
