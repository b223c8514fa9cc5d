/*
 * Gives a board one ability, lets a step pass and compares what has changed. Most cases draw the
 * board as text before and after, where Draw turns the pieces back into words. Other cases count
 * pieces, goal targets or energy where a drawing wouldn't show the effect. Abilities come in two
 * enums, one for the player's side and one for the defender's, so the tests take a plain Enum. The
 * board has to exist before an ability is given, as the ability applies to the current one.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.Pets;

/// <summary>Tests what each ability does in a single step. The abilities are set directly, without a pet that has them.</summary>
public class PassiveTests
{
    static QuorlBoard Board => TextBoard.Model;

    /// <summary>
    /// In the expected text, "?" accepts anything and "!" demands that the piece is no longer the
    /// one named. So "C !# S" means that the corn and the last piece stay while the stone between
    /// them changes. A slash between spaces starts a new row, but a slash inside a word belongs to
    /// the piece.
    /// </summary>
    [Theory]
    [InlineData(AttackAbilities.StickClearEachStep, "C P S", "C P S", "T T")]
    [InlineData(AttackAbilities.CreateDishEachStep, "C", "C/~")]
    [InlineData(AttackAbilities.FillEnergyFoodEachStep, "C # #", "T ? ?")]
    [InlineData(AttackAbilities.CreateDonutEachStep, "C", "D")]
    [InlineData(AttackAbilities.PopObstacleEachStep, "C # S", "C !# S")]
    [InlineData(AttackAbilities.PopFoodEachStep, "C #", "!C !#")]
    [InlineData(AttackAbilities.FloatFoodEachStep, "C # #", "C~ ? ?")]
    [InlineData(AttackAbilities.BlastEachStep, "C- # #", "!C- !# ?")]
    [InlineData(AttackAbilities.StickFoodAttackEachStep, "T #", "!T !#", "T")]
    // The pepper changes places with the corn below it, which completes the row.
    [InlineData(AttackAbilities.MoveMatchPiece, "C C P # / # # C # / # # # #", "!C !C ? ? / ? ? P ? / ? ? ? ?")]
    [InlineData(DefendAbilities.NoComboPopAddStone, "C / #", "# / ?")]
    [InlineData(DefendAbilities.AddGarbageEachStep, "C / #", "G / ?")]
    [InlineData(DefendAbilities.AddBubbleEachStep, "C / #", "O / ?")]
    [InlineData(DefendAbilities.AddStoneEachStep, "C / #", "# / ?")]
    [InlineData(DefendAbilities.AddStoneHotEachStep, "C / #", "StoneHot / ?")]
    [InlineData(DefendAbilities.CreateMushroomEachStep, "C / #", "Toadstool / ?")]
    [InlineData(DefendAbilities.AddEggClosedEachStep, "C / #", "E / ?")]
    [InlineData(DefendAbilities.CreateIceEachStep, "C / #", "I / ?")]
    [InlineData(DefendAbilities.FreezeFoodEachStep, "C / #", "C* / ?")]
    [InlineData(DefendAbilities.AddLockEachStep, "C / #", "C(L) / ?")]
    [InlineData(DefendAbilities.MakeLockIfNoMatch, "C / #", "C(L) / ?")]
    [InlineData(DefendAbilities.PickUpDishEachStep, "C+ P", ". P")]
    [InlineData(DefendAbilities.BlastEachStep, "#- C P / # # #", "-- C P / ? ? ?")]
    [InlineData(DefendAbilities.CreateDishEachStep, "C", "G/")]
    [InlineData(DefendAbilities.DishFoodToStoneEachStep, "C+ P", "#+ P")]
    [InlineData(DefendAbilities.DishFoodToStoneHotEachStep, "C+ P", "StoneHot+ P")]
    [InlineData(DefendAbilities.DishFoodToGarbageEachStep, "C+ P", "G+ P")]
    [InlineData(DefendAbilities.DishFoodToEggClosedEachStep, "C+ P", "E+ P")]
    [InlineData(DefendAbilities.DishFoodToBubbleEachStep, "C+ P", "O+ P")]
    [InlineData(DefendAbilities.UpgrageObstacleOrBoss, "C # S", "C ## S")]
    public void ActsOnTheBoard(Enum ability, string before, string after, string stick = "")
    {
        // Here each slash becomes a new row, so the text before the step can't contain a line
        // dish.
        var board = new TextBoard(before.Replace('/', '\n'));
        Board.Config.AutoCastMySkill = false;
        // The rabbit likes tomatoes, and some abilities create the food that a pet likes.
        Board.MyPetList.AddGamePet(new() { Pet = "Pet_Rabbit", Level = 1 }, false);
        if (stick.Length > 0) board.Skewer(stick);
        TextBoard.GiveAbility(ability);
        board.Settle();
        // The stick must end up empty in all rows, also in those that began with food on it.
        Assert.Equal("", board.Stick);
        var (expected, found) = (after.Replace(" / ", " ").Split(' '), Draw().ToArray());
        // The pieces are compared in pairs up to the end of the shorter list, so a row has to
        // spell out each piece that it wants checked. The message shows the whole board that was
        // found.
        Assert.True(expected.Zip(found).All(static pair => pair.First == "?"
            || (pair.First[0] == '!' ? pair.First[1..] != pair.Second : pair.First == pair.Second)), string.Join(' ', found));
    }

    /// <summary>
    /// The first row fills the 7 gaps beside one piece, which makes 8. The second takes one of 4
    /// different foods away, which leaves 3.
    /// </summary>
    [Theory]
    [InlineData(AttackAbilities.FillEmptyPlace, "C . . . . . . .", 8)]
    [InlineData(DefendAbilities.PickUpSameFoodEachStep, "T C P S", 3)]
    public void ChangesTheNumberOfPieces(Enum ability, string before, int after)
    {
        var board = new TextBoard(before);
        TextBoard.GiveAbility(ability);
        board.Settle();
        Assert.Equal(after, Board.LayerMain.FindPieces().Count());
    }

    /// <summary>The stone doesn't come back. If it didn't count, the level couldn't be won any more.</summary>
    [Fact]
    public void AStoneThatADefenderTakesCountsForTheGoal()
    {
        var board = new TextBoard("#+ C T #", change: static level =>
            level.WinCondition = new LevelWinCondition_PopPiece { Pieces = [new() { Piece = "Piece_Stone1", Count = 2 }] });
        TextBoard.GiveAbility(DefendAbilities.PickUpDishEachStep);
        board.Settle();
        board.ShouldBe(". C T #");
        // Two stones are wanted and the defender has taken one, so one is left to pop.
        Assert.Equal(1, Board.LevelGoal!.RestTargetCount);
    }

    [Theory]
    [InlineData(AttackAbilities.AddEnergy, 1)]
    [InlineData(DefendAbilities.AddEnergy, 1)]
    public void BringsEnergyBalls(Enum ability, int balls)
    {
        var pets = Begin(ability);
        // A step can bring energy balls by itself, so a round without the ability is played first
        // and only the difference counts.
        var before = Play(pets, null);
        Assert.Equal(before + balls, Play(pets, ability));

        static int Play(QuorlPetList pets, Enum? ability)
        {
            // The store holds at most ten balls and stops at zero, so this empties it and both
            // rounds start alike.
            pets.IncreaseEnergyBall(-10);
            if (ability != null) TextBoard.GiveAbility(ability);
            Board.FinishStep();
            TextBoard.RunUntil(static () => Board.CanUserMove());
            return pets.EnergyBall;
        }
    }

    [Theory]
    [InlineData(AttackAbilities.AddEnergyForHigherOne)]
    [InlineData(DefendAbilities.AddEnergyForHigherOne)]
    public void FeedsThePetThatHasMost(Enum ability)
    {
        var pets = Begin(ability);
        pets.GetQuorlPet(0)!.SetEnergy(1);
        pets.GetQuorlPet(1)!.SetEnergy(2);
        TextBoard.GiveAbility(ability);
        Board.FinishStep();
        TextBoard.RunUntil(static () => Board.CanUserMove());
        // Only the second pet, which had 2, gains a point. The first stays at 1.
        Assert.Equal("1 3", string.Join(' ', pets.InBoardPets.Select(static pet => pet.Energy)));
    }

    static QuorlPetList Begin(Enum ability)
    {
        _ = new TextBoard("T # #");
        Board.Config.AutoCastMySkill = false;
        // The enum type decides the side: attack abilities need pets in the player's list, defend
        // abilities in the defender's. Automatic casting is off by then, so no card spends the
        // energy that the tests measure.
        var pets = ability is AttackAbilities ? Board.MyPetList : Board.DefenderPetList;
        foreach (var pet in (string[])["Pet_Rabbit", "Pet_Pig"]) pets.AddGamePet(new() { Pet = pet, Level = 1 }, false);
        return pets;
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
                // The last character gives way to the slash, so "G+" becomes "G/". This relies on
                // the word of a piece on a dish ending with the mark of the dish.
                if (piece?.CompondDishType is DishTypes.Horizontal or DishTypes.Vertical) word = word[..^1] + "/";
                yield return word + (piece?.IsFloating == true ? "~" : "") + (Board.LayerUp.GetPiece(u, v) is { } cover
                    ? $"({Words.Of(cover)})" : "");
            }
    }
}
