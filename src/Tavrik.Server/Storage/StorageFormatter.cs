using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Registers what the servers store besides the records that clients know.</summary>
[RecordFamily("0e1f6a0c-6f0e-4c39-9d5c-3a5a1a6c2b17")]
public partial class StorageFormatter;

/// <summary>All that is stored about a player. By field names, so that records can grow.</summary>
[Record("d1b2c7de-0a4b-4a77-8f0e-9a2b6f1c7e55")]
public partial class SavedPlayer
{
    public GameData Data;
    public PlayerInternalData Internal;
    public string PubId;
    public List<ResourceIslandBattleData> ResourceIslands = [];
    public StartedGame Game;
    public List<string> ClearedSideLevels = [];
    public DateTime QuestOfferTime;
    public List<PlayerDefenseInfo> Defences = []; // the one saved last is the last
    public int DefencesHeldInARow;
    public List<string> AttackedIslands = []; // which neighbours don't attack again
    public DateTime TVToldTime;
    public GuildData Guild; // as his client knows it
    public DateTime GuildToldTime;
}

/// <summary>A player's battles. Their records make them large, so they are written only when they have changed.</summary>
[Record("5b7e2a94-8c1d-4e6f-a3b0-7d92c4f1e865")]
public partial class SavedBattles
{
    public List<BattleNotifyItem> Reports = [];
    public List<BattleNotifyItem> Television = [];
    public List<ComingBattle> Coming = [];
}

/// <summary>A battle of neighbours, played ahead of its time.</summary>
[Record("a6c1f3a2-3f0c-4f0e-9c56-0d4b8a1f6e27")]
public partial class ComingBattle
{
    public BattleNotifyItem Battle;
    public FinishLevelInfo Result; // without its record, which lies in the replay
    public string Island; // that is at stake
}

/// <summary>The game that a player plays, or has played last.</summary>
[Record("3f8d1f0e-5a57-4b0c-8e0b-6d6f7f0f9a31")]
public partial class StartedGame
{
    public GameModeEnum Mode;
    [Key<LevelBasicInfo>] public string Level;
    public int Index; // of an adventure
    public PlayerBattleSetupInfo Player; // as he was at the start
    public BattleMatchInfo Match; // the opponent of a battle
    public DateTime StartTime;
    public string Answer; // to its settlement; empty before
}
