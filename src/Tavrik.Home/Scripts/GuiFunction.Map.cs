using Tavrik;

namespace TavrikScripts.Functions;

// The map with its islands, levels and quests.
partial class GuiFunction
{
    public static void DoLevelUnlockAnimation(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        Rexes.DoLevelUnlockAnimation.Invoke(level);
    public static void DoSiteUnlockAnimation(FunctionContext? ctx, [Key<SiteInfo>] string site) => Rexes.DoSiteUnlockAnimation.Invoke(site);
    public static void DoSiteHighlightAnimation(FunctionContext? ctx, [Key<SiteInfo>] string site) =>
        Rexes.DoSiteHighlightAnimation.Invoke(site);

    /// <summary>Scrolls the map to the island of a quest.</summary>
    public static void DoQuestUnlockAnimation(FunctionContext? ctx, [Key<QuestInfo>] string quest, bool highlight) =>
        Rexes.NavigateToQuestLocation.Invoke(quest, highlight);

    /// <summary>Shows the islands of all quests one after the other. The type is ignored.</summary>
    public static void AniUnlockQuests(FunctionContext? ctx, QuestTypes questType) => Rexes.AniUnlockQuests.Invoke(questType);

    /// <summary>Highlights a level in the list of levels, in place of any other.</summary>
    public static void HighlightLevel(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        View<Gui_LevelSelectPageBehavior>()?.HighlightingLevel = level;

    public static void CancelHighlightLevel(FunctionContext? ctx) => View<Gui_LevelSelectPageBehavior>()?.HighlightingLevel = null;

    /// <summary>Shows all islands, or hides those without a site, so that a story can use the empty sea.</summary>
    public static void IslandSetAllLevelsVisible(FunctionContext? ctx, bool visible) =>
        OnMap(map => map.SetAllIslandVisible(visible));

    public static void IslandSetMyShipVisible(FunctionContext? ctx, bool visible) => OnMap(map => map.SetMyShipVisible(visible));

    /// <summary>Lets a lantern fly to a position in the world.</summary>
    public static void SetHovercraftToPosition(FunctionContext? ctx, Vector3 position, float duration) =>
        View<Gui_LevelIslandPageBehavior>()?.SetHovercraftPosition(position.X, position.Y, position.Z, duration);

    public static void HideHovercraft(FunctionContext? ctx) => View<Gui_LevelIslandPageBehavior>()?.HideHovercraft();

    /// <summary>Returns the position of a named place of the map, in world coordinates.</summary>
    public static Vector3 GetIslandLocatorPosition(FunctionContext? ctx, string locator) =>
        View<Gui_LevelIslandPageBehavior>()?.FindLocator(locator)?.WorldPosition ?? default;

    public static void ScrollIslandPageToPosition(FunctionContext? ctx, float y, float duration) =>
        OnMap(map => map.ScreenToLocalPosition(y, duration));

    public static void ScrollIslandPageToShipPosition(FunctionContext? ctx, float duration) =>
        View<Gui_LevelIslandPageBehavior>()?.ScreenToShipPosition(duration);

    public static bool IsMainLevelCleared(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        DataCache.GetMainLevel(level)?.State == LevelPlayState.Cleared;

    /// <summary>Whether a level is the latest one of the main line and isn't cleared yet.</summary>
    public static bool CheckMainLevel(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        DataCache.GetLastMainLevel() is { } last && last.Level == level && last.State != LevelPlayState.Cleared;

    public static bool HasQuest(FunctionContext? ctx, [Key<QuestInfo>] string quest) => DataCache.ContainsQuest(quest);
    public static bool GetQuestIsNew(FunctionContext? ctx, [Key<QuestInfo>] string quest) => DataCache.GetQuest(quest)?.IsNew == true;

    /// <summary>Whether the last <see cref="GuiTypes.SiteClicked"/> was about this site.</summary>
    public static bool CheckLastClickedSite(FunctionContext? ctx, [Key<SiteInfo>] string? site) => Rexes.LastClickedSite.Value == site;

    public static void SetQuestTypeVisible(FunctionContext? ctx, QuestTypes questType, bool visible) =>
        View<IQuestTypeVisibility>()?.SetQuestTypeVisible(questType, visible);

    /// <summary>Waits until the map has started, because scripts may use it immediately after opening it.</summary>
    static void OnMap(Action<Gui_LevelIslandPageBehavior> action)
    {
        if (View<Gui_LevelIslandPageBehavior>() is { } map) map.AddStartedAction(() => action(map));
    }
}
