namespace Tavrik.Server;

/// <summary>The player has looked at a quest. His client knows already.</summary>
sealed class UpdateQuestIsNewCommand : PlayerCommand<UpdateQuestIsNew>
{
    protected override void Change(Player player, UpdateQuestIsNew request)
    {
        var quest = player.GetQuest(request.Quest);
        Require(quest != null, TavrikStatusCode.DataNotFound);
        quest.IsNew = request.IsNew;
    }
}
