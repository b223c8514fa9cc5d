using Tavrik.Server;

namespace Tavrik.Tests.Server;

public sealed class StorageTests : ServersTest
{
    static readonly ServerOptions _options = new() { Folder = Directory.CreateTempSubdirectory("players").FullName };

    public StorageTests() : base(_options) { }

    [Fact]
    public void WhatWasAnsweredIsThereAfterARestart()
    {
        var id = Client.PlayerId;
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        Restart(_options);
        LogIn("mo");
        Assert.Equal((id, "Mei"), (Client.PlayerId, Client.PlayerName));
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_options.Folder!, recursive: true);
    }
}
