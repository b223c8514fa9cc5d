namespace Tavrik;

// The people on the map, and the islands with the levels of their quests.
partial class Gui_LevelIslandPageBehavior
{
    const float UnlockSpacing = 0.2f;

    readonly NpcIconDockView _dock = Make<NpcIconDockView>();

    // The islands of quests, by the names of their positions (QuestInfo.BindingLocation).
    readonly Dictionary<string, Gui_QuestIslandItemBehavior> _questIslands = new(StringComparer.Ordinal);

    // The quest to which the player was last led, for each position. It is shown before more important ones.
    readonly Dictionary<string, string> _navigationTargets = new(StringComparer.Ordinal);

    public Gui_SiteBehavior[] Sites { get; private set; } = [];

    static IQuestTypeVisibility? Visibility => VuzMapper.Global.Get<IQuestTypeVisibility>();

    public void DoSiteUnlockAnimation(string site) => FindSite(site)?.AddStartedAction(() => FindSite(site)?.DoSiteUnlockAnimation());

    public void DoSiteHighlightAnimation(string site) => FindSite(site)?.DoSiteHighlightAnimation();

    /// <summary>Scrolls to the island of a quest, which rises from the sea. A finger points at it.</summary>
    public void NavigateToQuestLocation(string quest, bool highlight)
    {
        if (DataCache.GetQuest(quest)?.GetQuestObject()?.BindingLocation is not { Length: > 0 } place) return;
        _navigationTargets[place] = quest;
        UpdateQuestIslands();
        if (!_questIslands.TryGetValue(place, out var island) || island.DisplayedData?.Quest != quest) return;
        ScreenToLocalPosition(island.Object.Y, 0.6f);
        island.AddStartedAction(() =>
        {
            if (island.DisplayedData?.Quest != quest) return;
            island.DoUnlockAnimation(finger: true, 0, overlapSound: false);
            island.SetHighlight(highlight);
        });
    }

    /// <summary>Lets all islands of quests rise one after the other, even if their type of quest was hidden before.</summary>
    public void DoQuestTypesUnlockAnimaction()
    {
        var delay = 0f;
        foreach (var island in _questIslands.Values)
        {
            if (island.DisplayedData?.GetQuestObject() is not { } info) continue;
            Visibility?.SetQuestTypeVisible(info.Type, true);
            island.Active = true;
            island.DoUnlockAnimation(finger: false, delay, overlapSound: true);
            delay += UnlockSpacing;
        }
        UpdateScrollRange();
    }

    void ListenToQuests()
    {
        foreach (var changed in new[] { Rexes.QuestAdded, Rexes.QuestRemoved, Rexes.QuestCompleted })
            Listeners += changed.AddActionListener(_ => UpdateQuestIslands());
        Listeners += Rexes.NavigateToQuestLocation.AddActionListener(NavigateToQuestLocation);
        Listeners += Rexes.AniUnlockQuests.AddActionListener(_ => DoQuestTypesUnlockAnimaction());
        Listeners += DataCache.SiteStatusUpdated.AsVuzListener().Subscribe(_ => UpdateScrollRange());
    }

    void BuildSites()
    {
        Sites = [.. DataStorage.GetDataIds<SiteInfo>().Order(StringComparer.Ordinal).Select(static site =>
            Make<Gui_SiteBehavior>().Set(view => view.SiteId = site))];
        foreach (var site in Sites)
        {
            _places.With(site);
            _dock.Add(site.Npc);
        }
    }

    Gui_SiteBehavior? FindSite(string? id) => Array.Find(Sites, site => site.SiteId == id);

    /// <summary>Shows the most important quest at each position, and hides the islands that have none.</summary>
    void UpdateQuestIslands()
    {
        if (_layout == null) return;
        var quests = (DataCache.Data?.Quests ?? []).Where(IsOnMap).ToLookup(static quest => quest.GetQuestObject()!.BindingLocation);
        foreach (var place in quests)
            if (!_questIslands.ContainsKey(place.Key) && FindLocator(place.Key) != null)
                PlaceOnMap(_questIslands[place.Key] = Make<Gui_QuestIslandItemBehavior>(), place.Key);
        foreach (var (place, island) in _questIslands)
        {
            var quest = quests[place].MaxBy(Priority);
            island.Active = quest != null && Visibility?.GetQuestTypeVisible(quest.GetQuestType()) != false;
            island.PerformDisplay(quest);
        }
        UpdateScrollRange();
    }

    bool IsOnMap(PlayerQuest quest) => quest.GetQuestObject() is { BindingLocation.Length: > 0 } info
        && (info.LocationMode || IsNavigationTarget(quest)) && !quest.GetIsCompleted();

    bool IsNavigationTarget(PlayerQuest quest) =>
        _navigationTargets.GetValueOrDefault(quest.GetQuestObject()!.BindingLocation) == quest.Quest;

    int Priority(PlayerQuest quest) =>
        IsNavigationTarget(quest) ? int.MaxValue : ModeHelper.GetQuestDisplayPriority(quest.GetQuestType());
}
