using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>Pops the piece in the middle of each board.</summary>
public class PopTests
{
    [Theory]
    [InlineData("C T P -> C . P")]
    // Some pieces only become thinner when they are hit, or lose their cover.
    [InlineData("C ## C -> C # C -> C . C")]
    [InlineData("C GG C -> C G C -> C . C")]
    [InlineData("C T* C -> C T C -> C . C")]
    [InlineData("C E C -> C EggOpened C")]
    // A food that pops hits the obstacles beside it. Other foods only lose their wrap.
    [InlineData("### T # -> ## . .")]
    [InlineData("WW T G -> W . .")]
    [InlineData("T* T T -> T . T")]
    [InlineData("# C # -> . . .")]
    // Obstacles that pop don't hit anything.
    [InlineData("# # # -> # . #")]
    // A rainbow stays until it blasts, a dish leaves an empty one for its blast, and a bomb blasts immediately.
    [InlineData("C R C -> C R C")]
    [InlineData("# T- # -> # -- #")]
    [InlineData("# B # -> . . .")]
    public void APop(string film) => TextBoard.CheckPictures(film, PopMiddle);

    [Theory]
    [InlineData("L", ".")]
    [InlineData("LL", "L")]
    [InlineData("V", ".")]
    public void ACoverIsHitFirst(string cover, string left)
    {
        var board = new TextBoard("C T C", above: $". {cover} .");
        PopMiddle(TextBoard.Model);
        board.ShouldBe("C T C");
        board.ShouldBe($". {left} .", LayerId.Up);
    }

    static void PopMiddle(QuorlBoard board) => board.PopPosition(1, 0);
}
