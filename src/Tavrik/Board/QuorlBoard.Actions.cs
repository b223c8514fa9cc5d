namespace Tavrik.Game;

public partial class QuorlBoard
{
    public void AddPlacer(PieceAction placer, bool autoStart) => throw new NotImplementedException();
    public void AddPopper(PieceAction popper, bool autoStart) => throw new NotImplementedException();
    /// <summary>Placers or poppers are queued or at work.</summary>
    public bool HasPlacers => throw new NotImplementedException();
    public bool HasPoppers => throw new NotImplementedException();
    public void IncreaseEnergy(PlayerSides side, int value) => throw new NotImplementedException();
}
