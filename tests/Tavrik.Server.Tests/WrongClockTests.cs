/*
 * Puts the device clock a year ahead and checks that times stored meanwhile don't block the player
 * once the clock is right again. The theory plays each case from start to end: log in and act in
 * the wrong year, go back, log in again, wait and repeat or check the action. The two facts skip
 * the wrong session and write far-off times straight into the records that StoredTimes finds by
 * reflection, then send a login and look at what is left.
 */
using System.Collections;
using System.Reflection;
using Halvex.Tests.Records;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

/// <summary>Tests players whose clock was a year ahead for one session.</summary>
public class WrongClockTests : ServersTest
{
    /// <summary>What the player does while the clock is ahead, how long they have to wait afterwards, and what they can then do.</summary>
    public static TheoryData<string, Action<WrongClockTests>, TimeSpan, Action<WrongClockTests>> Cases => new()
    {
        { "shop chest", test => test.Ask(Sender.SendShopOpenChest(new())), TimeSpan.FromMinutes(30),
            test => test.Ask(Sender.SendShopOpenChest(new())) },
        { "timer chest", test => test.Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer })), TimeSpan.FromHours(4),
            test => test.Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer })) },
        { "guard cat", test => test.CookAndProtect(), TimeSpan.FromHours(8), test => test.CookAndProtect() },
        { "stove", test => test.Ask(Sender.SendStartCooking(new())), TimeSpan.FromSeconds(30),
            test => test.Ask(Sender.SendGetCookingReward(new())) },
        { "pet", test => test.Ask(Sender.SendPetStrengthen(new() { Key = "Pet_Duck" })), TimeSpan.FromMinutes(30),
            static _ => Assert.False(Client.GetPetItem("Pet_Duck")!.IsInCD()) },
        { "cats", test => test.Ask(Sender.SendGoldCatReceive(new())), TimeSpan.FromHours(2),
            test => Assert.Equal((40, 2),
                (test.Ask(Sender.SendGoldCatReceive(new())).Gold, test.Ask(Sender.SendRingCatReceive(new())).Ring)) },
        { "adventure", test => test.WinAdventure(), TimeSpan.FromHours(4), test => test.WinAdventure() },
        { "island", test => test.FightForFirstIsland(isWon: true), TimeSpan.FromMinutes(241),
            test => test.Ask(Sender.SendClaimResIsland(new() { Id = Client.GetResourceIsland(0)!.Id })) },
        { "opponent", test => test.Ask(Sender.SendRefreshBattle(new())), TimeSpan.FromHours(1),
            static _ => Assert.Equal(0, Client.GetRefreshBattlePrice(Client.Now)) },
        { "trader", test => test.Change(player =>
            {
                // The quest has to be given first, because the next line looks it up and passes
                // the result on as not null.
                player.GiveQuest("Quest_Teahouse2");
                player.ClaimQuest(player.GetQuest("Quest_Teahouse2")!);
            }), TimeSpan.FromMinutes(1), test => Assert.True(test.Player.IsSiteOpen("Site_Mist")) },
    };

    /// <summary>
    /// The cases hold delegates, which xUnit can't serialize, so they are only enumerated when the
    /// test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void EverythingWorksAsBefore(string name, Action<WrongClockTests> before, TimeSpan wait, Action<WrongClockTests> after)
    {
        // The name only labels the case in the test's results; this is its one use in the body.
        Assert.NotEmpty(name);
        var start = Device.Now;
        // The clock is changed before the login, so that the whole session, login included, takes
        // place in the wrong year.
        Device.Now = start.AddYears(1);
        LogIn("mo");
        OpenIslands();
        before(this);
        // The clock goes back before the second login, so that this login is the first to meet
        // times that lie a year ahead.
        Device.Now = start;
        LogIn("mo");
        // The wait counts from the right time, not from the wrong one: the stove's food must be
        // ready 30 seconds after the start, although cooking began a year later by the clock.
        Device.Now += wait;
        PlayBattles(isWon: false);
        Ask(Sender.SendHeartBeat(new()));
        after(this);
    }

    /// <summary>Sets all stored times, including new ones, and lists those that are still too far ahead after a login.</summary>
    [Fact]
    public void NoStoredTimeIsForgotten()
    {
        OpenIslands();
        FightForFirstIsland(isWon: true);
        Ask(Sender.SendStartCooking(new()));
        Ask(Sender.SendRefreshBattle(new()));
        Change(static player => player.GiveQuest("Quest_Teahouse2"));
        Change(static player => player.ClaimQuest(player.GetQuest("Quest_Teahouse2")!));
        // Finishes the battles one after the other until none is next. Each Finish has to make
        // Next move on, or the loop would not end.
        while (Servers.NeighbourBattles.Next is { } battle)
        {
            Servers.NeighbourBattles.Finish(battle, new());
            Ask(Sender.SendHeartBeat(new()));
        }

        var account = LogInAccount("mo");
        // The times are collected after the login and before the next one, so the second login has
        // to deal with each of them at once.
        foreach (var (record, field) in StoredTimes()) field.SetValue(record, Device.Now.AddYears(1));
        Ask(Sender.SendGameLogin(Show(account)));
        // Three days leave room for times that rightly lie ahead, while a year is far beyond them.
        // Distinct names a field once, even if many records have it, and a failure lists names
        // such as "Type.Field".
        Assert.Empty(StoredTimes().Where(time => (DateTime)time.Field.GetValue(time.Record)! > Device.Now.AddDays(3))
            .Select(time => $"{time.Record.GetType().Name}.{time.Field.Name}").Distinct());
    }

    /// <summary>A damaged file can contain a single wrong time.</summary>
    [Fact]
    public void OneDamagedTimeBlocksNothing()
    {
        Ask(Sender.SendStartCooking(new()));
        Ask(Sender.SendPetStrengthen(new() { Key = "Pet_Duck" }));
        Change(static player => player.GiveQuest("Quest_Teahouse2"));
        Change(static player => player.ClaimQuest(player.GetQuest("Quest_Teahouse2")!));
        var account = LogInAccount("mo");
        // The list is built anew for the condition and for the body, because each login may change
        // which records there are. The index therefore always refers to the present list.
        for (var i = 0; i < StoredTimes().Count; i++)
        {
            var (record, field) = StoredTimes()[i];
            // Nothing can be added to the largest date without an exception, so this also finds
            // calculations that overflow. MaxValue itself has no kind, hence the explicit UTC.
            field.SetValue(record, DateTime.SpecifyKind(DateTime.MaxValue, DateTimeKind.Utc));
            Ask(Sender.SendGameLogin(Show(account)));
            var ends = Player.Data.CookingSlots.Select(static stove => stove.FinishTime)
                .Concat(Player.Data.Pets.Select(static pet => pet.CDEndTimeStamp));
            // Only stoves and pets are compared, whichever time was damaged; the message names the
            // damaged field. Max throws on an empty sequence, so the player needs at least one
            // stove or pet.
            Assert.True(ends.Max() < Device.Now.AddDays(1), $"{record.GetType().Name}.{field.Name}");
        }
    }

    // These times are never read.
    static readonly string[] _unused =
    [
        nameof(GameData.DataCreateTime), nameof(GameData.WasabiTime), nameof(GameData.KechupTime), nameof(GameData.BeerTime),
        nameof(GameData.SalaTime), nameof(GameData.SoySauceTime), nameof(GameData.JamTime), nameof(GameData.LastMailReceiveTimeLocal),
        nameof(PlayerInternalData.CreateTime), nameof(PlayerInternalData.NextTVReplayRefreshTime),
    ];

    // These records are copies. Only their originals count.
    static readonly Type[] _copies =
        [typeof(PlayerBattleSetupInfo), typeof(PlayerReplayItem), typeof(BattleMatchInfo), typeof(GuildData), typeof(PlayerGuildData)];

    /// <summary>
    /// Joins the saved data with times that are reached separately. Of a coming battle, only Time
    /// is taken, without a walk through its other fields. The list is complete before a caller
    /// changes anything, although TimesIn is lazy.
    /// </summary>
    List<(object Record, FieldInfo Field)> StoredTimes() =>
    [
        .. TimesIn(Player.Save()), .. TimesIn(Player.Battles.Television), .. TimesIn(Player.GetBattleNotifyItemsList()),
        .. Player.Battles.Coming.Select(coming =>
            ((object)coming.Battle, typeof(BattleNotifyItem).GetField(nameof(BattleNotifyItem.Time))!)),
    ];

    /// <summary>
    /// Walks through a record and what it contains, and returns each DateTime field with the object
    /// that holds it, so that callers can read and set it. There is no memory of visited objects,
    /// so records must not contain themselves.
    /// </summary>
    static IEnumerable<(object Record, FieldInfo Field)> TimesIn(object? value)
    {
        if (value is IEnumerable list and not string) return list.Cast<object?>().SelectMany(TimesIn);
        // Null, numbers, enums and other structs end the walk here, and so do strings. Copies are
        // recognized by their exact type.
        if (value?.GetType() is not { IsClass: true } type || type == typeof(string) || _copies.Contains(type)) return [];
        // Unused times are left out by field name alone, so a field of the same name in another
        // record is left out, too.
        return RecordFields.Of(type).SelectMany(field => field.FieldType != typeof(DateTime) ? TimesIn(field.GetValue(value))
            : _unused.Contains(field.Name) ? [] : [(value, field)]);
    }

    /// <summary>
    /// Fills the hotpot and empties the stove first, so that the same steps can run both before and
    /// after the wait.
    /// </summary>
    void CookAndProtect()
    {
        Change(static player =>
        {
            player.UpdateHotpotSlot(0, new HotpotSlotItem { State = HotpotSlotStates.HasHotpot, Hotpot = "Hotpot_Gold_N" });
            player.UpdateCookingSlotToEmpty(0);
        });
        Ask(Sender.SendStartCooking(new()));
        Ask(Sender.SendProtectCookingSlot(new()));
    }

    /// <summary>
    /// The level is read from the client's data only after the start, so that the report of the win
    /// names the adventure that was started.
    /// </summary>
    void WinAdventure()
    {
        Ask(Sender.SendStartSoloAdventure(new() { ConsumeDiamond = true }));
        var info = new FinishLevelInfo { LevelKey = Client.Data!.SoloAdventureItems[0].Level, TargetCleared = true };
        Ask(Sender.SendFinishSoloAdventure(new() { Info = info }));
    }
}
