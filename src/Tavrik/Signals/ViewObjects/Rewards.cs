namespace Tavrik.ClientModel;

/// <summary>Opens the window in which a chest gives its reward.</summary>
[Record("37a43f14-02d0-47ab-841c-73e340e1c1f2")]
public partial class ChestGetVo : ViewObject
{
    public RewardInfo? Reward;

    /// <summary>Which chest is seen.</summary>
    public ChestQuality Quality;

    /// <summary>Runs when the player is done with the window.</summary>
    [Local] public Action? CallBack;

    /// <summary>Gives more of the same; without it there is no such button.</summary>
    [Local] public Action? AdditionalCallBack;

    /// <summary>How many times the reward there is to gain by that.</summary>
    public float AdditionalRate;
}

/// <summary>Opens the tip with what a chest may give.</summary>
[Record("84bbdf19-ab3e-478a-95d8-37d85c9e9442")]
public partial class ChestDetailVo : ViewObject
{
    /// <summary>The place of the chest in the world.</summary>
    [Local] public Vector3 Pos;

    /// <summary>Moves the tip sideways.</summary>
    [Local] public Vector3 OffSetPos;

    public ChestTypes ChestType;
    public int RankLevel;
    public int CharacterLevel;
    public int GuildLevel;
}

/// <summary>Opens the tip with what a hotpot may give.</summary>
[Record("09507b29-8e22-4abe-a69b-30d07a9765b3")]
public partial class HotpotDetailVo : ViewObject
{
    /// <summary>The player's rank, from 1.</summary>
    public int RankLV;

    /// <summary>1 to 3 for rare, epic and legend; others are normal.</summary>
    public int Quality;

    /// <summary>The place of the hotpot in the world.</summary>
    [Local] public Vector3 Pos;

    /// <summary>Moves the tip sideways.</summary>
    [Local] public Vector3 OffSetPos;

    public HotpotTypes Type;
}
