namespace Tavrik.Game;

// Crystals keep the locks of their colour closed.
partial class QuorlBoard
{
    /// <summary>Call it when a crystal has gone. The last one of its colour opens the locks.</summary>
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
