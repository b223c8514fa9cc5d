namespace Tavrik.Game.PieceLogic;

/// <summary>Makes the foods around its piece small when it is tapped, which ends the step.</summary>
public sealed class PieceLogic_SmallButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        var foods = board.LayerMain.GetNeignbors(U, V, static piece => piece is { IsFood: true, IsSmall: false });
        if (foods.Length == 0) return;
        RecordMove(board);
        foreach (var food in foods) food.SetSmall(true);
        board.FinishStep();
    }
}
