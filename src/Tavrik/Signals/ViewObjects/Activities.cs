namespace Tavrik.ClientModel;

/// <summary>Opens the window that describes an activity and its price, and starts it.</summary>
[Record("23171978-52e8-4b15-9dc8-0fad4e33d1fb")]
public partial class ActivityStartVo
{
    public string? Title;
    public string? Description;

    /// <summary>The price of the start.</summary>
    public int Vitality;

    /// <summary>Starts the activity. Called when the player has enough vitality or agrees to pay with diamonds.</summary>
    [NotWritten] public Action? StartCallBack;
}

/// <summary>Opens the window of a treasure island.</summary>
[Record("55cf7caf-158e-43c0-9e9c-0fb22339ad40")]
public partial class ResourceIslandVo
{
    public ResourceIslandBattleData? Data;
    [NotWritten] public Action? ClaimCallBack;
}

/// <summary>Opens the daily tasks.</summary>
[Record("8fe6bab7-bed2-4111-9155-def9c15547a2")]
public partial class AchievementVo
{
    public static readonly AchievementVo Empty = new();
}

/// <summary>The reward of a daily task. No window opens for this record.</summary>
[Record("89bc66c8-fd5c-4634-9657-b7e5c78dc01b")]
public partial class RewardDailyTaskVo
{
    public CurrencyTypes Type;
}
