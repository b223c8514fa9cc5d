/*
 * Sets up screens with made-up guild data so that they can be viewed without a real guild. Samples
 * that need a guild call SampleGuild.Join first, because the views read it from DataCache. Samples
 * of windows then call SceneWindows.Make before they send the message that opens the window. Keep
 * this order in new samples.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>The guild page. New players see guilds to join, all others a full guild.</summary>
sealed class GuildSample : MainSample
{
    public override string Name => "guild";
    protected override PageId Page => PageId.Guild;

    public override void Show()
    {
        // A player at level 1 is not put into the guild, which leaves the page with the guilds to
        // join.
        if (DataCache.Data is { CharacterLevel: > 1 } data) SampleGuild.Join(data);
        base.Show();
    }
}

/// <summary>The panel of the guild's adventure, once for each phase.</summary>
sealed class GuildAdventureSample : ScreenSample
{
    public override string Name => "guild-adventure";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Guild"));
        if (DataCache is not { Data: { } data }) return;
        // The panels draw nothing without a member entry for the player, so the guild has to be
        // joined even though each panel gets its own adventure.
        SampleGuild.Join(data);
        var now = LocalTime.UtcNow;
        // An id of 0 leaves the player out of the list of players; their own id puts them in third
        // place of the list.
        var (running, played) = (SampleGuild.Adventure(0), SampleGuild.Adventure(data.Id));
        // These are separate objects because they are changed below. Reusing the first two would
        // change their panels too.
        var (turn, won) = (SampleGuild.Adventure(0), SampleGuild.Adventure(data.Id));
        (turn.CurrentPlayerId, turn.CurrentPlayerName, turn.CurrentEndTime) = (10105, "Wilhelmina Wagner", now.AddSeconds(140));
        (won.Record.Win, won.Record.TowerRest) = (true, 0);
        // The last two have only a time for the next start, one due now and one in nine hours, to
        // show the phases before an adventure.
        GuildAdventureInfo[] phases =
            [running, played, turn, won, new() { NextStartTime = now }, new() { NextStartTime = now.AddHours(9) }];
        var panels = Grid(2, 12);
        foreach (var phase in phases)
        {
            var panel = Make<Gui_GuildAdventureBehavior>();
            // At this scale a panel 472 wide takes 240.72, just within the box of 241.
            panel.Object.Scale = new(0.51f);
            panel.PerformDisplay(phase);
            panels.With(Box(241, 150, panel.Center()));
        }
        Page("Panels", panels.Center());
    }
}

sealed class GuildRankSample : ScreenSample
{
    public override string Name => "window-guild-ranking";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Guild"));
        if (DataCache.Data is { } data) SampleGuild.Join(data);
        SceneWindows.Make();
        // With the player's own id in the adventure, one row gets the highlight for the player.
        VuzMapper.Global.Handle(new GuildAdventureRankVo { GuildAdventure = SampleGuild.Adventure(DataCache.PlayerId) });
    }
}

sealed class GuildDetailSample : ScreenSample
{
    public override string Name => "window-guild";

    public override void Show()
    {
        if (DataCache.Data is { } data) SampleGuild.Join(data);
        Page("Background", -1, Image("Backgrounds/Guild"));
        SceneWindows.Make();
        // The guild is read from the cache here, so Join must have run before.
        VuzMapper.Global.Handle(new GuildDetailVo { Guild = DataCache.Guild });
    }
}

/// <summary>The player's own guild, into which they can invite friends.</summary>
sealed class GuildInvitationSample : ScreenSample
{
    public override string Name => "window-guild-invite";

    public override void Show()
    {
        // Has to be set before the window is drawn, as the invite button is shown only if sharing
        // is enabled.
        SocialConfig.Default!.SocialShareEnabled = true;
        new GuildDetailSample().Show();
    }
}

sealed class CreateGuildSample : ScreenSample
{
    public override string Name => "window-create-guild";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Guild"));
        SceneWindows.Make();
        VuzMapper.Global.Handle(new CreateGuildVo());
    }
}

/// <summary>The profile of a guild member, whom the player can promote or remove.</summary>
sealed class PlayerInfoSample : ScreenSample
{
    public override string Name => "window-player";

    public override void Show()
    {
        if (DataCache.Data is { } data) SampleGuild.Join(data);
        Page("Background", -1, Image("Backgrounds/Guild"));
        SceneWindows.Make();
        // Up to six pets. Their levels below run from 3 to 8 and Strengthen goes 0, 1, 2, 0, 1, 2.
        var pets = DataStorage.GetKeys<PetInfo>().Where(PetInfo.GetPetKeyIsEnabled).Take(6);
        // Id and name match the third member that SampleGuild creates: index 2 gives 10102 and
        // "Ragna the Red", a vice captain.
        VuzMapper.Global.Handle(new PlayerInfoVo
        {
            GuildMember = true,
            Info = new()
            {
                PlayerId = 10102, PlayerName = "Ragna the Red", PlayerPubId = "7KQ4ZP", CharacterLevel = 7, BattleRank = 360,
                AverageDefendTowerCount = 14,
                AttackPets = [.. pets.Select((pet, i) => new PlayerPetItem { Pet = pet, Level = 3 + i, Strengthen = i % 3 })],
                Brief = new() { WinTimes = 240, WinStar3Times = 87, ProtectedTimes = 61 },
            },
        });
    }
}

sealed class MyPlayerInfoSample : ScreenSample
{
    public override string Name => "window-player-own";

    public override void Show()
    {
        Page("Background", -1, Image("Backgrounds/Home"));
        SceneWindows.Make();
        VuzMapper.Global.Handle(MyPlayerInfoVo.Empty);
    }
}
