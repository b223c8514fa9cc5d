using Halvex;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Game.PieceActions;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

/// <summary>Tests the stick. All texts begin with the piece at its top.</summary>
public class StickTests
{
    const string Foods = """
        T C P
        C P T
        P T C
        """;

    static QuorlStick Stick => TextBoard.Model.StickMain;

    [Theory]
    [InlineData("T T T C C C", "", "")]
    [InlineData("T T C T", "T T C T", "")]
    // Longer runs make dishes and rainbows.
    [InlineData("T T C C C C", "T T", "line")]
    [InlineData("T T T T T C", "C", "cross")]
    [InlineData("C T T T T T T", "C", "rainbow")]
    // A doughnut joins the foods on both sides if they are of the same kind. Otherwise, it tries the upper side first.
    [InlineData("T D T", "", "")]
    [InlineData("T T D C C", "C C", "")]
    [InlineData("T D C C", "T", "")]
    [InlineData("D D D", "", "")]
    [InlineData("T C D", "T C D", "")]
    [InlineData("T T D T T", "", "cross")]
    // A food with power matches all foods of its kind on the stick.
    [InlineData("T! C T P T", "C P", "")]
    [InlineData("T! C T P C", "T! C T P C", "")]
    public void RunsPopFromTheTop(string pieces, string rest, string made)
    {
        var board = new TextBoard(Foods).Skewer(pieces);
        Assert.Equal(pieces != rest, Stick.UnsafeMatchPop());
        Assert.Equal(rest, board.Stick);

        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal(made, string.Join(' ', TextBoard.Model.LayerMain.FindPieces(static piece => piece.IsEnergyPiece).Select(Describe)));
    }

    static string Describe(QuorlPiece piece) => piece switch
    {
        { IsRainbow: true } => "rainbow",
        { CompondDishType: DishTypes.Cross } => "cross",
        _ => "line",
    };

    [Fact]
    public void ATutorialCanAskForLongerRuns()
    {
        var board = new TextBoard(Foods).Skewer("T T T T C D C");
        Stick.TutorialStickPopCountMin = 5;
        Stick.UnsafeMatchPop();
        Assert.Equal("T T T T", board.Stick);

        // After a restart, the lesson sets the number again when it gets there.
        TextBoard.Model.Restart();
        Assert.Equal(0, Stick.TutorialStickPopCountMin);
    }

    [Fact]
    public void AMatchCanPopADishOfItsKind()
    {
        var board = new TextBoard("T- C T C-").Skewer("T T T");
        const string Key = "DishPopper";
        var pet = new DataObject(Key, Key);
        pet.Add(new PetInfo
        {
            AttackAbilities = [new() { Ability = AttackAbilities.StickMatchBlastDish, LevelUps = Key, StaticMode = true }],
        });
        pet.Add(new ValueLevelUpInfo { LevelUps = [1] });
        var table = new DataCollection(null, null);
        table.AddDataObject(pet);
        DataStorage.AddCollection(table, DataConflictMode.Override);
        GamePlays.Ability.CalulateAbility([new() { Pet = Key, Level = 1 }], [], null, null);

        Stick.UnsafeMatchPop();
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        // The food has popped. Its empty dish blasts at the end of the step.
        board.ShouldBe("-- C T C-");
    }

    [Fact]
    public void WhatAStepHasSkeweredCanBeTakenBack()
    {
        var board = new TextBoard("""
            T  C
            P+ S
            """);
        Pierce(0, 1);
        Pierce(0, 0);
        Pierce(1, 1);
        Assert.Equal("S T P", board.Stick);

        // A piece that has left the stick in the meantime doesn't come back.
        Stick.InternalRemoveAt(1);
        Assert.Equal(3, Stick.UndoStickActions());
        board.ShouldBe("""
            .  C
            P+ S
            """);
        Assert.Equal("", board.Stick);
    }

    [Fact]
    public void AFullStickTakesNothing()
    {
        _ = new TextBoard(Foods).Skewer("T C P T C P T");
        Assert.Equal(ActionState.None, Pierce(0, 0));
    }

    [Theory]
    [InlineData("T C P S T C", "T C")]
    [InlineData("T C", "")]
    public void AnOverflowTakesTheLowestFour(string pieces, string rest)
    {
        var board = new TextBoard(Foods).Skewer(pieces);
        Stick.SetStickLength(pieces.Split(' ').Length);
        Assert.Equal(rest, board.Stick);
    }

    [Fact]
    public void ATapSendsTheStickThroughTheColumn()
    {
        var board = new TextBoard(Foods);
        Stick.AddAutomationTarget(1, 1);
        // The stick only rises for the second target when it has returned from the first.
        Stick.AddAutomationTarget(2, 2);
        TextBoard.RunUntil(static () => !Stick.IsAutomationWorking);
        Assert.Equal("C P T", board.Stick);
        board.ShouldBe("""
            T C P
            C . T
            P . .
            """);
    }

    [Fact]
    public void TheStickWaitsForWhatItHasSetOff()
    {
        var board = new TextBoard(Foods);
        TextBoard.Model.CreatePopperTimer(OriginPositionTypes.None, PlayerSides.MySide, 0.5f, null);
        Stick.AddAutomationTarget(0, 2);
        TextBoard.Game.Theatre.Run(0.4);
        Assert.Equal("", board.Stick);
        TextBoard.RunUntil(static () => !Stick.IsAutomationWorking);
        Assert.Equal("P", board.Stick);
    }

    [Theory]
    [InlineData("L", "LL", StickTouchState.TouchFinishStep)]
    // Only crystals of its colour can open this lock.
    [InlineData("LockBlue", "LockBlue", StickTouchState.None)]
    public void ALockProtectsWhatLiesBelow(string after, string before, StickTouchState state)
    {
        var board = new TextBoard("#", above: before);
        Assert.Equal(state, TextBoard.Model.StickTouch(0, 0, true, false));
        board.ShouldBe("#");
        board.ShouldBe(after, LayerId.Up);
    }

    [Fact]
    public void WhatIsTooHardShakes()
    {
        _ = new TextBoard("CrystalBlue");
        var view = TextBoard.Model.LayerMain.GetPiece(0, 0)!.PieceView.Object;
        var place = view.X;
        Assert.Equal(ActionState.None, Pierce(0, 0));
        Assert.NotEqual(place, view.X);
    }

    static ActionState Pierce(int u, int v) => Stick.DoStickPierceAction(u, v, true, true);
}
