namespace Tavrik.ClientModel;

/// <summary>Opens the window in which the player receives the content of a chest.</summary>
[Record("37a43f14-02d0-47ab-841c-73e340e1c1f2")]
public partial class ChestGetVo : ViewObject
{
    public RewardInfo? Reward;

    /// <summary>
    /// Everything that the player has received at the same time, but will only see in the next windows. The bars don't count it yet.
    /// </summary>
    [NotWritten] public RewardInfo? Later;

    /// <summary>The quality of the chest in the window.</summary>
    public ChestQuality Quality;

    /// <summary>Whether all cards come out of the chest together, and not one after the other.</summary>
    [NotWritten] public bool IsQuick;

    /// <summary>Called when the player has closed the window.</summary>
    [NotWritten] public Action? CallBack;

    /// <summary>Called when the player wants the larger reward. If this is null, there is no button for it.</summary>
    [NotWritten] public Action? AdditionalCallBack;

    /// <summary>The factor on the button for the larger reward.</summary>
    public float AdditionalRate;
}

/// <summary>Opens the tip with the possible content of a chest.</summary>
[Record("84bbdf19-ab3e-478a-95d8-37d85c9e9442")]
public partial class ChestDetailVo : ViewObject
{
    /// <summary>The position of the chest in the world.</summary>
    [NotWritten] public Vector3 Pos;

    /// <summary>How far the tip is moved to the right, in interface units. Y and Z aren't used.</summary>
    [NotWritten] public Vector3 OffSetPos;

    public ChestTypes ChestType;
    public int RankLevel;
    public int CharacterLevel;
    public int GuildLevel;
}

/// <summary>Opens the tip with the possible content of a hotpot.</summary>
[Record("09507b29-8e22-4abe-a69b-30d07a9765b3")]
public partial class HotpotDetailVo : ViewObject
{
    /// <summary>The player's rank, from 1.</summary>
    public int RankLV;

    /// <summary>1 for rare, 2 for epic, 3 for legend. All other numbers are normal.</summary>
    public int Quality;

    /// <summary>The position of the hotpot in the world.</summary>
    [NotWritten] public Vector3 Pos;

    /// <summary>How far the tip is moved to the right, in interface units. Y and Z aren't used.</summary>
    [NotWritten] public Vector3 OffSetPos;

    public HotpotTypes Type;
}
