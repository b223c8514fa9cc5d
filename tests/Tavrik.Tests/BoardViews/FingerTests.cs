/*
 * Shows fingers in three ways: through the value in Rexes, by a direct call and by highlighting
 * cells. The component that holds them belongs to the shared theatre, so each test removes its
 * fingers at the end, and its goal if it made one.
 */
using System.Numerics;
using Stage;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

/// <summary>Tests the fingers that lessons show.</summary>
public class FingerTests
{
    static Theatre Theatre => TextBoard.Game.Theatre;
    static FingerTipsComponent Fingers => Theatre.Find<FingerTipsComponent>()!;

    [Fact]
    public void EachValueAddsAFingerAndNoneRemovesAll()
    {
        _ = new TextBoard("T C P S");
        var goal = new SceneObject("Goal") { Position = new(1, 2, 0) };
        var (first, second) = (new ClientModel.FingerTipsVo { Obj = goal, OffsetX = 0.5f }, new ClientModel.FingerTipsVo { Obj = goal });
        Rexes.FingerTips.Value = first;
        Rexes.FingerTips.Value = second;
        // Each value gets the index of its finger written back, which HideFinger takes later.
        Assert.Equal((2, 0, 1), (Fingers.Count, first.ReturnIndex, second.ReturnIndex));

        // The finger follows its goal in the next step and keeps its offset: 3 + 0.5 = 3.5.
        goal.Position = new(3, 3, 0);
        Theatre.Step();
        Assert.Contains(Theatre.FindAll<PositionConstrainBehaviour>(), static finger => Near(finger.Object.WorldPosition, 3.5f, 3));

        Fingers.HideFinger(0);
        Rexes.FingerTips.Value = null;
        Assert.Equal((0, false), (Fingers.Count, Fingers.IsOpen));
        goal.Destroy();
    }

    /// <summary>The finger comes from the lower right, unless there is too little room.</summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(4.9f, 0, -1)]
    [InlineData(0, -8.6f, -1)]
    [InlineData(4.9f, -8.6f, -1)]
    public void AFingerAtTheEdgeOfThePageIsNotCutOff(float x, float y, float offset)
    {
        _ = new TextBoard("T C P S");
        var goal = new SceneObject("Goal") { Position = new(x, y, 0) };
        var finger = Fingers.ShowFingerTips(goal, 1, 0)!;
        Assert.True(Near(finger.WorldPosition, x + offset, y));
        var hand = finger.GetBounds();
        // The intersection equals the hand only if the hand lies completely inside the view.
        Assert.Equal(hand, hand.Intersect(Camera.View));
        Fingers.Close();
        goal.Destroy();
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void ALessonPointsAtItsCells(bool multiple, int fingers)
    {
        _ = new TextBoard("T C P S");
        // Two cells are highlighted in both cases, but only "multiple" gives each its own finger.
        TextBoard.Model.HighlightPieces([new(1, 0), new(3, 0)], LayerId.Main, multiple);
        Assert.Equal(fingers, Fingers.Count);
        Theatre.Step(200);
        TextBoard.Model.CancelHighlightPieces(LayerId.None);
        Assert.Equal(0, Fingers.Count);
    }

    /// <summary>
    /// Compares x and y with a small tolerance and ignores the depth.
    /// </summary>
    static bool Near(Vector3 place, float x, float y) => MathF.Abs(place.X - x) < 0.01f && MathF.Abs(place.Y - y) < 0.01f;
}
