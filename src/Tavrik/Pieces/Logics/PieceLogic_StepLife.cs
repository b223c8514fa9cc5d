namespace Tavrik.Game.PieceLogic;

/// <summary>Ends its piece after some steps.</summary>
public sealed partial class PieceLogic_StepLife : QuorlPieceLogic
{
    public void SetStepLife(int life) => throw new NotImplementedException();
}
