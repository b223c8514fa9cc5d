/*
 * Defines the requests that a client makes for advertisement bonuses: vitality, faster cooking and
 * better chests. Each request names its own reply type, and two of the replies carry no data, so
 * their arrival is the whole answer. The view count comes separately, as a notification.
 */
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Protocol;

[Record("6643f4c5-e7be-4925-abdf-2df903ab4eb6"), Request<AdsRecoverVitalityResult>]
public partial class AdsRecoverVitality;

[Record("fd1aa595-6a8f-44dc-8ac5-982366a1ba9f")]
public partial class AdsRecoverVitalityResult
{
    public int VitalityRecover;
}

[Record("f56edd2d-f6e6-4b66-a521-77c57a5c1183"), Request<AdsCookingSpeedUpResult>]
public partial class AdsCookingSpeedUp
{
    public int CookingIndex;
}

[Record("82acc465-c61a-40b5-8a95-50fd7d9694b6")]
public partial class AdsCookingSpeedUpResult;

[Record("b3806b3a-0d8f-4b24-a1ad-6afeff498f9e"), Request<AdsSiteChestUpResult>]
public partial class AdsSiteChestUp
{
    [Key<SiteInfo>] public string Site;
}

[Record("2db6a853-dd7b-4daf-96a1-8e47070808fa")]
public partial class AdsSiteChestUpResult;

[Record("e2d674f7-d61f-4ec4-8cfe-34644365413b"), Request<AdsStarChestUpResult>]
public partial class AdsStarChestUp
{
    public string Id;
    public CardDeckTypes CardDeck;
    public bool ConsumeDiamond;
    public BattleBriefInfo Brief;
}

[Record("45536bf2-8722-4ef0-81c7-1788933e6012")]
public partial class AdsStarChestUpResult
{
    public int VitalityConsumed;
}

[Record("dba0fc53-a736-43c3-84c5-ed05904a2217"), Notification]
public partial class AdViewTimesNotify
{
    public int ViewTimes;
}
