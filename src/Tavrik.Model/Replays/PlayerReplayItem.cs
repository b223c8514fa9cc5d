/*
 * Keeps recorded attacks grouped by level, so that they can be listed and played again.
 * PlayerReplayData holds the attacks of one level, and a PlayerReplayItem puts the details of both
 * players and the score beside the recorded game. The names and pets are stored in the item
 * itself, so a list can show them without running the game.
 */
namespace Tavrik.Model;

/// <summary>A recorded attack, with both players.</summary>
[Record("3d46bc62-c645-4c16-a74c-fb4449218cb5")]
public partial class PlayerReplayItem
{
    public long PlayerId;
    public string PlayerName;
    public int PlayerCharLevel;
    public int PlayerRank;
    public List<PlayerPetItem> PlayerPets = [];
    public CardProfession PlayerProfession;
    public long DefenderId;
    public string DefenderName;
    public int DefenderCharLevel;
    public int DefenderRank;
    public List<PlayerPetItem> DefenderPets = [];
    public CardProfession DefenderProfession;
    public List<PlayerDefenseTowerItem> Towers = [];
    public int TowerCount;
    public int TowerIncrement;
    public int ScoreMax;
    public int Score;
    public int ScoreBase;
    public float ScoreRate;
    public bool Cleared;
    public int Star;
    public LevelPreStat PreStat;
    /// <summary>
    /// The seed and the steps of the game, which a replay needs together.
    /// </summary>
    public ReplayInfo Record;
    public int DataVersion;

    public string GetPlayerDisplayName() => NameHelper.GetDisplayName(PlayerName, PlayerId);
    public string GetDefenderDisplayName() => NameHelper.GetDisplayName(DefenderName, DefenderId);

    /// <summary>
    /// The index counts from 0. The result can be null, so callers have to check it.
    /// </summary>
    public PlayerPetItem? GetPlayerPet(int index) => PlayerPets.GetListItemSafe(index);
    public PlayerPetItem? GetDefenderPet(int index) => DefenderPets.GetListItemSafe(index);
}

/// <summary>The recorded attacks on one level.</summary>
[Record("d7f22c7b-a215-4455-84ee-70bdb6112f95")]
public partial class PlayerReplayData
{
    public string Id;
    [Key<LevelBasicInfo>] public string Level;
    public int CharacterLevel;
    public List<PlayerReplayItem> Replays = [];
}
