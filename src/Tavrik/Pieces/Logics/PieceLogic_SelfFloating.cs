namespace Tavrik.Game.PieceLogic;

public sealed partial class PieceLogic_SelfFloating : QuorlPieceLogic
{
    public bool IsSelfFloating => throw new NotImplementedException();
    public void SetSelfFloating() => throw new NotImplementedException();
}
