using Tavrik;
using Sounds = Tavrik.Sounds;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>
/// Settles a finished game with the server. There is a derived class for each game mode, which creates the request and
/// reads the reply.
/// </summary>
public abstract class GameSettlement<TRequest, TResult> : IGameSettlementHandler where TRequest : class where TResult : class
{
    TRequest _request = null!;

    /// <summary>Whether the player has fought against another player. Guild adventures don't count.</summary>
    protected virtual bool IsAgainstPlayer => false;

    /// <summary>Whether the server is also notified when a game is lost.</summary>
    protected virtual bool ReportsLosses => true;

    /// <summary>The chest that contains the reward of the level.</summary>
    protected static ChestQuality LevelChest => GamePlays.Setup?.GetLevelBasicInfo()?.FirstTimeChestQuality ?? ChestQuality.Quality1;

    protected abstract TRequest CreateRequest(FinishLevelInfo info);
    protected abstract IFuture<TResult> Send(TRequest request);
    protected abstract WinResult Read(TResult result);

    protected virtual void OnWon(WinResult won) { }
    protected virtual void OnLost(bool giveUp) { }

    public void StoreWin(QuorlBoard board)
    {
        _request = CreateRequest(FinishReport.OfWin(board, IsAgainstPlayer));
        PendingWin.Store(_request);
    }

    public virtual void SetupWinRequest(IWinWindow winWindow)
    {
        StoreWin(winWindow.Board);
        Rexes.PlaySound.Invoke(IsAgainstPlayer ? Sounds.Game_Win_Challenge : Sounds.Game_Win_Level);
        Rexes.PlaySound.Invoke(Sounds.Voice_GameWin);
    }

    public void HandleWinRequest(IWinWindow winWindow) => ScreenChannel.WhenIdle(() => Send(_request).OnResult(result =>
    {
        var won = Read(result);
        PendingWin.Settle(won);
        winWindow.Show(won);
        OnWon(won);
    }).OnError(error =>
    {
        if (PendingWin.IsUnanswered(error)) winWindow.AskForResending();
        else
        {
            PendingWin.ForgetIfRefused(error);
            ReturnHome.AfterError(error);
        }
    }));

    /// <summary>
    /// Repeats the request for an earlier win that the server hasn't answered. The rewards are then shown on the home page.
    /// </summary>
    public void SendAgain(TRequest request) => Send(request).OnResult(result =>
    {
        PendingWin.Settle(Read(result));
        VuzMapper.Global.Get<Gui_PageHomeBehavior>()?.ShowRewardsOfGame();
    }).OnError(static error =>
    {
        error.LogError();
        PendingWin.ForgetIfRefused(error);
    });

    public virtual void FinishWinRequest(IWinWindow winWindow) => ReturnHome.Start();

    // A lost guild adventure is reported like a battle, because its destroyed towers still count.
    public void SetupLoseRequest(ILoseWindow loseWindow) =>
        _request = CreateRequest(FinishReport.OfLoss(loseWindow.Board, GamePlays.IsAnyBattle, loseWindow.GiveUp));

    public void HandleLoseRequest(ILoseWindow loseWindow)
    {
        if (!ReportsLosses)
        {
            loseWindow.Finish(ReturnHome.Start);
            return;
        }
        ScreenChannel.WhenIdle(() => Send(_request).OnResult(result =>
        {
            Rexes.IsGameServerStopping.Value = Read(result).ServerStopping;
            OnLost(loseWindow.GiveUp);
            loseWindow.Finish(ReturnHome.Start);
        }).OnError(error =>
        {
            if (PendingWin.IsUnanswered(error))
            {
                loseWindow.AskForResend();
                return;
            }
            error.LogError();
            ReturnHome.Start();
        }));
    }

    protected static IReadOnlyList<RewardInfo> Filled(params ReadOnlySpan<RewardInfo?> rewards)
    {
        var filled = new List<RewardInfo>();
        foreach (var reward in rewards)
            if (!RewardInfo.IsNullOrEmpty(reward)) filled.Add(reward!);
        return filled;
    }
}
