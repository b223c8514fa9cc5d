namespace Tavrik.Server;

/// <summary>Changes whether a quest is marked as new. The client has already done the same, so it isn't notified.</summary>
sealed class UpdateQuestIsNewCommand : PlayerCommand<UpdateQuestIsNew>
{
    protected override void Change(Player player, UpdateQuestIsNew request)
    {
        var quest = player.GetQuest(request.Quest);
        Require(quest != null, TavrikStatusCode.DataNotFound);
        quest.IsNew = request.IsNew;
    }
}
