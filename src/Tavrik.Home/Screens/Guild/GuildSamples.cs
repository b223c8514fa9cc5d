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
                    Id = i == 0 ? data.Id : 100 + i, PlayerName = i == 0 ? data.PlayerName : "Neighbour " + i, Rank = 1500 - 40 * i, Contribution = 12 * i,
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

/// <summary>A member of the player's guild, whom he may promote and remove.</summary>
sealed class PlayerInfoSample : GuildSample
{
    public override string Name => "window-player";

    public override void Show()
    {
        var cache = TavrikClientGlobal.DataCache;
        if (cache.Data is { } data) Join(data);
        Page("Background", -1, Image("Backgrounds/Guild"));
        MainWindows.Make();
        var pets = DataStorage.GetKeys<PetInfo>().Where(PetInfo.GetPetKeyIsEnabled).Take(6);
        VuzMapper.Global.Handle(new PlayerInfoVo
        {
            GuildMember = true,
            Info = new()
            {
                PlayerId = 112, PlayerName = "Chopstick Joe", PlayerPubId = "7KQ4ZP", CharacterLevel = 7, BattleRank = 360, AverageDefendTowerCount = 14,
                AttackPets = [.. pets.Select((pet, i) => new PlayerPetItem { Pet = pet, Level = 3 + i })],
                Brief = new() { WinTimes = 240, WinStar3Times = 87, ProtectedTimes = 61 },
            },
        });
    }
}

sealed class MyPlayerInfoSample : GuildSample
{
    public override string Name => "window-player-own";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Home"));
        MainWindows.Make();
        VuzMapper.Global.Handle(MyPlayerInfoVo.Empty);
    }
}
