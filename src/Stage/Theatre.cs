using Stage.Hosting;

namespace Stage;

/// <summary>The running thing: one world with its clock. A host or a test pushes it forward and asks what there is to see.</summary>
public sealed class Theatre
{
    /// <summary>Length of a step in seconds.</summary>
    public const float StepTime = 1f / 60;

    // After a long pause the game goes on where it stood instead of racing to catch up.
    const int MostStepsPerFrame = 30;

    double pending;

    public Theatre(Equipment? equipment = null)
    {
        Equipment = equipment ?? new();
    }

    public Equipment Equipment { get; }
    public PictureIndex Pictures => Equipment.Pictures;
    public Camera Camera { get; } = new();

    /// <summary>The host posts here what the user does.</summary>
    public InputQueue Input { get; } = new();

    /// <summary>Steps of game time in a step of real time: 2 and 4 are the fast replays.</summary>
    public float TimeFactor { get; set => field = Math.Clamp(value, 0.2f, 4); } = 1;

    /// <summary>Steps since the start.</summary>
    public long StepCount { get; private set; }

    /// <summary>The host calls this once a frame: runs the steps that are due.</summary>
    public void Advance(double elapsedSeconds)
    {
        pending = Math.Min(pending + elapsedSeconds * TimeFactor * 60, MostStepsPerFrame);
        for (; pending >= 1; pending--)
            Step();
    }

    /// <summary>Runs steps at once, as fast as the machine can.</summary>
    public void Step(int count = 1)
    {
        for (; count > 0; count--)
            StepCount++;
    }

    /// <summary>Fills the list with what there is to see, first things first.</summary>
    public void Draw(QuadList quads)
    {
        quads.Clear();
    }
}
