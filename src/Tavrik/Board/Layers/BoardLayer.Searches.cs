namespace Tavrik.Game;

public partial class BoardLayer
{
    public IEnumerable<QuorlPiece> FindPieces(Predicate<QuorlPiece>? condition = null) => throw new NotImplementedException();
    public QuorlPiece[] FindPiecesToArray(Predicate<QuorlPiece>? condition = null) => throw new NotImplementedException();
    public IEnumerable<Int2> FindPositions(Predicate<Int2>? condition = null) => throw new NotImplementedException();
    public IEnumerable<Int2> FindPositionsByTypeId(string? typeId) => throw new NotImplementedException();
    public IEnumerable<Int2> FindPositionsByTypeIdExcept(string? typeId) => throw new NotImplementedException();
    public Int2[] FindEmptyPositions() => throw new NotImplementedException();
    public IReadOnlyCollection<QuorlPiece> FindConnectedPieces(int u, int v) => throw new NotImplementedException();
    public IEnumerable<BorderInfo> FindBorders(string? typeId) => throw new NotImplementedException();
    public QuorlPiece? GetRandomPiece(SpecialPieceType type, int tryCount) => throw new NotImplementedException();
    public QuorlPiece? GetRandomPieceTry(Predicate<QuorlPiece> condition, int tryCount) => throw new NotImplementedException();
    public QuorlPiece? GetRandomPiece(Predicate<QuorlPiece> condition) => throw new NotImplementedException();
    public QuorlPiece? GetRandomNeignbor(int u, int v) => throw new NotImplementedException();
    public Int2? GetRandomEmptyNeignbor(int u, int v) => throw new NotImplementedException();
    public Int2[] GetEmptyNeignbors(int u, int v) => throw new NotImplementedException();
    public QuorlPiece[] GetNeignbors(int u, int v, Predicate<QuorlPiece>? condition = null) => throw new NotImplementedException();
    public void DoPiecesAction(Action<QuorlPiece> action) => throw new NotImplementedException();
}
