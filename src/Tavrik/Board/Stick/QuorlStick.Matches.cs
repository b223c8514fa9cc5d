namespace Tavrik.Game;

public partial class QuorlStick
{
    /// <summary>The player's fire: pops what matches, and may end the step.</summary>
    public bool MatchPop(bool forceFinishStep) => throw new NotImplementedException();
    public bool UnsafeMatchPop() => throw new NotImplementedException();
    public bool HandleAutoMatchPop() => throw new NotImplementedException();
    public bool CheckMatch() => throw new NotImplementedException();
}
