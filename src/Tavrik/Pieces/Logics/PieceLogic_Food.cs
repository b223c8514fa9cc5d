namespace Tavrik.Game.PieceLogic;

/// <summary>Foods heat up on stoves.</summary>
public sealed partial class PieceLogic_Food : QuorlPieceLogic
{
    public int OverHot => throw new NotImplementedException();
    public void SetOverHot(QuorlBoard board, int overHot) => throw new NotImplementedException();
}
