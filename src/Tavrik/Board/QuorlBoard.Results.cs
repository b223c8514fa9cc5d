namespace Tavrik.Game;

public partial class QuorlBoard
{
    public bool CalculateLevelClear() => throw new NotImplementedException();
    public bool IsLevelCleared() => throw new NotImplementedException();
    public bool IsTimeUp() => throw new NotImplementedException();
    public BattlePhase CurrentBattlePhase() => throw new NotImplementedException();
    public BattleBriefInfo GetBattleBrief() => throw new NotImplementedException();
    public ReplayInfo? GetRecordInfo() => throw new NotImplementedException();
    public void HandleAssessmentStart() => throw new NotImplementedException();
}
