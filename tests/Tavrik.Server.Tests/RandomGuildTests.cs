/*
 * Runs a seeded random mix of guild requests from four guests against real servers. Each step may
 * move the clock, restart the servers or drop a client; then one guest, logged in again if
 * necessary, sends a request from NextRequest. Send waits for the reply and fails on an internal
 * error. Every fifth step, AssertInOrder checks the rules for the guilds on the server and
 * compares them with the copy in each connected Guest, which is filled only by login results and
 * notifications.
 */
using Halvex;
using Halvex.Networking;
using Halvex.Networking.Client;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

/// <summary>
/// Four players send random requests to guilds, while time passes, the clock is set back, and clients and servers stop
/// now and then. The guilds must stay valid, and each client must know the current state of its own.
/// </summary>
public sealed class RandomGuildTests : ServersTest
{
    /// <summary>
    /// All restarts use this folder, so the guilds must survive them.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("guilds").FullName;
    readonly List<Guest> _guests = [new("mo"), new("lin"), new("mei"), new("kai")];
    // "" is no invitation. The others are from all players, and may have been used already.
    readonly List<string> _invitations = [""];
    /// <summary>
    /// The test replaces this with a seeded generator before the first draw, so that a seed makes
    /// the same choices again.
    /// </summary>
    Random _random = new();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void GuildsStayInOrderAndEachClientKnowsItsOwn(int seed)
    {
        _random = new(seed);
        Restart(new() { Folder = _folder });
        SocialConfig.Default!.SocialShareEnabled = true;
        // Every guest needs a client before the loop, because the loop disposes clients and asks
        // whether they are connected.
        foreach (var guest in _guests) Come(guest);
        for (var i = 0; i < 1000; i++)
        {
            // Moves the clock by -1000 to 2999 minutes. It can go back, but on average it goes
            // forward, so adventures and other limits in time do pass.
            if (_random.Next(12) == 0) Device.Now = Device.Now.AddMinutes(_random.Next(-1000, 3000));
            if (_random.Next(150) == 0) Restart(new() { Folder = _folder });
            if (_random.Next(50) == 0) Pick(_guests).Client.Dispose();
            var guest = Pick(_guests);
            if (!guest.Client.IsConnected) Come(guest);
            Send(guest, NextRequest(guest.Guild));
            if (i % 5 == 0) AssertInOrder();
        }
    }

    void Come(Guest guest)
    {
        var account = LogInAccount(guest.User);
        guest.Client = Connect(GameServer);
        // The guest must be registered before the login request is sent. Otherwise the login
        // result, which sets its Id and Guild, would have no receiver.
        guest.Client.RegisterUpdaterFamily(guest);
        Send(guest, Show(account));
    }

    /// <summary>Sends a request and waits for the reply. The server can refuse it, but not with an internal error.</summary>
    void Send(Guest guest, object request)
    {
        object? answer = null;
        // A reply and an error both end the wait, and both land in the same variable, so the type
        // of the answer tells them apart below.
        guest.Client.Send<object, object>(request, NetworkDeliveryMethods.Default, 1).OnResult(result => answer = result)
            .OnError(error => answer = error);
        Until(() => answer != null);
        if (answer is GetInvitationCodeResult { Code: var invitation }) _invitations.Add(invitation);
        if (answer is ErrorResult { StatusCode: var code }) Assert.NotEqual(nameof(StatusCodes.ServerInternalError), code);
    }

    object NextRequest(GuildData? guild)
    {
        // Three times out of four, a guest with a guild picks one of its members. Otherwise the
        // target comes from a fixed list, so requests also name players of other guilds or of
        // none.
        var member = _random.Next(4) > 0 && guild != null ? Pick(guild.Members).Id
            : Pick([101L, 107, 113, 114, _guests[0].Id, _guests[1].Id]);
        // Numbers with two cases make a request twice as likely. Invitations are picked from the
        // last five: with only "" in the list, Next(1, 2) gives 1 and takes it; with eight
        // entries, the index runs from ^1 to ^5.
        return _random.Next(14) switch
        {
            0 => new CreateGuild { Name = "Guild " + _random.Next(5), FlagKey = "Cat" },
            1 or 2 => new JoinGuild { GuildId = Pick(Servers.Context.Guilds.All.ToList()).Id },
            3 => new ExitGuild(),
            4 => new KickGuildMember { MemberId = member },
            5 or 6 => new ChangeGuildMemberTitle { MemberId = member, Title = (GuildMemberTitle)_random.Next(5) },
            7 => new StartGuildAdventure { Difficulty = (LevelDifficulty)_random.Next(4) },
            8 => new EnterGuildAdventure(),
            9 => new EditGuild { Description = "Words " + _random.Next(), MinRankIndex = 0, FlagKey = "Fox" },
            10 => new GetGuildInvitationCode(),
            11 or 12 => new GetInvitationReward { Code = _invitations[^_random.Next(1, Math.Min(_invitations.Count, 5) + 1)] },
            _ => new FinishGuildAdventure
            {
                Info = new() { LevelKey = guild?.GuildAdventure.Level!, TowerCount = 20, TargetRests = _random.Next(20) },
            },
        };
    }

    void AssertInOrder()
    {
        var guilds = Servers.Context.Guilds.All.ToList();
        var members = guilds.SelectMany(guild => guild.Members).Select(member => member.Id).ToList();
        // A player listed twice, in one guild or in two, makes the distinct count smaller.
        Assert.Equal(members.Count, members.Distinct().Count());
        foreach (var guild in guilds)
        {
            Assert.Equal(1, guild.GetTitleCount(GuildMemberTitle.Captain));
            Assert.All(Enum.GetValues<GuildMemberTitle>(),
                title => Assert.InRange(guild.GetTitleCount(title), 0, GuildMemberHelper.GetTitleNumberMax(title)));
            Assert.InRange(guild.GuildAdventure.Record.TowerRest, 0, guild.GuildAdventure.Record.TowerTotal);
        }
        foreach (var guest in _guests.Where(guest => guest.Client.IsConnected))
        {
            // Notifications arrive before the reply to a later request.
            Send(guest, new HeartBeat());
            Assert.Equal(Describe(Servers.Context.Guilds.FindOf(guest.Id)), Describe(guest.Guild));
        }
    }

    /// <summary>
    /// Turns the compared parts of a guild into text, so that a failure shows both states. The
    /// order of the members counts too. No guild gives "", which matches only when server and
    /// client both know of none. A field missing here isn't compared.
    /// </summary>
    static string Describe(GuildData? guild) => guild == null ? ""
        : $"{guild.Id} {guild.Description} {guild.GuildAdventure.Record.TowerRest} "
        + $"{guild.GuildAdventure.CurrentPlayerId} {guild.GuildAdventure.Players.Count} "
        + string.Join(" ", guild.Members.Select(member => $"{member.Id}:{member.Title}"));

    /// <summary>
    /// The list must not be empty: Next(0) returns 0, and there is no item to take.
    /// </summary>
    T Pick<T>(List<T> items) => items[_random.Next(items.Count)];

    public override void Dispose()
    {
        // A guest has no client yet if the test failed before its first login. Clients go first,
        // then the servers, and the folder last.
        foreach (var guest in _guests) guest.Client?.Dispose();
        base.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>A player whose client only stores the guild.</summary>
    sealed class Guest(string user) : ProtocolUpdaterFamily
    {
        public string User => user;
        public long Id { get; private set; }
        public GuildData? Guild { get; private set; }
        public TcpNetworkClient Client { get; set; } = null!;

        /// <summary>
        /// The login replaces the guild even with null, so nothing remains from before a lost
        /// connection.
        /// </summary>
        protected override void Update(GameLoginResult message) => (Id, Guild) = (message.Data.Id, message.Guild);
        protected override void Update(GuildDataNotify message) => Guild = message.Guild;
    }
}
