namespace Tavrik.Model;

// The hotpots and levels that the tutorial gives to a new player, one after the other. An empty slot in the list stands
// for a random hotpot.
partial class PlayerInternalData
{
    static List<HotpotSlotItem> TutorialHotpots => PlayerConfig.Default?.TutorialHotpots ?? [];
    static List<string> TutorialLevels => PlayerConfig.Default?.TutorialChallangeLevels ?? [];

    public HotpotSlotItem? PeekTutorialHotpot() =>
        TutorialHotpots.GetListItemSafe(TutorialHotpotIndex) is { State: not HotpotSlotStates.Empty } hotpot
            ? ObjectType.Clone(hotpot) : null;

    public HotpotSlotItem? ReadTutorialHotpot()
    {
        var hotpot = PeekTutorialHotpot();
        if (TutorialHotpotIndex < TutorialHotpots.Count) TutorialHotpotIndex++;
        return hotpot;
    }

    public string? PeekTutorialChallengeLevel() => TutorialLevels.GetListItemSafe(TutorialChallangeLevelIndex);

    public string? ReadTutorialChallengeLevel()
    {
        var level = PeekTutorialChallengeLevel();
        if (!IsTutorialChallengeLevelFinished()) TutorialChallangeLevelIndex++;
        return level;
    }

    public bool IsTutorialChallengeLevelFinished() => TutorialChallangeLevelIndex >= TutorialLevels.Count;
}
