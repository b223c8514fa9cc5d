using Microsoft.Data.Sqlite;
using Tavrik.Protocol;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public sealed class StorageTests : ServersTest
{
    readonly ServerOptions _options;
    readonly string _file;

    public StorageTests() : this(new() { Folder = Directory.CreateTempSubdirectory("players").FullName }) { }

    StorageTests(ServerOptions options) : base(options)
    {
        _options = options;
        _file = Path.Combine(options.Folder!, "players.db");
    }

    [Fact]
    public void WhatWasAnsweredIsThereAfterARestart()
    {
        var id = Client.PlayerId;
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        Restart(_options);
        LogIn("mo");
        Assert.Equal((id, "Mei"), (Client.PlayerId, Client.PlayerName));
    }

    /// <summary>The servers may stop before they receive the report of a game, or before the client receives their reply.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AGameIsRewardedOnceWhateverHappens(bool isSettled)
    {
        var won = new FinishLevel { Info = new() { LevelKey = "Level_1_01", TargetCleared = true, Score = 1_000_000 } };
        Ask(Sender.SendStartLevel(new() { LevelKey = "Level_1_01" }));
        var first = isSettled ? Ask(Sender.SendFinishLevel(won)) : null;
        Restart(_options);
        LogIn("mo");
        var again = Ask(Sender.SendFinishLevel(won));
        Assert.Equal(300 + again.Rewards.Gold, Client.Data!.Gold);
        if (isSettled) Assert.Equal(first!.Rewards.Gold, again.Rewards.Gold);
    }

    [Fact]
    public void ADamagedFileIsSetAside()
    {
        Servers.Dispose();
        var bytes = File.ReadAllBytes(_file);
        bytes.AsSpan(100, 5000).Fill(7);
        File.WriteAllBytes(_file, bytes);
        Restart(_options);
        Assert.Equal(bytes, File.ReadAllBytes(Servers.DamagedFile!));
        Assert.Equal(300, LogIn("mo").Data.Gold);
    }

    [Fact]
    public void ANewerFileIsLeftAlone()
    {
        Servers.Dispose();
        using (var connection = new SqliteConnection($"Data Source={_file};Pooling=false"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = "PRAGMA user_version = 99";
            command.ExecuteNonQuery();
        }
        var bytes = File.ReadAllBytes(_file);
        Assert.Equal(StorageProblems.Newer, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);
        Assert.Equal(bytes, File.ReadAllBytes(_file));
    }

    [Fact]
    public void ASecondGameIsToldOfTheFirst() =>
        Assert.Equal(StorageProblems.InUse, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_options.Folder!, recursive: true);
    }
}
