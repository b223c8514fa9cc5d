namespace Tavrik;

/// <summary>Whether the player can pay, and how.</summary>
public enum ConsumeState
{
    Enough,

    /// <summary>He agreed to make up with diamonds for what is missing.</summary>
    UseDiamond,

    /// <summary>He can't pay, and has been told so.</summary>
    Cancel,
}

/// <summary>
/// Asks before each payment whether the player can pay. The callback runs once, perhaps much later, and never after a "no": lock nothing
/// before it. The server takes the price, not this.
/// </summary>
public interface IEconomyService
{
    /// <param name="ask">Asks for a confirmation, too, when there is enough.</param>
    void TestGoldOrDiamond(int gold, Action<ConsumeState> onResult, bool ask = false);

    void TestVitalityOrDiamond(int vitality, Action<ConsumeState> onResult);
    void TestRingOrDiamond(int ring, Action<ConsumeState> onResult, bool ask = false);
    void TestGoldRingOrDiamond(int gold, int ring, Action<ConsumeState> onResult, bool ask = false);

    /// <param name="question">Asked when there are enough diamonds.</param>
    /// <param name="replacement">Told when there aren't.</param>
    void TestDiamond(int diamond, string question, string replacement, Action<ConsumeState> onResult);

    bool CanUseGold(int amount);
    bool CanUseDiamond(int amount);
    bool CanUseRing(int amount);
}
