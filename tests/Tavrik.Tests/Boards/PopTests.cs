using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>The piece in the middle pops.</summary>
public class PopTests
{
    [Theory]
    [InlineData("C T P -> C . P")]
    // What a hit only makes thinner stays.
    [InlineData("C ## C -> C # C -> C . C")]
    [InlineData("C GG C -> C G C -> C . C")]
    [InlineData("C T* C -> C T C -> C . C")]
    [InlineData("C E C -> C EggOpened C")]
    // Food hits what is in the way beside it, and other food no more than its wrap.
    [InlineData("### T # -> ## . .")]
    [InlineData("WW T G -> W . .")]
    [InlineData("T* T T -> T . T")]
    [InlineData("# C # -> . . .")]
    // Obstacles hit nothing.
    [InlineData("# # # -> # . #")]
    // A rainbow waits for its blast, a dish leaves one behind, a bomb doesn't wait.
    [InlineData("C R C -> C R C")]
    [InlineData("# T- # -> # -- #")]
    [InlineData("# B # -> . . .")]
    public void APop(string film) => TextBoard.Play(film, PopMiddle);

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
