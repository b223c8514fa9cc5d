namespace Tavrik.Game;

// These methods work on a snapshot of the pieces. All of them share one list, so they throw when they are nested.
// Otherwise, a piece that searches its own layer during an event would change the snapshot that is being enumerated.
partial class BoardLayer
{
    readonly List<QuorlPiece> _caches = [];
    bool _isCollecting;

    public QuorlPiece[] FindPiecesToArray(Predicate<QuorlPiece>? condition = null) =>
        WithPieces(condition, static pieces => pieces.ToArray());

    /// <summary>Calls an action with every piece, even if the action moves or removes some of them.</summary>
    public void DoPiecesAction(Action<QuorlPiece> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        WithPieces(null, pieces =>
        {
            foreach (var piece in pieces) action(piece);
            return true;
        });
    }

    T WithPieces<T>(Predicate<QuorlPiece>? condition, Func<List<QuorlPiece>, T> use)
    {
        if (_isCollecting) throw new InvalidOperationException($"The pieces of {Id} are already being iterated.");
        _isCollecting = true;
        try
        {
            for (var u = 0; u < SizeU; u++)
                for (var v = 0; v < SizeV; v++)
                    if (GetPiece(u, v) is { } piece && (condition == null || condition(piece))) _caches.Add(piece);
            return use(_caches);
        }
        finally
        {
            _caches.Clear();
            _isCollecting = false;
        }
    }
}
