/*
 * Checks single pieces directly: which logics they get, how wraps change their traits, and how hit
 * points and upgrades are limited. Each test builds a TextBoard first, because TextBoard.Model
 * supplies the pieces, and then calls the piece's own methods without playing a step.
 */
using Tavrik.Data;
using Tavrik.Game.PieceLogic;

namespace Tavrik.Tests.Boards;

public class PieceTests
{
    [Fact]
    public void LogicsReceiveEventsInAFixedOrder()
    {
        _ = new TextBoard("T");
        var piece = TextBoard.Model.BoardView.CreatePiece();
        piece.InitializePieceInfo(new()
        {
            Key = "Test", Layer = LayerId.Main, IsFood = true, CanPutInStick = true,
            StepLife = 2, SpecialType = SpecialPieceType.Stake, IsHolding = true,
        });

        // The order doesn't follow the initializer above: IsFood is set before CanPutInStick and
        // StepLife before SpecialType, yet their logics come out the other way round.
        Assert.Equal([typeof(PieceLogic_PutInStick), typeof(PieceLogic_Food), typeof(PieceLogic_SelfFloating),
            typeof(PieceLogic_Stake), typeof(PieceLogic_StepLife)],
            piece.Logics.Select(static logic => logic.GetType()));
        // Stakes ignore this value of their kind.
        Assert.False(piece.IsHolding);
        // A piece accepts its kind only once, so a second call has to throw.
        Assert.Throws<InvalidOperationException>(() => piece.InitializePieceInfo(new()));
    }

    [Theory]
    [InlineData(PieceWrapType.None, "stick touchable")]
    [InlineData(PieceWrapType.Ice, "pops obstacle touchable leaves")]
    [InlineData(PieceWrapType.SleepOneStep, "")]
    [InlineData(PieceWrapType.Jam, "obstacle touchable")]
    [InlineData(PieceWrapType.Light, "stick touchable")]
    [InlineData(PieceWrapType.Dark, "invincible")]
    public void AWrapChangesWhatAFoodIs(PieceWrapType wrap, string expected)
    {
        _ = new TextBoard("T");
        var food = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        food.SetWrap(wrap, false);
        // Each trait that is off gives an empty text, which is dropped before joining. A trait
        // missing from the expected text must therefore be off, and an empty text means that none
        // is on.
        var traits = new[]
        {
            food.StickTouchPop ? "pops" : "", food.CanPutInStick ? "stick" : "",
            food.IsObstacle ? "obstacle" : "", food.IsAttackableFood ? "touchable" : "",
            food.ShouldRemoveAtBottom ? "leaves" : "", food.IsInvicible ? "invincible" : "",
        };
        Assert.Equal(expected, string.Join(' ', traits.Where(static trait => trait != "")));
    }

    [Fact]
    public void DamageStopsAtZeroAndSparesTheInvincible()
    {
        _ = new TextBoard("Glutton");
        var boss = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        boss.SetHp(3);
        boss.ReduceHp(TextBoard.Model, 5);
        // Taking 5 from 3 gives 0 and not -2, and the piece stays in the board even then.
        Assert.Equal((0, true), (boss.Hp, boss.IsInBoard));
        boss.SetHp(3);
        boss.SetWrap(PieceWrapType.Dark, false);
        boss.ReduceHp(TextBoard.Model, 5);
        Assert.Equal(3, boss.Hp);
    }

    [Fact]
    public void AStackedPieceGrowsWithinItsFamily()
    {
        var board = new TextBoard("#");
        TextBoard.Model.LayerMain.GetPiece(0, 0)!.Upgrade(TextBoard.Model, 1);
        board.ShouldBe("##");
        // Five more levels from the second would go past the end of the family, so the stone stops
        // at its third.
        TextBoard.Model.LayerMain.GetPiece(0, 0)!.Upgrade(TextBoard.Model, 5);
        board.ShouldBe("###");
    }
}
