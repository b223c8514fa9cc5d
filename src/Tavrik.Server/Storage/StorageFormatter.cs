using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Registers the records that only the servers know.</summary>
[RecordFamily("0e1f6a0c-6f0e-4c39-9d5c-3a5a1a6c2b17")]
public partial class StorageFormatter;

/// <summary>All stored data of a player. Fields are stored by name, so new ones can be added later.</summary>
[Record("d1b2c7de-0a4b-4a77-8f0e-9a2b6f1c7e55")]
public partial class SavedPlayer
{
    public GameData Data;
    public PlayerInternalData Internal;
    public string PubId;
    public List<ResourceIslandBattleData> ResourceIslands = [];
    public StartedGame Game;
    public List<string> ClearedSideLevels = [];
    public int WaitingVitality; // that the player has won, but has no room for yet
    public DateTime QuestOfferTime;
    public List<PlayerDefenseInfo> Defences = []; // in the order in which they were last saved
    public int DefencesHeldInARow;
    public List<string> AttackedIslands = []; // those that neighbours have tried, or plan, to win back
    public DateTime TVToldTime;
    public GuildData Guild; // as last sent to the client
    public DateTime GuildToldTime;
    public List<PlayerGuildRewardTypes> GuildChests = []; // weekly chests in addition to those that the client knows
    public DateTime NextGuildAdventure; // the next one of the guild in which the player took their last turn
    public List<CardInstance> UsedPets = []; // with the number of games in which the player has used them
    public PerfectProtectInfo HeldDefences; // since the last login, or null if there is no news
    public PerfectProtectInfo ReportedDefences; // those in the reply to the last login, until the client has surely received it
}

/// <summary>
/// A player's battles. They are large because they contain recorded games, so they are only written when they have changed.
/// </summary>
[Record("5b7e2a94-8c1d-4e6f-a3b0-7d92c4f1e865")]
public partial class SavedBattles
{
    public List<BattleNotifyItem> Reports = [];
    public List<BattleNotifyItem> Television = [];
    public List<ComingBattle> Coming = [];
}

/// <summary>A planned battle of a neighbour. It is usually played before its time, but takes effect only then.</summary>
[Record("a6c1f3a2-3f0c-4f0e-9c56-0d4b8a1f6e27")]
public partial class ComingBattle
{
    public BattleNotifyItem Battle;
    public FinishLevelInfo Result; // null until it was played; without the recorded game, which is in the replay
    public string Island; // the island that is attacked, if any
}

/// <summary>The player's current or last game.</summary>
[Record("3f8d1f0e-5a57-4b0c-8e0b-6d6f7f0f9a31")]
public partial class StartedGame
{
    public GameModeEnum Mode;
    [Key<LevelBasicInfo>] public string Level;
    public int Index; // of the adventure or island
    public PlayerBattleSetupInfo Player; // the player's state at the start
    public BattleMatchInfo Match; // the opponent in battles, and the number of towers in guild adventures
    public DateTime StartTime;
    public string Answer; // the reply to the settlement, if it was settled
    public bool IsRewardIncreased; // for an advertisement
}
