namespace Tavrik.Game.PieceLogic;

/// <summary>Remembers whether the plant has grown in this step. <see cref="PieceLogic_Water"/> lets plants grow.</summary>
public sealed class PieceLogic_Plant : QuorlPieceLogic
{
    public bool IncreasedRound { get; set; }

    public override void OnNewStep(QuorlBoard board) => IncreasedRound = false;
}
