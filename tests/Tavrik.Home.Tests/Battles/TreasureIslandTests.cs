/*
 * Follows the island in slot 0 through winning, losing, holding and claiming, and checks replays
 * and vitality on the side. Win and LetNeighbourAttack each bring about one outcome and may be
 * called in turn, while IsHeld reads from the client who defends the island now. Win goes through
 * the map and the assessment dialog, then clears the board directly instead of playing.
 * LetNeighbourAttack settles the fight on the server, moves the clock past it and logs in again so
 * that the client learns of it.
 */
using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Results;

namespace Tavrik.Tests.Battles;

/// <summary>Tests a treasure island from the map to the board and back, until the player claims its reward.</summary>
public class TreasureIslandTests : PlayedGameTest
{
    /// <summary>
    /// Read from the client at each use, so it reflects the latest data. It is null once the reward
    /// is claimed.
    /// </summary>
    static ResourceIslandBattleData Island => Client.GetResourceIsland(0)!;
    static bool IsHeld => Island.GetDefenderId() == Client.PlayerId;

    [Fact]
    public void AnIslandIsWonLostHeldAndClaimed()
    {
        LogIn();
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            // Comes after the unlocking, so that the islands are drawn up for a player who may use
            // them.
            player.RefreshIslands();
        });
        Win();
        LetNeighbourAttack(wins: true);
        Assert.False(IsHeld);
        Win();
        LetNeighbourAttack(wins: false);
        Assert.True(IsHeld);

        // One minute past the end of the defence, the same button that began the battle hands out
        // the reward.
        AdvanceClock(Island.DefendEndTime - Now + TimeSpan.FromMinutes(1));
        LogIn();
        OpenIsland();
        Press("ResourceIsland_Action");
        Until(() => CanPress("ChestGet_Next"));
        Assert.Null(Client.GetResourceIsland(0));
    }

    // In higher ranks, there are so many storeys that the maximum height of a tower matters.
    [Fact]
    public void AReplayShowsTheTowersThatThePlayerHasFought()
    {
        LogIn();
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            player.UpdateCurrency(CurrencyTypes.Rank, 100);
            player.RefreshIslands();
        });
        var towers = Win();
        // Single also checks that the player's own battle is the only entry in the list.
        GamePlays.SetupBattleNotify(Client.GetBattleNotifyItemsList().Single());
        Rexes.CloseDoorToGameScene.Invoke();
        Until(() => IsAtBoard && Theatre.Find<BoardComponent>() != null && Board.InitialTowerCount > 0);
        Assert.Equal(towers, FindTowers());
        // "Your turn" would be wrong for somebody who only watches.
        Rexes.ShowTurnDialog.Invoke(PlayerSides.MySide);
        Assert.Contains(ClientText.GetGame_Notice_TurnOf.GetTextFormat(Client.GetDisplayName()), Texts);
    }

    [Fact]
    public void VitalityAlsoRecoversBeforeABattle()
    {
        LogIn();
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            player.RefreshIslands();
            // Starts from nothing, so any vitality at the end must have been recovered while the
            // dialog was open.
            player.UpdateCurrency(CurrencyTypes.Vitality, 0);
        });
        LevelStarter.OpenAssessment(Island);
        Until(() => Theatre.Find<BattleAssessmentDialog>() is { BattleButton.Interactable: true });
        AdvanceClock(TimeSpan.FromMinutes(2));
        Until(static () => Client.Data!.Vitality > 0);
    }

    /// <summary>Wins the battle for the island. Returns its towers.</summary>
    string Win()
    {
        // Fills up vitality before each battle, so that a second win doesn't depend on what the
        // first one left.
        Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, 60));
        OpenIsland();
        Press("ResourceIsland_Action");
        Until(() => Theatre.Find<BattleAssessmentDialog>() is { BattleButton.Interactable: true });
        // The board behind the dialog is already set up, and must have as many targets as the
        // island has towers.
        Assert.Equal(Island.TowerCount, Board.RestTargetCount);
        Begin(() => Press("Assessment_Start"));
        // Written down before the towers are destroyed, for comparison with the replay.
        var towers = FindTowers();
        // ToArray completes the search before Destroy changes the layer that is searched.
        foreach (var tower in Board.LayerMain.FindPieces(static piece => piece.Info.IsBattleTower).ToArray()) tower.Destroy(Board);
        // The towers didn't fall through moves, so the goal is worked out again here. Twice the
        // island's score puts the player above it, and the message then ends the battle as won.
        Board.LevelGoal!.CalculateLevelClear();
        Board.AddScore(2 * Island.Score);
        VuzMapper.Global.Handle(WinVo.Empty);
        GoHome();
        Assert.True(IsHeld);
        return towers;
    }

    /// <summary>
    /// Keeps the order of the search, so two results are equal only if the towers are also found in
    /// the same order.
    /// </summary>
    string FindTowers() => string.Join(' ', Board.LayerMain.FindPieces(static piece => piece.Info.IsBattleTower)
        .Select(static tower => $"{tower.TypeId}:{tower.U},{tower.V}"));

    void OpenIsland()
    {
        Rexes.GuiOpenIsland.Invoke();
        var map = VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()!;
        var place = Island.GetPlayerLocation(Client.PlayerId)!;
        Until(() => map.FindLocator(place) != null);
        map.ScreenToLocalPosition(map.FindLocator(place)!.Y, 0);
        // A player who has just unlocked battles sees an invitation first.
        Until(() =>
        {
            // The map may still be moving to the island.
            foreach (var next in new[] { "ChallengeTips_Ok", "ResourceIsland_" + place })
                if (CanPress(next)) Press(next);
            // Checked after the presses, so the round is repeated until the island's window offers
            // its action.
            return CanPress("ResourceIsland_Action");
        });
    }

    /// <summary>Decides how the neighbour's attack ends, and lets its time come.</summary>
    void LetNeighbourAttack(bool wins)
    {
        SendHeartBeat();
        var battles = Servers.NeighbourBattles;
        // Other kinds of battle may come first. They are finished with an empty report to make
        // room for the attack on the island.
        while (battles.Next!.BattleType != BattleNotifyTypes.ResourceIslandDefend)
        {
            battles.Finish(battles.Next, new());
            SendHeartBeat();
        }
        var attack = battles.Next;
        // The score is at its maximum either way, so only TowerCleared decides who wins.
        battles.Finish(attack, new() { TowerCleared = wins, Score = int.MaxValue });
        SendHeartBeat();
        // The result takes effect at the time of the attack, so the clock goes one second beyond
        // it. The login and the last heartbeat bring the news to the client.
        AdvanceClock(attack.Time - Now + TimeSpan.FromSeconds(1));
        LogIn();
        SendHeartBeat();
    }

    void SendHeartBeat() => Ask(static () => TavrikClientGlobal.Sender.SendHeartBeat(new()));
}
