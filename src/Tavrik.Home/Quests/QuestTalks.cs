namespace Tavrik;

/// <summary>The talks of people about their quests.</summary>
static class QuestTalks
{
    /// <summary>Plays a talk and then calls back. If the talk doesn't exist, calls back immediately.</summary>
    public static void Play(string? talk, Action then)
    {
        if (DataStorage.GetObject<DialogSequenceInfo>(talk) is { } dialog)
            VuzMapper.Global.Handle(new DialogSequenceVo { Dialog = dialog, CallBack = then });
        else then();
    }

    /// <summary>Opens the window of a quest. If the quest is new, its introduction is played first.</summary>
    public static void Open(QuestDetailDialogVo window)
    {
        if (window.Quest is not { } quest) return;
        if (!quest.IsNew || quest.GetQuestObject() is not { } info)
        {
            VuzMapper.Global.Handle(window);
            return;
        }
        quest.IsNew = false;
        window.IsFirstLook = true;
        Sender.SendUpdateQuestIsNew(new() { Quest = quest.Quest, IsNew = false });
        Rexes.QuestIsNewUpdated.Invoke(quest.Quest);
        Play(info.IntroDialog, () => VuzMapper.Global.Handle(window));
    }
}
