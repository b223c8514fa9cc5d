namespace Tavrik.QuestModel;

/// <summary>A site that a player has found.</summary>
[Record("ba3eeffb-16ed-43e2-9168-756e4b43ccff")]
public partial class PlayerSiteItem
{
    [Key<SiteInfo>] public string Site;
    public bool TimeEnabled;
    public DateTime StartTime;
    public DateTime EndTime;
    public bool OfferEnabled;
    public List<SiteShopItem> ShopItems = [];

    // Some sites are only open for a while. This includes the exact start and end times.
    public bool GetIsNotStartedYet(DateTime now) => TimeEnabled && now < StartTime;
    public bool GetIsEnded(DateTime now) => TimeEnabled && now > EndTime;
    public bool GetIsOutOfTime(DateTime now) => GetIsNotStartedYet(now) || GetIsEnded(now);
}
