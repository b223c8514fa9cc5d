/*
 * Checks what guild titles allow, how members are sorted, and how a guild's limits depend on its
 * settings. The rights are tested as a whole: Matrix asks Rights about each pair of titles and
 * prints a table, which is compared with the expected one as text. The other tests use single
 * titles or a small guild, and only the last one loads a record.
 */
using Tavrik.GuildModel;

namespace Tavrik.Tests.Guilds;

public class GuildTests : ModelTest
{
    /// <summary>
    /// Gives the rows, the columns and the titles tried in Rights, in the order of their values. A
    /// new title therefore changes the whole table.
    /// </summary>
    static readonly GuildMemberTitle[] _titles = Enum.GetValues<GuildMemberTitle>();

    // Shows what a member with the title of a row can do with a member of each column: remove them (-), change their
    // title (~), and to which titles.
    [Fact]
    public void HigherTitlesRuleOverLowerOnes() => Assert.Equal("""
                    Member               Manager              ViceCaptain          Captain
        Member      .                    .                    .                    .
        Manager     -                    .                    .                    .
        ViceCaptain - ~ Manager          - ~ Member           .                    .
        Captain     - ~ Man Vic Cap      - ~ Mem Vic Cap      - ~ Mem Man Cap      .
        """, Matrix());

    /// <summary>
    /// Lines are joined with \n, while the expected literal takes its line ends from the source
    /// text, so that has to be kept with \n too.
    /// </summary>
    static string Matrix()
    {
        var rows = _titles.Select(op => $"{op,-12}" + string.Concat(_titles.Select(member => $"{Rights(op, member),-21}")));
        // The padding of the last column is trimmed because the expected text has no trailing
        // spaces.
        return string.Join('\n', rows.Prepend(new string(' ', 12) + string.Concat(_titles.Select(title => $"{title,-21}")))
            .Select(row => row.TrimEnd()));
    }

    /// <summary>
    /// Combines three answers: the right to remove, the right to change the title at all, and the
    /// titles that can be given. For a captain and a member this gives "- ~ Man Vic Cap".
    /// </summary>
    static string Rights(GuildMemberTitle op, GuildMemberTitle member)
    {
        var given = _titles.Where(to => GuildMemberHelper.CanChangeTitle(op, member, to)).Select(to => to.ToString()).ToList();
        // A single title is written out, but several are cut to three letters, as three full names
        // would overflow a column of 21.
        string[] rights =
        [
            GuildMemberHelper.CanKickGuildMember(op, member) ? "-" : "",
            GuildMemberHelper.CanChangeTitle(op, member) ? "~" : "",
            given.Count == 1 ? given[0] : string.Join(' ', given.Select(title => title[..3])),
        ];
        // Empty parts are dropped so that no double spaces appear, and a pair without rights still
        // shows a dot.
        return string.Join(' ', rights.Where(right => right != "").DefaultIfEmpty("."));
    }

    [Fact]
    public void UnknownTitleAllowsNothing()
    {
        // A cast can hold a number that belongs to no title. It is tried both as the acting
        // member's title and as the one to be given, which even a captain can't do.
        var unknown = (GuildMemberTitle)9;
        Assert.False(GuildMemberHelper.CanKickGuildMember(unknown, GuildMemberTitle.Member));
        Assert.False(GuildMemberHelper.CanChangeTitle(GuildMemberTitle.Captain, GuildMemberTitle.Member, unknown));
        Assert.False(GuildMemberHelper.CanStartGuildAdventure(unknown));
    }

    [Fact]
    public void MembersAreOrderedByTitleRankAndTime()
    {
        GuildMemberInfo Member(long id, GuildMemberTitle title, int rank, int day) =>
            new() { Id = id, Title = title, Rank = rank, JoinTime = new DateTime(2030, 1, day) };
        // The ids are the expected places. The title comes first, so the vice captain with rank 0
        // stands before managers with rank 9; those two tie on rank, and the one who joined
        // earlier leads.
        var guild = new GuildData
        {
            Members =
            [
                Member(5, GuildMemberTitle.Member, 5, 1), Member(1, GuildMemberTitle.Captain, 1, 1),
                Member(4, GuildMemberTitle.Manager, 9, 2), Member(3, GuildMemberTitle.Manager, 9, 1),
                Member(2, GuildMemberTitle.ViceCaptain, 0, 1),
            ],
        };
        guild.Members.Sort(GuildData.GuildMemberSorter);

        Assert.Equal([1, 2, 3, 4, 5], guild.Members.Select(member => member.Id));
        Assert.True(guild.CanKickGuildMember(1, 5));
        // Nobody has the id 77, which means no rather than an exception.
        Assert.False(guild.CanKickGuildMember(1, 77));
    }

    [Fact]
    public void GuildWithoutSettingsIsNeverFull()
    {
        var guild = new GuildData { Members = [new(), new()], GuildLevel = 1 };
        Assert.Equal((false, 0), (guild.IsFull, guild.GetExperienceMax()));

        // The same guild object gives new answers after loading, so settings are looked up at each
        // call. Level 1 reads the second entry, 9.
        Load(("guild", new GuildConfig { MaxMember = 2, GuildLevelConfigs = [new() { Experience = 5 }, new() { Experience = 9 }] }));
        Assert.Equal((true, 9), (guild.IsFull, guild.GetExperienceMax()));
    }
}
