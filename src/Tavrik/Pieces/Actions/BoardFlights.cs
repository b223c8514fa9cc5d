namespace Tavrik.Game.PieceActions;

/// <summary>
/// The flights that an action or a skill has started over the board. Their effects only apply when they land. If a flight
/// is lost or its effect throws, the action or skill continues without it. Flights from an earlier game have no effect.
/// </summary>
public sealed class BoardFlights(QuorlBoard board)
{
    readonly int _game = board.GameNumber;
    int _count;

    /// <summary>Starts a flight. It calls the first action when the flight lands, or the second one when it is lost.</summary>
    public delegate void Flight(Action landed, Action lost);

    public bool IsAnyInTheAir => _count > 0;

    /// <summary>Raised when the last flight has landed or was lost.</summary>
    public event Action? AllLanded;

    /// <summary>Starts a flight.</summary>
    /// <param name="busy">A piece that no other action can choose until the flight has ended.</param>
    public void Launch(SceneObject flyer, Flight fly, Action land, QuorlPiece? busy = null)
    {
        fly(() => End(flyer, busy, land), () => End(flyer, busy, null));
        _count++;
        busy?.IsOperating = true;
    }

    /// <summary>Calls an action after a delay, which counts as a flight. It is lost if the waiting object is destroyed.</summary>
    public void After(SceneObject waiting, float delay, Action action)
    {
        if (delay <= 0) action();
        else Launch(waiting, (landed, lost) => waiting.After(delay, landed).OnStopped(lost), action);
    }

    void End(SceneObject flyer, QuorlPiece? busy, Action? work)
    {
        busy?.IsOperating = false;
        // If the game was restarted meanwhile, the flight must not change the new game.
        if (work != null && board.GameNumber == _game) Run(work);
        else if (flyer != board.BoardView.Object) flyer.Alive()?.Destroy();
        if (--_count == 0) AllLanded?.Invoke();
    }

    static void Run(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            e.LogError();
        }
    }
}
