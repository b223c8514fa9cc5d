namespace Tavrik.Game;

/// <summary>
/// Turns the board into the editor for the player's own defence. The player selects a tower or an obstacle and drags it
/// to another cell, where it swaps places with the piece that is already there.
/// </summary>
public sealed class DefenseSetupComponent : VuzBehaviour
{
    const float ShortDuration = 0.1f;

    readonly List<QuorlPiece> _defensePieces = [];
    List<PlayerDefenseTowerItem> _saved = [];
    QuorlPiece? _focusingPiece;
    bool _isMine;

    /// <summary>Raised when the player has moved a piece, and when the defence was loaded or saved.</summary>
    public event Action? Changed;

    public required BoardComponent Board { get; init; }

    /// <summary>Whether any piece has moved since the defence was opened or last saved.</summary>
    public bool IsDirty => !_saved.Select(PlaceOf).SequenceEqual(GetTowers().Select(PlaceOf));

    /// <summary>The total number of storeys of all towers.</summary>
    public int TowerCount { get; private set; }

    QuorlBoard Model => Board.BoardMain;

    /// <summary>Puts the saved defence onto the board and adds the storeys that it has gained since then.</summary>
    public void InitializeDefenseSetup()
    {
        FocusPiece(null);
        FillLevel();
        Model.SetupDefenseTower();
        TowerCount = Model.UpgradeTower();
        Board.Indicator.UpdateTowerText(TowerCount);
        Board.HideLevelGoal();
        _defensePieces.Clear();
        _defensePieces.AddRange(FindPieces());
        FocusPiece(_defensePieces.FirstOrDefault());
        MarkAsSaved(GetTowers());
    }

    /// <summary>Returns the pieces that the player can move, row by row from the top.</summary>
    public IEnumerable<QuorlPiece> GetEditablePieces() =>
        _defensePieces.OrderBy(static piece => (piece.V, piece.U)).ThenBy(static piece => piece.Layer);

    /// <summary>Returns the defence in the form in which the server stores it.</summary>
    public List<PlayerDefenseTowerItem> GetTowers() => [.. GetEditablePieces().Select(static piece => new PlayerDefenseTowerItem
    {
        TowerKey = piece.TypeId, U = (byte)piece.U, V = (byte)piece.V,
    })];

    /// <summary>
    /// Remembers which defence the server has stored. The board may already differ, because the player can move pieces
    /// while the defence is being sent.
    /// </summary>
    public void MarkAsSaved(List<PlayerDefenseTowerItem> towers)
    {
        _saved = towers;
        Changed?.Invoke();
    }

    public void FocusPiece(QuorlPiece? piece)
    {
        _focusingPiece?.PieceView.Alive()?.HideFocus();
        _focusingPiece = piece;
        piece?.PieceView.ShowMoveFocus();
    }

    protected override void OnUpdate()
    {
        var pointer = Theatre.Pointer;
        // Controls in front of the board handle their own presses, and nothing can be moved while a dialog is open.
        if (pointer.WasPressed) _isMine = pointer.Over == null;
        if (!_isMine || !pointer.IsHeld || Board.WindowManager.IsWindowPopped(WindowLayers.Dialog)
            || Board.WindowManager.IsWindowPopped(WindowLayers.TopDialog)) return;
        var place = Board.GetMousePosition();
        if (!Model.LayerMain.IsInBoardXY(place.X, place.Y)) return;
        var cell = Board.GetUV(place);
        if (pointer.WasPressed && FindEditable(cell) is { } pressed) FocusPiece(pressed);
        MoveFocused(cell);
    }

    protected override void OnDestroy()
    {
        FocusPiece(null);
        base.OnDestroy();
    }

    void FillLevel()
    {
        foreach (var layer in Enum.GetValues<LayerId>()) Model.GetLayer(layer)?.Clear();
        Model.FillLayers(Model.PlayingLevel!);
    }

    /// <summary>Returns the pieces that the player can move, row by row from the top. In each cell, the upper piece comes first.</summary>
    IEnumerable<QuorlPiece> FindPieces()
    {
        for (var v = 0; v < Board.BoardSizeV; v++)
            for (var u = 0; u < Board.BoardSizeU; u++)
            {
                if (!Model.GetCanDefenseEdit(u, v)) continue;
                if (Model.LayerMain.GetPiece(u, v) is { CanUserEdit: true } piece) yield return piece;
                if (Model.LayerDown.GetPiece(u, v) is { CanUserEdit: true } floor) yield return floor;
            }
    }

    // Only the kind and the cell count, so swapping two equal pieces isn't a change.
    static (string Key, byte U, byte V) PlaceOf(PlayerDefenseTowerItem tower) => (tower.TowerKey, tower.U, tower.V);

    QuorlPiece? FindEditable(Int2 cell) =>
        new[] { Model.LayerMain, Model.LayerDown }.Select(layer => layer.GetPiece(cell.U, cell.V)).FirstOrDefault(IsEditable);

    bool IsEditable(QuorlPiece? piece) => piece != null && _defensePieces.Contains(piece);

    void MoveFocused(Int2 cell)
    {
        if (_focusingPiece is not { } piece || Model.GetLayer(piece.Layer) is not { } layer) return;
        if (!Model.GetCanDefenseEdit(cell.U, cell.V)) return;
        var (from, other) = (new Int2(piece.U, piece.V), layer.GetPiece(cell.U, cell.V));
        if (other == piece || !HasRoom(piece, cell) || other != null && (!IsEditable(other) || !HasRoom(other, from))) return;
        if (other == null) layer.SetPiece(cell.U, cell.V, piece, tween: true, Ease.OutQuad, ShortDuration);
        else
        {
            other.Pickup(Model);
            layer.SetPiece(cell.U, cell.V, piece, tween: true, Ease.OutBack);
            layer.SetPiece(from.U, from.V, other, tween: true, Ease.OutQuad, ShortDuration);
        }
        Changed?.Invoke();
    }

    /// <summary>Whether a piece fits into a cell. A hole and another piece can't be in the same cell.</summary>
    bool HasRoom(QuorlPiece piece, Int2 cell) => piece.Layer == LayerId.Down
        ? !piece.BlockPiece || Model.LayerMain.GetPiece(cell.U, cell.V) == null
        : !Model.LayerDown.GetBlockPiece(cell.U, cell.V);
}
