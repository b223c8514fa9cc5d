namespace Tavrik.Model;

/// <summary>The event that advances a daily task.</summary>
public abstract partial class DailyTaskCondition
{
    /// <summary>The key of the event.</summary>
    public virtual string? EventKey => null;
}

/// <summary>Advances when the player takes a finished hotpot off its stove.</summary>
[Record("1fc1daf4-e38c-47b5-84cf-f01d0703c485")]
public partial class DTCondition_OpenHotpot : DailyTaskCondition
{
    public override string EventKey => "Tavrik.HotpotCook";
}

[Record("4bb0fc60-1e9b-43bf-a4bf-6b00e0607964")]
public partial class DTCondition_LevelUpCard : DailyTaskCondition
{
    public override string EventKey => "Tavrik.CardLevelUp";
}

[Record("d2ee9ed9-a06d-4326-b0c4-a9fa1d4d2100")]
public partial class DTCondition_ClearLevel : DailyTaskCondition
{
    public override string EventKey => "Tavrik.LevelCleared";
}

/// <summary>Advances when the player wins a challenge.</summary>
[Record("b9e2466a-706c-46d3-9ac2-8717e54f0598")]
public partial class DTCondition_Challenge : DailyTaskCondition
{
    public override string EventKey => "Tavrik.ChallengeWin";
}
