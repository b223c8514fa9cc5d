/*
 * Announces changes of quests, sites and levels, and asks for the animations and movements that go
 * with them. The three properties keep a string that can be read afterwards, while the actions
 * hand over their arguments when they are raised. All paths begin with "Quest.", even that of
 * GuiOnNpcIconUpdated.
 */
namespace Tavrik;

// Islands, sites and quests.
partial class Rexes
{
    /// <summary>
    /// Null is allowed here and in the next two properties, so readers have to expect that no site
    /// or level is set.
    /// </summary>
    public static readonly VuzProperty<string?> LastUnlockedSite = new(VuzTree.Global, "Quest.LastUnlockedSite");
    public static readonly VuzProperty<string?> LastClickedSite = new(VuzTree.Global, "Quest.LastClickedSite");
    public static readonly VuzProperty<string?> LastUnlockedLevel = new(VuzTree.Global, "Quest.LastUnlockedLevel");
    public static readonly VuzAction<string> DoSiteUnlockAnimation = new(VuzTree.Global, "Quest.DoSiteUnlockAnimation");
    public static readonly VuzAction<string> DoSiteHighlightAnimation = new(VuzTree.Global, "Quest.DoSiteHighlightAnimation");
    public static readonly VuzAction<string> DoLevelUnlockAnimation = new(VuzTree.Global, "Quest.DoLevelUnlockAnimation");
    public static readonly VuzAction ShipPositionUpdated = new(VuzTree.Global, "Quest.ShipPositionUpdated");
    public static readonly VuzAction<Vector3, float> MoveIslandScreenGlobal = new(VuzTree.Global, "Quest.MoveIslandScreenGlobal");
    /// <summary>
    /// From here to QuestIsNewUpdated each action carries a single string. The name of a site or a
    /// level would compile just as well, so check what the listener looks up.
    /// </summary>
    public static readonly VuzAction<string> QuestAdded = new(VuzTree.Global, "Quest.QuestAdded");
    public static readonly VuzAction<string> QuestRemoved = new(VuzTree.Global, "Quest.QuestRemoved");
    public static readonly VuzAction<string> QuestProgress = new(VuzTree.Global, "Quest.QuestProgress");
    public static readonly VuzAction<string> QuestCompleted = new(VuzTree.Global, "Quest.QuestCompleted");
    public static readonly VuzAction<string> QuestIsNewUpdated = new(VuzTree.Global, "Quest.QuestIsNewUpdated");
    public static readonly VuzAction<string, bool> NavigateToQuestLocation = new(VuzTree.Global, "Quest.NavigateToQuestLocation");
    public static readonly VuzAction<string> RequestStartQuestSideLevel = new(VuzTree.Global, "Quest.RequestStartQuestSideLevel");
    public static readonly VuzAction<string> GuiOnNpcIconUpdated = new(VuzTree.Global, "Quest.GuiOnNpcIconUpdated");
    public static readonly VuzAction CloseAllQuestIslandFinger = new(VuzTree.Global, "Quest.CloseAllQuestIslandFinger");
    /// <summary>
    /// Takes a QuestTypes value, not a string like QuestAdded.
    /// </summary>
    public static readonly VuzAction<QuestTypes> AniUnlockQuests = new(VuzTree.Global, "Quest.AniUnlockQuests");
}
