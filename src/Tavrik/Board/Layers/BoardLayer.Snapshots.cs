namespace Tavrik.Game;

// Work on the pieces as they stood when it began. The one list for it takes no second user: a hook that searches its own layer
// this way would change the pieces under whoever is going through them.
partial class BoardLayer
{
    readonly List<QuorlPiece> _caches = [];
    bool _isCollecting;

    public QuorlPiece[] FindPiecesToArray(Predicate<QuorlPiece>? condition = null) =>
        WithPieces(condition, static pieces => pieces.ToArray());

    /// <summary>Does something with every piece, also with those that it moves or takes off meanwhile.</summary>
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
        if (_isCollecting) throw new InvalidOperationException($"Somebody is going through the pieces of {Id} already.");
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
