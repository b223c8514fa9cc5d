/*
 * Checks that clients who break the rules can't disturb others or learn secrets from the logs. The
 * tests open extra connections to the login and game servers and send rubbish, floods, silence or
 * oversized messages. Meanwhile the player who is already logged in stays connected, and a
 * successful SendHeartBeat on that connection is the proof that the server still works.
 */
using System.Net.Sockets;
using System.Security.Cryptography;
using Halvex;
using Halvex.Networking;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public class HostileClientTests : ServersTest
{
    /// <summary>
    /// Each entry is sent as a test case of its own, as raw bytes without the client's protocol
    /// code. The last one is a plain HTTP request.
    /// </summary>
    public static TheoryData<byte[]> Rubbish =>
    [
        [0xA1, 0xFF, 0xFF, 0xFF, 0x7F],
        [0xA1, 4, 0, 0, 0, 1, 2, 3, 4],
        [0xA1, 0, 0, 0, 0],
        [0xFF, 1, 0, 0, 0, 9],
        [.. "GET / HTTP/1.1\r\n\r\n"u8],
    ];

    [Theory]
    [MemberData(nameof(Rubbish))]
    public void RubbishHarmsNobody(byte[] bytes)
    {
        foreach (var server in new[] { Servers.EndPoint, GameServer })
        {
            using var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
            socket.Connect(server);
            socket.Send(bytes);
            // The stranger's socket is still open at this point. The request after the loop
            // repeats the check once both sockets are closed.
            Ask(Sender.SendHeartBeat(new()));
        }
        Ask(Sender.SendHeartBeat(new()));
    }

    [Fact]
    public void WhoSendsWithoutWaitingIsSentAway()
    {
        using var client = Connect(GameServer);
        // The loop ends early when the server hangs up, so 10,000 is only an upper bound for how
        // much it may tolerate.
        for (var i = 0; i < 10_000 && client.IsConnected; i++) client.Send(new HeartBeat());
        Until(() => !client.IsConnected);
        Ask(Sender.SendHeartBeat(new()));
    }

    [Fact]
    public void SilentStrangersKeepNobodyOut()
    {
        // The list keeps the sockets referenced and open. Otherwise they could be collected and
        // closed before the checks, and no longer take up connections.
        var strangers = new List<Socket>();
        foreach (var server in new[] { Servers.EndPoint, GameServer })
            for (var i = 0; i < 1500; i++)
            {
                var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
                strangers.Add(socket);
                socket.Connect(server);
            }
        // This player was there first, and stays.
        Ask(Sender.SendHeartBeat(new()));
        // Newcomers must get in as well, while 3000 silent connections are still open.
        using var client = Connect(GameServer);
        Until(() => client.IsConnected);
        Assert.Equal(AccountStatusCode.Successful, LogInAccount("lin").Result);
        // Closing them all at once is a load of its own, so the player asks once more afterwards.
        strangers.ForEach(static socket => socket.Dispose());
        Ask(Sender.SendHeartBeat(new()));
    }

    /// <summary>Strangers could fill the memory with long messages, which can be very short while they are compressed.</summary>
    [Fact]
    public void OnlyPlayersCanSendLongMessages()
    {
        // A single repeated letter compresses to very little, so a limit on the compressed size
        // alone wouldn't stop it.
        var name = new string('x', 10_000);
        Assert.Equal("BadRequest", Assert.Throws<ExecuteException>(() => AskLoginServer(sender =>
            sender.SendGooglePlayLogin(new() { Operator = name, UserId = "lin", MachineCode = "code" }))).StatusCode);
        // 101 letters pass the size limit and are read. The refusal now comes from the check of
        // the content, as an ordinary result and not as an exception.
        Assert.Equal(AccountStatusCode.UserIdInvalid, AskLoginServer(sender =>
            sender.SendGooglePlayLogin(new() { Operator = name[..101], UserId = "lin", MachineCode = "code" })).Result);
        using var client = Connect(GameServer);
        // Random digits hardly compress, which covers a message that is long on the wire too. Here
        // the stranger is disconnected without an answer.
        client.Send(new GameLogin { MD5 = Convert.ToHexString(RandomNumberGenerator.GetBytes(10_000)) });
        Until(() => !client.IsConnected);
        // The same long text from a logged-in player is read and answered with a refusal, and the
        // connection survives.
        Assert.Equal("RequestIsInvalid", Refusal(Sender.SendSetCustomData(new() { Key = name })));
    }

    [Fact]
    public void NoLogHoldsASecret()
    {
        var account = LogInAccount("lin");
        // The outcome doesn't matter here; the password only has to pass through the server once.
        AskLoginServer(sender => sender.SendPasswordLoginV2(new() { UserId = "lin", Password = "a secret" }));
        using var client = Connect(GameServer);
        client.Send(Show(account), NetworkDeliveryMethods.Default, 1);
        Ask(Sender.SendHeartBeat(new()));
        string[] secrets = [account.MD5, "code of lin", "a secret"];
        // Both the log entries and the recorded traffic are searched, and a secret counts even as
        // part of a longer line.
        Assert.DoesNotContain(Device.Entries.Select(entry => $"{entry.Message}").Concat(Device.Traffic), line =>
            secrets.Any(line.Contains));
    }
}
