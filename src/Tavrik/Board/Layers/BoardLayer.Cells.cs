namespace Tavrik.Game;

public partial class BoardLayer
{
    public QuorlPiece? GetPiece(int u, int v) => throw new NotImplementedException();
    public QuorlPiece? PickPiece(int u, int v) => throw new NotImplementedException();
    public string? GetPieceKey(int u, int v) => throw new NotImplementedException();
    public string? GetPieceTypeId(int u, int v) => throw new NotImplementedException();
    public void SetPiece(int u, int v, QuorlPiece? piece, bool tween = false, Ease ease = Ease.OutQuad, float duration = 0, float delay = 0, bool curved = false, Action? onComplete = null) => throw new NotImplementedException();
    public void SwapPiece(int uFrom, int vFrom, int uTo, int vTo, Ease ease, float duration) => throw new NotImplementedException();
    public QuorlPiece? CreatePiece(int u, int v, string? typeId, bool tween = false) => throw new NotImplementedException();
    public QuorlPiece? CreateRandomPiece(int u, int v, bool tween, bool mustFood, SpawnLibraryType type, string? except = null) => throw new NotImplementedException();
    public void DestroyPiece(int u, int v) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void ClearByTypeId(string typeId) => throw new NotImplementedException();
    public void SetParent(QuorlPiece piece) => throw new NotImplementedException();
    public void ScaleToZero(float duration) => throw new NotImplementedException();
    public void DelayEnterEffect(float delay, Predicate<QuorlPiece>? condition = null) => throw new NotImplementedException();
    public void SetPiecePushForce(int u, int v, float offsetX, float offsetY, float duration) => throw new NotImplementedException();
    public void SetPiecePushForceSibling4(int u, int v, float offset, float duration) => throw new NotImplementedException();
    public void FakePieceMove(QuorlPiece piece, float x, float y) => throw new NotImplementedException();
    public void FillMapCode(string? codes, bool fillRandom, bool mustNormal, string? except = null) => throw new NotImplementedException();
}
