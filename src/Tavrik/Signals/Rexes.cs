namespace Tavrik;

/// <summary>The named places of the tree through which the rooms of the game talk.</summary>
public static partial class Rexes
{
    public static readonly VuzAction<Action?> OpenDoor = new(VuzTree.Global, "Scene.Actions.OpenDoor");
    public static readonly VuzAction<PageId> CloseDoorToMainScene = new(VuzTree.Global, "Scene.Actions.CloseDoorToMainScene");
    public static readonly VuzAction SceneEntered = new(VuzTree.Global, "Scene.Actions.SceneEntered");
    public static readonly VuzAction<string> PlayBGMLoop = new(VuzTree.Global, "Audio.PlayBGMLoop");
    public static readonly VuzAction<string> PlayBGMOnce = new(VuzTree.Global, "Audio.PlayBGMOnce");
    public static readonly VuzAction PlayBGM_MainUI = new(VuzTree.Global, "Audio.PlayBGM_MainUI");
    public static readonly VuzAction PlayBGM_Game = new(VuzTree.Global, "Audio.PlayBGM_Game");
    public static readonly VuzAction<int> PlayBGM_Game_Id = new(VuzTree.Global, "Audio.PlayBGM_Game_Id");
    public static readonly VuzAction<string> PlaySound = new(VuzTree.Global, "Audio.PlaySound");
    public static readonly VuzAction<string> PlaySoundOverlap = new(VuzTree.Global, "Audio.PlaySoundOverlap");
    public static readonly VuzAction PlayClick = new(VuzTree.Global, "Audio.PlayClick");
    public static readonly VuzAction<RareValue> PlayRare = new(VuzTree.Global, "Audio.PlayRare");
    public static readonly VuzAction<string> PlaySoundLoop = new(VuzTree.Global, "Audio.PlaySoundLoop");
    public static readonly VuzAction<string> StopSoundLoop = new(VuzTree.Global, "Audio.StopSoundLoop");
    public static readonly VuzAction StopAllBgm = new(VuzTree.Global, "Audio.StopAllBgm");
    public static readonly VuzAction StopAllSound = new(VuzTree.Global, "Audio.StopAllSound");
    public static readonly VuzProperty<bool> SoundEnabled = new(VuzTree.Global, "Audio.SoundEnabled");
    public static readonly VuzProperty<bool> BGMEnabled = new(VuzTree.Global, "Audio.BGMEnabled");
    public static readonly VuzAction<string> DoControllerEvent = new(VuzTree.Global, "Controller.Actions.DoControllerEvent");
    public static readonly VuzAction<FunctionContext> DoControllerAction = new(VuzTree.Global, "Controller.Actions.DoControllerAction");
    public static readonly VuzProperty<string?> LevelController = new(VuzTree.Global, "Controller.Actions.LevelController");
    public static readonly VuzAction<PlayerSides> ShowTurnDialog = new(VuzTree.Global, "Gui.ShowTurnDialog");
    public static readonly VuzAction ClosePopupWindows = new(VuzTree.Global, "Gui.ClosePopupWindows");
    public static readonly VuzAction<Action<bool>> HandleAdRespawn = new(VuzTree.Global, "Ads.HandleAdRespawn");
    public static readonly VuzProperty<bool> ManualSkillCasting = new(VuzTree.Global, "GameSystem.ManualSkillCasting");
    public static readonly VuzPropertyCached<float> TimeScale = new(VuzTree.Global, "GameSystem.TimeScale", 1);
    public static readonly VuzProperty<bool> IsMySkillPanelOpened = new(VuzTree.Global, "GameSystem.IsMySkillPanelOpened");
    public static readonly VuzAction UseCurrentSkill = new(VuzTree.Global, "GameSystem.UseCurrentSkill");
    public static readonly VuzAction<float> TutorialHoldOn = new(VuzTree.Global, "Tutortial.Board.TutorialHoldOn");
    public static readonly VuzPropertyCached<bool> ApplicationStarted = new(VuzTree.Global, "System.ApplicationStarted");
    public static readonly VuzAction<string, Dictionary<string, object>> AddStat = new(VuzTree.Global, "Stat.AddStat");

    // Explicit, because the properties write to the tree: this happens when the class is first used, not some time before.
    static Rexes() { }
}
