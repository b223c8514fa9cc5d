/*
 * Checks prices against the balances in DataCache and reports the result through a callback,
 * without changing a balance. If gold, rings or vitality fall short, only the shortfall is
 * converted to diamonds at the shop's rates, and TestDiamond decides whether that can be paid.
 * Questions go through Ask, so the callback may run before the Test method returns, later, or not
 * at all.
 */
using static Tavrik.Helpers.StringHelper;

namespace Tavrik;

/// <summary>Compares prices with the player's currencies, and offers to pay the missing amount with diamonds.</summary>
sealed class EconomyService : IEconomyService
{
    /// <summary>
    /// Read anew on each access, so a check after a new login sees the new balances.
    /// </summary>
    static GameData Player =>
        DataCache.Data ?? throw new InvalidOperationException("Nobody is logged in who could pay.");

    static ShopConfig Rates => ShopConfig.Default ?? throw new InvalidOperationException("The shop has no rates.");

    public bool CanUseGold(int amount) => Player.Gold >= amount;
    public bool CanUseDiamond(int amount) => Player.Diamond >= amount;
    public bool CanUseRing(int amount) => Player.Ring >= amount;

    public void TestGoldOrDiamond(int gold, Action<ConsumeState> onResult, bool ask)
    {
        if (CanUseGold(gold))
        {
            Confirm(ask, ClientText.GetAskUseGold.GetTextFormat(Gold(gold)), onResult);
            return;
        }
        // Positive here, because the check above failed. With a price of 500 and 320 gold, 180 is
        // converted.
        var missing = gold - Player.Gold;
        var price = Rates.ConvertDiamondFromGold(missing);
        TestDiamond(price, ClientText.NotEnoughGold + ClientText.GetAskDiamondReplaceGold.GetTextFormat(Diamonds(price), Gold(missing)),
            ClientText.GetNoDiamondReplaceGold.GetTextFormat(Diamonds(price), Gold(missing)), onResult);
    }

    public void TestRingOrDiamond(int ring, Action<ConsumeState> onResult, bool ask)
    {
        if (CanUseRing(ring))
        {
            Confirm(ask, ClientText.GetAskUseRing.GetTextFormat(Rings(ring)), onResult);
            return;
        }
        var missing = ring - Player.Ring;
        var price = Rates.ConvertDiamondFromRing(missing);
        TestDiamond(price, ClientText.NotEnoughRing + ClientText.GetAskDiamondReplaceRing.GetTextFormat(Diamonds(price), Rings(missing)),
            ClientText.GetNoDiamondReplaceRing.GetTextFormat(Diamonds(price), Rings(missing)), onResult);
    }

    public void TestVitalityOrDiamond(int vitality, Action<ConsumeState> onResult)
    {
        // Zero or less means that the balance covers the price: 5 needed with 8 left gives -3, and
        // the callback gets Enough without a question.
        var missing = vitality - Player.Vitality;
        if (missing <= 0)
        {
            onResult(ConsumeState.Enough);
            return;
        }
        var price = Rates.ConvertDiamondFromVitality(missing);
        TestDiamond(price,
            ClientText.NotEnoughVitality + ClientText.GetAskDiamondReplaceVitalityChallenge.GetTextFormat(Diamonds(price), missing),
            ClientText.GetNoDiamondReplaceVitality.GetTextFormat(Diamonds(price), missing), onResult);
    }

    public void TestGoldRingOrDiamond(int gold, int ring, Action<ConsumeState> onResult, bool ask)
    {
        // Each shortage stops at 0, so a surplus of one currency can't hide a lack of the other.
        // For 100 gold and 5 rings, a player with 300 and 2 lacks 0 and 3. Unclamped, -200 would
        // go into the gold conversion.
        var (missingGold, missingRings) = (Math.Max(gold - Player.Gold, 0), Math.Max(ring - Player.Ring, 0));
        if (missingGold + missingRings == 0)
        {
            Confirm(ask, ClientText.GetAskUseGoldRing.GetTextFormat(Gold(gold), Rings(ring)), onResult);
            return;
        }
        // Gold and rings are converted at different rates.
        var price = Rates.ConvertDiamondFromGold(missingGold) + Rates.ConvertDiamondFromRing(missingRings);
        object?[] values = [Diamonds(price), Gold(missingGold), Rings(missingRings)];
        TestDiamond(price, ClientText.NotEnoughGoldRing + ClientText.GetAskDiamondReplaceGoldRing.GetTextFormat(values),
            ClientText.GetNoDiamondReplaceGoldRing.GetTextFormat(values), onResult);
    }

    /// <summary>
    /// Asks even if the caller of another Test method passed ask as false. Too few diamonds lead to
    /// a message and then Cancel.
    /// </summary>
    public void TestDiamond(int diamond, string question, string replacement, Action<ConsumeState> onResult)
    {
        if (CanUseDiamond(diamond))
        {
            Ask(question, () => onResult(ConsumeState.UseDiamond));
            return;
        }
        VuzMapper.Global.Handle(new OkDialogVo { Message = $"{ClientText.NotEnoughDiamond}\n{replacement}" });
        onResult(ConsumeState.Cancel);
    }

    static void Confirm(bool ask, string question, Action<ConsumeState> onResult)
    {
        if (ask) Ask(question, () => onResult(ConsumeState.Enough));
        else onResult(ConsumeState.Enough);
    }

    /// <summary>
    /// Pay.UntilNextLogin ignores a yes once another object has replaced DataCache.Data, because
    /// the price was worked out from the old balances.
    /// </summary>
    static void Ask(string question, Action onYes) =>
        VuzMapper.Global.Handle(new YesNoDialogVo { Message = question, OnYes = Pay.UntilNextLogin(onYes) });

    static string Gold(int amount) => StringGold($"{amount:#,0}");
    static string Diamonds(int amount) => StringDiamond($"{amount:#,0}");
    static string? Rings(int amount) => StringRing($"{amount:#,0}");
}
