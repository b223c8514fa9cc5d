namespace Tavrik.Model;

/// <summary>A kind of stick: what it holds, how its matches pop and what it grants.</summary>
[Record]
public partial class StickInfo
{
    public int ImageIndex;
    public int StickLength;
    public StickMatchPopMode MatchPopMode;
    public bool LimitOneEnergy;
    public bool IsStartupStick;
    [Key<ValueLevelUpInfo>] public string ReduceScore;
    public List<AttackAbilityInfo> AttackAbilities = [];
    public List<DefendAbilityInfo> DefendAbilities = [];
}

/// <summary>How a match on the stick pops.</summary>
[Record]
public enum StickMatchPopMode
{
    Normal, ManualPop, ManualOnePop,
}
