namespace Tavrik.Game;

public partial class QuorlStick
{
    public PieceRef? InternalInsert(QuorlPiece piece, bool canUndo) => throw new NotImplementedException();
    public void InternalInsert(PieceRef piece, bool canUndo) => throw new NotImplementedException();
    public PieceRef? InternalRemoveTop() => throw new NotImplementedException();
    public PieceRef? InternalRemoveAt(int index) => throw new NotImplementedException();
    public void InternalRemove(PieceRef? piece) => throw new NotImplementedException();
    public QuorlPiece? PickOne() => throw new NotImplementedException();
    public QuorlPiece? GetPieceAt(int index) => throw new NotImplementedException();
    public PieceRef? GetPieceRefAt(int index) => throw new NotImplementedException();
    public string? GetPieceTypeIdAt(int index) => throw new NotImplementedException();
    public bool ContainsTypeId(string? typeId) => throw new NotImplementedException();
    public bool ContainsPiece(QuorlPiece? piece) => throw new NotImplementedException();
    public int GetPieceCountInARowFromTop(string typeId) => throw new NotImplementedException();
    public void ClearStick() => throw new NotImplementedException();
    public void ClearStickFromTop(int count, bool increaseEnergy) => throw new NotImplementedException();
    public void ClearStickFromBottom(int count, bool increaseEnergy) => throw new NotImplementedException();
    public int PopPieceFromTop(int index, int count, bool increaseEnergy) => throw new NotImplementedException();
    public int PopPieceFromBottom(int count, bool increaseEnergy) => throw new NotImplementedException();
    public void PopPieceByTypeId(string typeId) => throw new NotImplementedException();
    public void ShowClearStickPreview(int count) => throw new NotImplementedException();
    public void HideClearStickPreview() => throw new NotImplementedException();
}
