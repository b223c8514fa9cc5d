namespace Tavrik.Game;

// Crystals keep the locks of their colour closed.
partial class QuorlBoard
{
    /// <summary>Opens the locks of a colour if there is no crystal of that colour left. Call this when a crystal has popped.</summary>
    public void HandleCrystalActivated(CrystalColor color)
    {
        if (color != CrystalColor.None && CountCrystal(color) == 0) DestroyCrystalLock(color);
    }

    public int CountCrystal(CrystalColor color) =>
        color == CrystalColor.None ? 0 : _layerMain.FindPieces(piece => piece.MatchCrystal(color)).Count();

    public void DestroyCrystalLock(CrystalColor color)
    {
        if (color == CrystalColor.None) return;
        foreach (var cover in _layerUp.FindPieces(piece => piece.IsLock && piece.Info.Crystal == color).ToArray()) DestroyPiece(cover);
        RaiseEvent(color switch
        {
            CrystalColor.Red => GuiTypes.RedCrystalUnlocked,
            CrystalColor.Blue => GuiTypes.BlueCrystalUnlocked,
            _ => GuiTypes.YellowCrystalUnlocked,
        });
    }
}
