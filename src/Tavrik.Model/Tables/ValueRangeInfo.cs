namespace Tavrik.Model;

/// <summary>A range of whole numbers for random values. The upper end isn't included.</summary>
[Record]
public partial class ValueRangeInfo
{
    public int Min;
    public int Max;

    public int GetRandomValue(Random rnd) => Min < Max ? rnd.Next(Min, Max) : Min;
}
