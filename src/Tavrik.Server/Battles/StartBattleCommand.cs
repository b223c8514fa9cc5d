/*
 * Turns the stored match offer into a running game. The checks come first, then the deck is chosen
 * and the game started, and the match moves from the offer to the saved game. Only then is a
 * revenge marked as used.
 */
namespace Tavrik.Server;

/// <summary>Starts the battle against the offered opponent. An attack ends the player's own protection.</summary>
sealed class StartBattleCommand : PlayerCommand<StartBattle, StartBattleResult>
{
    protected override StartBattleResult Execute(Player player, StartBattle request)
    {
        var match = player.Data.CurrentBattleMatch;
        Require(match != null, TavrikStatusCode.BattleMatchNoResult);
        // The last moment still counts: the battle is refused only once Now is later than
        // PlayingEndTime.
        Require(Now <= player.Data.PlayingEndTime, TavrikStatusCode.BattleTimeOut);
        player.ChooseAttackDeck(request.CardDeck);

        var vitality = player.StartGame(GameModeEnum.ChallengeBattle, match.Level, request.ConsumeDiamond,
            timeLimit: TimeSpan.FromSeconds(MatchConfig.Default!.InitBattleTimeLimit));
        player.Saved.Game.Match = match;
        player.ClearBattleMatch();
        if (player.IsInBattleProtectingTime(Now)) player.UpdateProtectionEndTime(Now);
        if (match.Level == player.Internal.PeekTutorialChallengeLevel()) player.Internal.ReadTutorialChallengeLevel();
        if (match.BattleType == BattleTypes.Revenge)
        {
            // Player and level name the attack, just as they did when the revenge was offered.
            player.UpdateRevengeState(match.PlayerId, match.Level, Now.AddSeconds(BattleConfig.Default!.RevengeTimeLimit));
            player.Stats.RevengeTimes++;
        }
        return new() { VitalityConsumed = vitality };
    }
}
