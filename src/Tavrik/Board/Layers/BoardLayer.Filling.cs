namespace Tavrik.Game;

public partial class BoardLayer
{
    public void FillRandom(bool mustFood) => throw new NotImplementedException();
    public void FillRandom(string? codes, bool mustFood) => throw new NotImplementedException();
    public void FillRandomAll(bool mustFood, bool fake) => throw new NotImplementedException();
    public void FillAll(PieceInfo info) => throw new NotImplementedException();
    public bool NeedFillRow() => throw new NotImplementedException();
    /// <summary>One pass of refilling; true when nothing remains to do.</summary>
    public bool FillRow() => throw new NotImplementedException();
    public PieceMatchCollection CalculateMatches() => throw new NotImplementedException();
}
