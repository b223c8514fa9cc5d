namespace Stage.Desktop;

/// <summary>
/// A picture to take of the window: after so many seconds of the stage's time, which pass as fast as the machine can, and after
/// what a user does in between.
/// </summary>
public sealed class PhotoOrder
{
    readonly List<(long Step, Action<Theatre> Do)> actions = [];

    /// <summary>Where to put it, as PNG.</summary>
    public string File { get; set; } = "";
    public float After { get; set; } = 1;

    /// <summary>Lets a user do something after so many seconds.</summary>
    public void At(float seconds, Action<Theatre> action) => actions.Add((ToSteps(seconds), action));

    internal void Run(Theatre theatre)
    {
        foreach (var (step, action) in actions.OrderBy(a => a.Step))
        {
            theatre.Step((int)Math.Max(0, step - theatre.StepCount));
            action(theatre);
        }
        theatre.Step((int)Math.Max(0, ToSteps(After) - theatre.StepCount));
    }

    static long ToSteps(float seconds) => (long)MathF.Round(seconds / Theatre.StepTime);
}
