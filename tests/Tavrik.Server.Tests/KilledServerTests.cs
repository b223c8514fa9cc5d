using Halvex.Networking.Client;
using Tavrik.LoginModel;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

public sealed class KilledServerTests : ServersTest
{
    readonly string _folder = Directory.CreateTempSubdirectory("players").FullName;

    /// <summary>Kills the servers while they answer a thousand requests. Everything that they have confirmed must be stored.</summary>
    [Fact]
    public void WhatWasAnsweredOutlivesTheServers()
    {
        var (answered, sent) = (0, 0);
        using (var servers = new ServerProcess(_folder))
        {
            var (client, sender, _) = LogIn(servers);
            using var _ = client;
            Next();
            Until(() => answered >= 300);
            // Waits for a random moment during further requests.
            Thread.Sleep(Random.Shared.Next(20));
            servers.Kill();
            Until(() => !client.IsConnected);

            void Next() => sender.SendSetPlayerName(new() { Name = $"Cook {++sent}" }).OnResult(_ =>
            {
                answered = sent;
                if (sent < 1000) Next();
            });
        }
        using (var servers = new ServerProcess(_folder))
        {
            var (client, sender, login) = LogIn(servers);
            using var _ = client;
            // The last request may have been stored or not. If it was, it must be complete, so that nobody else can use the name.
            Assert.Contains(login.Data.PlayerName, new[] { $"Cook {answered}", $"Cook {sent}" });
            var other = LogIn(servers, "lin");
            using var __ = other.Client;
            Assert.Equal("PlayerNameHadBeenUsed", Refusal(other.Sender.SendSetPlayerName(new() { Name = login.Data.PlayerName })));
        }
    }

    (TcpNetworkClient Client, ProtocolSender Sender, GameLoginResult Login) LogIn(ServerProcess servers, string user = "mei")
    {
        using var loginClient = Connect(servers.EndPoint);
        var loginSender = new LoginModelSender();
        loginSender.SetRequester(loginClient);
        var account = Ask(loginSender.SendGooglePlayLogin(new() { UserId = user, MachineCode = user }));
        var client = Connect(new(servers.EndPoint.Address, account.GameServerPort));
        var sender = new ProtocolSender();
        sender.SetRequester(client);
        return (client, sender, Ask(sender.SendGameLogin(Show(account))));
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
