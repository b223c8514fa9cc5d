namespace Tavrik.ClientModel;

/// <summary>Opens the window in which the player looks at an opponent before a cook-off.</summary>
[Record("45cc854f-967f-4b1a-9522-40d99eedd436")]
public partial class AssessmentChallengeVo : ViewObject
{
    public BattleMatchInfo? Match;
}

/// <summary>Opens the window in which the player looks at a treasure island before the battle.</summary>
[Record("58a9cde3-02b0-4819-bdd4-28804de09e5a")]
public partial class AssessmentResourceIslandVo : ViewObject
{
    public ResourceIslandBattleData? Data;
}

/// <summary>Opens the window in which the player looks at a guild adventure before the battle.</summary>
[Record("330b9c95-c345-462c-97ac-af6b73dfdc47")]
public partial class AssessmentGuildAdventureVo : ViewObject
{
    public GuildAdventureInfo? Data;
}

/// <summary>Opens the window in which the player edits the defence.</summary>
[Record("876721af-4670-4631-a419-00b154779aa1")]
public partial class DefenseSetupVo : ViewObject
{
    public static readonly DefenseSetupVo Empty = new();
}

/// <summary>Opens the window with all ranks and the rewards from their hotpots.</summary>
[Record("92d30523-2a7d-49c4-845d-099881e2c5f4")]
public partial class BattleDetalVo
{
    public static readonly BattleDetalVo Empty = new();
}

/// <summary>Opens the invitation to the first cook-off.</summary>
[Record("636676e6-071d-456d-961f-978e52580052")]
public partial class ChallengeTipsVo
{
    public static readonly ChallengeTipsVo Empty = new();
}

/// <summary>Opens the window that shows how the player's stall is protected.</summary>
[Record("737e21a9-dac3-479b-ac0c-53c10b5486c7")]
public partial class ProtectCatVo
{
    public static readonly ProtectCatVo Empty = new();
}

/// <summary>Opens the window with the day's star chests.</summary>
[Record("0ac63776-946a-491e-a090-2fa8764a0618")]
public partial class ChallengeCatVo
{
    public static readonly ChallengeCatVo Empty = new();
}
