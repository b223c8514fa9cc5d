using Tavrik.GuildModel;

namespace Tavrik.Model;

/// <summary>The public profile of a player.</summary>
[Record("b6879cd6-eeb1-497f-a73e-7066149b2204")]
public partial class PlayerPublicInfo
{
    public long PlayerId;
    public string PlayerName;
    public string PlayerPubId;
    public int CharacterLevel;
    public int BattleRank;
    public int AverageDefendTowerCount;
    public List<PlayerPetItem> AttackPets = [];
    public PlayerBriefInfo Brief;
    public string GuildId;
    public string GuildName;
    public string GuildFlagKey;
    public GuildMemberTitle GuildTitle;
    public int GuildContribution;
}

/// <summary>The ids and the name of a player or a computer opponent.</summary>
[Record("6f6982e2-1bad-4184-8bea-f29ef12d67aa")]
public partial class PlayerIdentityData
{
    public long Id;
    public string PlayerName;
    public string PlayerPubId;
    public bool IsNpc;
    public string Player;
}
