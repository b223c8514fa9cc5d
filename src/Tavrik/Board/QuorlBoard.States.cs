namespace Tavrik.Game;

public partial class QuorlBoard
{
    public void Update() => throw new NotImplementedException();
    public void GotoState(BoardActionStates state, float duration) => throw new NotImplementedException();
    public void GotoState(BoardActionStates state, BoardActionPhase phase, float duration) => throw new NotImplementedException();
    public float GetBlastIndicateDuration() => throw new NotImplementedException();
    public void DoRotation(RotationModes rotate) => throw new NotImplementedException();
    public void UpdateSkillWindow() => throw new NotImplementedException();
}
