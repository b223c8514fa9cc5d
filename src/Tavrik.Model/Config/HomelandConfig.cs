using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>The settings of the player's home, such as the hotpots that lobsters buy there.</summary>
[Record("ded4b505-5692-46e7-810e-2603d5c94039"), Singleton]
public partial class HomelandConfig
{
    [Key<SiteInfo>] public string Site;
    [Key<InventoryItemInfo>] public string LobsterSmall;
    public int HotpotEpicLobster;
    [Key<ClientTextInfo>] public string HotpotEpicText;
    [Key<HotpotInfo>] public string HotpotEpicReward;
    [Key<InventoryItemInfo>] public string LobsterBig;
    public int HotpotLegendLobster;
    [Key<ClientTextInfo>] public string HotpotLegendText;
    [Key<HotpotInfo>] public string HotpotLegendReward;
}
