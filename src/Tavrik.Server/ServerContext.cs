using System.Net;

namespace Tavrik.Server;

/// <summary>The data and services that commands can use.</summary>
sealed class ServerContext(Database database, Connections connections, ServerOptions options)
{
    public ServerOptions Options { get; } = options;
    public Connections Connections { get; } = connections;
    public Players Players { get; } = new(database, connections);
    public Guilds Guilds => field ??= new(database, Players, Connections);
    public Invitations Invitations { get; } = new(database);
    public Accounts Accounts { get; } = new(database);
    public BackgroundWork BackgroundWork { get; } = new();
    public LevelReplays LevelReplays { get; } = new(database);
    public NeighbourBattles NeighbourBattles => field ??= new(LevelReplays);
    public required Versions Versions { get; init; }

    /// <summary>The address of the game server, which the login server sends to clients.</summary>
    public required IPEndPoint GameServer { get; init; }

    /// <summary>Logs a player in and returns all data that the client needs.</summary>
    public GameLoginResult LogIn(Player player, TcpNetworkSession session)
    {
        Connections.DisconnectOtherClient(player.PlayerId, session);
        NeighbourBattles.Update(player);
        var level = player.Data.CharacterLevel;
        // The player isn't online yet, so no notifications are sent: the reply contains all changes.
        var held = LoginUpdates.Apply(player, Options);
        player.UpdateGuildCopy(Guilds.FindOf(player.PlayerId));
        Connections.Add(player.PlayerId, session);
        session.User = new PlayerUser(player.PlayerId, Options.Developer);
        player.SendDefences();
        // The client only celebrates a new level when it is notified. Yesterday's tasks can have brought one.
        if (player.Data.CharacterLevel > level) player.UpdateCharacterLevel(player.Data.CharacterLevel);

        // Settings are left out, because the client may run in the same process and share the servers' settings.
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
