namespace Tavrik.Model;

/// <summary>The statistics in a player's public profile.</summary>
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

    /// <summary>Copies the statistics that the server has counted. Returns whether one of the numbers has changed.</summary>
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

    /// <summary>Sets a value. If it was different, also sets the flag, which several calls can share.</summary>
    public static void CompareSet(int inValue, ref int outValue, ref bool changed)
    {
        changed |= inValue != outValue;
        outValue = inValue;
    }

    // These numbers are smaller than those of the statistics. Larger ones become int.MaxValue.
    static int Count(long count) => int.CreateSaturating(count);
}
