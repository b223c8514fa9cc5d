namespace Tavrik.Game;

public partial class QuorlBoard
{
    public void AddScore(float value) => throw new NotImplementedException();
    public void ReduceScore(float value) => throw new NotImplementedException();
    public void IncreaseCombo() => throw new NotImplementedException();
    public void HandleSimplePopScore(int popCount, int u, int v) => throw new NotImplementedException();
    public void HandleSkillPopScoreOnStick(int popCount) => throw new NotImplementedException();
    public void HandleStickPopScore(int popCount, int powerPieceCount, int rainbowPieceCount) => throw new NotImplementedException();
    public void HandleDishBlastScore(DishTypes dishType, int u, int v) => throw new NotImplementedException();
    public void HandleRainbowBlastScore(int u, int v) => throw new NotImplementedException();
    public void HandleCloseAreaScore(int u, int v) => throw new NotImplementedException();
    public void HandlePieceExtraPopScore(QuorlPiece piece) => throw new NotImplementedException();
    public void HandleFinalPopScore(float score, int u, int v) => throw new NotImplementedException();
    public void HandleDefenderPopScore(float score, int u, int v) => throw new NotImplementedException();
    public void HandleStickReduceScore(int scoreReduce) => throw new NotImplementedException();
}
