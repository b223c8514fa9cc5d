using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>Settles the games of one mode with the server and leads the player home. Each game has its own.</summary>
public interface IGameSettlementHandler
{
    /// <summary>Notes how the game was won. From then on the same is sent, however often.</summary>
    void SetupWinRequest(IWinWindow winWindow);
    void HandleWinRequest(IWinWindow winWindow);

    /// <summary>The player has seen everything that he has won.</summary>
    void FinishWinRequest(IWinWindow winWindow);

    void SetupLoseRequest(ILoseWindow loseWindow);
    void HandleLoseRequest(ILoseWindow loseWindow);
}

/// <summary>What a settlement needs of the window of a won game.</summary>
public interface IWinWindow
{
    QuorlBoard Board { get; }
    void Show(WonGame won);

    /// <summary>No answer came: lets the player send the same again.</summary>
    void AskForResending();
}

/// <summary>What a settlement needs of the window of a lost game.</summary>
public interface ILoseWindow
{
    QuorlBoard Board { get; }

    /// <summary>The player has left the game before its end.</summary>
    bool GiveUp { get; }

    void AskForResend();

    /// <summary>Goes on once the player has read why he has lost.</summary>
    void Finish(Action goOn);
}
