namespace Tavrik.Game;

public partial class QuorlBoard
{
    public QuorlPiece? QueueDish(string? fromTypeId, int u, int v, DishTypes dishType, BlastOptions option, int power) => throw new NotImplementedException();
    public void QueueRainbow(QuorlPiece piece, string? sourceTypeId, BlastOptions option) => throw new NotImplementedException();
    public bool QueueEnergyPiece(int u, int v, string? typeHint) => throw new NotImplementedException();
    public void HandleDishBlasted() => throw new NotImplementedException();
    public void HandleRainbowBlasted() => throw new NotImplementedException();
    public PopState MakeLightSourcePop(QuorlPiece piece) => throw new NotImplementedException();
    public void MakeLightSourceDisappear(QuorlPiece piece) => throw new NotImplementedException();
}
