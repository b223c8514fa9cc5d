using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>Settles a finished game with the server and returns to the home page. Each game needs its own settlement.</summary>
public interface IGameSettlementHandler
{
    /// <summary>Stores a game that is won but hasn't ended yet, so that the win counts even if the program ends now.</summary>
    void StoreWin(QuorlBoard board);

    /// <summary>Creates the request for a won game. It stays the same, even if it has to be sent several times.</summary>
    void SetupWinRequest(IWinWindow winWindow);
    void HandleWinRequest(IWinWindow winWindow);

    /// <summary>Called when the player has seen all rewards.</summary>
    void FinishWinRequest(IWinWindow winWindow);

    void SetupLoseRequest(ILoseWindow loseWindow);
    void HandleLoseRequest(ILoseWindow loseWindow);
}

/// <summary>The window of a won game, as its settlement uses it.</summary>
public interface IWinWindow
{
    QuorlBoard Board { get; }
    void Show(WinResult won);

    /// <summary>Lets the player send the request again, because there was no reply.</summary>
    void AskForResending();
}

/// <summary>The window of a lost game, as its settlement uses it.</summary>
public interface ILoseWindow
{
    QuorlBoard Board { get; }

    /// <summary>Whether the player has left the game before its end.</summary>
    bool GiveUp { get; }

    void AskForResend();

    /// <summary>
    /// Continues after a lost game. After a battle, the player first reads the window and continues with its button instead.
    /// </summary>
    void Finish(Action goOn);
}
