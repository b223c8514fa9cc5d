using Halvex;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Results;

public class StoryTests : PlayedGameTest
{
    /// <summary>
    /// A good player can clear the first two series with the rewards of their levels. Only missing vitality is added, to save time. The
    /// later series require pets that have grown.
    /// </summary>
    [Fact]
    public void TheFirstTwoSeriesCanBeCleared()
    {
        LogIn();
        foreach (var level in DataStorage.GetCollection("MainLevel")!.DataIds.OfType<string>().TakeWhile(static level => level != "Level_3_01"))
            Clear(level);
        Assert.True(Client.IsLevelCleared("Level_2_06"));
    }

    /// <summary>Players have about these pets when they reach the level.</summary>
    [Theory]
    [InlineData("Level_3_02", 6, 5, "Pet_Rabbit", "Pet_Duck", "Pet_Pig", "Pet_Otter")]
    [InlineData("Level_3_05", 6, 5, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat")]
    [InlineData("Level_4_02", 7, 6, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat")]
    [InlineData("Level_4_05", 7, 6, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat")]
    [InlineData("Level_5_03", 9, 7, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat")]
    [InlineData("Level_5_06", 9, 7, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat")]
    public void LaterSeriesCanBeClearedWithPetsThatHaveGrown(string level, int chefLevel, int petLevel, params string[] pets)
    {
        LogIn();
        Change(player =>
        {
            var data = player.Data;
            (data.CharacterLevel, data.EquipPetAttackSlots) = (chefLevel, pets.Length);
            data.Pets = [.. pets.Select(pet => new PlayerPetItem { Pet = pet, Level = petLevel, Version = 1 })];
            data.CardDecks[0].Cards = [.. pets];
            data.CharacterAbility.Abilities.Add(CharacterAbilities.DishFloating);
            player.AddLevel(level, notify: true);
        });
        // Both sides find the new pets when they load the player again.
        QuitGame();
        StartServers();
        StartGame();
        LogIn();
        Clear(level);
    }

    void Clear(string level)
    {
        for (var game = 1; !Client.IsLevelCleared(level); game++)
        {
            // Boards are random, and nobody levels up the pets. The last level of the second series is lost about every second time.
            Assert.True(game <= 30, $"{level} is too hard.");
            if (Client.Data!.Vitality < Client.GetBattleVitiality()) Change(player => player.Earn(CurrencyTypes.Vitality, 100));
            Begin(() => Rexes.StartLevel.Invoke(level));
            var cook = new ThinkingPlayer(this, PlayStyle.Skilled, game);
            while (RunUntil(() => IsOver || Board.CanUserMove(), seconds: 60) && !IsOver) cook.PlayStep();
            GoHome();
            AssertSameData();
        }
    }
}
