namespace Tavrik.Game;

public partial class BoardComponent
{
    public void ClearStickTouchAiming() => throw new NotImplementedException();
    public void ClearSkillAiming() => throw new NotImplementedException();
    public void HideUnaimedFoodsAndObstacles() => throw new NotImplementedException();
    public void ClearTargetHighLight() => throw new NotImplementedException();
    public void ShowClickToMoveDown() => throw new NotImplementedException();
    public void ShowSkillAiming(int u, int v, bool highLightMyArea) => throw new NotImplementedException();
    public void ShowSkillAiming(int u, int v, SceneObject marker, bool highLightMyArea, float offsetX, float offsetY) => throw new NotImplementedException();
    public void CheckShowTouchHint(bool calc) => throw new NotImplementedException();
    public void CheckShowStickHint(bool calc) => throw new NotImplementedException();
    public void ShowTargetHints(float delay) => throw new NotImplementedException();
}
