/*
 * Plays conversations between the real client and a server that the test acts out itself. Connect
 * gives a link on which the test reads requests and writes replies, while Receive hands the client
 * a message directly, without a connection. Messages from a link are handled only while Until runs
 * the queue of the main thread, so tests with a link wait for an effect before they check it. What
 * the client has understood shows in Player, in the handlers' entries in _heard and in the Device
 * log.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Mirroring;

public class ConversationTests : ClientTest
{
    readonly List<string> _heard = [];

    [Fact]
    public void DataChangesFirstThenWhoAskedThenWhoListens()
    {
        var link = Connect();
        // At each stage a handler that throws is added ahead of one that records. The second is
        // heard only if the client logs the failure and goes on.
        Player.CurrencyUpdated.AddListener(_ => throw new InvalidOperationException("a screen"));
        Player.CurrencyUpdated.AddListener(notify => _heard.Add($"data: {notify.Value} {notify.Increment}"));
        Sender.CurrencyUpdateNotifyNotify += _ => throw new InvalidOperationException("another screen");
        Sender.CurrencyUpdateNotifyNotify += _ => _heard.Add($"event: {Player.Data!.Gold}");
        Sender.GameLoginResultNotify += _ => _heard.Add("event: login");

        // The handler reads Player, so it proves that the login's data is in place before the one
        // who asked is called, and the general event comes after that.
        Sender.SendDebugLogin(new() { PlayerId = 7 })
            .OnResult(_ => throw new InvalidOperationException("who asked"))
            .OnResult(_ => _heard.Add($"login: {Player.PlayerId} {Player.Now:yyyy} {Player.Guild!.Id}"));
        Assert.Equal(7, link.Read<DebugLogin>(Reply).PlayerId);
        link.Write(Reply, new GameLoginResult { Data = new() { Id = 7 }, ServerTime = new(2030, 1, 1), Guild = new() { Id = "cooks" } });
        link.Write(Notification, new CurrencyUpdateNotify { CurrencyType = CurrencyTypes.Gold, Value = 5 });

        Until(() => _heard.Count >= 4);
        Assert.Equal(["login: 7 2030 cooks", "event: login", "data: 5 5", "event: 5"], _heard);
        // The errors repeat the order: the reply's own handler first, then for the notification
        // the listener of the data before that of the event.
        Assert.Equal(["who asked", "a screen", "another screen"], Device.Errors);
    }

    [Fact]
    public void LoginWithoutDataFailsAndTheGameGoesOn()
    {
        var link = Connect();
        Sender.SendDebugLogin(new()).OnError(error => _heard.Add(error.StatusCode!));
        // A reply without Data must reach OnError and not leave the request open. The notification
        // behind it shows that the client still handles messages.
        link.Write(Reply, new GameLoginResult());
        link.Write(Notification, new ServerTimeUpdateNotify { Time = new(2031, 1, 1) });
        // The client follows the server's clock even without a login.
        Until(() => Player.ServerTime != null);
        Assert.Equal(["ServerInternalError"], _heard);
        Assert.Equal(2031, Player.Now.Year);
    }

    [Fact]
    public void SettingsOfTheServerReplaceTheClientsOwn()
    {
        // The player's data comes without chests and is filled up to the three of the received
        // shop. The reply has no ads settings, so those keep their own value of 5.
        Receive(Reply, new GameLoginResult { Data = new(), Shop = new() { ShopChests = [new(), new(), new()] } });
        Assert.Equal((3, 3), (ShopConfig.Default.ShopChests.Count, Player.Data!.ShopChests.Count));
        Assert.Equal(5, AdsConfig.Default.MaxAdsViewTimesDaily);
    }

    [Fact]
    public void KickedClientStaysAway()
    {
        Receive(Notification, new KickedNotify { Reason = KickedReasons.LoginInAnotherPlace });
        // A client that reconnected by itself would compete with the login that has displaced it.
        Assert.False(Client.TryReconnect);
        Assert.Contains((LogMessageType.Warning, "Kicked by server : LoginInAnotherPlace"), Device.Entries);
    }

    [Fact]
    public void UpdatesWaitForEachOtherAndForTheLogin()
    {
        var link = Connect();
        Sender.SendSetCustomData(new() { Key = "a" });
        Sender.SendSetCustomData(new() { Key = "b" });
        // Progress is only collected here; Update sends it once the login is there.
        TavrikClientGlobal.QuestProgress.Add(new() { Quest = "fish" });
        Receive(Reply, new GameLoginResult { Data = new() { Id = 1 } });
        TavrikClientGlobal.QuestProgress.Update();

        // Only "a" may be on its way: "b" uses the same channel and waits for the reply. Quest
        // progress has a channel of its own and doesn't wait.
        Assert.Equal("a", link.Read<SetCustomData>(Reply + 1).Key);
        Assert.Equal("fish", link.Read<ModifyQuestProgress>(Reply + 4).Items[0].Quest);
        Receive(Reply + 1, new SetCustomDataResult());
        Assert.Equal("b", link.Read<SetCustomData>(Reply + 1).Key);

        // Requests and progress that the previous player has left must not be sent for the next one.
        Sender.SendSetCustomData(new() { Key = "c" }).OnError(error => _heard.Add(error.StatusCode!));
        // A login as another player ends the open requests with an error, although the connection
        // still stands, and drops the progress that was never confirmed.
        Receive(Reply, new GameLoginResult { Data = new() { Id = 2 } });
        Assert.Equal(["ConnectionClosed"], _heard);
        Assert.Equal(0, TavrikClientGlobal.QuestProgress.Count);
    }

    [Fact]
    public void TelevisionShowsTheLatestBattles()
    {
        Receive(Reply, new GameLoginResult { Data = new(), ServerTime = new(2030, 1, 1) });
        // Battles 0 to 11 and a null, then number 12, then a reply without a battle. The nulls are
        // left out and the latest ten stay, 3 to 12.
        Receive(Reply,
            new GetTVReplaysResult { Replays = [.. Enumerable.Range(0, 12).Select(i => new BattleNotifyItem { GoldMod = i }), null!] });
        Receive(Reply, new GetNewTVReplaysResult { Replay = new() { GoldMod = 12 } });
        Receive(Reply, new GetNewTVReplaysResult());
        Assert.Equal(Enumerable.Range(3, 10), Player.TVReplays.Select(replay => replay.GoldMod));
        // The next refresh is due one minute after the server's time.
        Assert.Equal(new(2030, 1, 1, 0, 1, 0), Player.NextTVReplayRefreshTime);
    }

    [Fact]
    public void OtherPlayersAreShownAtOnceAndThenAnew()
    {
        var link = Connect();
        // The first call has nothing to show before its reply. The second gives "Mei" at once and
        // then "Lin"; the third gives "Lin" at once and then an error, because its reply is empty.
        foreach (var info in new PlayerPublicInfo?[] { new() { PlayerName = "Mei" }, new() { PlayerName = "Lin" }, null })
        {
            Player.GetPlayerPublicInfo(5, found => _heard.Add(found.PlayerName), error => _heard.Add(error.StatusCode!));
            link.Write(Reply, new GetPlayerPublicInfoResult { Info = info! });
            // Waits until the reply has been handled, because the next call has to find its result
            // already stored.
            Until(() => !Client.IsChannelBusy(1));
        }
        Assert.Equal(["Mei", "Mei", "Lin", "Lin", "ServerInternalError"], _heard);
    }
}
