/*
 * Starts the player's attack on an island that a neighbour holds. Once the checks have passed,
 * StartGame opens the game with the island's index, by which FinishIslandBattle finds the island
 * again. The holder becomes the opponent in Saved.Game.Match, from which the replay is made later.
 */
namespace Tavrik.Server;

sealed class StartResIslandBattleCommand : PlayerCommand<StartResIslandBattle, StartResIslandBattleResult>
{
    protected override StartResIslandBattleResult Execute(Player player, StartResIslandBattle request)
    {
        var index = player.GetIndexOfResourceIsland(request.Id);
        var island = player.GetResourceIsland(index);
        Require(island != null, TavrikStatusCode.ResourceIslandNotExists);
        // A player who holds the island can't attack it.
        Require(island.GetAttackerId() == player.PlayerId, TavrikStatusCode.ResourceIslandDefending);
        Require(!island.GetAttackTimeIsUp(Now), TavrikStatusCode.ResourceIslandTimeUp);
        player.ChooseAttackDeck(request.CardDeck);

        var vitality = player.StartGame(GameModeEnum.ResourceIsland, island.Level, request.ConsumeDiamond, index,
            TimeSpan.FromSeconds(MatchConfig.Default!.InitBattleTimeLimit));
        var holder = island.GetDefenderSetup()!;
        // Pets and profession come from the holder's setup, but level, score and towers from the
        // island, where TakeIsland updates them.
        player.Saved.Game.Match = new()
        {
            PlayerId = holder.PlayerId,
            PlayerName = holder.PlayerName,
            PlayerCharLevel = holder.CharacterLevel,
            PlayerPets = holder.Cards,
            Profession = holder.Profession,
            Rank = holder.Rank,
            Level = island.Level,
            Score = island.Score,
            TowerCount = island.TowerCount,
        };
        return new() { VitalityConsumed = vitality };
    }
}
