namespace Tavrik;

/// <summary>
/// Notifies the server when the player has chosen other decks. This happens one second after the last change, or just
/// before the next request of a screen, because that could start a game with these decks.
/// </summary>
sealed class CardDeckService : ICardDeckService
{
    public const int Channel = 4;
    public static readonly TimeSpan CardDeckSendTime = TimeSpan.FromSeconds(1);

    DateTime _lastRequestTime;

    // The choice that still has to be sent, and the last one that the server knows.
    Choice? _wanted, _known;

    public CardDeckService() => Sender.Sending += channel =>
    {
        if (channel == ScreenChannel.Number) Send();
    };

    public CardDeckTypes AttackCardDeck => Current.Attack;
    public CardDeckTypes DefendCardDeck => Current.Defend;

    static Choice Current => DataCache.Data is { } data ? new(data.Id, data.SelectedAttackCardDeck, data.SelectedDefendCardDeck) : default;

    public bool RequestChangeAttackCardDeck(CardDeckTypes deck) => Choose(Current with { Attack = deck });
    public bool RequestChangeDefendCardDeck(CardDeckTypes deck) => Choose(Current with { Defend = deck });

    /// <summary>Called in each step.</summary>
    public void Update()
    {
        // The choice is also sent if the clock was set back.
        if (_wanted != null && (LocalTime.UtcNow - _lastRequestTime).Duration() >= CardDeckSendTime) Send();
    }

    bool Choose(Choice choice)
    {
        var before = Current;
        if (!DataCache._ChangeCardDeck(choice.Attack, choice.Defend)) return false;
        if (_known?.Player != choice.Player) _known = before;
        _wanted = choice;
        _lastRequestTime = LocalTime.UtcNow;
        return true;
    }

    void Send()
    {
        if (_wanted is not { } choice || !IsLoggedIn
            || GameClient?.IsChannelBusy(Channel) != false) return;
        _wanted = null;
        if (choice.Player != DataCache.PlayerId) return;
        Logs.LogDebug($"Change Card Deck : {choice.Attack} {choice.Defend}");
        Sender.SendChangeCardDeck(new() { AttackCardDeck = choice.Attack, DefendCardDeck = choice.Defend })
            .OnResult(_ => _known = choice)
            .OnError(error => OnFailed(choice, error));
    }

    void OnFailed(Choice choice, ErrorResult error)
    {
        // The player has chosen other decks in the meantime, or another player has logged in.
        if (_wanted != null || choice.Player != DataCache.PlayerId) return;
        if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) _wanted = choice;
        else if (_known is { } known) DataCache.ChangeCardDeck(known.Attack, known.Defend);
    }

    readonly record struct Choice(long Player, CardDeckTypes Attack, CardDeckTypes Defend);
}
