using System.Net;

namespace Tavrik.Server;

/// <summary>What the commands work with.</summary>
sealed class World(Database database, Connections connections, ServerOptions options)
{
    public ServerOptions Options { get; } = options;
    public Connections Connections { get; } = connections;
    public Players Players { get; } = new(database, connections);
    public Guilds Guilds => field ??= new(database, Players, Connections);
    public Accounts Accounts { get; } = new(database);
    public SideWork SideWork { get; } = new();
    public NeighbourBattles NeighbourBattles { get; } = new();
    public required Versions Versions { get; init; }

    /// <summary>Where players go after the login server has accepted them.</summary>
    public required IPEndPoint GameServer { get; init; }

    /// <summary>The session is the player's from now on, and gets all of his data.</summary>
    public GameLoginResult LogIn(Player player, TcpNetworkSession session)
    {
        Connections.EndOther(player.PlayerId, session);
        // Before the client is there, which gets the outcome as a whole.
        var held = Arrival.Prepare(player, Options);
        player.FollowGuild(Guilds.FindOf(player.PlayerId));
        Connections.Add(player.PlayerId, session);
        session.User = new PlayerUser(player.PlayerId, Options.Developer);
        player.TellDefences();

        // The settings stay the client's own: it may be this very process, whose records the servers work with.
        return new()
        {
            Data = player.Data,
            PubId = player.PlayerPubId!,
            ServerTime = ModelClock.Now,
            PerfectProtects = held!,
            BattleNotifyItems = [.. player.GetBattleNotifyItemsList()],
            MainLevels = [.. player.GetMainLevelItems()],
            ResourceIslands = [.. player.ResourceIslandList.Select(island => island!)],
            Guild = player.Guild!,
            GameResVersion = Versions.Resources,
        };
    }
}
