namespace Stage.Desktop;

/// <summary>
/// When to take a screenshot, in seconds of game time, and the user input that is simulated before it. The game runs as
/// fast as the machine can. A film consists of several screenshots side by side.
/// </summary>
public sealed class ScreenshotOptions
{
    readonly List<(long Step, Action<Theatre> Do)> _actions = [];

    /// <summary>The PNG file to write.</summary>
    public string File { get; set; } = "";
    public float After { get; set; } = 1;

    /// <summary>How many pictures a film has, and the seconds between them.</summary>
    public int Count { get; set; } = 1;
    public float Every { get; set; }

    /// <summary>Adds an action, such as user input, after a number of seconds.</summary>
    public void At(float seconds, Action<Theatre> action) => _actions.Add((ToSteps(seconds), action));

    /// <summary>
    /// Advances to the time of a picture and runs the actions before it. The first picture is 0. The last one waits for
    /// all remaining actions.
    /// </summary>
    internal void Run(Theatre theatre, int picture)
    {
        var end = ToSteps(After + picture * Every);
        foreach (var action in _actions.Where(a => a.Step <= end || picture == Count - 1).OrderBy(a => a.Step).ToArray())
        {
            Wait(action.Step);
            action.Do(theatre);
            _actions.Remove(action);
        }
        Wait(end);

        void Wait(long step) => theatre.Step((int)Math.Max(0, step - theatre.StepCount));
    }

    static long ToSteps(float seconds) => (long)MathF.Round(seconds / Theatre.StepTime);
}
