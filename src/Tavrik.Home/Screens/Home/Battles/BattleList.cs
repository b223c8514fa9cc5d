/*
 * Pairs battles with their positions in the data and stops at the configured maximum, or shows
 * them all without a config.
 */
namespace Tavrik;

/// <summary>A list of battles, the newest first.</summary>
public abstract class BattleList<TItem> : NewestFirstList<IReadOnlyList<BattleNotifyItem>, BattleNotifyItem, TItem>
    where TItem : ViewBehaviour<BattleNotifyItem>, new()
{
    protected override IEnumerable<(int Index, BattleNotifyItem Entry)> Entries =>
        Data.Index().Take(MatchConfig.Default?.NotifyItemMax ?? int.MaxValue);
}
