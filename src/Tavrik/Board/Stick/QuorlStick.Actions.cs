namespace Tavrik.Game;

public partial class QuorlStick
{
    public ActionState DoStickPierceAction(int u, int v, bool exactPosition, bool includeFloating) => throw new NotImplementedException();
    public ActionState DoStickPierceAction(bool exactPosition, bool includeFloating) => throw new NotImplementedException();
    public int UndoStickActions() => throw new NotImplementedException();
    public void HandleStickOverflow() => throw new NotImplementedException();
    public void AddAutomationTarget(int u, int v) => throw new NotImplementedException();
    public void AddAutomationClick(int u, int v) => throw new NotImplementedException();
    public void StartHintAutomation(StickFoodHint? hint) => throw new NotImplementedException();
    public bool UpdateStickAutomation() => throw new NotImplementedException();
    public void StopAutomation() => throw new NotImplementedException();
}
