/*
 * Plays through a long absence from both ends: the server's neighbour battles are fought first,
 * then the player quits, three days pass and the game starts again. The list of attacks that the
 * client shows is the yardstick for gold, hotpots, statistics and protection. Each battle is then
 * watched on the board, where the replay must reach the reported result. At the end StrikeBack
 * plays a real battle of revenge against the latest attacker who won.
 */
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests.Results;

namespace Tavrik.Tests.Battles;

public class AbsenceTests : PlayedGameTest
{
    /// <summary>
    /// Neighbours attack for three days while the player is away. The player must find the results of all these
    /// battles, and be able to watch each of them. Every other attacker gives up after a single step.
    /// </summary>
    [Fact]
    public void WhatThePlayerFindsIsWhatHasHappened()
    {
        LogIn();
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
            player.Earn(CurrencyTypes.Gold, 700);
        });
        // Seeds the play and counts the battles. Odd numbers give up, so five of the nine
        // attackers leave early and four play on.
        var seed = 0;
        while (NextBattle() is { } battle)
            Servers.NeighbourBattles.Finish(battle, PlayNeighbour(battle, ++seed, givesUp: seed % 2 != 0));
        Assert.Equal(9, seed);

        QuitGame();
        AdvanceClock(TimeSpan.FromDays(3));
        StartGame();
        Until(() => IsLoggedIn || CanPress("OkDialog_Ok"));
        GoHome();
        var attacks = Client.GetBattleNotifyItemsList().ToArray();
        var lost = attacks.Where(static attack => attack.AttackerWin).ToArray();
        var held = attacks.Length - lost.Length;
        // Both outcomes must occur, or the checks for losses and successful defences below would
        // have nothing to test.
        Assert.True(lost.Length > 0 && held > 0);
        // The 1000 is the balance before the attacks, including the 700 earned above. GoldMod is
        // added as it stands.
        Assert.Equal(1000 + lost.Sum(static attack => attack.GoldMod), Client.Data!.Gold);
        Assert.Equal(lost.Count(static attack => attack.Hotpot != null),
            Client.Data.HotpotSlots.Count(static slot => slot.State == HotpotSlotStates.HotpotLost));
        Assert.Equal(held, Player.Stats.ProtectedTimes);
        Assert.True(Client.Data.BattleProtectEndTime > lost[^1].Time);
        // The first news was the stolen hotpot. The rest waits until the player comes home again.
        Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
        Until(() => CanPress("PerfectProtect_Ok"));
        Assert.Contains(ClientText.GetDefendTimes.GetTextFormat(held), Texts);
        Assert.Contains(ClientText.GetDefendLosses.GetTextFormat(lost.Length), Texts);

        // Replays from the television are watched in the same way as attacks on the player.
        foreach (var battle in attacks.Concat(Ask(static () => TavrikClientGlobal.Sender.SendGetTVReplays(new())).Replays))
        {
            LevelStarter.Watch(battle);
            Until(() => IsAtBoard && CanPress("OkDialog_Ok"));
            // Compares who won, the stars, the score and the replay's break message, which must be
            // null. Stars count only for a winning attacker, so a lost attack must report 0.
            Assert.Equal((battle.AttackerWin, battle.Replay.Star, battle.Replay.Score, null),
                (Board.GameResult == GameResults.Win, battle.AttackerWin ? GamePlays.Setup.GetStarByScore((int)Board.TotalScore) : 0,
                    NeighbourGame.Report(Board).Score, Board.Replayer!.BreakMessage));
            Press("OkDialog_Ok");
            Until(() => IsLoggedIn);
        }
        StrikeBack(lost.MaxBy(static attack => attack.Time)!);
    }

    /// <summary>Takes revenge on the attacker, on the same level. This is only possible once.</summary>
    void StrikeBack(BattleNotifyItem attack)
    {
        Assert.True(attack.CanRevenge(Client.Now));
        // The second argument is the attack's position in the client's list, so the attack must
        // come from that list.
        LevelStarter.StartRevenge(attack, Client.GetBattleNotifyItemsList().ToList().IndexOf(attack));
        // The condition is checked again and again, so it can also answer a question that may or
        // may not appear on the way to the board.
        Until(() =>
        {
            if (CanPress("YesNoDialog_Yes")) Press("YesNoDialog_Yes");
            return IsAtBoard && CanPress("Assessment_Start");
        });
        var match = GamePlays.Setup.BattleMatch!;
        Assert.Equal((BattleTypes.Revenge, attack.Replay.PlayerId, attack.Level), (match.BattleType, match.PlayerId, match.Level));
        Theatre.Step(70);
        Press("Assessment_Start");
        Until(() => Board.CanUserMove());
        // The loop below plays a step whenever it is the player's turn. It ends when the game is
        // over, or when 60 seconds bring neither an end nor a turn.
        var cook = new ThinkingPlayer(this, PlayStyle.Skilled, 1);
        while (RunUntil(() => IsOver || Board.CanUserMove(), seconds: 60) && !IsOver) cook.PlayStep();
        GoHome();
        // Only the revenge counts as a battle. The attacks suffered and the replays watched don't.
        Assert.Equal(1, Player.Stats.BattleTimes);
        Assert.DoesNotContain(Client.GetBattleNotifyItemsList(), other =>
            other.Replay.PlayerId == attack.Replay.PlayerId && other.Level == attack.Level && other.CanRevenge(Client.Now));
    }

    /// <summary>
    /// Sends a heartbeat before it looks, so that the server has dealt with the previous result.
    /// Null means that no battle is left, which ends the caller's loop.
    /// </summary>
    BattleNotifyItem? NextBattle()
    {
        Ask(static () => TavrikClientGlobal.Sender.SendHeartBeat(new()));
        return Servers.NeighbourBattles.Next;
    }
}
