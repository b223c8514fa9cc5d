/*
 * Holds the pointer over the middle one of three pieces, presses a developer key and checks that
 * this piece alone has changed.
 */
using System.Numerics;
using Stage;
using Stage.Hosting;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

public class DeveloperKeyTests
{
    [Theory]
    [InlineData(Key.D1, "T")]
    [InlineData(Key.D7, "#")]
    [InlineData(Key.G, "G")]
    [InlineData(Key.D, "D")]
    [InlineData(Key.H, "StoneHot")]
    [InlineData(Key.I, "S*")]
    [InlineData(Key.T, "TianGou")]
    [InlineData(Key.B, "Glutton")]
    public void AKeyChangesThePieceUnderThePointer(Key key, string piece)
    {
        var board = new TextBoard("P S C");
        var (theatre, view) = (TextBoard.Game.Theatre, TextBoard.Game.View);
        view.Object.Add(new GameDebugComponent { Board = view });
        // The middle of the second cell: columns count to the right, rows downwards with negative
        // y.
        theatre.MoveTo(view.Object.ToWorld(new Vector2(1.5f, -0.5f)));
        theatre.Input.KeyPressed(key);
        theatre.Step();
        // The theatre is shared, so no key may stay pressed for the next case.
        theatre.Input.KeyReleased(key);
        theatre.Step();
        board.ShouldBe($"P {piece} C");
    }
}
