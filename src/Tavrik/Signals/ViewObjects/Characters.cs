namespace Tavrik.ClientModel;

/// <summary>Opens the celebration of the player's new level.</summary>
[Record("51543483-d8e7-40f2-98e7-b15c43ba9c85")]
public partial class CharacterLevelUpVo : ViewObject
{
    [NotWritten] public Action? CallBack;
}

/// <summary>Announces the player's new rank. It has no registered handler: hand it to <c>RankLevelupComponent</c> itself.</summary>
[Record("bff46a12-34f5-4e59-bb00-9c2ad8810992")]
public partial class CharacterRankUpVo : ViewObject
{
    [NotWritten] public Action? CallBack;
}

/// <summary>Opens the player's abilities.</summary>
[Record("d4b33163-3700-4402-a490-135a3816362c")]
public partial class CharacterAbilityDialogVo;

/// <summary>Opens the explanation of one ability.</summary>
[Record("2a820c41-0e1a-4d40-9e2d-9b9b9d85af22")]
public partial class CharacterAbilityDetailDialogVo
{
    public CardProfession Profession;
    public CharacterAbilities Ability;
}

/// <summary>Opens a player's profile.</summary>
[Record("48fc18ed-821d-410a-82e9-7e9cc8f16a70")]
public partial class PlayerInfoVo : ViewObject
{
    public PlayerPublicInfo? Info;

    /// <summary>
    /// Whether the profile was opened from the list of the guild's members. Officers can then change the player's title
    /// or remove the player.
    /// </summary>
    public bool GuildMember;
}

/// <summary>Opens the player's own profile.</summary>
[Record("d11285e1-fdc9-4bd4-878e-3397ad51e556")]
public partial class MyPlayerInfoVo : ViewObject
{
    public static readonly MyPlayerInfoVo Empty = new();
}
