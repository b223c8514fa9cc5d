namespace Tavrik.Game;

public readonly record struct HintPosition(int U, int V, bool Click);

/// <summary>Cells worth skewering in this order.</summary>
public sealed class StickFoodHint
{
    public List<HintPosition> Positions { get; } = [];
    public float Score { get; set; }
    public List<string> MockStickPieces { get; } = [];
}

/// <summary>A piece worth touching with the stick.</summary>
public sealed class StickTouchHint
{
    public PieceInfo Info { get; set; } = PieceInfo.Empty;
    public Int2 Position { get; set; }
    public int Redundent { get; set; }
    public float Score { get; set; }
}

/// <summary>What the player could do with the stick, best first.</summary>
public sealed partial class StickHintCollection(QuorlBoard board)
{
    public QuorlBoard Board { get; } = board;
    public List<StickFoodHint> FoodHints { get; } = [];
    public List<StickTouchHint> TouchHints { get; } = [];
    public void CalculateFood(bool powerPiece) => FoodHints.Clear();
    public void CalculateTouch(int redundent) => TouchHints.Clear();
    public void CalculateStickEntry() { }
    public void CalculateStickOneStep() { }
    public bool ShowHints() => false;
    public StickFoodHint? GetBestFoodHint() => FoodHints.Count > 0 ? FoodHints[0] : null;
    public void Clear() { FoodHints.Clear(); TouchHints.Clear(); }
}
