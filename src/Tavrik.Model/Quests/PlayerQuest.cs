using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A quest that a player has accepted, or an item that a site sells.</summary>
[Record("27ac90a1-a913-43de-a050-20b06748c915")]
public partial class PlayerQuest
{
    [Key<QuestInfo>] public string Quest;
    public SiteShopItem ShopItem;
    public DateTime StartTime;
    public DateTime EndTime;
    public bool IsNew;
    public List<PlayerQuestProgress> Progress = [];

    /// <summary>Creates a quest that starts now.</summary>
    public static PlayerQuest Create(string key)
    {
        var info = DataStorage.GetObject<QuestInfo>(key) ?? throw new InvalidOperationException("Side quest not found : " + key);
        var quest = new PlayerQuest { Quest = key, StartTime = ModelClock.Now, IsNew = true };
        if (info.IsTimeLimited) quest.EndTime = quest.StartTime.AddDays(info.TimeLimitDays);
        quest.EnsureProgressValid();
        return quest;
    }

    public QuestTypes GetQuestType() => GetQuestObject()?.Type ?? QuestTypes.None;
    public bool GetIsOffer() => GetQuestObject()?.IsOffer == true;

    /// <summary>Whether the quest has expired or no longer exists. At its exact end time, it is still valid.</summary>
    public bool GetIsOutOfTime(DateTime now) => GetQuestObject() is not { } info || info.IsTimeLimited && now > EndTime;
}

/// <summary>The progress of one requirement of a quest.</summary>
[Record("cbbe75a4-b5c7-477e-b690-49a2b1bb4176")]
public partial class PlayerQuestProgress
{
    public int Progress;
    public bool Completed;

    /// <summary>Returns the progress, from 0 to 1.</summary>
    public float GetProgress(QuestConditionItem? item) => Math.Clamp(GetRate(item), 0, 1);

    /// <summary>Returns the progress without limits. It can be greater than 1 or less than 0.</summary>
    internal float GetRate(QuestConditionItem? item) =>
        item == null ? 0 : Completed ? 1 : item.ValueMax > 0 ? (float)Progress / item.ValueMax : 0;
}

/// <summary>A quest whose reward was claimed.</summary>
[Record("0fbcb12c-d22e-419f-a702-eb4312c7fe89")]
public partial class PlayerClaimedQuest
{
    [Key<QuestInfo>] public string Quest;
    public DateTime ClaimTime;
    public float DurationHours;
}
