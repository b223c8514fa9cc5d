/*
 * Throws a ball and records in _told which callback ran, "landed" or "lost". xUnit creates a new
 * instance for each case, so each begins with an empty list and a fresh board from the
 * constructor.
 */
using Stage;
using Tavrik.FxUpdates;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

/// <summary>Tests that each flight ends exactly once: either it lands, or its owner is told that it never will.</summary>
public class FlightTests
{
    readonly List<string> _told = [];

    public FlightTests() => _ = new TextBoard("T C P");

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.5f, 30)]
    public void ItLandsOnItsGoal(float duration, int steps)
    {
        var (ball, _) = Throw(duration);
        // Half a second is 30 steps. After 29, nobody may have been told; two more leave one step
        // of tolerance.
        TextBoard.Game.Theatre.Step(steps - 1);
        Assert.Empty(_told);
        TextBoard.Game.Theatre.Step(2);
        Assert.Equal(["landed"], _told);
        Assert.Equal(TextBoard.Model.LayerMain.GetPiecePosition(2, 0) + PieceComponent.ShapeOffset, ball.Position);
        Assert.Equal(new(0.8f), ball.Scale);

        // The end of a ball that has landed must not count as a loss, too.
        ball.Destroy();
        Assert.Single(_told);
    }

    [Fact]
    public void WhatGoesBeforeIsLost()
    {
        // The first flight is lost with its ball, the second because its updater is removed while
        // the ball remains.
        Throw(0.5f).Ball.Destroy();
        var (ball, flight) = Throw(0.5f);
        ball.Get<FxUpdateComponent>()!.RemoveUpdater(flight);
        TextBoard.Game.Theatre.Run(1);
        Assert.Equal(["lost", "lost"], _told);
    }

    [Fact]
    public void NobodyIsToldWhenTheSceneIsLeft()
    {
        Throw(0.5f);
        // A new board replaces the scene while the ball is still flying, and neither callback may
        // run.
        _ = new TextBoard("T C P");
        TextBoard.Game.Theatre.Run(1);
        Assert.Empty(_told);
    }

    [Fact]
    public void ItGoesOnToWhereItsGoalWasLast()
    {
        var piece = TextBoard.Model.LayerMain.GetPiece(1, 0)!;
        var ball = new SceneObject("Ball", TextBoard.Game.View.Object);
        EffectHelper.CurveMoveToPiece(TextBoard.Model, ball, piece, 1, 0.5f, 3, () => _told.Add("landed"));
        TextBoard.Game.Theatre.Step(5);
        // The place is noted before the piece's view is destroyed, because the ball has to land
        // there without it.
        var place = piece.PieceView.Object.Position;
        piece.PieceView.Object.Destroy();
        TextBoard.Game.Theatre.Run(0.5);
        Assert.Equal(["landed"], _told);
        Assert.Equal(place + PieceComponent.ShapeOffset, ball.Position);
    }

    (SceneObject Ball, IFxUpdater Flight) Throw(float duration)
    {
        var ball = new SceneObject("Ball", TextBoard.Game.View.Object);
        return (ball, EffectHelper.CurveMoveToUV(TextBoard.Model, ball, 2, 0, 0.8f, duration, 3,
            () => _told.Add("landed"), () => _told.Add("lost")));
    }
}
