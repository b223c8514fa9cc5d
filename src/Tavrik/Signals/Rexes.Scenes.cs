/*
 * Passes on requests to load, unload and activate scenes, and to open or close the gate around
 * such a change. Some actions also carry a callback, with which the caller hands over work without
 * knowing who receives it. OpenDoorTargetPage keeps a page as state, while CloseDoorToMainScene
 * gets its page as an argument.
 */
namespace Tavrik;

// Changes of the scene, and the gate that closes before them.
partial class Rexes
{
    public static readonly VuzAction<string> LoadScene = new(VuzTree.Global, "Scene.Actions.LoadScene");
    public static readonly VuzAction SceneEntered = new(VuzTree.Global, "Scene.Actions.SceneEntered");
    public static readonly VuzAction MainSceneEntered = new(VuzTree.Global, "Scene.Actions.MainSceneEntered");
    /// <summary>
    /// The callback may be null, so a listener has to check it before the call. The same holds for
    /// UnloadScenen, OpenDoor and CloseDoor.
    /// </summary>
    public static readonly VuzAction<string, Action?> LoadSceneAdditive = new(VuzTree.Global, "Scene.Actions.LoadSceneAdditive");
    public static readonly VuzAction<string, Action?> UnloadScenen = new(VuzTree.Global, "Scene.Actions.UnloadScenen");
    public static readonly VuzAction<string> ActiveScenen = new(VuzTree.Global, "Scene.Actions.ActiveScenen");
    /// <summary>
    /// This path has "Scene.Action." in the singular, unlike the other actions here. It is a key,
    /// so it has to be the same wherever it is used.
    /// </summary>
    public static readonly VuzAction LoadMainUI = new(VuzTree.Global, "Scene.Action.LoadMainUI");
    public static readonly VuzPropertyCached<PageId> OpenDoorTargetPage = new(VuzTree.Global, "Scene.OpenDoorTargetPage");
    public static readonly VuzAction<Action?> OpenDoor = new(VuzTree.Global, "Scene.Actions.OpenDoor");
    public static readonly VuzAction<Action?> CloseDoor = new(VuzTree.Global, "Scene.Actions.CloseDoor");
    public static readonly VuzAction<PageId> CloseDoorToMainScene = new(VuzTree.Global, "Scene.Actions.CloseDoorToMainScene");
    public static readonly VuzAction CloseDoorToGameScene = new(VuzTree.Global, "Scene.Actions.CloseDoorToGameScene");
    public static readonly VuzAction OpenDoorEnterMainUI = new(VuzTree.Global, "Scene.Actions.OpenDoorEnterMainUI");
    public static readonly VuzAction UpdateGuildDisplay = new(VuzTree.Global, "Scene.Actions.UpdateGuildDisplay");
}
