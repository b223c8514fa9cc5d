namespace Tavrik.Game;

public partial class QuorlBoard
{
    public PopState PopPiece(QuorlPiece piece, PopIntent intent, PopSiblingMode siblingMode, bool collectEnergy, bool queueRainbow, bool makeStack, bool skipDefend) => throw new NotImplementedException();
    public PopState PopPosition(int u, int v, PopIntent intent, PopSiblingMode siblingMode, bool collectEnergy, bool queueRainbow, bool makeStack, bool skipDefend) => throw new NotImplementedException();
    public PopState PopPositionBlast(int u, int v, PopSiblingMode popNeignbor, bool collectEnergy, bool queueRainbow, bool makeStack, bool skipDefend) => throw new NotImplementedException();
    public bool PopAsSibling(int u, int v, PopSiblingMode siblingMode, bool skipDefend) => throw new NotImplementedException();
    public void PopPositionMultiple(int u, int v, int power, bool multipleSiblingPop, PopIntent intent, bool skipDefend, Action<QuorlPiece, Int2>? popCallBack) => throw new NotImplementedException();
    public void DestroyPiece(QuorlPiece piece) => throw new NotImplementedException();
    public bool CollectPiece(QuorlPiece piece) => throw new NotImplementedException();
}
