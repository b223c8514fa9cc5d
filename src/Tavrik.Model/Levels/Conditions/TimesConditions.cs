/*
 * Compares Times with a counter in the player's Stats, a different one for each condition. The
 * classes only read these counters and keep no progress themselves, so a condition also takes into
 * account what was counted before it was first tested. If Data or Stats is null, the progress is
 * 0.
 */
namespace Tavrik.Model;

[Record("ed91902f-87bd-4061-9278-8ac054a6302e")]
public partial class LvCondition_TimesHotpotObtain : LevelCondition
{
    /// <summary>
    /// With Times 3 and a counter of 2, the condition is unmet and GetRate returns about 0.67. With
    /// Times 0 it is met even without Stats, because 0 &gt;= 0.
    /// </summary>
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.HotpotObtainTimes ?? 0;
}

/// <summary>The player has taken hotpots from others.</summary>
[Record("795093b1-18ac-49c2-91ec-ee99cec04f94")]
public partial class LvCondition_TimesHotpotGrab : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    /// <summary>
    /// Reads a separate counter from HotpotObtainTimes, so the code that records a grab decides
    /// whether it also counts as obtained.
    /// </summary>
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.HotpotGrabTimes ?? 0;
}

[Record("33318a61-311b-4179-8d7b-4f0d5873de55")]
public partial class LvCondition_TimesHotpotCook : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.HotpotCookTimes ?? 0;
}

/// <summary>The player has obtained epic or legend hotpots.</summary>
[Record("48a05525-ee27-4fd3-b9dc-4f686952f3ab")]
public partial class LvCondition_TimesBigHotpotObtain : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    /// <summary>
    /// The counter holds no rarity, so what counts as big is settled when it is raised, not here.
    /// </summary>
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.BigHotpotObtainTimes ?? 0;
}

/// <summary>The player has taken epic or legend hotpots from others.</summary>
[Record("85bc9232-9c74-403d-bba7-33e595327cb7")]
public partial class LvCondition_TimesBigHotpotGrab : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.BigHotpotGrabTimes ?? 0;
}

[Record("4b740215-3cf7-40d5-b205-8c8dc0bd6534")]
public partial class LvCondition_TimesBattle : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.BattleTimes ?? 0;
}

[Record("858ddaca-d48e-4272-a0ab-b8017a43a727")]
public partial class LvCondition_TimesBattleWin : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    /// <summary>
    /// Depends on WinTimes alone; BattleTimes has its own condition above.
    /// </summary>
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.WinTimes ?? 0;
}

[Record("8c4ac73c-562b-4e74-b998-2000611054f0")]
public partial class LvCondition_TimesBattleWinStar3 : LevelCondition
{
    public int Times;

    public override int GetNumRequired(GameDataCache cache) => Times;
    /// <summary>
    /// With 5 in WinTimes but 2 in WinStar3Times, the progress is 2.
    /// </summary>
    public override int GetNumCurrent(GameDataCache cache) => cache.Data?.Stats?.WinStar3Times ?? 0;
}
