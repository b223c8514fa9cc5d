namespace Tavrik.QuestModel;

/// <summary>A quest that a player has taken on, or something that a site sells.</summary>
[Record("27ac90a1-a913-43de-a050-20b06748c915")]
public partial class PlayerQuest
{
    [Key<QuestInfo>] public string Quest;
    public SiteShopItem ShopItem;
    public DateTime StartTime;
    public DateTime EndTime;
    public bool IsNew;
    public List<PlayerQuestProgress> Progress = [];
}

/// <summary>How far one of its conditions is.</summary>
[Record("cbbe75a4-b5c7-477e-b690-49a2b1bb4176")]
public partial class PlayerQuestProgress
{
    public int Progress;
    public bool Completed;
}

/// <summary>A quest whose reward was claimed.</summary>
[Record("0fbcb12c-d22e-419f-a702-eb4312c7fe89")]
public partial class PlayerClaimedQuest
{
    [Key<QuestInfo>] public string Quest;
    public DateTime ClaimTime;
    public float DurationHours;
}
