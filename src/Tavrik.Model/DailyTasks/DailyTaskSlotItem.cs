namespace Tavrik.Model;

/// <summary>A player's progress on a daily task.</summary>
[Record("75bb4eb4-bdc0-4f79-9db7-be3494828bea")]
public partial class DailyTaskSlotItem
{
    [Key<DailyTaskInfo>] public string DailyTask;
    public int Value;
    public bool IsClaimed;
}
