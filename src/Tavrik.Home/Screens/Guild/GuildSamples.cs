using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The guild page: of somebody without a guild, and of a rich player with a full one.</summary>
class GuildSample : ScreenSample
{
    public override string Name => "guild";

    public override void Show()
    {
        if (TavrikClientGlobal.DataCache.Data is { CharacterLevel: > 1 } data) Join(data);
        var main = Make<Gui_MainUIBehavior>();
        main.PerformDisplay(TavrikClientGlobal.DataCache.Data);
        main.AddStartedAction(() => main.After(0.1f, static () => Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Guild))));
    }

    protected static void Join(GameData data)
    {
        data.Guild = new() { ChallengePoint = 30, ChallengeClaimable = true, ResIslandPoint = 12, AdventurePoint = 30, RewardEndTime = LocalTime.UtcNow.AddDays(4) };
        TavrikClientGlobal.DataCache.UpdateGuild(new()
        {
            Id = "LANTERN7", Name = "Lantern Foxes of the Bay", Description = "Soup first, fame later.", IconKey = "Fox", GuildLevel = 3, Experience = 860,
            MinRank = 500, Members =
            [
                .. Enumerable.Range(0, 30).Select(i => new GuildMemberInfo
                {
                    Id = i == 3 ? data.Id : 100 + i, PlayerName = i == 3 ? data.PlayerName : "Neighbour " + i, Rank = 1500 - 40 * i, Contribution = 12 * i,
                    Title = i == 0 ? GuildMemberTitle.Captain : i < 3 ? GuildMemberTitle.ViceCaptain : i < 6 ? GuildMemberTitle.Manager : GuildMemberTitle.Member,
                }),
            ],
        });
    }
}

sealed class GuildDetailSample : GuildSample
{
    public override string Name => "window-guild";

    public override void Show()
    {
        if (TavrikClientGlobal.DataCache.Data is { } data) Join(data);
        Page("Background", -1, Image("Backgrounds/Guild"));
        MainWindows.Make();
        VuzMapper.Global.Handle(new GuildDetailVo { Guild = TavrikClientGlobal.DataCache.Guild });
    }
}

sealed class CreateGuildSample : ScreenSample
{
    public override string Name => "window-create-guild";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Guild"));
        MainWindows.Make();
        VuzMapper.Global.Handle(new CreateGuildVo());
    }
}
