namespace Tavrik.Game;

/// <summary>
/// Makes the board the editor of the player's own defence: he picks a tower or an obstacle and drags it to another cell, where it swaps
/// places with what stands in its way. Nothing of the game itself runs meanwhile.
/// </summary>
public sealed class DefenseSetupComponent : VuzBehaviour
{
    const float AsideDuration = 0.1f;

    readonly List<QuorlPiece> _defensePieces = [];
    List<PlayerDefenseTowerItem> _saved = [];
    QuorlPiece? _focusingPiece;
    bool _isMine;

    /// <summary>Something has changed on the board.</summary>
    public event Action? Changed;

    public required BoardComponent Board { get; init; }

    /// <summary>Whether anything stands elsewhere than when the defence was opened, or saved since.</summary>
    public bool IsDirty => !_saved.Select(PlaceOf).SequenceEqual(GetTowers().Select(PlaceOf));

    /// <summary>How many storeys the towers have in all.</summary>
    public int TowerCount { get; private set; }

    QuorlBoard Model => Board.BoardMain;

    /// <summary>Lays out the defence that is set up, with the storeys that it has won since it was saved.</summary>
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
        KeepAsSaved(GetTowers());
    }

    /// <summary>The pieces that the player arranges, row by row from the top.</summary>
    public IEnumerable<QuorlPiece> GetEditablePieces() =>
        _defensePieces.OrderBy(static piece => (piece.V, piece.U)).ThenBy(static piece => piece.Layer);

    /// <summary>The defence as the server stores it.</summary>
    public List<PlayerDefenseTowerItem> GetTowers() => [.. GetEditablePieces().Select(static piece => new PlayerDefenseTowerItem
    {
        TowerKey = piece.TypeId, U = (byte)piece.U, V = (byte)piece.V,
    })];

    /// <summary>The server has taken this defence. The player may have gone on moving meanwhile.</summary>
    public void KeepAsSaved(List<PlayerDefenseTowerItem> towers)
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
        // Controls over the board handle their own presses, and below a dialog nothing moves.
        if (pointer.WasPressed) _isMine = pointer.Over == null;
        if (!_isMine || !pointer.IsHeld || Board.WindowManager.IsWindowPopped(WindowLayers.Dialog)
            || Board.WindowManager.IsWindowPopped(WindowLayers.TopDialog)) return;
        var place = Board.GetMousePosition();
        if (!Model.LayerMain.IsInBoardXY(place.X, place.Y)) return;
        var cell = Board.GetUV(place);
        if (pointer.WasPressed && FindEditable(cell) is { } piece) FocusPiece(piece);
        else MoveFocused(cell);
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

    /// <summary>Row by row from the top, in each cell what stands there before what lies below it.</summary>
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

    // Like pieces that have changed places make no difference.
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
        other?.Pickup(Model);
        layer.SetPiece(cell.U, cell.V, piece, tween: true, other == null ? Ease.OutQuad : Ease.OutBack, AsideDuration);
        if (other != null) layer.SetPiece(from.U, from.V, other, tween: true, Ease.OutQuad, AsideDuration);
        Changed?.Invoke();
    }

    /// <summary>Nothing stands on a hole.</summary>
    bool HasRoom(QuorlPiece piece, Int2 cell) => piece.Layer == LayerId.Down
        ? !piece.BlockPiece || Model.LayerMain.GetPiece(cell.U, cell.V) == null
        : !Model.LayerDown.GetBlockPiece(cell.U, cell.V);
}
