namespace Tavrik;

/// <summary>Whether and how the player can pay a price.</summary>
public enum ConsumeState
{
    Enough,

    /// <summary>The player has agreed to pay the missing amount with diamonds.</summary>
    UseDiamond,

    /// <summary>The player can't pay the price. A message has already said so.</summary>
    Cancel,
}

/// <summary>
/// Finds out before each payment whether the player can pay. The callback runs once, perhaps much later, and not at all
/// if the player declines. So don't disable anything before it runs. The server takes the price.
/// </summary>
public interface IEconomyService
{
    /// <param name="ask">Whether to ask for a confirmation even if the player has enough.</param>
    void TestGoldOrDiamond(int gold, Action<ConsumeState> onResult, bool ask = false);

    void TestVitalityOrDiamond(int vitality, Action<ConsumeState> onResult);
    void TestRingOrDiamond(int ring, Action<ConsumeState> onResult, bool ask = false);
    void TestGoldRingOrDiamond(int gold, int ring, Action<ConsumeState> onResult, bool ask = false);

    /// <param name="question">The question if the player has enough diamonds.</param>
    /// <param name="replacement">The message if the player doesn't have enough diamonds.</param>
    void TestDiamond(int diamond, string question, string replacement, Action<ConsumeState> onResult);

    bool CanUseGold(int amount);
    bool CanUseDiamond(int amount);
    bool CanUseRing(int amount);
}
