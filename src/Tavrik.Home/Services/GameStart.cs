namespace Tavrik;

/// <summary>
/// Sends the requests that start games, which cost vitality. If the connection is lost or the program is killed before
/// the answer arrives, the next login shows whether the server has started the game. In this case, the player has
/// already paid for it.
/// </summary>
static class GameStart
{
    /// <summary>Whether the server has started this game, but the player hasn't entered it yet.</summary>
    /// <param name="game">A text that is different for all games that the player could start.</param>
    public static bool IsPaid(string game) =>
        DataCache.Data is { IsLevelStarted: true } or { IsBattleStarted: true }
        && Rexes.LocalLevelStart.Value is { } start && start.StartsWith(game + " ", StringComparison.Ordinal) && start != Describe(game);

    /// <summary>Starts a game and then enters it. If it was paid for earlier, the player enters without a request.</summary>
    /// <param name="enter">Receives the server's answer, or null if there was no request.</param>
    public static void Send<T>(string game, Func<IFuture<T>> request, Action<T?> enter, Action<ErrorResult> onError) where T : class
    {
        if (IsPaid(game))
        {
            Enter(null);
            return;
        }
        // This is stored before the request, because the program may be killed before the answer arrives.
        Rexes.LocalLevelStart.Value = Describe(game);
        request().OnResult(Enter).OnError(error =>
        {
            if (!PendingWin.IsUnanswered(error)) Rexes.LocalLevelStart.Value = null;
            onError(error);
        });

        void Enter(T? answer)
        {
            Rexes.LocalLevelStart.Value = null;
            enter(answer);
        }
    }

    // The time of the last start distinguishes the game from an earlier one that the player has left.
    static string Describe(string game) => $"{game} {DataCache.Data?.LevelStartTime.Ticks}";
}
