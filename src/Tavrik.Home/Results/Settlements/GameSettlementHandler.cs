using Tavrik;
using Sounds = Tavrik.Sounds;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>
/// Returns the settlement for a game mode. This class itself ends games that aren't reported to a server: levels that a
/// script has started, and trial games.
/// </summary>
public sealed class GameSettlementHandler : IGameSettlementHandler
{
    public static readonly GameSettlementHandler Empty = new();

    public static IGameSettlementHandler GetSettlement(GameModeEnum gameMode) => gameMode switch
    {
        GameModeEnum.Level => new GameSettlement_Level(),
        GameModeEnum.ChallengeBattle => new GameSettlement_Challenge(),
        GameModeEnum.ResourceIsland => new GameSettlement_ResIsland(),
        GameModeEnum.BlackIronActivity => new GameSettlement_BlackIronActivity(),
        GameModeEnum.SoloAdventure => new GameSettlement_SoloAdventure(),
        GameModeEnum.GuildAdventure => new GameSettlement_GuildAdventure(),
        _ => Empty,
    };

    void IGameSettlementHandler.StoreWin(QuorlBoard board) { }
    void IGameSettlementHandler.SetupWinRequest(IWinWindow winWindow) => Rexes.PlaySound.Invoke(Sounds.Game_Win_Level);

    void IGameSettlementHandler.HandleWinRequest(IWinWindow winWindow) =>
        winWindow.Show(new() { Star = GamePlays.Setup.GetStarByScore((int)winWindow.Board.TotalScore) });

    void IGameSettlementHandler.FinishWinRequest(IWinWindow winWindow) => Leave(winWindow.Board);
    void IGameSettlementHandler.SetupLoseRequest(ILoseWindow loseWindow) { }
    void IGameSettlementHandler.HandleLoseRequest(ILoseWindow loseWindow) => loseWindow.Finish(() => Leave(loseWindow.Board));

    static void Leave(QuorlBoard board)
    {
        // Trial games run without a login, so there is no home to return to.
        if (GamePlays.Setup is GameSetupLevel) ReturnHome.Start();
        else
            VuzMapper.Global.Handle(new YesNoDialogVo
            {
                Message = ClientText.Game_AskAgain, OnYes = board.Restart, OnNo = Rexes.HandleApplicationQuit.Invoke,
            });
    }
}
