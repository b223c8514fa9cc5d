/*
 * Opens the guild windows through the global mapper, presses their buttons, and lets a FakeServer
 * answer the requests. The tests then compare the cached guild, the number of display updates and
 * the open windows. Since the replies carry no guild data, the client has to make changes of flag
 * and title in its own cache.
 */
using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Samples;
using Tavrik.SubSystems;
using Tavrik.Tests.Services;

namespace Tavrik.Tests.Guilds;

/// <summary>Tests changes of a guild on a server that only replies. The game's own servers send the changed guild first.</summary>
public class GuildWindowTests : StageTest
{
    const long Me = 1, Other = 2;

    readonly FakeServer _server = new();
    readonly WindowManagerComponent _windows;
    /// <summary>
    /// Counts the display updates. A successful change must cause exactly one, an error none.
    /// </summary>
    int _updates;

    public GuildWindowTests()
    {
        Content.LoadWorld();
        _ = new AppSubSystem();
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        SamplePlayers.Load("new");
        TavrikClientGlobal.Sender.SetRequester(_server);
        _windows = SceneWindows.Make();
        Rexes.UpdateGuildDisplay.AddActionListener(() => _updates++);
    }

    static GameDataCache Client => TavrikClientGlobal.DataCache;

    /// <summary>
    /// Builds a new guild on each read, so changes in one test don't reach another. Keep the result
    /// in a variable to edit it.
    /// </summary>
    static GuildData Guild => new()
    {
        Id = "guild", Name = "Wok", Description = "Soup", IconKey = "Fox",
        Members = [new() { Id = Me, Title = GuildMemberTitle.Captain }, new() { Id = Other, PlayerName = "Lin" }],
    };

    /// <summary>What opens the window, the buttons to press in it, the reply, and the guild afterwards.</summary>
    public static TheoryData<Action, string[], object, string> Changes => new()
    {
        { static () => Open(new GuildDetailVo { Guild = new() { Id = "new", Name = "Tea" } }), ["GuildDetail_Join"], new GuildLocationResult(), "" },
        { static () => Open(new EditGuildVo()), ["GuildFlag_Cat", "GuildEdit_Send"], EmptyResult.Empty, "Cat Captain Member" },
        { static () => Open(new ChangeGuildMemberTitleVo { MemberId = Other }), ["GuildTitle_Manager", "YesNoDialog_Yes"],
            EmptyResult.Empty, "Fox Captain Manager" },
        { static () => Open(new ChangeGuildMemberTitleVo { MemberId = Other }), ["GuildTitle_Captain", "YesNoDialog_Yes"],
            EmptyResult.Empty, "Fox Member Captain" },
        { static () => Open(new PlayerInfoVo { Info = new() { PlayerId = Other }, GuildMember = true }),
            ["PlayerInfo_Remove", "YesNoDialog_Yes"], EmptyResult.Empty, "Fox Captain Member" },
    };

    [Theory]
    [MemberData(nameof(Changes), DisableDiscoveryEnumeration = true)]
    public void AChangeAppearsWithTheReply(Action open, string[] buttons, object reply, string guild)
    {
        // An empty expected text also means that the player starts without a guild, as when
        // joining one.
        Client.UpdateGuild(guild == "" ? null : Guild);
        var before = Describe();
        // After an error, the window stays open, and nothing changes.
        _server.Answer = static _ => new ErrorResult(nameof(TavrikStatusCode.NotAllowed));
        Change();
        Press("OkDialog_Ok");
        // The error dialog is closed by now, so the window that is still open is the one that sent
        // the request.
        Assert.Equal((before, 0, true), (Describe(), _updates, _windows.IsAnyWindowPopped));

        _server.Answer = _ => reply;
        Change();
        // Making Lin captain turns the old captain into a member: "Fox Captain Member" becomes
        // "Fox Member Captain". After a removal, Lin is still listed, because the reply alone
        // doesn't take a member out of the cached guild.
        Assert.Equal((guild, 1, false), (Describe(), _updates, _windows.IsAnyWindowPopped));

        void Change()
        {
            open();
            // Gives the window time to open before its buttons are looked up.
            Theatre.Step(60);
            foreach (var button in buttons) Press(button);
        }
    }

    [Fact]
    public void TheGuildsWindowShowsTheChange()
    {
        Client.UpdateGuild(Guild);
        Open(new GuildDetailVo { Guild = Client.Guild! });
        Client.Guild!.Description = "Tea";
        // No step follows, so the window has to show the new text during this call.
        Rexes.UpdateGuildDisplay.Invoke();
        Assert.Contains(_windows.Object.FindAll<Label>(), static label => label.Text == "Tea");
    }

    [Fact]
    public void APublicIdStandsInForAMissingName()
    {
        var guild = Guild;
        guild.Members[1] = new() { Id = Other, PubId = "7TQ" };
        Client.UpdateGuild(guild);
        Open(new ChangeGuildMemberTitleVo { MemberId = Other });
        Theatre.Step(60);
        Press("GuildTitle_Manager");
        // The window and its question both name the player.
        Assert.Equal(2, _windows.Object.FindAll<Label>().Count(static label => label.Text.Contains("7TQ", StringComparison.Ordinal)));
    }

    static void Open<T>(T vo) where T : class => VuzMapper.Global.Handle(vo);

    /// <summary>
    /// Writes the guild as its icon and the titles in member order, such as "Fox Captain Member",
    /// or as an empty text without a guild.
    /// </summary>
    static string Describe() => Client.Guild is not { } guild ? ""
        : string.Join(' ', [guild.IconKey, .. guild.Members.Select(static member => member.Title)]);

    void Press(string id)
    {
        // Fails if the button is missing or exists twice in the open windows. The steps afterwards
        // let the reply or the next dialog appear before the following press.
        Theatre.ClickOn(_windows.Object.FindAll<VuzComponent>().Single(button => button.Id == id));
        Theatre.Step(60);
    }
}
