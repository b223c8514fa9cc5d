/*
 * Tests that players' data survives restarts, damage, interrupted creation, a full disk and a
 * second program. Each test has its own temporary folder, where the base constructor starts
 * servers that store their data in players.db. Tests that handle the file directly stop these
 * servers first. Then they either restart and log in again, or expect a StorageException with a
 * certain problem. Servers.Dispose may therefore run twice or more on the same servers, because
 * Restart and the cleanup call it, too.
 */
using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;
using Tavrik.Protocol;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public sealed class StorageTests : ServersTest
{
    readonly ServerOptions _options;
    readonly string _file;

    /// <summary>
    /// The base constructor already starts servers in this folder, so the options must exist before
    /// it runs. The private constructor keeps them, because each restart needs the same folder.
    /// </summary>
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
        // LogIn creates an account if there is none, so only the same id shows that the stored
        // player was found.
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
        // A new player has 300 gold. With a reward of 50, the client must have 350 and not 400,
        // even if the report was sent both before and after the restart.
        Assert.Equal(300 + again.Rewards.Gold, Client.Data!.Gold);
        if (isSettled) Assert.Equal(first!.Rewards.Gold, again.Rewards.Gold);
    }

    /// <summary>
    /// Each action gets the path of players.db after the servers have released it. The first one
    /// overwrites the bytes 101 to 5099 and so spares SQLite's header of 100 bytes. Latin1 maps
    /// each byte to one character and back, so replacing a word with one of equal length changes
    /// nothing else in the file.
    /// </summary>
    public static TheoryData<Action<string>> Damages =>
    [
        file => File.WriteAllBytes(file, [.. File.ReadAllBytes(file).Select((value, i) => i is > 100 and < 5100 ? (byte)7 : value)]),
        file => File.WriteAllText(file, "rubbish"),
        file => File.WriteAllText(file, ""),
        file => File.WriteAllBytes(file, [.. File.ReadAllBytes(file).Select((value, i) => i == 60 ? (byte)255 : value)]), // the version
        file => File.WriteAllText(file, File.ReadAllText(file, Encoding.Latin1).Replace("proof", "prouf"), Encoding.Latin1), // a column
        file => File.Move(file, file + "-wal"), // the log of a deleted database
    ];

    [Theory, MemberData(nameof(Damages))]
    public void ADamagedFileIsKeptAndCanBeSetAside(Action<string> damage)
    {
        Servers.Dispose();
        damage(_file);
        var bytes = ReadFiles();
        // The second attempt shows that the first one has neither repaired nor replaced the file.
        for (var i = 0; i < 2; i++)
            Assert.Equal(StorageProblems.Damaged, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);
        Assert.Equal(bytes, ReadFiles());

        GameServers.SetAside(_options.Folder!);
        // SetAside may rename the files, but their content must stay in the folder.
        Assert.Equal(bytes, ReadFiles());
        Restart(_options);
        // The gold of a new player shows that the servers have begun with an empty file.
        Assert.Equal(300, LogIn("mo").Data.Gold);

        // Joins the contents of the files in the order of their paths. The names themselves aren't
        // compared, so a renamed file makes no difference as long as the order stays the same.
        byte[] ReadFiles() => [.. Directory.GetFiles(_options.Folder!).Order().SelectMany(File.ReadAllBytes)];
    }

    /// <summary>If the game was started twice, both windows offer to begin anew.</summary>
    [Fact]
    public void OnlyADamagedFileCanBeSetAside()
    {
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        SetAside();
        Servers.Dispose();
        SetAside();
        Restart(_options);
        LogIn("mo");
        Assert.Equal("Mei", Client.PlayerName);

        // The file is intact, so the refusal is the same while the servers use it and after they
        // have stopped.
        void SetAside() => Assert.Equal(StorageProblems.InUse,
            Assert.Throws<StorageException>(() => GameServers.SetAside(_options.Folder!)).Problem);
    }

    [Theory]
    [InlineData("players.db.new")]
    // Earlier versions gave the file its name at once.
    [InlineData("players.db")]
    public void AFileWhoseCreationWasInterruptedIsNotDamaged(string name)
    {
        Servers.Dispose();
        File.Delete(_file);
        File.WriteAllText(Path.Combine(_options.Folder!, name), "");
        // The journal makes the difference: an empty players.db without one counts as damaged, as
        // in Damages.
        File.WriteAllText(Path.Combine(_options.Folder!, name + "-journal"), "");
        Restart(_options);
        LogIn("mo");
    }

    /// <summary>After a power failure, a file can have its length but not its content.</summary>
    [Fact]
    public void AnUnfinishedFileNeverKeepsThePlayerOut()
    {
        Servers.Dispose();
        File.Delete(_file);
        // Only the draft exists, and it consists of zeros. The servers must start in spite of it,
        // and the login creates the account again.
        File.WriteAllBytes(_file + ".new", new byte[4096]);
        Restart(_options);
        LogIn("mo");
    }

    /// <summary>
    /// The player has started the game twice. The other program gives the new file its name while this one waits for it.
    /// </summary>
    [Fact]
    public void AFileThatAnotherProgramHasJustCreatedCanBeWritten()
    {
        Servers.Dispose();
        var draft = _file + ".new";
        File.Move(_file, draft);
        // Without pooling, Dispose really closes the connection and thereby releases the lock.
        var other = new SqliteConnection($"Data Source={draft};Pooling=false");
        other.Open();
        using (var command = other.CreateCommand())
        {
            // The exclusive lock keeps this program from using the draft until the other
            // connection is closed.
            command.CommandText = "BEGIN EXCLUSIVE";
            command.ExecuteNonQuery();
        }
        var finish = new Thread(() =>
        {
            // The pause gives DatabaseFile.Open time to meet the locked draft. The file is renamed
            // before the lock is released, so whoever waited for the lock finds the draft's name
            // gone.
            Thread.Sleep(200);
            File.Move(draft, _file);
            other.Dispose();
        });
        finish.Start();
        var problem = (Record.Exception(() => DatabaseFile.Open(_options.Folder).Dispose()) as StorageException)?.Problem;
        // The thread must have finished before the cleanup deletes the folder in which it moves
        // files.
        finish.Join();
        // On a busy machine, the other program can take too long.
        Assert.True(problem is null or StorageProblems.InUse, $"{problem}");
    }

    [Fact]
    public void AFileThatCantBeOpenedIsNotDamaged()
    {
        Servers.Dispose();
        File.Delete(_file);
        // A directory with the name of the database can't be opened as a file, whatever rights the
        // user has.
        Directory.CreateDirectory(_file);
        Assert.Equal(StorageProblems.NotWritable, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);
    }

    [Fact]
    public void AFileThatCouldntBeCreatedIsNotDamaged()
    {
        Servers.Dispose();
        File.Delete(_file);
        // As on a full disk, SQLite can create the file, but not write to it.
        var obstacle = Directory.CreateDirectory(_file + ".new-journal");
        Assert.Equal(StorageProblems.NotWritable, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);
        // Whatever the failed attempt has left behind must not prevent the next start.
        obstacle.Delete();
        Restart(_options);
        LogIn("mo");
    }

    [Fact]
    public void APlayerWhoCantBeReadCanBeginAnew()
    {
        (string, string) account = ("gr", "mo");
        var id = Client.PlayerId;
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        Ask(Sender.SendCreateGuild(new() { Name = "The Ladles", FlagKey = "Cat" }));
        // Both the account and its machine code must match, and the account must exist: nobody has
        // logged in as lin.
        Assert.True(Servers.CanLogIn(account, "code of mo"));
        Assert.False(Servers.CanLogIn(account, "another code"));
        Assert.False(Servers.CanLogIn(("gr", "lin"), "code of mo"));

        Spoil("players", "data");
        Assert.False(Servers.CanLogIn(account, "code of mo"));
        // This gives up the account but not the player's record: the next login gets a new id,
        // while the old row can still be read below. The old row must not block the name Mei
        // either.
        Servers.RemoveAccount(account);
        LogIn("mo");
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        Assert.NotEqual(id, Client.PlayerId);
        Assert.NotNull(Servers.Database.Read("SELECT data FROM players WHERE id = @0", id));
        // Only neighbours are left in the guild, so its name is free again.
        Ask(Sender.SendCreateGuild(new() { Name = "The Ladles", FlagKey = "Cat" }));
    }

    /// <summary>
    /// Unlike the data of a player, these records aren't needed to log in. The unchanged id shows
    /// that the player was kept and not created anew.
    /// </summary>
    [Theory]
    [InlineData("players", "battles")]
    [InlineData("guilds", "data")]
    public void APlayerCanDoWithoutTheRest(string table, string column)
    {
        var id = Client.PlayerId;
        Spoil(table, column);
        LogIn("mo");
        Assert.Equal(id, Client.PlayerId);
    }

    /// <summary>A field is missing if a single letter of its name is damaged.</summary>
    [Fact]
    public void MissingPartsDontKeepThePlayerOut()
    {
        Ask(Sender.SendStartCooking(new()));
        var (id, saved) = (Client.PlayerId, Player.Saved);
        saved.Internal.Stats = null!;
        saved.Internal.Periodics = null!;
        var battles = new SavedBattles { Television = [new()], Coming = [new(), new() { Battle = new() }] };
        Servers.Database.Write("UPDATE players SET data = @1, battles = @2 WHERE id = @0", id, StoredRecords.Write(saved), StoredRecords.Write(battles));
        // The written row lasts only once the savepoint is released and the transaction is
        // committed, in this order. The restart then reads it from the file.
        Servers.Database.ReleaseSavepoint();
        Servers.Database.Commit();
        Restart(_options);
        Assert.True(Servers.CanLogIn(("gr", "mo"), "code of mo"));
        LogIn("mo");
        // Logging in isn't enough. Collecting the reward a day later shows that the servers can
        // also go on working with the repaired player.
        Device.Now = Device.Now.AddDays(1);
        Ask(Sender.SendGetCookingReward(new()));
    }

    /// <summary>
    /// On a full disk, SQLite may undo the earlier requests of the same step, too. The players must not be told that they
    /// have succeeded.
    /// </summary>
    [Fact]
    public void AFullDiskLosesNothingThatWasConfirmed()
    {
        var lin = LogInAccount("lin");
        using var client = Connect(GameServer);
        var sender = new ProtocolSender();
        sender.SetRequester(client);
        Ask(sender.SendGameLogin(Show(lin)));
        // Leaves room for a single further page, so that small changes may still fit but the large
        // record below can't.
        Servers.Database.Read($"PRAGMA max_page_count = {(long)Servers.Database.Read("PRAGMA page_count")! + 1}");
        foreach (var name in new[] { "Mei", "Bao", "Lan", "Hua", "Xue" })
        {
            // Lin's data is fetched first, then everything is stored, and only then is it
            // enlarged. Otherwise, the heartbeat of the first player would already try to store
            // the large record. It is fetched again in each round because a failure may replace
            // the object.
            var large = Servers.Context.Players.Get(lin.PlayerId).Saved;
            Ask(Sender.SendHeartBeat(new())); // stores all players that were used
            // Random digits can't be compressed below about 50,000 bytes, far more than a page of
            // SQLite's default size.
            large.ClearedSideLevels.Add(RandomNumberGenerator.GetHexString(100_000));
            bool? isNamed = null, isStored = null;
            // Both requests are sent before the servers run again, so that they can fall into the
            // same step. Ask would wait for the first reply.
            Sender.SendSetPlayerName(new() { Name = name }).OnResult(_ => isNamed = true).OnError(_ => isNamed = false);
            sender.SendHeartBeat(new()).OnResult(_ => isStored = true).OnError(_ => isStored = false);
            Until(() => isNamed != null && isStored != null);
            Assert.False(isStored);
            // Renaming may succeed or fail. What counts is that the reply, the player in memory
            // and the stored row agree. A different name in each round keeps an earlier success
            // from passing for a new one.
            Assert.Equal(isNamed, Player.PlayerName == name);
            Assert.Equal(isNamed, Servers.Database.Read("SELECT id FROM players WHERE name = @0", name) != null);
        }
        // With room again, both players must be able to store their data, including what was
        // refused before.
        Servers.Database.Read("PRAGMA max_page_count = 1000000");
        Ask(Sender.SendSetPlayerName(new() { Name = "Mei" }));
        Ask(sender.SendHeartBeat(new()));
    }

    [Fact]
    public void OnlyTheOwnerReadsTheFile()
    {
        if (OperatingSystem.IsWindows()) return;
        Servers.Dispose();
        // Lets other users read the file, which the restart must take back. The check covers each
        // file in the folder, not just the database.
        File.SetUnixFileMode(_file, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.OtherRead);
        Restart(_options);
        LogIn("mo");
        foreach (var file in Directory.GetFiles(_options.Folder!))
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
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
        // Read after the version was changed, so that the comparison covers only the attempt to
        // start.
        var bytes = File.ReadAllBytes(_file);
        Assert.Equal(StorageProblems.Newer, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);
        Assert.Equal(bytes, File.ReadAllBytes(_file));
    }

    /// <summary>
    /// The servers from the constructor are still running and hold the file.
    /// </summary>
    [Fact]
    public void ASecondGameIsToldOfTheFirst() =>
        Assert.Equal(StorageProblems.InUse, Assert.Throws<StorageException>(() => new GameServers(_options)).Problem);

    // Damages all records of a table. After a restart, the servers read them again.
    void Spoil(string table, string column)
    {
        // Restarting before the damage empties the servers' memory, so no loaded player can stand
        // in for a spoiled record. It also ends the client's connection, so tests have to log in
        // again.
        Restart(_options);
        Servers.Database.Write($"UPDATE {table} SET {column} = x'0102030405'");
        Servers.Database.ReleaseSavepoint();
        Servers.Database.Commit();
    }

    public override void Dispose()
    {
        // The servers must close their files before the folder is deleted, because Windows refuses
        // to delete open files.
        base.Dispose();
        Directory.Delete(_options.Folder!, recursive: true);
    }
}
