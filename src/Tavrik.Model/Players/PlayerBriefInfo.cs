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
}
