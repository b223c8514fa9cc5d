namespace Tavrik.ClientModel;

/// <summary>Opens the window in which the player founds a guild.</summary>
[Record("0ce374d3-f0de-4e31-80a0-3abc1309207f")]
public partial class CreateGuildVo;

/// <summary>Opens the window in which the player edits their own guild.</summary>
[Record("2c4868f6-f638-40a6-a87b-41812def09b3")]
public partial class EditGuildVo;

/// <summary>Opens the window of a guild.</summary>
[Record("b05abfa2-fba4-4b01-90cb-f903e33f7d47")]
public partial class GuildDetailVo
{
    public GuildData? Guild;
    [NotWritten] public Action? JoinCallBack;
}

/// <summary>Opens the ranking of the members in a guild adventure.</summary>
[Record("22b7f9ed-7f93-4431-94a3-c2986ae5677c")]
public partial class GuildAdventureRankVo
{
    public GuildAdventureInfo? GuildAdventure;
}

/// <summary>Opens the window in which the player changes the title of a member.</summary>
[Record("1bbad74d-83f6-4fd5-aa03-1cafb865c569")]
public partial class ChangeGuildMemberTitleVo
{
    public long MemberId;
}
