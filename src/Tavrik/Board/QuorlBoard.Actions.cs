namespace Tavrik.Game;

// Actions that take time. The board waits while poppers run; placers run while the board is idle.
partial class QuorlBoard
{
    readonly List<PieceAction> _piecePoppers = [], _piecePlacers = [];

    public bool HasPoppers => _piecePoppers.Count > 0;
    public bool HasPlacers => _piecePlacers.Count > 0;

    /// <summary>Whether an action is running or something is flying to a pet.</summary>
    public bool IsAnythingUnderWay =>
        HasPoppers || HasPlacers || !MyPetList.PetListView.IsUpdaterIdle || !DefenderPetList.PetListView.IsUpdaterIdle;

    public void AddPlacer(PieceAction placer, bool autoStart) => Add(_piecePlacers, placer, autoStart);
    public void AddPopper(PieceAction popper, bool autoStart) => Add(_piecePoppers, popper, autoStart);

    static void Add(List<PieceAction> actions, PieceAction action, bool autoStart)
    {
        ArgumentNullException.ThrowIfNull(action);
        if (actions.Contains(action)) return;
        actions.Add(action);
        if (autoStart) action.Start();
    }

    /// <summary>
    /// Updates all actions, the newest first. Actions that are added meanwhile have to wait for the next call. Returns
    /// whether one has finished.
    /// </summary>
    static bool RunActions(List<PieceAction> actions)
    {
        var finished = false;
        for (var i = actions.Count - 1; i >= 0; i--)
        {
            // An action may restart the game, which empties the list.
            if (i >= actions.Count) continue;
            var action = actions[i];
            if (!action.IsStarted) action.Start();
            action.Update();
            if (action.IsFinished) finished |= actions.Remove(action);
        }
        return finished;
    }

    void StartPlacers()
    {
        for (var i = 0; i < _piecePlacers.Count; i++) _piecePlacers[i].Start();
    }

    public void IncreaseEnergy(PlayerSides side, int value) => GetPetList(side).FillEnergyAll(value);
}
