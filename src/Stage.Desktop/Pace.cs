namespace Stage.Desktop;

static class Pace
{
    /// <summary>
    /// The time of a frame, as a display of 60 frames a second means it: taken by the clock, one frame would now and then show two
    /// steps and the next one none.
    /// </summary>
    public static double Smooth(double seconds)
    {
        var steps = Math.Round(seconds / Theatre.StepTime);
        return steps >= 1 && Math.Abs(seconds - steps * Theatre.StepTime) < .15 * Theatre.StepTime ? steps * Theatre.StepTime : seconds;
    }
}
