/*
 * Cuts, takes over or stops the connection between the game and its servers, and checks what the
 * player sees and which data both sides hold afterwards. Player is the server's view of the data
 * and Client.Data the client's. Most waits advance the game's clock inside Until, because
 * reconnecting and giving up depend on that clock and not on real time.
 */
using System.Net.Sockets;
using Halvex;
using Halvex.Networking.Client;
using Stage;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Boot;

/// <summary>Tests what players see when their connection breaks.</summary>
public class ConnectionTests : GameTest
{
    /// <summary>
    /// The test framework creates a new instance for each case, so each one starts with its own
    /// login.
    /// </summary>
    public ConnectionTests() => LogIn();

    [Fact]
    public void ALostConnectionComesBackUnnoticed()
    {
        Cut();
        Until(static () => !TavrikClientGlobal.GameClient!.IsConnected);
        // The server's data changes while the client is cut off, so the client can only learn the
        // new total once it is connected again. The compound assignment returns that total, which
        // the loop waits for.
        var diamonds = Player.Data.Diamond += 5;
        Until(() =>
        {
            AdvanceClock(TimeSpan.FromSeconds(0.1));
            return Client.Data!.Diamond == diamonds;
        });
        AssertSameData();
        Assert.Equal(AppSubSystem.MainScene, Theatre.Scenes.Current);
    }

    /// <summary>The login replaces the player's data, but the list of mails was already open.</summary>
    [Fact]
    public void AfterALostConnectionAPresentIsStillTakenOnce()
    {
        Press("Header_Mail");
        // Kept for comparison: once Client.Data differs from it, the new login has replaced the
        // data, while the list on the screen is still the one opened before.
        var before = Client.Data;
        Cut();
        Until(() =>
        {
            AdvanceClock(TimeSpan.FromSeconds(0.1));
            return Client.Data != before && IsLoggedIn;
        });
        Press("HomePage_Mail_0_Get");
        Until(static () => Client.Data!.Diamond == 60);
        Theatre.Step(10);
        Assert.False(VuzComponent.GetObjectsById("HomePage_Mail_0_Get").Single().Get<Button>()!.Interactable);
    }

    [Fact]
    public void EachLoginBringsTheNewsOfDefences()
    {
        // Nothing here takes the first battle out of Coming, so LevelCount has to be 1 after the
        // first login and 2 after the second.
        for (var times = 1; times <= 2; times++)
        {
            Player.Battles.Coming.Add(new()
            {
                Battle = BattleReports.Create(BattleNotifyTypes.Defend, Now, "Level_B_01", new() { PlayerPets = [], DefenderPets = [] }),
                Result = new(),
            });
            Cut();
            Until(() =>
            {
                AdvanceClock(TimeSpan.FromSeconds(0.1));
                return Rexes.PerfectProtect.Value?.LevelCount == times;
            });
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AQuestCountsOnceEvenIfTheAnswerIsLost(bool hasArrived)
    {
        const string Quest = "Quest_Harbour4";
        Change(static player => player.GiveQuest(Quest));
        TavrikClientGlobal.QuestProgress.Add(new() { Quest = Quest, ValueIncrement = 2 });
        // If the server has already counted 2, sending the entry again must not make it 4. In the
        // other case the connection is replaced right after the entry was added, and it must still
        // arrive.
        if (hasArrived) Until(() => GetProgress() == 2);
        TavrikClientGlobal.GameClient!.Reconnect();
        // The server's count is only final when the client has nothing left to report. Checking
        // earlier could miss a second count.
        Until(() =>
        {
            AdvanceClock(TimeSpan.FromSeconds(0.1));
            return TavrikClientGlobal.QuestProgress.Count == 0;
        });
        Assert.Equal(2, GetProgress());

        int GetProgress() => Player.GetQuest(Quest)!.Progress[0].Progress;
    }

    [Fact]
    public void WhoeverIsSentAwayDecidesHowToGoOn()
    {
        using var other = new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: true);
        // Without this, the second client would come back after the player's retry and push the
        // player out again.
        other.TryReconnect = false;
        PlayElsewhere(other);
        Press("Reconnect_Retry");
        Until(() => !other.IsConnected && !CanPress("Reconnect_Retry"));

        PlayElsewhere(other);
        Press("Reconnect_Relogin");
        Until(() => Theatre.Scenes.Current == AppSubSystem.BeginScene);
        LogIn();
    }

    [Theory]
    [InlineData(10)]
    [InlineData(-3600)] // The clock is set back.
    public void AServerThatStaysAwayIsToldAfterAWhile(int seconds)
    {
        // The button is missing after 1 + 10 = 11 seconds without servers and has to be there
        // after 21. With -3600 the clock ends up before the moment of the stop, and the button
        // must appear all the same.
        StopServers();
        AdvanceClock(TimeSpan.FromSeconds(1));
        Assert.True(Rexes.IsGameSignalWeak.Value);
        AdvanceClock(TimeSpan.FromSeconds(10));
        Assert.False(CanPress("Reconnect_Retry"));
        AdvanceClock(TimeSpan.FromSeconds(seconds));
        Press("Reconnect_Retry");
    }

    /// <summary>For example, the servers hang, or another program uses their port since they were started again.</summary>
    [Fact]
    public void AServerThatNeverAnswersIsToldAsWell()
    {
        // Listens at the game server's address, which is only free once the servers have stopped.
        // Connections are taken up by the system, but nobody accepts or answers them. It stays
        // open until the test ends, so it is still listening when the servers start again.
        using var silent = new TcpListener(Servers.Context.GameServer);
        StopServers();
        silent.Start();
        for (var seconds = 0; !CanPress("Reconnect_Relogin"); seconds++)
        {
            // Keeps the loop from running forever: the button has to come within 60 seconds of
            // game time.
            Assert.InRange(seconds, 0, 60);
            AdvanceClock(TimeSpan.FromSeconds(1));
            // The clock only moves the game's time, so this leaves a little real time for the
            // network.
            Thread.Sleep(5);
        }
        StartServers();
        Press("Reconnect_Relogin");
        Until(() => Theatre.Scenes.Current == AppSubSystem.BeginScene);
        LogIn();
    }

    [Fact]
    public void ALoginThatFailsOnTheMainScreenLeadsBackToTheStart()
    {
        var errors = 0;
        using var listening = Rexes.OnNetworkError.AddActionListener(() => errors++);
        StopServers();
        Rexes.DoLoginGame.Invoke();
        Until(() => CanPress("CommonDialog_Ok"));
        // One failed login must be reported once, not once for each attempt or listener.
        Assert.Equal(1, errors);
        StartServers();
        Press("CommonDialog_Ok");
        Until(() => Theatre.Scenes.Current == AppSubSystem.BeginScene);
        LogIn();
    }

    [Fact]
    public void ErrorsReachTheServerAndSecretsNobody()
    {
        Logs.LogError("The soup is cold.");
        Until(() => Log.Any(line => line.StartsWith($"Debug: Player {Client.PlayerId}:", StringComparison.Ordinal)
            && line.Contains("The soup is cold.")));
        foreach (var secret in new[] { AppPrefs.MachineCode, AppPrefs.MD5 })
        {
            // The search below only means something if both secrets have been set by now.
            Assert.NotEmpty(secret);
            Assert.DoesNotContain(Log, line => line.Contains(secret));
        }
    }

    // Logs in from a second client with the player's own ticket.
    void PlayElsewhere(TcpNetworkClient client)
    {
        // The game's own ticket makes the server see the same player log in from two places.
        var ticket = Rexes.TargetGameServerConfig.Value!;
        var sender = new ProtocolSender();
        sender.SetRequester(client);
        client.Connect(Servers.Context.GameServer);
        Until(() => client.IsConnected);
        sender.SendGameLogin(new() { PlayerId = ticket.PlayerId, MD5 = ticket.MD5, Time = ticket.Time });
    }
}
