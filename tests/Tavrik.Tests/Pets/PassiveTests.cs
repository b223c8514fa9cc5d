using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Pets;

/// <summary>Tests what each ability does in a single step. The abilities are set directly, without a pet that has them.</summary>
public class PassiveTests
{
    static QuorlBoard Board => TextBoard.Model;

    [Theory]
    [InlineData("Attack_StickClearEachStep", "C P S", "C P S", "T T")]
    [InlineData("Attack_CreateDishEachStep", "C", "C/~")]
    [InlineData("Attack_FillEnergyFoodEachStep", "C # #", "T ? ?")]
    [InlineData("Attack_CreateDonutEachStep", "C", "D")]
    [InlineData("Attack_PopObstacleEachStep", "C # S", "C !# S")]
    [InlineData("Attack_PopFoodEachStep", "C #", "!C !#")]
    [InlineData("Attack_FloatFoodEachStep", "C # #", "C~ ? ?")]
    [InlineData("Attack_BlastEachStep", "C- # #", "!C- !# ?")]
    [InlineData("Attack_StickFoodAttackEachStep", "T #", "!T !#", "T")]
    // The pepper changes places with the corn below it, which completes the row.
    [InlineData("Attack_MoveMatchPiece", "C C P # / # # C # / # # # #", "!C !C ? ? / ? ? P ? / ? ? ? ?")]
    [InlineData("Defend_NoComboPopAddStone", "C / #", "# / ?")]
    [InlineData("Defend_AddGarbageEachStep", "C / #", "G / ?")]
    [InlineData("Defend_AddBubbleEachStep", "C / #", "O / ?")]
    [InlineData("Defend_AddStoneEachStep", "C / #", "# / ?")]
    [InlineData("Defend_AddStoneHotEachStep", "C / #", "StoneHot / ?")]
    [InlineData("Defend_CreateMushroomEachStep", "C / #", "Toadstool / ?")]
    [InlineData("Defend_AddEggClosedEachStep", "C / #", "E / ?")]
    [InlineData("Defend_CreateIceEachStep", "C / #", "I / ?")]
    [InlineData("Defend_FreezeFoodEachStep", "C / #", "C* / ?")]
    [InlineData("Defend_AddLockEachStep", "C / #", "C(L) / ?")]
    [InlineData("Defend_MakeLockIfNoMatch", "C / #", "C(L) / ?")]
    [InlineData("Defend_PickupDishEachStep", "C+ P", ". P")]
    [InlineData("Defend_BlastEachStep", "#- C P / # # #", "-- C P / ? ? ?")]
    [InlineData("Defend_CreateDishEachStep", "C", "G/")]
    [InlineData("Defend_DishFoodToStoneEachStep", "C+ P", "#+ P")]
    [InlineData("Defend_DishFoodToStoneHotEachStep", "C+ P", "StoneHot+ P")]
    [InlineData("Defend_DishFoodToGarbageEachStep", "C+ P", "G+ P")]
    [InlineData("Defend_DishFoodToEggClosedEachStep", "C+ P", "E+ P")]
    [InlineData("Defend_DishFoodToBubbleEachStep", "C+ P", "O+ P")]
    [InlineData("Defend_UpgradeObstacleOrBoss", "C # S", "C ## S")]
    public void ActsOnTheBoard(string ability, string before, string after, string stick = "")
    {
        var board = new TextBoard(before.Replace('/', '\n'));
        Board.Config.AutoCastMySkill = false;
        // The rabbit likes tomatoes, and some abilities create the food that a pet likes.
        Board.MyPetList.AddGamePet(new() { Pet = "Pet_Rabbit", Level = 1 }, false);
        if (stick.Length > 0) board.Skewer(stick);
        Set(ability);
        board.Settle();
        Assert.Equal("", board.Stick);
        var (expected, found) = (after.Replace(" / ", " ").Split(' '), Draw().ToArray());
        Assert.True(expected.Zip(found).All(static pair => pair.First == "?"
            || (pair.First[0] == '!' ? pair.First[1..] != pair.Second : pair.First == pair.Second)), string.Join(' ', found));
    }

    [Theory]
    [InlineData("Attack_FillEmptyPlace", "C . . . . . . .", 8)]
    [InlineData("Defend_PickupSameFoodEachStep", "T C P S", 3)]
    public void ChangesTheNumberOfPieces(string ability, string before, int after)
    {
        var board = new TextBoard(before);
        Set(ability);
        board.Settle();
        Assert.Equal(after, Board.LayerMain.FindPieces().Count());
    }

    /// <summary>The stone doesn't come back. If it didn't count, the level couldn't be won any more.</summary>
    [Fact]
    public void AStoneThatADefenderTakesCountsForTheGoal()
    {
        var board = new TextBoard("#+ C T #", change: static level =>
            level.WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "Piece_Stone1", Count = 2 }] });
        Set("Defend_PickupDishEachStep");
        board.Settle();
        board.ShouldBe(". C T #");
        Assert.Equal(1, Board.LevelGoal!.RestTargetCount);
    }

    [Theory]
    [InlineData("Attack_AddEnergy", 1)]
    [InlineData("Defend_AddEnergy", 1)]
    public void BringsEnergyBalls(string ability, int balls)
    {
        var pets = Begin(ability);
        var before = Play(pets, null);
        Assert.Equal(before + balls, Play(pets, ability));

        static int Play(QuorlPetList pets, string? ability)
        {
            pets.IncreaseEnergyBall(-10);
            if (ability != null) Set(ability);
            Board.FinishStep();
            TextBoard.RunUntil(static () => Board.CanUserMove());
            return pets.EnergyBall;
        }
    }

    [Theory]
    [InlineData("Attack_AddEnergyForHigherOne")]
    [InlineData("Defend_AddEnergyForHigherOne")]
    public void FeedsThePetThatHasMost(string ability)
    {
        var pets = Begin(ability);
        pets.GetQuorlPet(0)!.SetEnergy(1);
        pets.GetQuorlPet(1)!.SetEnergy(2);
        Set(ability);
        Board.FinishStep();
        TextBoard.RunUntil(static () => Board.CanUserMove());
        Assert.Equal("1 3", string.Join(' ', pets.InBoardPets.Select(static pet => pet.Energy)));
    }

    static QuorlPetList Begin(string ability)
    {
        _ = new TextBoard("T # #");
        Board.Config.AutoCastMySkill = false;
        var pets = ability.StartsWith('A') ? Board.MyPetList : Board.DefenderPetList;
        foreach (var pet in (string[])["Pet_Rabbit", "Pet_Pig"]) pets.AddGamePet(new() { Pet = pet, Level = 1 }, false);
        return pets;
    }

    static void Set(string ability)
    {
        var property = typeof(GamePlayAbility).GetProperty(ability)!;
        property.SetValue(GamePlays.Ability, property.PropertyType == typeof(bool) ? true : 1);
    }

    /// <summary>
    /// Returns all pieces row by row. <c>/</c> marks a line dish, <c>~</c> a floating food and <c>(L)</c> a lock above the piece.
    /// </summary>
    static IEnumerable<string> Draw()
    {
        var layer = Board.LayerMain;
        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
            {
                var piece = layer.GetPiece(u, v);
                var word = Words.Of(piece);
                if (piece?.CompondDishType is DishTypes.Horizontal or DishTypes.Vertical) word = word[..^1] + "/";
                yield return word + (piece?.IsFloating == true ? "~" : "") + (Board.LayerUp.GetPiece(u, v) is { } cover
                    ? $"({Words.Of(cover)})" : "");
            }
    }
}
