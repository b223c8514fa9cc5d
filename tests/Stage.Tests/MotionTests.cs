/*
 * Checks motions, timers and eases by running a theatre for an exact number of steps, 60 to the
 * second. A test starts motions on an object, steps, and compares its placement or the order in
 * which callbacks wrote to _log. Shakes and pulses are read from the World matrix, because they
 * are laid over the placement and must not alter it.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class MotionTests
{
    readonly Theatre _theatre = TestTheatre.Start();
    readonly List<string> _log = [];

    /// <summary>
    /// Each case starts a motion on an object at x = 2. The last two columns are a number of steps and the object's x after them.
    /// </summary>
    public static TheoryData<string, Func<SceneObject, Motion>, int, float> Courses => new()
    {
        { "halfway", o => o.MoveTo(4, 0, 1, Ease.Linear), 30, 3 },
        { "ended", o => o.MoveTo(4, 0, 1, Ease.OutBack), 60, 4 },
        { "length zero", o => o.MoveTo(4, 0, 0), 1, 4 },
        { "relative", o => o.MoveBy(1, 0, 0.5f), 30, 3 },
        { "delayed", o => o.MoveBy(1, 0, 0.5f, Ease.Linear).Delay(0.5f), 45, 2.5f },
        { "at the end of a delay", o => o.MoveBy(1, 0, 0.5f, Ease.Linear).Delay(0.1f), 6, 2 },
        { "twice from the start", o => o.MoveX(4, 1, Ease.Linear).Loop(2), 90, 3 },
        { "back and forth", o => o.MoveX(4, 1, Ease.Linear).Loop(2, Repeat.BackAndForth), 105, 2.5f },
        { "back and forth, ended", o => o.MoveX(4, 1, Ease.Linear).Loop(2, Repeat.BackAndForth), 130, 2 },
        { "adding up", o => o.MoveBy(1, 0, 1, Ease.Linear).Loop(3, Repeat.AddUp), 200, 5 },
        { "endless", o => o.MoveX(3, 1, Ease.Linear).Loop(repeat: Repeat.BackAndForth), 6030, 2.5f },
        { "in the world", o => o.WorldMoveTo(new(9, 0, 0), 1), 60, 4.5f },
    };

    /// <summary>
    /// Some cases traced: 105 steps are 1.75 seconds, so "back and forth" is three quarters of the
    /// way home, at 4 - 1.5 = 2.5. The "endless" case has 100 full legs behind it after 6030 steps
    /// and is halfway out again. "Adding up" stops after three rounds, at 2 + 3 = 5.
    /// </summary>
    [Theory]
    [MemberData(nameof(Courses))]
    public void MovesTakeTheirCourse(string _, Func<SceneObject, Motion> start, int steps, float x)
    {
        // The doubled scale only matters to the case in the world, where 9 becomes 4.5 inside this
        // parent.
        var wide = new SceneObject("wide") { Scale = new(2) };
        var target = new SceneObject("target", wide) { X = 2 };
        start(target);
        _theatre.Step(steps);
        Assert.Equal(x, target.X, 0.001);
    }

    [Fact]
    public void SingleAxesMoveSideBySide()
    {
        var target = new SceneObject();
        target.MoveX(4, 1, Ease.Linear);
        target.MoveY(2, 0.5f, Ease.Linear);
        _theatre.Step(30);
        // Y has arrived and X is halfway. Starting the second motion must not replace the first.
        Assert.Equal(new(2, 2, 0), target.Position);
    }

    [Fact]
    public void TurnsTakeTheShorterWay()
    {
        var target = new SceneObject { Rotation = 350 };
        target.RotateTo(10, 1, Ease.Linear);
        _theatre.Step(30);
        // From 350 the shorter way to 10 is 20 degrees forward. The angle runs on past 360 instead
        // of jumping, and a turn the long way would be at 180 here.
        Assert.Equal(360, target.Rotation, 0.001);
    }

    [Fact]
    public void StoppingMeansPlacementUnlessAColourIsNamed()
    {
        var image = Fill(Color.White, 10, 10);
        image.MoveTo(1, 1, 1).Then(() => _log.Add("moved"));
        image.ScaleTo(2, 1).Then(() => _log.Add("grown"));
        image.ColorTo(Color.Black, 1).Then(() => _log.Add("dark"));
        image.MaterialTo(Color.Black, 1).Then(() => _log.Add("material"));
        image.After(1, () => _log.Add("called"));
        // Without arguments this ends the move and the growth, whose callbacks then never run.
        // Colour, material and the timer go on.
        image.StopMotions();
        // Completing sets the final value and runs the callback at once, before any step.
        image.StopMotions(MotionKinds.Material, complete: true);
        Assert.Equal(["material"], _log);
        Assert.Equal(Color.Black, image.Material);
        _theatre.Run(2);
        Assert.Equal(["material", "dark", "called"], _log);
        Assert.Equal(default, image.Object.Position);
    }

    [Fact]
    public void CompletionsComeOnceInTheOrderTheyWereDue()
    {
        var target = new SceneObject();
        // Step 30 is at 0.5 seconds and step 31 at about 0.517, so all three fall due in the same
        // step. They must be sorted by their due time, not by the order in which they were
        // started.
        target.After(0.508f, () => _log.Add("late"));
        target.MoveX(1, 0.504f).Then(() => _log.Add("moved"));
        target.After(0.502f, () => _log.Add("early"));
        target.Active = false; // motions must complete even if their target is hidden, or the game would stop
        _theatre.Run(1);
        Assert.Equal(["early", "moved", "late"], _log);
    }

    [Fact]
    public void ADestroyedTargetNeverCompletesButTellsSo()
    {
        var target = new SceneObject();
        target.FlyTo(new SceneObject { X = 5 }, 0.1f).Then(() => _log.Add("landed")).OnStopped(() => _log.Add("lost"));
        // The timer destroys the target long before the flight's 0.1 seconds are over, so
        // OnStopped runs in place of Then.
        target.After(0, target.Destroy);
        _theatre.Run(1);
        // Even a motion without length doesn't complete on a destroyed target. The listener is
        // attached after the motion was refused and is still told.
        target.MoveX(1, 0).Then(() => _log.Add("landed")).OnStopped(() => _log.Add("too late"));
        _theatre.Run(1);
        Assert.Equal(["lost", "too late"], _log);
    }

    [Fact]
    public void ACompletionMayStopOthersOfTheSameStep()
    {
        var target = new SceneObject();
        var second = target.After(0.1f, () => _log.Add("second"));
        // Stops the second timer halfway to its end. The third is due at the same time as the
        // second and must not be affected.
        target.After(0.05f, () => second.Stop());
        target.After(0.1f, () => _log.Add("third")).OnBegin(() => _log.Add("begun"));
        _theatre.Run(1);
        Assert.Equal(["begun", "third"], _log);
    }

    [Fact]
    public void WhatFailsOnceIsRepeatedAllTheSame()
    {
        _theatre.OnError = (e, _) => _log.Add(e.Message);
        var calls = 0;
        // The counter goes up before the throw, so the messages number the calls. In 1.2 seconds
        // they come at 0.5 and 1.
        new SceneObject().Every(0.5f, () => throw new IOException($"{++calls}"));
        _theatre.Run(1.2);
        Assert.Equal(["1", "2"], _log);
    }

    [Fact]
    public void AFlightFollowsItsGoalAndOutlivesIt()
    {
        var ball = new SceneObject { Position = new(0, 0, -1) };
        var goal = new SceneObject { X = 5 };
        ball.FlyTo(goal, 1);
        _theatre.Step(30);
        goal.Position = new(3, 4, -2);
        // One step lets the flight see the goal's new position. After the goal is gone it keeps
        // heading for that last place, depth included.
        _theatre.Step();
        goal.Destroy();
        _theatre.Step(29);
        Assert.Equal(new(3, 4, -2), ball.Position);
    }

    [Fact]
    public void ShakesAndPulsesLeaveNoTrace()
    {
        var target = new SceneObject { Position = new(1, 2, 3) };
        var endless = target.Shake(0.5f, 1, fades: false).Loop();
        target.ShakeTurn(10, 0.5f);
        target.Pulse(0.5f, 0.5f);
        _theatre.Step(12);
        var seen = target.World;
        // The shake's strength is 0.5. The lower bound proves that the object is displaced at all.
        Assert.InRange((seen.Translation - new Vector2(1, 2)).Length(), 0.01f, 0.51f);
        Assert.NotEqual(0, seen.M12, 0.01);
        // A turn leaves the determinant at 1, so this value is the square of the scale and shows
        // the pulse alone.
        Assert.True(seen.GetDeterminant() > 1.2f);
        target.Pulse(0.5f, 0.5f); // a second pulse before the first has ended
        _theatre.Run(2);
        endless.Stop();
        seen = target.World;
        // No step runs after Stop, so stopping itself has to take the offset away.
        Assert.True((seen.Translation - new Vector2(1, 2)).Length() < 0.001f);
        Assert.Equal(0, seen.M12, 0.001);
        Assert.Equal(1, seen.M11, 0.001);
    }

    [Fact]
    public void WhatIsShakenWhileOthersMoveItEndsWhereTheyWantIt()
    {
        var target = new SceneObject();
        target.Shake(0.5f, 0.8f);
        target.ShakeTurn(20, 0.8f);
        target.Pulse(0.5f, 0.8f);
        target.MoveX(4, 0.5f);
        target.RotateTo(90, 0.5f);
        target.ScaleTo(2, 0.5f);
        // After 40 steps the motions of 0.5 seconds have ended, but the shakes and the pulse last
        // until step 48. Y is therefore set while an offset is still applied, and must come out as
        // exactly 3.
        _theatre.Step(40);
        target.Y = 3; // code can also move it directly
        _theatre.Run(1);
        Assert.Equal((new(4, 3, 0), 90, new(2)), (target.Position, target.Rotation, target.Scale));
    }

    [Fact]
    public void EveryEaseStartsAtZeroAndEndsAtOne()
    {
        // Goes through the enum's values, so an ease added later is tested too.
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.At(0), 0.001);
            Assert.Equal(1, ease.At(1), 0.001);
        }
        // OutBack shoots past its goal before it settles. OutQuad at one half is 1 - 0.5 * 0.5 =
        // 0.75.
        Assert.True(Ease.OutBack.At(0.7f) > 1.05f);
        Assert.Equal(0.75f, Ease.OutQuad.At(0.5f));
    }
}
