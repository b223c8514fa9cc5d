namespace Tavrik.Helpers;

public static class QuestHelper
{
    /// <summary>Whether the player has reached all that a quest asks for beforehand.</summary>
    /// <param name="showMessage">Tells him the first thing that he hasn't.</param>
    public static bool CheckCondition(PlayerQuest? quest, bool showMessage)
    {
        if (quest?.GetQuestObject() is not { } info) return false;
        var missing = info.PreConditions.Find(condition => !condition.TestCondition(TavrikClientGlobal.DataCache));
        if (missing != null && showMessage) VuzMapper.Global.Handle(new OkDialogVo { Message = missing.GetTextBrief() });
        return missing == null;
    }
}
