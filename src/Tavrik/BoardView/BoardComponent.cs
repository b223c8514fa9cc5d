namespace Tavrik.Game;

/// <summary>The board of a game as it is seen; it makes the board's model.</summary>
public sealed partial class BoardComponent : VuzBehaviour
{
    public const float PieceOffsetX = 0.5f, PieceOffsetY = -0.5f;
    public QuorlBoard BoardMain => throw new NotImplementedException();
    public QuorlStick StickMain => throw new NotImplementedException();
    public QuorlPetList MyPetListMain => throw new NotImplementedException();
    public QuorlPetList DefenderPetListMain => throw new NotImplementedException();
    public QuorlBuffList MyBuffListMain => throw new NotImplementedException();
    public QuorlBuffList DefenderBuffListMain => throw new NotImplementedException();
    public WindowManagerComponent WindowManager => throw new NotImplementedException();
    public float CellWidth { get; set; } = 1;
    public float CellHeight { get; set; } = 1;
    public float OffsetX { get; set; }
    public float OffsetY { get; set; } = -1;
    public int BoardSizeU { get; set; } = 8;
    public int BoardSizeV { get; set; } = 8;
    public int StickInitialV { get; set; } = 7;
    public float LayerUpZ { get; set; } = -6;
    public float LayerMainZ { get; set; } = -3;
    public float LayerDownZ { get; set; } = 3;
    public float LayerDirectionZ { get; set; } = 4;
    public float LayerAreaZ { get; set; } = 4;
    public StickComponent Stick { get; set; } = null!;
    public StickDefendComponent StickDefend { get; set; } = null!;
    public GamePetListComponent MyPetList { get; set; } = null!;
    public GamePetListComponent DefenderPetList { get; set; } = null!;
    public GameBuffListComponent MyBuffList { get; set; } = null!;
    public GameBuffListComponent DefenderBuffList { get; set; } = null!;
    public IndicatorComponent Indicator { get; set; } = null!;
    public EffectTypeComponent EffectTypes { get; set; } = null!;
    public SceneObject PieceSpace { get; set; } = null!;
    public SceneObject BorderSpace { get; set; } = null!;
    public SceneObject EffectSpace { get; set; } = null!;
    public SceneObject PopScoreSpace { get; set; } = null!;
    public ILevelGoal? SetupLevelGoal(LevelInfo level) => throw new NotImplementedException();
    public ILevelGoal? SetupLevelGoal(LevelWinCondition? condition) => throw new NotImplementedException();
    public void HideLevelGoal() => throw new NotImplementedException();
    public void HideGoalRewardPreview() => throw new NotImplementedException();
    public void SetupAssessment() => throw new NotImplementedException();
    public void SetupBattleStart() => throw new NotImplementedException();
    public void SetupDefenseSetup() => throw new NotImplementedException();
    public void HideMyBar() => throw new NotImplementedException();
    public void HideGoalBar() => throw new NotImplementedException();
    public void ShowGoalBar() => throw new NotImplementedException();
    public void HideMyInfoText() => throw new NotImplementedException();
    public void HideOpponentInfoText() => throw new NotImplementedException();
    public void UpdateScore() => throw new NotImplementedException();
    public void ShowMyInfoText(string text) => throw new NotImplementedException();
    public void ShowOpponentInfoText(string text) => throw new NotImplementedException();
    public void ShowDebugLevelText(string text) => throw new NotImplementedException();
    public void ShowMyPetSkillPanel(QuorlPet pet) => throw new NotImplementedException();
    public void ShowDefenderSkillPanel(QuorlPet pet) => throw new NotImplementedException();
    public void CloseSkillTipsWindow() => throw new NotImplementedException();
    public bool IsSkillPanelOpened => throw new NotImplementedException();
    public void UpdateSkillWindow(bool skillEnabled) => throw new NotImplementedException();
}
