/*
 * Starts the game's servers in a temporary folder, logs in clients over TCP, and lets each send
 * its next change as soon as the last is answered. Print does this for three numbers of players
 * and then times direct updates on the database that the servers have left behind. The servers
 * only advance while Until calls their Update, so each wait goes through it.
 */
using System.Diagnostics;
using Halvex;
using Halvex.Networking.Client;
using Microsoft.Data.Sqlite;
using Tavrik.Data;
using Tavrik.LoginModel;
using Tavrik.Protocol;
using Tavrik.Server;

/// <summary>
/// Measures how many changes per second the servers can answer and store, in comparison with plain SQLite transactions
/// of the same size.
/// </summary>
static class ServerRequests
{
    /// <summary>
    /// The total for a run, shared by its players, and also the number of plain transactions, so
    /// the rates can be compared.
    /// </summary>
    const int Requests = 2000;

    public static void Print(string content)
    {
        GameContent.LoadSources(content, "en_us");
        var folder = Directory.CreateTempSubdirectory("players").FullName;
        try
        {
            // The runs share a folder, so the user names contain the number of players, such as
            // 8.0 and 32.0, and don't meet again in a later run.
            foreach (var players in new[] { 1, 8, 32 })
                Console.WriteLine($"{players,2} players at once: {Requests / Serve(folder, players).TotalSeconds:N0} requests a second");
            // Has to come after the runs, because it reads and updates a player that they have
            // stored.
            var (size, time) = Plain(folder);
            Console.WriteLine($"plain transactions of {size} bytes: {Requests / time.TotalSeconds:N0} a second");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static TimeSpan Serve(string folder, int players)
    {
        using var servers = new GameServers(new() { Folder = folder });
        var clients = Enumerable.Range(0, players).Select(i => LogIn(servers, $"{players}.{i}")).ToList();
        var (sent, answered) = (0, 0);
        // The clock starts after the logins, so they don't count.
        var start = Stopwatch.GetTimestamp();
        // Gives each client one open request, so the number of clients is the number of requests
        // at once.
        foreach (var sender in clients) Next(sender);
        Until(servers, () => answered == Requests);
        return Stopwatch.GetElapsedTime(start);

        void Next(ProtocolSender sender)
        {
            // Each client goes one step too far before it stops, so with 32 players `sent` can
            // reach 2032, but only 2000 requests go out and `answered` ends at exactly 2000.
            // Interlocked keeps the counts right if replies come on several threads.
            if (Interlocked.Increment(ref sent) > Requests) return;
            sender.SendSetCustomData(new() { Key = "step", Value = $"{sent}" }).OnResult(_ =>
            {
                Interlocked.Increment(ref answered);
                Next(sender);
            });
        }
    }

    /// <summary>
    /// Takes two connections: the login server returns the player's id, the port of the game server
    /// and the values that the game login must send back.
    /// </summary>
    static ProtocolSender LogIn(GameServers servers, string user)
    {
        var login = new LoginModelSender();
        login.SetRequester(Connect(servers, servers.EndPoint));
        UserLoginResultV2? account = null;
        login.SendGooglePlayLogin(new() { UserId = user, MachineCode = user }).OnResult(result => account = result);
        Until(servers, () => account != null);

        var sender = new ProtocolSender();
        sender.SetRequester(Connect(servers, new(servers.EndPoint.Address, account!.GameServerPort)));
        var isThere = false;
        sender.SendGameLogin(new() { PlayerId = account.PlayerId, Time = account.Time, MD5 = account.MD5 }).OnResult(_ => isThere = true);
        Until(servers, () => isThere);
        return sender;
    }

    static TcpNetworkClient Connect(GameServers servers, System.Net.IPEndPoint endPoint)
    {
        var client = new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: false);
        client.TryReconnect = false;
        client.Connect(endPoint);
        Until(servers, () => client.IsConnected);
        return client;
    }

    /// <summary>
    /// Returns only once the condition is true, and has no time limit.
    /// </summary>
    static void Until(GameServers servers, Func<bool> condition)
    {
        while (!condition()) servers.Update();
    }

    static (int Size, TimeSpan Time) Plain(string folder)
    {
        // Without pooling, disposing of the connection closes the file, so that Print can delete
        // the folder.
        using var connection = new SqliteConnection($"Data Source={Path.Combine(folder, "players.db")};Pooling=false");
        connection.Open();
        using var read = connection.CreateCommand();
        read.CommandText = "SELECT data FROM players LIMIT 1";
        var data = (byte[])read.ExecuteScalar()!;
        using var write = connection.CreateCommand();
        write.CommandText = "UPDATE players SET data = @data WHERE id = 10000";
        // The parameter keeps a reference to the array, so changes to its bytes are stored by the
        // next execution.
        write.Parameters.AddWithValue("@data", data);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Requests; i++)
        {
            // Makes each update store different data of the same size. The byte goes from 255 back
            // to 0. As no transaction is opened, SQLite commits each update by itself.
            data[^1]++;
            write.ExecuteNonQuery();
        }
        return (data.Length, Stopwatch.GetElapsedTime(start));
    }
}
