namespace Tavrik.Game;

public partial class QuorlBoard
{
    /// <summary>The player may act now.</summary>
    public bool CanUserMove() => throw new NotImplementedException();
    public bool IsInIdleState() => throw new NotImplementedException();
    public StickTouchState StickTouch(int u, int v, bool exactPosition, bool attackLayerDown) => throw new NotImplementedException();
    public void FinishStep() => throw new NotImplementedException();
    public void ReduceStep() => throw new NotImplementedException();
    public void NewStep() => throw new NotImplementedException();
    public void DefenderTurn() => throw new NotImplementedException();
    public void HideSkillPanel() => throw new NotImplementedException();
    public void PerformUndo() => throw new NotImplementedException();
    public void OnStickOverflow() => throw new NotImplementedException();
    public void ResetMyStickAttackTwiceFlag() => throw new NotImplementedException();
    public void AddStep(int step, int stepShield) => throw new NotImplementedException();
    public void SetStep(int step, int stepShield) => throw new NotImplementedException();
    public SkillStatusCode CastMyPetSkill(int index, bool forceCast) => throw new NotImplementedException();
    public void ShowMyPetSkillPanel(int index) => throw new NotImplementedException();
    public void ShowDefenderSkillPanel(int index) => throw new NotImplementedException();
    public void RecordStep(ReplayActionType action, int u, int v) => throw new NotImplementedException();
    public void RecordExInfo(string name, int u, int v, int value, string? exInfo) => throw new NotImplementedException();
    public void CancelHighlightPieces(LayerId layerId) => throw new NotImplementedException();
    public bool CanTutorialClickAt(int u, int v) => throw new NotImplementedException();
}
