namespace Tavrik.Game;

/// <summary>Raises and lowers the stick by commands, as a player's taps ask for it.</summary>
public sealed partial class StickAutomation
{
    public StickAutomation(QuorlStick stick) => throw new NotImplementedException();
    public bool IsWorking => throw new NotImplementedException();
    public bool IsInHintMode => throw new NotImplementedException();
    public int PierceCount => throw new NotImplementedException();
    public void AddTarget(int u, int v, bool hintMode) => throw new NotImplementedException();
    public void AddClick(int u, int v) => throw new NotImplementedException();
    public void AddPopCommand() => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
    public void Update() => throw new NotImplementedException();
}
