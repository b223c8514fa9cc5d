using Tavrik.GuildModel;
using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Logs in as any player without a ticket. A server for players refuses this.</summary>
[Record("4bd29504-cee1-4b67-9396-1e482000ecb6"), Request<GameLoginResult>]
public partial class DebugLogin
{
    public long PlayerId;
    public string ClientVersion;
}

/// <summary>Logs in to the game server with a ticket from the login server.</summary>
[Record("f3208a21-09ab-448b-8031-78ea37a0057f"), Request<GameLoginResult>]
public partial class GameLogin
{
    public long PlayerId;
    public string ClientVersion;
    public DateTime Time;
    [Secret] public string MD5; // the ticket from the login server
}

/// <summary>Everything that the client needs at the start. Settings in the reply replace the client's own.</summary>
[Record("e962b5d9-0cb9-45cf-94f7-44e74b161e24")]
public partial class GameLoginResult
{
    public GameData Data;
    public string PubId;
    public DateTime ServerTime;
    public PerfectProtectInfo PerfectProtects;
    public List<BattleNotifyItem> BattleNotifyItems = [];
    public List<PlayerLevelItem> MainLevels = [];
    public List<ResourceIslandBattleData> ResourceIslands = [];
    public string Notice; // shown once on the main screen
    public string GameResVersion;
    public GuildData Guild;
    public SocialConfig Social;
    public ShopConfig Shop;
    public AdsConfig Ads;
    public TouTiaoConfig TouTiao;
    public IronSourceConfig IronSource;
}

/// <summary>Continues the session after a lost connection.</summary>
[Record("32d86c16-da8d-44d0-a871-6cd64cd52d88"), Request<ReLoginResult>]
public partial class ReLogin
{
    public long PlayerId;
}

[Record("a2c7cd62-66b6-4107-b7ce-1a50c05a9f57")]
public partial class ReLoginResult
{
    public GameData Data;
    public DateTime ServerTime;
    public int RestProtectTimeSpan;
    public List<BattleNotifyItem> BattleNotifyItems = [];
}

/// <summary>Sent before the server closes the connection for good. The client must not connect again automatically.</summary>
[Record("4a751f53-7c2a-427a-8787-bfb0a500a5e8"), Notification]
public partial class KickedNotify
{
    public KickedReasons Reason;
}
