/*
 * Runs the payment checks of the economy service and compares everything the player is told, and
 * the state that the callback gets, with one line of text. The test class registers itself as the
 * handler of both dialog records, so no windows are needed and a question is answered at once, as
 * the test has decided beforehand. Each row gives a price in words, which is translated into the
 * matching call of the service.
 */
using Halvex.EngineVuz;
using Halvex.Tests;
using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Model;
using Tavrik.SubSystems;

namespace Tavrik.Tests.Services;

/// <summary>Tests payments of a player with 100 gold, 10 rings and 5 vitality. A diamond replaces 50 gold, 4 rings or 2 vitality.</summary>
public class PaymentTests : StaticStateTest, IVuzHandler<YesNoDialogVo>, IVuzHandler<OkDialogVo>
{
    /// <summary>
    /// Holds dialog texts and callback states in the order in which they occur.
    /// </summary>
    readonly List<string> _said = [];
    bool _agrees;

    public PaymentTests()
    {
        Content.LoadWorld();
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        VuzMapper.Global.ProvideHandler<YesNoDialogVo>(this);
        VuzMapper.Global.ProvideHandler<OkDialogVo>(this);
        (ShopConfig.Default!.DiamondGoldRate, ShopConfig.Default.DiamondRingRate, ShopConfig.Default.DiamondVitialityRate) = (50, 4, 2);
    }

    /// <summary>
    /// Each currency is rounded up to whole diamonds on its own. 151 gold leaves 51 missing, which
    /// is more than one diamond replaces, so it costs 2. For 101 gold and 15 rings, 1 gold costs 1
    /// diamond and 5 rings cost 2, together 3.
    /// </summary>
    [Theory]
    // If the player has enough, they pay immediately, or after a question if the screen wants one.
    [InlineData("gold 100", 0, "Enough")]
    [InlineData("gold 100 ask", 0, "Pay 100 gold? Enough")]
    [InlineData("ring 10 ask", 0, "Pay 10 rings? Enough")]
    [InlineData("both 100 10 ask", 0, "Pay 100 gold and 10 rings? Enough")]
    [InlineData("vitality 5", 0, "Enough")]
    [InlineData("vitality 0", 0, "Enough")]
    // Diamonds pay for the missing part.
    [InlineData("gold 151", 2, "Not enough gold. Pay 2 diamonds for the missing 51 gold? UseDiamond")]
    [InlineData("ring 11", 9, "Not enough rings. Pay 1 diamond for the missing 1 ring? UseDiamond")]
    [InlineData("vitality 8", 2, "Not enough vitality. Pay 2 diamonds for 3 vitality? UseDiamond")]
    [InlineData("both 101 15", 3, "Not enough gold or rings. Pay 3 diamonds for the missing 1 gold and 5 rings? UseDiamond")]
    [InlineData("both 50 15", 2, "Not enough gold or rings. Pay 2 diamonds for the missing 0 gold and 5 rings? UseDiamond")]
    // There may be too few diamonds, too.
    [InlineData("gold 151", 1, "Not enough diamonds.|The missing 51 gold would cost 2 diamonds. Cancel")]
    [InlineData("ring 18", 1, "Not enough diamonds.|The missing 8 rings would cost 2 diamonds. Cancel")]
    [InlineData("vitality 8", 1, "Not enough diamonds.|The missing 3 vitality would cost 2 diamonds. Cancel")]
    [InlineData("both 101 15", 2, "Not enough diamonds.|The missing 1 gold and 5 rings would cost 3 diamonds. Cancel")]
    public void WhatThePlayerIsAskedAndHowTheyPay(string price, int diamonds, string expected)
    {
        _agrees = true;
        Test(price, diamonds);
        Assert.Equal(expected, string.Join(" ", _said));

        // If the player refuses, there is no callback.
        _said.Clear();
        _agrees = false;
        Test(price, diamonds);
        // A row with a question must now end with that question, so even a Cancel after the
        // refusal would fail. The other rows have nothing to refuse and end with their state
        // again.
        Assert.Equal(!expected.Contains('?'), _said[^1] is "Enough" or "Cancel");
    }

    void Test(string price, int diamonds)
    {
        // Each run gets a new player, so the second run starts with the same amounts as the first.
        TavrikClientGlobal.DataCache.SetData(new() { Id = 1, Gold = 100, Ring = 10, Vitality = 5, Diamond = diamonds });
        var economy = VuzMapper.Global.Get<IEconomyService>()!;
        var words = price.Split(' ');
        // In "gold 100" the last word is the amount, so no question is wanted. The vitality check
        // takes no such flag.
        var (amount, ask) = (int.Parse(words[1]), words[^1] == "ask");
        switch (words[0])
        {
            case "gold": economy.TestGoldOrDiamond(amount, Note, ask); break;
            case "ring": economy.TestRingOrDiamond(amount, Note, ask); break;
            case "vitality": economy.TestVitalityOrDiamond(amount, Note); break;
            // Only prices that begin with "both" get here, and their third word is the number of
            // rings.
            default: economy.TestGoldRingOrDiamond(amount, int.Parse(words[2]), Note, ask); break;
        }
    }

    void Note(ConsumeState state) => _said.Add($"{state}");

    /// <summary>
    /// A question must have an action for Yes, or agreeing fails here. The one for No may be
    /// missing.
    /// </summary>
    void IVuzHandler<YesNoDialogVo>.Handle(YesNoDialogVo dialog)
    {
        Say(dialog.Message);
        if (_agrees) dialog.OnYes!();
        else dialog.OnNo?.Invoke();
    }

    void IVuzHandler<OkDialogVo>.Handle(OkDialogVo dialog) => Say(dialog.Message);

    /// <summary>
    /// Line breaks become bars and markup tags are cut out, so a row can state the text as the
    /// player reads it.
    /// </summary>
    void Say(string? message) => _said.Add(System.Text.RegularExpressions.Regex.Replace(message!.Replace('\n', '|'), "<[^>]*>", ""));
}
