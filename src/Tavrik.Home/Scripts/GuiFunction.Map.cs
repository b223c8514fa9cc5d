using Tavrik;

namespace TavrikScripts.Functions;

// The map with its islands, levels and quests.
public static partial class GuiFunction
{
    public static void DoLevelUnlockAnimation(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        Rexes.DoLevelUnlockAnimation.Invoke(level);
    public static void DoSiteUnlockAnimation(FunctionContext? ctx, [Key<SiteInfo>] string site) => Rexes.DoSiteUnlockAnimation.Invoke(site);
    public static void DoSiteHighlightAnimation(FunctionContext? ctx, [Key<SiteInfo>] string site) =>
        Rexes.DoSiteHighlightAnimation.Invoke(site);

    /// <summary>Shows a quest on its island.</summary>
    public static void DoQuestUnlockAnimation(FunctionContext? ctx, [Key<QuestInfo>] string quest, bool highlight) =>
        Rexes.NavigateToQuestLocation.Invoke(quest, highlight);

    /// <summary>Unfolds all islands of quests, one after the other, whatever their type.</summary>
    public static void AniUnlockQuests(FunctionContext? ctx, QuestTypes questType) => Rexes.AniUnlockQuests.Invoke(questType);

    /// <summary>Nothing; scripts that call it still run.</summary>
    public static void HighlightLevel(FunctionContext? ctx, [Key<LevelInfo>] string level) { }

    /// <summary>Ends the light on a level in the list.</summary>
    public static void CancelHighlightLevel(FunctionContext? ctx)
    {
        if (View<Gui_LevelSelectPageBehavior>() is not { } page) return;
        if (page.GetLevelObject(page.HighlightingLevel)?.Get<Gui_LevelSelectItemBehavior>() is not { } item) return;
        item.CancelHighlightLevel();
        page.HighlightingLevel = null;
    }

    /// <summary>Empties the sea for a story, or fills it again.</summary>
    public static void IslandSetAllLevelsVisible(FunctionContext? ctx, bool visible) =>
        OnMap(map => map.SetAllIslandVisible(visible));

    public static void IslandSetMyShipVisible(FunctionContext? ctx, bool visible) => OnMap(map => map.SetMyShipVisible(visible));

    /// <summary>Flies a lantern to a place in the world.</summary>
    public static void SetHovercraftToPosition(FunctionContext? ctx, Vector3 position, float duration) =>
        View<Gui_LevelIslandPageBehavior>()?.SetHovercraftPosition(position.X, position.Y, position.Z, duration);

    public static void HideHovercraft(FunctionContext? ctx) => View<Gui_LevelIslandPageBehavior>()?.HideHovercraft();

    /// <summary>Where a named place of the map is in the world.</summary>
    public static Vector3 GetIslandLocatorPosition(FunctionContext? ctx, string locator) =>
        View<Gui_LevelIslandPageBehavior>()?.FindLocator(locator)?.WorldPosition ?? default;

    public static void ScrollIslandPageToPosition(FunctionContext? ctx, float y, float duration) =>
        OnMap(map => map.ScreenToLocalPosition(y, duration));

    public static void ScrollIslandPageToShipPosition(FunctionContext? ctx, float duration) =>
        View<Gui_LevelIslandPageBehavior>()?.ScreenToShipPosition(duration);

    public static bool IsMainLevelCleared(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        Cache.GetMainLevel(level)?.State == LevelPlayState.Cleared;

    /// <summary>Whether a level is the newest of the main line, and still to be cleared.</summary>
    public static bool CheckMainLevel(FunctionContext? ctx, [Key<LevelInfo>] string level) =>
        Cache.GetLastMainLevel() is { } last && last.Level == level && last.State != LevelPlayState.Cleared;

    public static bool HasQuest(FunctionContext? ctx, [Key<QuestInfo>] string quest) => Cache.ContainsQuest(quest);
    public static bool GetQuestIsNew(FunctionContext? ctx, [Key<QuestInfo>] string quest) => Cache.GetQuest(quest)?.IsNew == true;

    /// <summary>Tells which site <see cref="GuiTypes.SiteClicked"/> speaks of.</summary>
    public static bool CheckLastClickedSite(FunctionContext? ctx, [Key<SiteInfo>] string? site) => Rexes.LastClickedSite.Value == site;

    public static void SetQuestTypeVisible(FunctionContext? ctx, QuestTypes questType, bool visible) =>
        View<IQuestTypeVisibility>()?.SetQuestTypeVisible(questType, visible);

    /// <summary>A script may arrange the map right after it has asked for it.</summary>
    static void OnMap(Action<Gui_LevelIslandPageBehavior> action)
    {
        if (View<Gui_LevelIslandPageBehavior>() is { } map) map.AddStartedAction(() => action(map));
    }
}
