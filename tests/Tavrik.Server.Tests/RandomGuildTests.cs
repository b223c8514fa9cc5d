using Halvex;
using Halvex.Networking;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

/// <summary>Four players do whatever one can do in guilds, while days go by and the servers are restarted now and then.</summary>
public sealed class RandomGuildTests : ServersTest
{
    readonly string _folder = Directory.CreateTempSubdirectory("guilds").FullName;
    List<string> _known = [];

    [Fact]
    public void GuildsStayInOrder()
    {
        Restart(new() { Folder = _folder });
        string[] users = ["mo", "lin", "mei", "kai"];
        var ids = users.Select(user => LogIn(user).Data.Id).Concat([101L, 107, 113, 114]).ToArray();
        var random = new Random(1);
        for (var i = 0; i < 700; i++)
        {
            if (random.Next(8) == 0) Device.Now = Device.Now.AddMinutes(random.Next(3000));
            if (random.Next(300) == 0) Restart(new() { Folder = _folder });
            if (random.Next(4) == 0 || Client.Data == null || i == 0 || !IsThere()) LogIn(users[random.Next(users.Length)]);
            try
            {
                Ask(TavrikClientGlobal.GameClient!.Send<object, object>(Request(random, ids), NetworkDeliveryMethods.Default, 1));
            }
            catch (ExecuteException e)
            {
                Assert.NotEqual(nameof(StatusCodes.ServerInternalError), e.StatusCode);
            }
            AssertInOrder();
        }
    }

    static bool IsThere() => TavrikClientGlobal.GameClient!.IsConnected;

    object Request(Random random, long[] ids)
    {
        var (guild, member) = (Client.Guild, ids[random.Next(ids.Length)]);
        if (guild is { Members.Count: > 0 } && random.Next(4) > 0) member = guild.Members[random.Next(guild.Members.Count)].Id;
        return random.Next(10) switch
        {
            0 => new CreateGuild { Name = "Guild " + random.Next(5), FlagKey = "Cat" },
            1 or 2 => new JoinGuild { GuildId = random.Next(2) == 0 ? "Guild_Simmer" : _known.GetListItemSafe(random.Next(5))! },
            3 => new ExitGuild(),
            4 => new KickGuildMember { MemberId = member },
            5 or 6 => new ChangeGuildMemberTitle { MemberId = member, Title = (GuildMemberTitle)random.Next(5) },
            7 => new StartGuildAdventure { Difficulty = (LevelDifficulty)random.Next(4) },
            8 => new EnterGuildAdventure(),
            _ => new FinishGuildAdventure
            {
                Info = new() { LevelKey = guild?.GuildAdventure.Level!, TowerCount = 20, TargetRests = random.Next(20) },
            },
        };
    }

    void AssertInOrder()
    {
        var guilds = Servers.World.Guilds.All.ToList();
        _known = guilds.ConvertAll(guild => guild.Id);
        var members = guilds.SelectMany(guild => guild.Members).Select(member => member.Id).ToList();
        Assert.Equal(members.Count, members.Distinct().Count());
        foreach (var guild in guilds)
        {
            Assert.Equal(1, guild.GetTitleCount(GuildMemberTitle.Captain));
            Assert.All(Enum.GetValues<GuildMemberTitle>(),
                title => Assert.InRange(guild.GetTitleCount(title), 0, GuildMemberHelper.GetTitleNumberMax(title)));
            Assert.InRange(guild.GuildAdventure.Record.TowerRest, 0, guild.GuildAdventure.Record.TowerTotal);
        }
        Assert.Equal(guilds.Find(guild => guild.ContainsPlayer(Client.PlayerId))?.Id, Client.Guild?.Id);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
