namespace Tavrik;

/// <summary>A site on the map, where a person gives quests. It can be hidden in fog until it is unlocked.</summary>
public sealed partial class Gui_SiteBehavior() : ViewBehaviour(provideMe: false)
{
    bool _animating;

    public string SiteId { get; set; } = "";

    public bool IsOpen => DataCache.GetIsSiteOpened(SiteId) && !DataCache.GetIsSiteOutOfTime(SiteId, DataCache.Now);

    SiteInfo? Info => DataStorage.GetObject<SiteInfo>(SiteId);

    protected override void OnCreate()
    {
        base.OnCreate();
        Npc.NpcButtonClicked += Enter;
        Listeners += Rexes.GuiOpenIsland.AddActionListener(() =>
        {
            if (IsShipHere && DataCache.GetQuestsBySite(SiteId).Any(static quest => quest.GetIsCompleted()))
                DoSiteHighlightAnimation();
        });
        Listeners += DataCache.SiteStatusUpdated.AsVuzListener().Subscribe(_ => Refresh());
        // The trader comes and goes without a change of the data.
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (Npc.Active != IsOpen) Refresh();
        });
        foreach (var changed in new[] { Rexes.QuestAdded, Rexes.QuestRemoved, Rexes.QuestCompleted, Rexes.QuestIsNewUpdated })
            Listeners += changed.AddActionListener(_ => Refresh());
    }

    public void Refresh()
    {
        if (IsStarted) UpdateDisplay();
    }

    protected override void UpdateDisplay()
    {
        if (_animating || DataCache.Data == null || Info is not { } info) return;
        var isOpen = IsOpen;
        ShowIsland(isOpen || !info.FogEnabled);
        _fogTip.Text = GetWayToOpen(info);
        Npc.Active = _press.Object.Active = isOpen;
        if (string.IsNullOrEmpty(info.SiteNpc))
        {
            Logs.LogError("Site npc is empty : " + SiteId);
            return;
        }
        Npc.UpdateNpcIcon(info.SiteNpc, bind: true);
        Npc.HideMarks();
        if (isOpen) ShowMarks(info);
        Rexes.GuiOnNpcIconUpdated.Invoke(info.SiteNpc);
    }

    /// <summary>Returns what the player has to do until the fog lifts. A site without a first quest opens from time to time.</summary>
    static string GetWayToOpen(SiteInfo info) =>
        DataStorage.GetObject<QuestInfo>(info.InitialQuests.FirstOrDefault())?.Items.FirstOrDefault()?.GetTitleObject()?.Text is { } task
            ? ClientText.GetMap_SiteInFog.GetTextFormat(task) : ClientText.Map_SiteAway;

    /// <summary>
    /// Marks a site with a main quest or goods, and shows how many rewards the player can claim there. Without rewards,
    /// shows whether there is a side quest, or else how many quests there are.
    /// </summary>
    void ShowMarks(SiteInfo info)
    {
        var quests = DataCache.GetQuestsBySite(SiteId).ToArray();
        var completed = quests.Count(static quest => quest.GetIsCompleted());
        if (DataCache.ContainsMainQuest(SiteId) || DataCache.GetSiteShopItems(SiteId).Any()) Npc.ShowMainQuest();
        if (completed > 0) Npc.UpdateNumTips(completed, important: true);
        else if (DataCache.ContainsSideQuest(SiteId)) Npc.ShowSideQuest(info);
        else if (quests.Length > 0) Npc.UpdateNumTips(quests.Length, important: false);
        Npc.SetNewIconVisible(quests.Any(static quest => quest.IsNew && quest.GetQuestObject()?.LocationMode == false));
    }

    /// <summary>
    /// Opens the window of the site and moves the player's ship there. If there is a new quest, its introduction is played first.
    /// </summary>
    void Enter()
    {
        if (Info is not { } info)
        {
            Logs.LogError("Site not found : " + SiteId);
            return;
        }
        if (DataCache.GetIsSiteOpened(SiteId) && DataCache.GetIsSiteOutOfTime(SiteId, DataCache.Now))
        {
            Handle(new OkDialogVo { Message = ClientText.Msg_SiteOutOfTime });
            return;
        }
        Rexes.LastClickedSite.Value = SiteId;
        Rexes.DoControllerEvent.Invoke(GuiTypes.SiteClicked);
        var news = DataCache.GetQuestsBySite(SiteId)
            .Where(static quest => quest.IsNew && !quest.GetIsCompleted() && quest.GetQuestObject()?.GetSiteIntroDialogObject() != null)
            .MaxBy(static quest => quest.StartTime);
        QuestTalks.Play(news?.GetQuestObject()?.SiteIntroDialog, () => Handle(new SiteDialogVo { Site = info }));
        SailHere();
    }

    bool IsShipHere => DataCache.Data?.ShipPosition is { Type: ShipPositionTypes.Site, Key: var key } && key == SiteId;

    void SailHere()
    {
        if (DataCache.Data is not { } data || IsShipHere) return;
        data.ShipPosition = new() { Type = ShipPositionTypes.Site, Key = SiteId };
        Sender.SendUpdateShipPosition(new() { Type = ShipPositionTypes.Site, Key = SiteId });
        Rexes.ShipPositionUpdated.Invoke();
    }
}
