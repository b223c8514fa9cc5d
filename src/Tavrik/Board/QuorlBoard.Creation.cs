namespace Tavrik.Game;

public partial class QuorlBoard
{
    public QuorlPiece? CreatePiece(string? key) => throw new NotImplementedException();
    public QuorlPiece? CreatePiece(SpawnLibraryType lib, int index) => throw new NotImplementedException();
    public QuorlPiece? CreateRandomPiece(bool mustFood, SpawnLibraryType type, string? except = null) => throw new NotImplementedException();
    public QuorlPiece? CreatePieceOnMainLayerSafe(int u, int v, string key, int stackCount) => throw new NotImplementedException();
    public PieceInfo? RequestLimitedPiece(SpawnLibraryType spawnType) => throw new NotImplementedException();
    public void FillFoods() => throw new NotImplementedException();
    public void FillFoodOnEmptyArea() => throw new NotImplementedException();
    public void FillFoodOnEmptyPlace(int count) => throw new NotImplementedException();
}
