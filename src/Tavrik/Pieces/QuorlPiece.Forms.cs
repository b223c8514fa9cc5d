namespace Tavrik.Game;

public partial class QuorlPiece
{
    public void SetWrap(PieceWrapType wrap, bool withEffect) => throw new NotImplementedException();
    public void MakePowerPiece() => throw new NotImplementedException();
    public void MakeRainbowPiece() => throw new NotImplementedException();
    public void UnmakeCompondDishPiece() => throw new NotImplementedException();
    public void StartFloating() => throw new NotImplementedException();
    public void StopFloating() => throw new NotImplementedException();
    public void MakeCompondDish(QuorlBoard board, DishTypes dishType, bool combineEffect) => throw new NotImplementedException();
    public void Upgrade(QuorlBoard board, int value) => throw new NotImplementedException();
    public void SetHp(int value) => throw new NotImplementedException();
    public void ReduceHp(QuorlBoard board, int value) => throw new NotImplementedException();
    public void SetStepLife(int value) => throw new NotImplementedException();
    public void SetSmall(bool small) => throw new NotImplementedException();
}
