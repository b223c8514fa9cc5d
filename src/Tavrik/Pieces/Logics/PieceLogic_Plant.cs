namespace Tavrik.Game.PieceLogic;

/// <summary>Grows beside water, once in a step.</summary>
public sealed class PieceLogic_Plant : QuorlPieceLogic
{
    public bool IncreasedRound { get; set; }

    public override void OnNewStep(QuorlBoard board) => IncreasedRound = false;
}
