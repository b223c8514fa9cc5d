/*
 * Defines three login requests that are all answered with a GuildLoginResult, which carries the
 * guild's data. They share the player's id, the client version, a time and a secret MD5 text. The
 * join request adds the id of a guild, and the create request adds a name and a description
 * instead, because its guild has no id to refer to yet.
 */
using Tavrik.GuildModel;

namespace Tavrik.GuildProtocol;

/// <summary>Registers the messages for a separate guild server. There is none yet, so the game server manages all guilds.</summary>
[RecordFamily("3d9da653-73c9-457c-bd5c-ea053b8d5d83")]
public partial class GuildProtocolFormatter;

[Record("bc8dfbb4-22ac-42df-8d2a-025e4aa41dd8"), Request<GuildLoginResult>]
public partial class GuildLogin
{
    public long PlayerId;
    public string ClientVersion;
    public DateTime Time;
    [Secret] public string MD5;
}

[Record("eb3342a9-91dc-4211-8c08-a359d0827d1e"), Request<GuildLoginResult>]
public partial class GuildJoinLogin
{
    public long PlayerId;
    public string ClientVersion;
    public DateTime Time;
    [Secret] public string MD5;
    public string GuildId;
}

[Record("8352ee02-e8d0-4764-a098-88d0c2be8b16"), Request<GuildLoginResult>]
public partial class GuildCreateLogin
{
    public long PlayerId;
    public string ClientVersion;
    public DateTime Time;
    [Secret] public string MD5;
    public string GuildName;
    public string GuildDescription;
}

[Record("9cb0981a-0ad3-4b18-bbef-9f1b12080dd2")]
public partial class GuildLoginResult
{
    public GuildData Data;
}
