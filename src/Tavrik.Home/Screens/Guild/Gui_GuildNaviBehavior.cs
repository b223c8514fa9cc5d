/*
 * Fills one list with either recommended guilds or the results of a search by name.
 * RequestShowRecommendedGuilds is called from the guild page and by a search with an empty field,
 * Search by the button and by submitting the text. Both send a request whose reply ends in Show,
 * which replaces the rows and sets the heading.
 */
namespace Tavrik;

/// <summary>Lets a player without a guild find one, or create their own.</summary>
public sealed class Gui_GuildNaviBehavior : VuzBehaviour
{
    const int MinKeyword = 3;
    static readonly TimeSpan _searchPause = TimeSpan.FromSeconds(2);

    TextField _keyword = null!;
    Label _heading = null!;
    SceneObject _list = null!;
    DateTime _lastSearchTime;
    /// <summary>
    /// True from sending the request for recommendations until its reply or error. Both must reset
    /// it, or no recommendations could be requested again.
    /// </summary>
    bool _isAsking;

    protected override void Build()
    {
        _keyword = TextField(360, hint: ClientText.Title_InputGuildName);
        _keyword.Submitted += _ => Search();
        _list = Column(8);
        Object.Size = new(PageWidth, PageHeight);
        Object.With(Panel(472, 660, Skin.Paper,
            Row(10, _keyword, IconButton("Icons/Search", Search, Skin.Round).Sized(50, 50).Id("Guild_Search", "NormalButton")).Top(22),
            _heading = Label(ClientText.Title_GuildRecommendation, 26).Top(88),
            Scroll(452, 430, _list).Top(124),
            Button(ClientText.ButtonText_CreateGuild, static () => VuzMapper.Global.Handle(new CreateGuildVo()), Skin.Info, 220, 66)
                .Id("Guild_Create", "NormalButton").Bottom(18)).At(14, Gui_HeaderBehavior.Height + 12));
    }

    public void RequestShowRecommendedGuilds()
    {
        // Rows already in the list count as an answer, so entering the page again keeps them,
        // including search results.
        if (_isAsking || _list.ChildCount > 0 || DataCache.Guild != null) return;
        _isAsking = true;
        Sender.SendGetRecommendedGuilds(new()).OnResult(result =>
        {
            _isAsking = false;
            Show(result.Guilds, isSearch: false);
        }).OnError(error =>
        {
            _isAsking = false;
            Handle(error);
        });
    }

    void Search()
    {
        if (_keyword.Text == "")
        {
            // The list has to be emptied first, because the request is skipped while it has rows.
            _list.DestroyChildren();
            RequestShowRecommendedGuilds();
            return;
        }
        // The absolute value makes sure that the pause also ends if the clock was set back.
        if (NameHelper.GetWideStringLength(_keyword.Text) < MinKeyword
            || (LocalTime.UtcNow - _lastSearchTime).Duration() < _searchPause) return;
        // The pause counts from sending a search. Keywords that are too short don't start it.
        _lastSearchTime = LocalTime.UtcNow;
        _list.DestroyChildren();
        Sender.SendSearchGuild(new() { Keyword = _keyword.Text })
            .OnResult(result => Show(result.Guilds, isSearch: true)).OnError(Handle);
    }

    void Show(List<GuildBriefInfo> guilds, bool isSearch)
    {
        // The reply can arrive after the view has been destroyed.
        if (Object.IsDestroyed) return;
        Logs.LogDebug($"Get Reccomend guild count : {guilds.Count}");
        // Found guilds need no heading. An empty search result shows it with the text that no
        // guild was found.
        _heading.Active = !isSearch || guilds.Count == 0;
        _heading.Text = isSearch ? TavrikStatusCode.GuildNotFound.GetText() : ClientText.Title_GuildRecommendation;
        _list.DestroyChildren();
        foreach (var guild in guilds)
        {
            var row = Make<Gui_GuildBriefItemBehavior>();
            row.PerformDisplay(guild);
            _list.With(row);
        }
    }
}
