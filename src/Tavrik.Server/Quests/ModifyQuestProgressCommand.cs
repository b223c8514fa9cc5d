/*
 * Checks each reported item and adds its increment to the quest's progress. Items without client
 * conditions are refused, as are increments of zero or less and quests that are out of time.
 */
namespace Tavrik.Server;

/// <summary>Adds progress that only the client knows about, because it depends on events on the board.</summary>
sealed class ModifyQuestProgressCommand : PlayerCommand<ModifyQuestProgress>
{
    protected override void Change(Player player, ModifyQuestProgress request)
    {
        // Items are checked and applied one by one, so a refusal can follow earlier changes;
        // Players.Undo drops those with the loaded player.
        foreach (var item in request.Items)
        {
            Require(item != null, TavrikStatusCode.RequestIsInvalid);
            var quest = player.GetQuest(item.Quest);
            var condition = quest?.GetQuestObject()?.Items.GetListItemSafe(item.ItemIndex);
            Require(quest != null && condition != null, TavrikStatusCode.DataNotFound);
            Require(condition.ClientConditions.Count > 0 && item.ValueIncrement > 0, TavrikStatusCode.RequestIsInvalid);
            Require(!quest.GetIsOutOfTime(Now), TavrikStatusCode.OutOfTime);
            player.ModifyQuestProgress(item.Quest, item.ItemIndex, item.ValueIncrement, incrMode: true);
        }
    }
}
