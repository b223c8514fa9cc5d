namespace Tavrik.Game;

public partial class BoardLayer
{
    public void ClearEmptyPositionFromMainLayer() => throw new NotImplementedException();
    public void Shuffle(Ease ease, float duration, float delay, bool curved) => throw new NotImplementedException();
    public void DoDirectionMove(bool autoFill, Action<QuorlPiece>? outOfBoundAction) => throw new NotImplementedException();
    public void UnsafeMovePiece(QuorlPiece piece, int u, int v, Ease ease, float duration) => throw new NotImplementedException();
    public void DoRotation(RotationModes mode) => throw new NotImplementedException();
    public void CreateMapCache() => throw new NotImplementedException();
    public void ClearMapCache() => throw new NotImplementedException();
    public PopState PopPiece(int u, int v, PopIntent intent, PopSiblingMode popNeignbor) => throw new NotImplementedException();
    public bool MagicItemPopPiece(int u, int v) => throw new NotImplementedException();
    public bool MagicItemPopCross(int u, int v) => throw new NotImplementedException();
    public bool MagicItemPopKind(int u, int v) => throw new NotImplementedException();
    public bool MagicItemPopRow(int v) => throw new NotImplementedException();
    public bool MagicItemPopColumn(int u) => throw new NotImplementedException();
}
