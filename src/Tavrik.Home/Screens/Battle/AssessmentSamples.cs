/*
 * Hands a fixed match to GamePlays before it creates the battle scene, because the scene reads the
 * setup while it is built and places its board by the pets it finds there.
 */
using Tavrik.Samples;

namespace Tavrik.Game;

/// <summary>The board before a cook-off, with a sample opponent.</summary>
sealed class AssessmentSample : ScreenSample
{
    public override string Name => "battle-assessment";

    public override void Show()
    {
        // Needs loaded data, since a null Data would throw here.
        DataCache.Data!.PlayingEndTime = LocalTime.UtcNow.AddSeconds(30);
        GamePlays.SetupChallengeBattle(new()
        {
            Level = "Level_B_01", PlayerId = 102, PlayerName = "Dabble", PlayerCharLevel = 2, Seed = 1, Score = 8000, TowerCount = 8,
            Gold = 110, Ring = 5, RankMod = 14,
            PlayerPets = [new() { Pet = "Pet_Duck", Level = 2 }, new() { Pet = "Pet_Pig", Level = 1 },
                new() { Pet = "Pet_Frog", Level = 1 }],
            Hotpots = [new() { Hotpot = "Hotpot_Gold_N" }, new() { Hotpot = "Hotpot_Ring_R" }],
        });
        Make<BattleScene>();
        new SceneObject("Door").Add(new DoorComponent { IsOpen = true });
    }
}
