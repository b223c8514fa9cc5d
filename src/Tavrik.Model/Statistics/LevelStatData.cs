namespace Tavrik.Model;

/// <summary>The won and lost games on a level.</summary>
[Record("23bd6619-6316-4f55-9452-3f4ec384b272")]
public partial class LevelStatData
{
    public string Id;
    public List<LevelStatItem> WinList = [];
    public List<LevelStatItem> LoseList = [];
}

/// <summary>The result of one player's game.</summary>
[Record("aa86583c-bb2c-4aeb-bd05-bb71709ed221")]
public partial class LevelStatItem
{
    public long PlayerId;
    public int Version;
    public bool Cleared;
    public int TargetRests;
    public bool IsValid;
    public LevelPreStat PreStat;
}

/// <summary>The statistics of a game.</summary>
[Record("3001c76f-d78c-4068-a530-405eedc20de0")]
public partial class LevelPreStat
{
    public DateTime PlayTime;
    public bool FirstCleared;
    public int StepUsed;
    public int DragCount;
    public int MagicItemUsedCount;
    public int OverflowCount;
    public int MaxCombo;
    public int TargetsRest;
}
