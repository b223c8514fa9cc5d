namespace Tavrik.Game;

public partial class QuorlBoard
{
    public IEnumerable<QuorlPiece> FindMainPieces(Predicate<QuorlPiece> condition, AreaModes areaMode) => throw new NotImplementedException();
    public IEnumerable<Int2> FindPositions(Predicate<Int2> condition) => throw new NotImplementedException();
    public IEnumerable<Int2> FindPositions(Predicate<Int2> condition, AreaModes areaMode) => throw new NotImplementedException();
    public QuorlPiece? FindMainPieceRandom(Predicate<QuorlPiece> condition, AreaModes areaMode) => throw new NotImplementedException();
    public Int2? FindRandomPosition(Predicate<Int2> condition, AreaModes areaMode) => throw new NotImplementedException();
    public string[] GetFoodTypesInBoard() => throw new NotImplementedException();
}
