/*
 * Defines a daily task by its condition, limit and reward, while a player's progress is kept apart
 * in DailyTaskSlotItem.
 */
namespace Tavrik.Model;

[Record("aa23fd73-29bb-4be9-8bca-d2be121bcfe0")]
public partial class DailyTaskInfo
{
    public int RankLevel;
    public DailyTaskCondition Type;
    public DailyTaskTextType TextType;
    public int MaxValue;
    public CurrencyTypes RewardType;
    public int RewardValue;
}

[Record("9c383a85-2572-4fad-bc9a-bafe950cc68c")]
public enum DailyTaskTextType
{
    None, OpenHotpot, LevelUpCard, ClearLevel, Challenge,
}
