namespace Tavrik.Model;

/// <summary>A player's career in numbers.</summary>
[Record("e976603f-da0c-4783-aff9-e4f13d21d870")]
public partial class PlayerBriefInfo
{
    public int BattleTimes;
    public int WinTimes;
    public int WinStar3Times;
    public int LoseTimes;
    public int ProtectedTimes;
    public int PerfectProtectedTimes;
    public int HotpotObtainTimes;
    public int HotpotGrabTimes;
    public int HotpotCookTimes;
    public int BigHotpotObtainTimes;
    public int BigHotpotGrabTimes;
    public int AdWatchTimes;
    public int GemsObtained;
    public int GemsSpent;
    public List<string> CardUsedMost = [];
    public int HighestRank;

    /// <summary>Takes over what was counted about a player, and tells whether any number has changed.</summary>
    public bool CopyFrom(PlayerStatsInfo info)
    {
        var changed = false;
        CompareSet(Count(info.BattleTimes), ref BattleTimes, ref changed);
        CompareSet(Count(info.WinTimes), ref WinTimes, ref changed);
        CompareSet(Count(info.WinStar3Times), ref WinStar3Times, ref changed);
        CompareSet(Count(info.LoseTimes), ref LoseTimes, ref changed);
        CompareSet(Count(info.ProtectedTimes), ref ProtectedTimes, ref changed);
        CompareSet(Count(info.PerfectProtectedTimes), ref PerfectProtectedTimes, ref changed);
        CompareSet(Count(info.HotpotObtains), ref HotpotObtainTimes, ref changed);
        CompareSet(Count(info.HotpotGrabs), ref HotpotGrabTimes, ref changed);
        CompareSet(Count(info.HotpotOpenTimes), ref HotpotCookTimes, ref changed);
        CompareSet(Count(info.HotpotEpicObtains + info.HotpotLegendObtains), ref BigHotpotObtainTimes, ref changed);
        CompareSet(Count(info.HotpotEpicGrabs + info.HotpotLegendGrabs), ref BigHotpotGrabTimes, ref changed);
        CompareSet(Count(info.HighestRank), ref HighestRank, ref changed);
        CompareSet(Count(info.AdWatchTimes), ref AdWatchTimes, ref changed);
        CompareSet(Count(info.DiamondIncome), ref GemsObtained, ref changed);
        CompareSet(Count(info.DiamondConsume), ref GemsSpent, ref changed);
        CardUsedMost = [.. info.CardUsedMost ?? []];
        return changed;
    }

    /// <summary>Sets a value that differs; the flag collects the changes of many calls.</summary>
    public static void CompareSet(int inValue, ref int outValue, ref bool changed)
    {
        changed |= inValue != outValue;
        outValue = inValue;
    }

    // The brief has smaller counters, which stay at their limit.
    static int Count(long count) => int.CreateSaturating(count);
}
