namespace Tavrik;

/// <summary>The guild page. It shows the player's guild, or guilds to join if the player isn't in one.</summary>
public sealed class Gui_PageGuildBehavior : MainPage
{
    Gui_GuildNaviBehavior _search = null!;
    Gui_GuildMainBehavior _guild = null!;

    public override string Background => "Backgrounds/Guild";

    public override void OnEntered() => _search.RequestShowRecommendedGuilds();

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight);
        Object.With(_search = Make<Gui_GuildNaviBehavior>(), _guild = Make<Gui_GuildMainBehavior>());
        // Hidden until the data shows that the player is in a guild.
        _guild.Active = false;
    }

    protected override void OnStart()
    {
        Listeners += DataCache.GuildDataUpdated.AsVuzListener().Subscribe(_ =>
        {
            Logs.LogDebug("Guild data updated.");
            PerformDisplay(DataCache.Data);
        });
        Listeners += Rexes.UpdateGuildDisplay.AddActionListener(() => PerformDisplay(DataCache.Data));
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        var hasGuild = DataCache.Guild != null;
        // A player who has left their guild immediately sees other guilds.
        if (_guild.Active && !hasGuild && IsStarted) QueuedAction.Do(_search.RequestShowRecommendedGuilds);
        _search.Active = !hasGuild;
        _guild.Active = hasGuild;
        if (hasGuild) _guild.PerformDisplay(Data);
    }
}
