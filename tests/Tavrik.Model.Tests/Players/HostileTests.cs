/*
 * Updates with unusable content are sent to the player in three situations: with indexes outside
 * the lists, with notifications that lack their record, and before any data is set. In the first
 * and last, nothing may change or be sent. In the second, the missing record is stored or skipped,
 * and later reads, repairs and a new login have to cope with it. An exception from any of these
 * calls fails the test.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Players;

/// <summary>Tests changes with invalid positions and missing records, because messages can contain both.</summary>
public class HostileTests : CacheTest
{
    [Theory]
    [InlineData(-1)]
    [InlineData(int.MinValue)]
    [InlineData(1000)]
    [InlineData(int.MaxValue)]
    public void PositionsOutOfReachAreDropped(int index)
    {
        Player.SetData(Beginner);
        // Updates change Player.Data in place, so the comparison at the end needs a copy.
        // Comparing the object with itself would prove nothing.
        var before = GameData.Formatter.Clone(Player.Data, null, false);
        Device.Entries.Clear();

        Player.UpdateHotpotSlot(new HotpotSlotStateNotify { Index = index });
        Player.UpdateCookingSlot(new CookingSlotStateNotify { Index = index });
        Player.UpdateDailyTask(index, new());
        Player.UpdateShopCardItem(new() { Index = index });
        Player.UpdateShopCardStrengthen(new() { Index = index });
        Player.UpdateShopChest(new() { Index = index });
        Player.UpdateResourceIsland(new() { Index = index });
        Player.UpdateSoloAdventure(index, new());
        // Each of the eight updates above logs one error. The three calls below are left out of
        // this count and are only checked for changes and notifications.
        Assert.Equal(8, Device.Errors.Count());
        Player.UpdateMailState(index, true, true);
        Player.UpdateQuestProgress("fish", index, 1, true);
        Player.EquipPetAt("cat", CardDeckTypes.A, index);

        Assert.Empty(Player.Notifications);
        Assert.True(ObjectType.ObjectEquals(before, Player.Data));
    }

    [Fact]
    public void AbsentRecordsReadAsEmptyOnes()
    {
        Player.SetData(Beginner);
        // The notification names a slot but has no item, so the counts and searches below meet a
        // slot without a record.
        Player.UpdateHotpotSlot(new HotpotSlotStateNotify { Index = 1 });
        Player.UpdateCookingSlot(new CookingSlotStateNotify { Index = 1 });
        Player.UpdateShopChest(new() { Index = 3 });
        Player.UpdateDailyTask(2, new() { DailyTask = "win" });
        Player.UpdateProtectionCatState(new());
        Player.UpdateCharacterAbility(new CharacterAbilityNotify());
        Player.UpdateSeasonData(new SeasonDataNotify());
        foreach (var chest in Enum.GetValues<ChestTypes>()) Player.UpdateChestState(chest, null!);
        Player.UpdatePetItem(new PetItemNotify());
        Player.UpdateBattleMatch(new RefreshBattleNotify());
        Player.AddBattleNotify(null);
        Player.UpdateSiteItem(null, true);
        Player.UpdatePlayerGuildData(null);

        Assert.Equal((0, 0, 0), (Player.GetIdleHotpotCount(), Player.GetFinishedHotpotCount(), Player.CountDailyTaskReward()));
        Assert.Equal((TimeSpan.Zero, 10, 0), (Player.GetTimerChestRestTime(), Player.GetChallengeStarMax(), Player.FindEmptyCookingSlot()));
        Assert.False(Player.ProtectCooking(1) || Player.CanClaimSeasonLevelReward());
        Player.UnlockProfession(CardProfession.Warrior);
        Player.FixCardDecks();
        // Logging in again with the same data must repair what the updates left behind. The
        // season, emptied above, is the current one again.
        Player.SetData(Player.Data!);
        Assert.Equal("summer", Player.Data!.SeasonData.SeasonId);
    }

    [Fact]
    public void NothingHappensBeforeTheLogin()
    {
        Player.UpdateCurrency(CurrencyTypes.Gold, 5);
        Player.UpdateHotpotSlot(new HotpotSlotStateNotify());
        Player.UpdatePlayingState(new LevelPlayingStateNotify());
        Player.UpdateGuild(new());
        Player.UpdatePetItem(new PetItemNotify { Item = new() { Pet = "cat" } });
        Player.EquipPetAt("cat", CardDeckTypes.A, 0);
        Assert.Empty(Player.Notifications);
        // Without data the getters fall back to defaults, such as a vitality limit of 101 where
        // the beginner has 103.
        Assert.Equal(("", 101, false), (Player.PlayerName, Player.GetMaxVitality(), Player.CanGetRingChestReward()));
    }
}
