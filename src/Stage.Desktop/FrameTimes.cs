namespace Stage.Desktop;

static class FrameTimes
{
    /// <summary>
    /// Rounds frame times to those of a 60 Hz display. With the exact times, a frame would sometimes run two steps and
    /// the next one none.
    /// </summary>
    public static double Smooth(double seconds)
    {
        var steps = Math.Round(seconds / Theatre.StepTime);
        return steps >= 1 && Math.Abs(seconds - steps * Theatre.StepTime) < .15 * Theatre.StepTime ? steps * Theatre.StepTime : seconds;
    }
}
