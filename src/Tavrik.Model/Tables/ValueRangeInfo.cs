namespace Tavrik.Model;

/// <summary>A range of whole numbers to draw from, without its upper end.</summary>
[Record]
public partial class ValueRangeInfo
{
    public int Min;
    public int Max;

    public int GetRandomValue(Random rnd) => Min < Max ? rnd.Next(Min, Max) : Min;
}
