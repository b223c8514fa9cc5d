namespace Tavrik.Game.PieceActions;

public static partial class PieceActionHelper
{
    public static bool PieceFindFilter(QuorlBoard board, Int2 pos, PieceFindOptions placeOption, PieceFindAdditonalFlags placeFlag) => throw new NotImplementedException();
}
