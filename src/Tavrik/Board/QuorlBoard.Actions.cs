namespace Tavrik.Game;

// What takes time: while a popper is at work the board waits; placers work while the board rests.
partial class QuorlBoard
{
    readonly List<PieceAction> _piecePoppers = [], _piecePlacers = [];

    public bool HasPoppers => _piecePoppers.Count > 0;
    public bool HasPlacers => _piecePlacers.Count > 0;

    /// <summary>Something still acts on the board, or flies to a pet.</summary>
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

    /// <summary>Runs the last added first; what is added meanwhile waits for the next step. Tells whether one has finished.</summary>
    static bool RunActions(List<PieceAction> actions)
    {
        var finished = false;
        for (var i = actions.Count - 1; i >= 0; i--)
        {
            // An action may end the game, which empties the list.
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
