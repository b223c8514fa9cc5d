namespace Tavrik.ClientModel;

/// <summary>Opens the window that takes an activity's vitality and starts it.</summary>
[Record("23171978-52e8-4b15-9dc8-0fad4e33d1fb")]
public partial class ActivityStartVo
{
    public string? Title;
    public string? Description;

    /// <summary>What the start costs.</summary>
    public int Vitality;

    /// <summary>Runs when the start is paid.</summary>
    [Local] public Action? StartCallBack;
}

/// <summary>Opens the window of an island that brings in resources.</summary>
[Record("55cf7caf-158e-43c0-9e9c-0fb22339ad40")]
public partial class ResourceIslandVo
{
    public ResourceIslandBattleData? Data;
    [Local] public Action? ClaimCallBack;
}

/// <summary>Opens the daily tasks.</summary>
[Record("8fe6bab7-bed2-4111-9155-def9c15547a2")]
public partial class AchievementVo
{
    public static readonly AchievementVo Empty = new();
}

/// <summary>Names the reward of a daily task; no window answers to it.</summary>
[Record("89bc66c8-fd5c-4634-9657-b7e5c78dc01b")]
public partial class RewardDailyTaskVo
{
    public CurrencyTypes Type;
}
