using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

public class ExplosionTests
{
    /// <summary>If a drawing stayed, it would hide the next pieces in the bomb's cell.</summary>
    [Theory]
    [InlineData("Piece_Bomb")]
    [InlineData("Piece_BombGarbage")]
    public void ItsDrawingsDisappear(string bomb)
    {
        var theatre = TextBoard.Game.Theatre;
        theatre.IsWatched = true;
        try
        {
            TextBoard.Game.Start(TrialGame.Create("Level_1_05").CreateSetup(1));
            TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
            var board = TextBoard.Model;
            board.LayerMain.GetPiece(3, 1)!.Destroy(board);
            board.LayerMain.CreatePiece(3, 1, bomb);
            Assert.True(board.PopPosition(3, 1).Success);
            theatre.Run(5);

            Assert.Empty(theatre.FindAll<SkarnProjectileScript>());
        }
        finally
        {
            theatre.IsWatched = false;
        }
    }
}
