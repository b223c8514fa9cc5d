/*
 * Follows a piece action that replaces one piece on the board, from its start to its landing or
 * failure. Replace queues a Replacer for a target, and Finish runs the game until the action
 * reports its end. The Replacer records which hook was called in Heard, so the tests can tell a
 * landing from a lost target or from no call at all.
 */
using Tavrik.Game;
using Tavrik.Game.PieceActions;

namespace Tavrik.Tests.Boards;

public class PieceActionTests
{
    [Theory]
    [InlineData("T C", "# C", "fell")]
    [InlineData("G C", "# C", "popped")]
    // Thick pieces are replaced as a whole.
    [InlineData("GG C", "# C", "popped")]
    public void TheOldPieceGoesThenTheNewOneStands(string before, string after, string end)
    {
        var board = new TextBoard(before);
        var old = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        var replacer = Replace(old, new());
        // The target is marked as operating while the new piece is on its way, but the board still
        // shows the old one.
        Assert.True(old.IsOperating);
        board.ShouldBe(before);

        Finish(replacer);
        board.ShouldBe(after);
        // A single entry means that the hook ran once, with the piece on the board and the action
        // still unfinished.
        Assert.Equal(["placed, not finished yet"], replacer.Heard);
        // Only garbage raises ObstaclePopTimes, so the counter tells the two ways of leaving
        // apart.
        Assert.Equal(end, TextBoard.Model.StatsRound.ObstaclePopTimes > 0 ? "popped" : "fell");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void ATargetThatHasLeftIsNotReplaced(float delay)
    {
        var board = new TextBoard("T C");
        var old = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        var replacer = Replace(old, new() { Delay = delay });
        // The target goes after the action was queued and before it can land, so the other hook is
        // called and the new piece loses its view.
        TextBoard.Model.DestroyPiece(old);
        Finish(replacer);
        board.ShouldBe(". C");
        Assert.Equal(["no place"], replacer.Heard);
        Assert.True(replacer.Piece!.PieceView.IsDestroyed);
    }

    [Fact]
    public void AFlightThatIsLostEndsTheAction()
    {
        var board = new TextBoard("T C");
        var old = TextBoard.Model.LayerMain.GetPiece(0, 0)!;
        var replacer = Replace(old, new());
        replacer.Piece!.PieceView.Object.Destroy();
        // No game time passes here: destroying the flying object finishes the action at once and
        // releases the target.
        Assert.True(replacer.IsFinished);
        Assert.False(old.IsOperating);
        board.ShouldBe("T C");
    }

    [Fact]
    public void AnErrorEndsTheActionAndNotTheGame()
    {
        var board = new TextBoard("T C");
        var replacer = Replace(TextBoard.Model.LayerMain.GetPiece(0, 0)!, new());
        replacer.Fails = true;
        Finish(replacer);
        Assert.Contains("The hook fails", Assert.Single(TextBoard.Game.Errors));
        TextBoard.Game.Errors.Clear();
        // Settling once more shows that the game still runs after the error.
        board.Settle();
    }

    [Fact]
    public void WhatSetOutBeforeARestartDoesNotLand()
    {
        _ = new TextBoard("T C");
        var replacer = Replace(TextBoard.Model.LayerMain.GetPiece(0, 0)!, new());
        TextBoard.Model.Restart();
        Assert.True(TextBoard.Game.RunUntil(() => TextBoard.Model.CanUserMove()));
        Finish(replacer);
        // The action still finishes, but neither hook is called.
        Assert.Empty(replacer.Heard);
    }

    static Replacer Replace(QuorlPiece target, PieceActionRequest request)
    {
        var replacer = new Replacer(TextBoard.Model, request, target);
        TextBoard.Model.AddPlacer(replacer, true);
        return replacer;
    }

    /// <summary>
    /// The limit of 5 makes an action that never ends fail the test instead of hanging it.
    /// </summary>
    static void Finish(PieceAction action) => Assert.True(TextBoard.Game.RunUntil(() => action.IsFinished, 5));

    sealed class Replacer(QuorlBoard board, PieceActionRequest request, QuorlPiece target) : PieceAction(board, request)
    {
        public List<string> Heard { get; } = [];
        public QuorlPiece? Piece { get; private set; }
        public bool Fails { get; set; }

        protected override void OnStart() => Piece = ReplacePiece(target, "Piece_Stone1", 1, null, null);
        protected override void OnPiecePlaceNoResult() => Heard.Add("no place");

        protected override void OnPiecePlaced(QuorlPiece piece)
        {
            // Throws before anything is recorded. Fails can be set after Replace, because this
            // hook runs only at the landing.
            if (Fails) throw new InvalidOperationException("The hook fails");
            Heard.Add(piece == Piece && piece.IsInBoard && !IsFinished ? "placed, not finished yet" : "something else");
        }
    }
}
