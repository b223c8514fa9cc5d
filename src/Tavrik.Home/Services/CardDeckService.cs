namespace Tavrik;

/// <summary>
/// Tells the server which decks the player has chosen: when he has stopped leafing through them, or just before the next request of a
/// screen, since that may start a game with them.
/// </summary>
sealed class CardDeckService : ICardDeckService
{
    const int ScreenChannel = 1, DeckChannel = 4;
    static readonly TimeSpan CardDeckSendTime = TimeSpan.FromSeconds(1);

    DateTime _lastRequestTime;

    // What the server doesn't know yet, and what it knows.
    Choice? _wanted, _known;

    public CardDeckService() => TavrikClientGlobal.Sender.Sending += channel =>
    {
        if (channel == ScreenChannel) Send();
    };

    public CardDeckTypes AttackCardDeck => Current.Attack;
    public CardDeckTypes DefendCardDeck => Current.Defend;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    static Choice Current => Cache.Data is { } data ? new(data.Id, data.SelectedAttackCardDeck, data.SelectedDefendCardDeck) : default;

    public bool RequestChangeAttackCardDeck(CardDeckTypes deck) => Choose(Current with { Attack = deck });
    public bool RequestChangeDefendCardDeck(CardDeckTypes deck) => Choose(Current with { Defend = deck });

    /// <summary>Called in each step.</summary>
    public void Update()
    {
        // A clock that was set back ends the wait, too.
        if (_wanted != null && (LocalTime.UtcNow - _lastRequestTime).Duration() >= CardDeckSendTime) Send();
    }

    bool Choose(Choice choice)
    {
        var before = Current;
        if (!Cache._ChangeCardDeck(choice.Attack, choice.Defend)) return false;
        if (_known?.Player != choice.Player) _known = before;
        _wanted = choice;
        _lastRequestTime = LocalTime.UtcNow;
        return true;
    }

    void Send()
    {
        if (_wanted is not { } choice || !TavrikClientGlobal.IsLoggedIn
            || TavrikClientGlobal.GameClient?.IsChannelBusy(DeckChannel) != false) return;
        _wanted = null;
        if (choice.Player != Cache.PlayerId) return;
        Logs.LogDebug($"Change Card Deck : {choice.Attack} {choice.Defend}");
        TavrikClientGlobal.Sender.SendChangeCardDeck(new() { AttackCardDeck = choice.Attack, DefendCardDeck = choice.Defend })
            .OnResult(_ => _known = choice)
            .OnError(error => OnFailed(choice, error));
    }

    void OnFailed(Choice choice, ErrorResult error)
    {
        // The player has chosen again meanwhile, or another one has logged in.
        if (_wanted != null || choice.Player != Cache.PlayerId) return;
        if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) _wanted = choice;
        else if (_known is { } known) Cache.ChangeCardDeck(known.Attack, known.Defend);
    }

    readonly record struct Choice(long Player, CardDeckTypes Attack, CardDeckTypes Defend);
}
