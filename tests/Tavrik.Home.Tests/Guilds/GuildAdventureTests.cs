using Halvex.Vuz.Mapping;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.GuildModel;
using Tavrik.Helpers;
using Tavrik.Server;
using Tavrik.Tests.Results;

namespace Tavrik.Tests.Guilds;

/// <summary>
/// Tests a guild adventure with three members, from the guild's page to the board and back, until the player claims the reward.
/// </summary>
public class GuildAdventureTests : PlayedGameTest
{
    const int Lin = 9001, Mei = 9002;

    static GuildAdventureInfo Adventure => Client.Guild!.GuildAdventure;

    [Fact]
    public void ThreeMembersTearADefenceDown()
    {
        LogIn();
        Ask(static () => TavrikClientGlobal.Sender.SendCreateGuild(new() { Name = "The Ladles", FlagKey = "Cat" }));
        ChangeGuild(guild =>
        {
            // With this date, all neighbours who want to join the guild do so now, and not during the test.
            guild.CreateTime = guild.UpdateTime = Now.AddYears(-1);
            foreach (var id in new[] { Lin, Mei }) guild.Members.Add(new() { Id = id, PlayerName = $"Member {id}" });
        });
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Guild));
        Press("GuildAdventure_StartEasy");
        Until(static () => Adventure.Record.TowerTotal == 48);
        Play(Lin, 41);

        Press("GuildAdventure_Enter");
        Until(() => Theatre.Find<BattleAssessmentDialog>() is { BattleButton.Interactable: true });
        Begin(() => Press("Assessment_Start"));
        Assert.Equal((7, Client.PlayerId), (Board.RestTargetCount, Adventure.CurrentPlayerId));
        foreach (var tower in Board.LayerMain.FindPieces(static piece => piece.Info.IsBattleTower).Take(2).ToArray()) tower.Destroy(Board);
        Board.LevelGoal!.CalculateLevelClear();
        var rest = Board.RestTargetCount;
        VuzMapper.Global.Handle(LoseVo.GiveUp);
        Assert.True(rest < 7);
        Assert.Contains(ClientText.GetLevelFailedReason_Guild.GetTextFormat(7 - rest), Texts);
        GoHome();
        Until(() => (Adventure.Record.TowerRest, Adventure.GetPlayer(Client.PlayerId)!.TowerCount) == (rest, 7 - rest));

        // Each member can only play once. The last towers fall, and the reward is still there on the next day.
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Guild));
        Press("GuildAdventure_Rank");
        Assert.False(CanPress("GuildAdventure_Enter"));
        Rexes.ClosePopupWindows.Invoke();
        Play(Mei, rest);
        AdvanceClock(TimeSpan.FromDays(1));
        LogIn();
        // At home, a tip and a badge show where the reward is, even if the player has pressed the gate in front of it.
        Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
        Until(ShowsTip);
        // By then, the gate is opening.
        Theatre.Step(10);
        Theatre.ClickAt(default);
        Assert.False(ShowsTip());
        Until(ShowsTip);
        var waiting = Rexes.GuildPageTodoCount.Value;
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Guild));
        Press("GuildAdventure_Claim");
        Until(() => CanPress("ChestGet_Next"));
        Assert.True(Adventure.GetPlayer(Client.PlayerId)!.IsRewardClaimed);
        Assert.Equal(waiting - 1, Rexes.GuildPageTodoCount.Value);
    }

    static bool ShowsTip() => ToolTipComponent.Instance is { IsActive: true } tip && tip.TooltipText.Text == ClientText.Tips_GuildWon;

    void Play(long id, int towers) => ChangeGuild(guild =>
        GuildAdventures.Report(guild.GuildAdventure, GuildAdventures.Enter(guild.GuildAdventure, guild.GetMember(id)!), towers, 1000));

    void ChangeGuild(Action<GuildData> change) => Change(player =>
    {
        var guild = Servers.Context.Guilds.FindOf(player.PlayerId)!;
        change(guild);
        Servers.Context.Guilds.Announce(guild);
    });
}
