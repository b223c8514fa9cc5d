/*
 * Draws a list of battles from the cached data on a paper panel over the night background. `Show`
 * is sealed and lays out both pages, so a sample supplies only its name and, through `MakeList`, a
 * list that has already been given its data.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>One of the home page's lists of battles.</summary>
abstract class BattleListSample : ScreenSample
{
    public sealed override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Night").Center());
        Page("List", Panel(472, 780, Skin.Paper, MakeList().At(16, 18)).At(14, 60));
    }

    protected abstract Component MakeList();
}

sealed class BattleNewsSample : BattleListSample
{
    public override string Name => "battle-news";

    protected override Component MakeList() =>
        Make<Gui_Group_BattleStateBehavior>()
            .Set(static list => list.PerformDisplay(DataCache.GetBattleNotifyItemsList()));
}

sealed class TelevisionSample : BattleListSample
{
    public override string Name => "television";

    protected override Component MakeList() =>
        Make<Gui_Group_TVBattleBehavior>().Set(static list => list.PerformDisplay(DataCache.TVReplays));
}
