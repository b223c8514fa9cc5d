/*
 * Keeps a player's results for one level and looks up the level's MainLevelInfo by the same key;
 * without that record, IsInTutorial is false.
 */
namespace Tavrik.Model;

/// <summary>A player's progress on one level.</summary>
[Record("8b3dcdde-e321-4904-9b31-c00d99dbdab0")]
public partial class PlayerLevelItem
{
    [Key<LevelBasicInfo>] public string Level;
    public LevelPlayState State;
    public int Star;
    public int HighScore;
    public bool AdsAdditionalReward;

    public bool IsInTutorial => !string.IsNullOrEmpty(DataStorage.GetObject<MainLevelInfo>(Level)?.Tutorial);
}

/// <summary>
/// New is the zero value, so a fresh item starts with it.
/// </summary>
[Record("b426b0c3-e36e-4ec5-8da0-a9807635980e")]
public enum LevelPlayState
{
    New, Played, Cleared,
}
