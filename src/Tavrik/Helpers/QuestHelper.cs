namespace Tavrik.Helpers;

public static class QuestHelper
{
    /// <summary>Whether the player meets all conditions for starting a quest.</summary>
    /// <param name="showMessage">Whether to tell the player the first condition that isn't met.</param>
    public static bool CheckCondition(PlayerQuest? quest, bool showMessage)
    {
        if (quest?.GetQuestObject() is not { } info) return false;
        var missing = info.PreConditions.Find(condition => !condition.TestCondition(TavrikClientGlobal.DataCache));
        if (missing != null && showMessage) VuzMapper.Global.Handle(new OkDialogVo { Message = missing.GetTextBrief() });
        return missing == null;
    }
}
