namespace Tavrik.Model;

/// <summary>Counts up to the next rare hotpot or card.</summary>
[Record("727b9f29-d41e-4715-9ddd-f85264737410")]
public partial class PlayerPeriodicInfo
{
    public int HotpotPeriodicRare;
    public int HotpotPeriodicEpic;
    public int HotpotPeriodicLegend;
    public int CardPeriodicRare;
    public int CardPeriodicEpic;
    public int CardPeriodicLegend;
}
