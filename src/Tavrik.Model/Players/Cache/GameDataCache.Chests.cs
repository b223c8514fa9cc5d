using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's own chests. One comes with time, one with the stars of challenges and one with rings. Another one is for sale.
partial class GameDataCache
{
    public readonly VuzEventHandle<ChestStateNotify> ChestUpdated = new();

    static List<ChallengeCatConfig> ChallengeStages => PlayerConfig.Default?.ChallengeCatConfigs ?? [];
    static TimeSpan TimerChestSpan => TimeSpan.FromHours(QuorlGameConfig.Default?.TimerChestHours ?? 0);

    public TimeSpan GetTimerChestRestTime()
    {
        var rest = TimerChestSpan - (Now - (Data?.TimerChest?.StartTime ?? default));
        return rest > TimeSpan.Zero ? rest : TimeSpan.Zero;
    }

    public bool CanGetTimerChestReward(DateTime now) =>
        IsGameSystemOpened(GameSystemEnum.RingCat) && now - (Data?.TimerChest?.StartTime ?? default) >= TimerChestSpan;

    /// <summary>
    /// Returns the current stage of the challenge chest or, with an offset, a later one. Beyond the last stage, returns
    /// the last one.
    /// </summary>
    public ChallengeCatConfig? GetChallengeCatConfig(int offset) =>
        ChallengeStages.GetListItemMinMax((Data?.ChallengeChest?.Times ?? 0) + offset);

    /// <summary>Returns the number of stars that the next challenge chest requires.</summary>
    public int GetChallengeStarMax() => GetChallengeCatConfig(0)?.Star ?? 0;
    public int GetChallengeStarMax(int index) => ChallengeStages.GetListItemMinMax(index)?.Star ?? 0;

    /// <summary>Whether there is no further challenge chest, at least until the player reaches a higher level.</summary>
    public bool IsChallengeCatMaxReached() =>
        ChallengeStages.GetListItemSafe(Data?.ChallengeChest?.Times ?? 0) is not { } stage || Data?.CharacterLevel < stage.CharacterLevel;

    public bool CanGetChallengeChestReward() =>
        IsGameSystemOpened(GameSystemEnum.ChallengeCat) && !IsChallengeCatMaxReached()
            && Data?.ChallengeChest?.Value >= GetChallengeStarMax();

    public bool CanGetRingChestReward() =>
        IsGameSystemOpened(GameSystemEnum.RingCat) && Data?.Ring >= (PlayerConfig.Default?.CurrencyBankingMax ?? 0);

    public void UpdateChestChallenge(int star, int times) =>
        ChangeChest(ChestTypes.Challenge, chest => (chest.Value, chest.Times) = (star, times));
    public void UpdateChestRing(int ring) => ChangeChest(ChestTypes.Ring, chest => chest.Value = ring);
    public void UpdateChestTime() => UpdateChestTime(Now);
    public void UpdateChestTime(DateTime startTime) => ChangeChest(ChestTypes.Timer, chest => chest.StartTime = startTime);

    public void UpdateChestGoldBuying(int times, int price, bool notify) =>
        ChangeChest(ChestTypes.GoldBuying, chest => (chest.Times, chest.Price) = (times, price), notify);

    void ChangeChest(ChestTypes type, Action<ChestState> change, bool notify = true)
    {
        if (Data == null) return;
        var chest = ChestOf(Data, type);
        change(chest);
        if (notify) UpdateChestState(type, chest);
    }

    /// <summary>Replaces one of the player's own chests. For all other kinds of chests, only notifies listeners.</summary>
    public void UpdateChestState(ChestTypes type, ChestState state)
    {
        if (Data is not { } data) return;
        var field = type switch
        {
            ChestTypes.Timer => nameof(data.TimerChest),
            ChestTypes.Challenge => nameof(data.ChallengeChest),
            ChestTypes.GoldBuying => nameof(data.GoldBuyingChest),
            ChestTypes.Ring => nameof(data.RingChest),
            _ => null,
        };
        if (field != null) ChestOf(data, type) = state ?? new();
        AnnounceChange(ChestUpdated, new() { Type = type, Chest = state! }, field == null ? [] : [field]);
    }

    static ref ChestState ChestOf(GameData data, ChestTypes type)
    {
        switch (type)
        {
            case ChestTypes.Timer: return ref data.TimerChest;
            case ChestTypes.Challenge: return ref data.ChallengeChest;
            case ChestTypes.GoldBuying: return ref data.GoldBuyingChest;
            case ChestTypes.Ring: return ref data.RingChest;
            default: throw new ArgumentOutOfRangeException(nameof(type));
        }
    }
}
