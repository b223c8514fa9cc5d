namespace Tavrik;

/// <summary>
/// Checks prices before requests. If the player can pay and agrees, the request is sent, with whether diamonds replace what is missing.
/// The server takes the price.
/// </summary>
static class Pay
{
    static IEconomyService Economy => VuzMapper.Global.Get<IEconomyService>()!;

    /// <param name="question">
    /// Names what the player buys, and has a placeholder for the price. The player has to agree even if they have enough gold.
    /// </param>
    public static void Gold(int price, Action<bool> send, ClientTextInfo? question = null)
    {
        if (question == null || !Economy.CanUseGold(price)) Economy.TestGoldOrDiamond(price, IfAgreed(send));
        else Ask(question, StringHelper.StringGold($"{price:#,0}"), () => send(false));
    }

    /// <summary>
    /// Returns an action for the answer to a question about a price. It does nothing after a new login, which may have changed the price.
    /// The window behind the question then shows the new one.
    /// </summary>
    public static Action UntilNextLogin(Action pay)
    {
        var player = DataCache.Data;
        return () =>
        {
            if (DataCache.Data == player) pay();
        };
    }

    /// <summary>Asks whether to pay a price in diamonds. If the player doesn't have enough, a message says so.</summary>
    /// <param name="question">Names what the player buys, and has a placeholder for the price.</param>
    public static void Diamonds(int price, ClientTextInfo question, Action send)
    {
        if (!Economy.CanUseDiamond(price)) VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.NotEnoughDiamond });
        else Ask(question, StringHelper.StringDiamond($"{price:#,0}"), send);
    }

    public static void Rings(int price, Action<bool> send) => Economy.TestRingOrDiamond(price, IfAgreed(send));
    public static void GoldAndRings(int gold, int rings, Action<bool> send) => Economy.TestGoldRingOrDiamond(gold, rings, IfAgreed(send));
    public static void Vitality(int price, Action<bool> send) => Economy.TestVitalityOrDiamond(price, IfAgreed(send));

    static void Ask(ClientTextInfo question, string price, Action onYes) =>
        VuzMapper.Global.Handle(new YesNoDialogVo { Message = question.GetTextFormat(price), OnYes = UntilNextLogin(onYes) });

    static Action<ConsumeState> IfAgreed(Action<bool> send) => state =>
    {
        if (state != ConsumeState.Cancel) send(state == ConsumeState.UseDiamond);
    };
}
