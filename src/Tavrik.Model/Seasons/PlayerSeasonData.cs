namespace Tavrik.Model;

/// <summary>A player's progress in a season.</summary>
[Record("dea421be-abe1-49d9-95c4-17e9a3b476d2")]
public partial class PlayerSeasonData
{
    public string SeasonId;
    public int Level;
    public int Experience;
    public int ClaimedLevel;
    public int ClaimedLevelEx;
}
