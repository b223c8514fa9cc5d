namespace Tavrik.Game;

// Visual effects that don't influence the game.
partial class BoardLayer
{
    /// <summary>Moves a piece's view back to this layer.</summary>
    public void SetParent(QuorlPiece piece)
    {
        piece.PieceView.Object.SetParent(_space, keepWorldPlace: true);
        piece.PieceView.Object.Scale = Vector2.One;
    }

    public void ScaleToZero(float duration)
    {
        foreach (var piece in FindPieces()) piece.PieceView.ScaleToZero(duration);
    }

    /// <summary>Shows the pieces one after the other, starting at the upper left.</summary>
    public void DelayEnterEffect(float delay, Predicate<QuorlPiece>? condition = null)
    {
        foreach (var piece in FindPieces(condition)) piece.PieceView.ScaleEnterEffect(0.6f, piece.V * 0.1f + delay + piece.U * 0.05f);
    }

    public void SetPiecePushForce(int u, int v, float offsetX, float offsetY, float duration) =>
        GetPiece(u, v)?.PieceView.FakePushForce(offsetX, offsetY, duration);

    /// <summary>Pushes the four neighbours away for a moment.</summary>
    public void SetPiecePushForceSibling4(int u, int v, float offset, float duration)
    {
        SetPiecePushForce(u - 1, v, -offset, 0, duration);
        SetPiecePushForce(u + 1, v, offset, 0, duration);
        SetPiecePushForce(u, v - 1, 0, offset, duration);
        SetPiecePushForce(u, v + 1, 0, -offset, duration);
    }

    /// <summary>Lets a piece's view slide into its place from the given distance.</summary>
    public void FakePieceMove(QuorlPiece piece, float x, float y)
    {
        var view = piece.PieceView.Object;
        var goal = view.Position;
        view.Position = new(goal.X + x, goal.Y + y, 0);
        view.MoveTo(goal, MoveDownDuration, Ease.OutBack);
    }
}
