namespace Tavrik;

/// <summary>
/// Sends the requests that start games, which cost vitality. If the connection is lost before the answer arrives, the
/// next login shows whether the server has started the game. In this case, the player has already paid for it.
/// </summary>
static class GameStart
{
    // The start that wasn't answered, as text, so that it can be kept until the program runs again. Empty if there is none.
    static string Unanswered
    {
        get => Theatre.Current.Preferences.GetText(Key);
        set => Theatre.Current.Preferences.Set(Key, value);
    }

    static string Key => "start " + DataCache.PlayerPubId;

    /// <summary>Whether the server has started this game, but the player hasn't entered it yet.</summary>
    /// <param name="game">A text that is different for all games that the player could start.</param>
    public static bool IsPaid(string game) =>
        DataCache.Data is { IsLevelStarted: true } or { IsBattleStarted: true }
        && Unanswered is var start && start.StartsWith(game + " ", StringComparison.Ordinal) && start != Describe(game);

    /// <summary>Starts a game and then enters it. If it was paid for earlier, the player enters without a request.</summary>
    public static void Send<T>(string game, Func<IFuture<T>> request, Action enter, Action<ErrorResult> onError)
    {
        if (IsPaid(game))
        {
            Enter();
            return;
        }
        var start = Describe(game);
        request().OnResult(_ => Enter()).OnError(error =>
        {
            Unanswered = PendingWin.IsUnanswered(error) ? start : "";
            onError(error);
        });

        void Enter()
        {
            Unanswered = "";
            enter();
        }
    }

    // With the time of the last start, the same game can be told apart from one that the player has left in the middle.
    static string Describe(string game) => $"{game} {DataCache.Data?.LevelStartTime.Ticks}";
}
