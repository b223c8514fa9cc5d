using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// Stores a game as won as soon as its goal is reached, because the show and the win window take some time. The win is
/// stored again for each further star, and forgotten if the game continues or is lost after all.
/// </summary>
sealed class WinKeeper : Component
{
    // The longest show in steps of the stage. It normally takes less than a minute.
    const int LongestShow = 3 * 60 * 60;

    readonly IGameSettlementHandler _settlement = GameSettlementHandler.GetSettlement(GamePlays.Setup.GameMode);

    // At the start of a game, this forgets the win of an earlier one, which the server no longer accepts.
    int _storedStars = -1;

    public required QuorlBoard Board { get; init; }

    protected override void OnUpdate()
    {
        if (_settlement == GameSettlementHandler.Empty || Board.HasEnded) return;
        var stars = Board.IsWon ? Math.Max(GamePlays.Setup.GetStarByScore((int)Board.SecuredScore), _storedStars) : 0;
        if (stars == _storedStars) return;
        _storedStars = stars;
        if (stars > 0) _settlement.StoreWin(Board);
        else PendingWin.Forget();
    }

    /// <summary>If the player closes the program during the show, runs the rest of it unseen, so that the final score counts.</summary>
    protected override void OnQuit()
    {
        if (_settlement == GameSettlementHandler.Empty) return;
        Theatre.IsWatched = false;
        for (var step = 0; Board.IsWon && !Board.HasEnded && step < LongestShow; step++) Theatre.Step();
    }
}
