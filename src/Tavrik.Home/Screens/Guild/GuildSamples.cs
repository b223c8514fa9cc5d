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

    /// <summary>One that runs, in which somebody has played.</summary>
    protected static GuildAdventureInfo Adventure(long playerId)
    {
        var now = LocalTime.UtcNow;
        return new()
        {
            Level = "Level_B_01", Difficulty = LevelDifficulty.Normal, StartTime = now.AddHours(-14), EndTime = now.AddHours(14),
            NextStartTime = now.AddHours(40),
            Record = new() { TowerTotal = 12, TowerRest = 3 },
            Players = [.. Enumerable.Range(0, 10).Select(i => new GuildAdventurePlayerInfo
            {
                PlayerId = i == 2 ? playerId : 103 + i, PlayerName = i == 2 ? "Wilhelmina Wagner" : "Neighbour " + i,
                TowerCount = 4 - i / 2, Score = 48200 - 3100 * i,
            })],
        };
    }

    protected static void Join(GameData data)
    {
        data.Guild = new()
        {
            ChallengePoint = 30, ChallengeClaimable = true, ResIslandPoint = 12, AdventurePoint = 30,
            RewardEndTime = LocalTime.UtcNow.AddDays(4),
        };
        TavrikClientGlobal.DataCache.UpdateGuild(new()
        {
            Id = "LANTERN7", Name = "Lantern Foxes of the Bay", Description = "Soup first, fame later.", IconKey = "Fox", GuildLevel = 3,
            Experience = 860,
            MinRank = 500, GuildAdventure = Adventure(0), Members =
            [
                .. Enumerable.Range(0, 30).Select(i => new GuildMemberInfo
                {
                    Id = i == 0 ? data.Id : 100 + i, PlayerName = i == 0 ? data.PlayerName : "Neighbour " + i, Rank = 1500 - 40 * i,
                    Contribution = 12 * i,
                    Title = i == 0 ? GuildMemberTitle.Captain : i < 3 ? GuildMemberTitle.ViceCaptain
                        : i < 6 ? GuildMemberTitle.Manager : GuildMemberTitle.Member,
                }),
            ],
        });
    }
}

/// <summary>The panel of the adventure, in each of its phases.</summary>
sealed class GuildAdventureSample : GuildSample
{
    public override string Name => "guild-adventure";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Guild"));
        if (TavrikClientGlobal.DataCache is not { Data: { } data } cache) return;
        Join(data);
        var now = LocalTime.UtcNow;
        var (running, played) = (Adventure(0), Adventure(data.Id));
        var (turn, won) = (Adventure(0), Adventure(data.Id));
        (turn.CurrentPlayerId, turn.CurrentPlayerName, turn.CurrentEndTime) = (105, "Wilhelmina Wagner", now.AddSeconds(140));
        (won.Record.Win, won.Record.TowerRest) = (true, 0);
        GuildAdventureInfo[] phases =
            [running, played, turn, won, new() { NextStartTime = now }, new() { NextStartTime = now.AddHours(9) }];
        var panels = Grid(2, 12);
        foreach (var phase in phases)
        {
            var panel = Make<Gui_GuildAdventureBehavior>();
            panel.Object.Scale = new(0.51f);
            panel.PerformDisplay(phase);
            panels.With(Box(241, 150, panel.Center()));
        }
        Page("Panels", panels.Center());
    }
}

sealed class GuildRankSample : GuildSample
{
    public override string Name => "window-guild-ranking";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Guild"));
        if (TavrikClientGlobal.DataCache.Data is { } data) Join(data);
        MainWindows.Make();
        VuzMapper.Global.Handle(new GuildAdventureRankVo { GuildAdventure = Adventure(TavrikClientGlobal.DataCache.PlayerId) });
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
                PlayerId = 112, PlayerName = "Chopstick Joe", PlayerPubId = "7KQ4ZP", CharacterLevel = 7, BattleRank = 360,
                AverageDefendTowerCount = 14,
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
