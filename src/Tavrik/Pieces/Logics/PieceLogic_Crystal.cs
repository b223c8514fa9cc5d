namespace Tavrik.Game.PieceLogic;

/// <summary>The last crystal of a colour opens the locks of that colour.</summary>
public sealed class PieceLogic_Crystal : QuorlPieceLogic
{
    public override void OnPiecePopped(QuorlBoard board)
    {
        // A crystal without a stack family has no stack number.
        if (PieceMain.Info.StackNum <= 1) board.HandleCrystalActivated(PieceMain.Info.Crystal);
    }
}
