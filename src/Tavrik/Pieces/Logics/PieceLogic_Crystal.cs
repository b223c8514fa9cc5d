namespace Tavrik.Game.PieceLogic;

/// <summary>Opens the locks of the crystal's colour when the last crystal of that colour has popped.</summary>
public sealed class PieceLogic_Crystal : QuorlPieceLogic
{
    public override void OnPiecePopped(QuorlBoard board)
    {
        // A stack counts when its last layer pops. Crystals that don't belong to a stack have the number 0.
        if (PieceMain.Info.StackNum <= 1) board.HandleCrystalActivated(PieceMain.Info.Crystal);
    }
}
