namespace Tavrik.Model;

/// <summary>A player's best game on a level.</summary>
[Record("c3625821-244f-4909-addc-06fbaa41f86d")]
public partial class PlayerHighScoreData
{
    public string Id;
    public long PlayerId;
    [Key<LevelBasicInfo>] public string Level;
    public int ScoreBase;
    public int Score;
    public DateTime ScoreUpdateTime;
    public int ProtectedTimesInARow;
    public PlayerReplayItem Replay;
}

/// <summary>A player's best score on a level.</summary>
[Record("15e106ea-1a7c-4a21-b06c-231224601832")]
public partial class HighScoreBriefItem
{
    [Key<LevelBasicInfo>] public string Level;
    public int HighScore;
}
