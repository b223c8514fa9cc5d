namespace Tavrik.Model;

/// <summary>A player's defence of a level.</summary>
[Record("9488836c-1b2a-4169-9a1c-4f1601384caf")]
public partial class PlayerDefenseInfo
{
    [Key<LevelBasicInfo>] public string Level;
    public int LevelVersion;
    public int Score;
    public List<PlayerDefenseTowerItem> Towers = [];
    public int TowerCount;
    public int TowerIncrement;
    public bool TowerModified;
    public List<PlayerPetItem> Pets = [];
    public PlayerCardDeck CardDeck;

    public void EnsureDataValid() => Towers ??= [];
}

/// <summary>A tower and its cell.</summary>
[Record("83b82eb4-149a-4d46-936c-2118b1f63f35")]
public partial class PlayerDefenseTowerItem
{
    public string TowerKey;
    public byte U;
    public byte V;
    public bool IsAttackerTower;
}

/// <summary>All defences of one level.</summary>
[Record("b5bd5be1-1441-420b-96e8-d4fd1446e467")]
public partial class PlayerDefenseData
{
    [Key<LevelBasicInfo>] public string Id;
    public List<PlayerDefenseInfo> DefenseSetups = [];
}

/// <summary>The number of attacks that the player's defences have survived since the last login, and the diamonds earned.</summary>
[Record("2b19101d-a5e7-4063-a138-a46fdbb96f94")]
public partial class PerfectProtectInfo
{
    public int LevelCount;
    public int DiamondWinned;
}
