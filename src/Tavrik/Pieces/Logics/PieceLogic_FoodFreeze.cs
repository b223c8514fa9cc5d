namespace Tavrik.Game.PieceLogic;

/// <summary>Freezes a random food beside its piece at the start of each step.</summary>
public sealed class PieceLogic_FoodFreeze : QuorlPieceLogic
{
    public override void OnNewStep(QuorlBoard board)
    {
        var foods = SiblingHelper.GetSibling4(U, V)
            .Select(cell => board.LayerMain.GetPiece(cell.U, cell.V))
            .Where(static piece => piece is { IsFood: true, WrapType: PieceWrapType.None })
            .ToArray();
        if (foods.Length > 0) foods[board.Random.Range(0, foods.Length)]!.SetWrap(PieceWrapType.Ice, true);
    }
}
