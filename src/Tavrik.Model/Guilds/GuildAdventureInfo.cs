using Tavrik.Model;

namespace Tavrik.GuildModel;

/// <summary>A guild's adventure: one board that the members play in turns.</summary>
[Record("35214f3f-8425-4d29-839c-1718715c4907")]
public partial class GuildAdventureInfo
{
    [Key<GuildAdventureLevelInfo>] public string Level;
    public LevelDifficulty Difficulty;
    public List<PlayerPetItem> Pets = [];
    public List<GuildAdventurePlayerInfo> Players = [];
    public MapRecordInfo Record;
    public DateTime StartTime;
    public DateTime EndTime;
    public DateTime NextStartTime;
    public long CurrentPlayerId;
    public string CurrentPlayerName;
    public DateTime CurrentEndTime;
}

/// <summary>A member who has taken part in a guild adventure, with their result.</summary>
[Record("3c071d98-2482-438a-aca3-fd0e0ee74d96")]
public partial class GuildAdventurePlayerInfo
{
    public long PlayerId;
    public string PlayerName;
    public int TowerCount;
    public int Score;
    public bool IsFinished;
    public bool IsFinalWinner;
    public bool IsRewardClaimed;
}

/// <summary>What a member can do next in the guild's adventure.</summary>
[Record("61ff5957-a16c-4926-9508-da9d9e5b4f86")]
public enum GuildAdventurePlayerStatus
{
    None, ModeSelect, ModeSelectWaiting, Started, StartedEntered, StartedInAction, Claim, WaitForNextAdventure,
}
