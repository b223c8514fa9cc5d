namespace Tavrik.Game.PieceActions;

/// <summary>
/// What an action or a skill has under way over the board. Landing is when things happen: each flight lands once, or is lost and its
/// owner goes on without it. No error can hold the owner up, and nothing reaches into the next game.
/// </summary>
public sealed class BoardFlights(QuorlBoard board)
{
    readonly int _game = board.GameNumber;
    int _count;

    /// <summary>Starts a flight, which is given what to do when it lands and when it is lost.</summary>
    public delegate void Flight(Action landed, Action lost);

    public bool IsAnyInTheAir => _count > 0;

    /// <summary>The last one has landed.</summary>
    public event Action? AllLanded;

    /// <summary>Sends something off.</summary>
    /// <param name="busy">Nothing else may choose this piece until then.</param>
    public void Launch(SceneObject flyer, Flight fly, Action land, QuorlPiece? busy = null)
    {
        fly(() => End(flyer, busy, land), () => End(flyer, busy, null));
        _count++;
        if (busy != null) busy.IsOperating = true;
    }

    /// <summary>Does something after a delay, which counts like a flight; it is lost with the object that waits.</summary>
    public void After(SceneObject waiting, float delay, Action action)
    {
        if (delay <= 0) action();
        else Launch(waiting, (landed, lost) => waiting.After(delay, landed).OnLost(lost), action);
    }

    void End(SceneObject flyer, QuorlPiece? busy, Action? work)
    {
        if (busy != null) busy.IsOperating = false;
        // What set out before the game was started over has nothing to do in the new one.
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
