/*
 * Helpers that bring a test to a battle for a resource island. OpenIslands has to run before
 * FightForFirstIsland, which expects the client to know an island already.
 */
using Tavrik.Model;
using Tavrik.Protocol;

namespace Tavrik.Tests.Server;

partial class ServersTest
{
    /// <summary>Unlocks the battles and islands of the game, and gives the player the first islands.</summary>
    protected void OpenIslands()
    {
        Content.LoadBoard();
        Change(static player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
            player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
        });
        Ask(Sender.SendUpdateResourceIsland(new()));
    }

    protected FinishResIslandBattleResult FightForFirstIsland(bool isWon)
    {
        var island = Client.GetResourceIsland(0)!;
        Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, 60));
        Ask(Sender.SendStartResIslandBattle(new() { Id = island.Id }));
        // A won battle reports twice the island's score, so 1000 for an island with 500, and a
        // lost one reports 0.
        var info = new FinishLevelInfo { LevelKey = island.Level, TowerCleared = isWon, Score = isWon ? 2 * island.Score : 0 };
        return Ask(Sender.SendFinishResIslandBattle(new() { Id = island.Id, Info = info }));
    }
}
