namespace Tavrik;

// The requests of the buttons. The player may take some time to answer a question about diamonds, so each callback
// checks again whether the dialog can still act.
partial class BattleAssessmentDialog
{
    void HandleRefresh()
    {
        if (!CanAct) return;
        Pay.Gold(DataCache.GetRefreshBattlePrice(DataCache.Now), useDiamond =>
        {
            if (CanAct) OnRefreshHandle(useDiamond);
        });
    }

    /// <summary>Asks for another opponent.</summary>
    void OnRefreshHandle(bool consumeDiamond)
    {
        WhenIdle(() => Sender.SendRefreshBattle(new() { ConsumeDiamond = consumeDiamond }).OnResult(static _ =>
        {
            ShowNextOpponent();
            Rexes.AddStat.Invoke("RefreshBattle", null);
        }).OnError(error =>
        {
            SetBusy(false);
            Handle(error);
        }));
    }

    /// <summary>Loads the scene again with the board of the offered opponent.</summary>
    static void ShowNextOpponent()
    {
        Rexes.ClosePopupWindows.Invoke();
        GamePlays.SetupChallengeBattle(DataCache.Data!.CurrentBattleMatch!);
        Rexes.CloseDoorToGameScene.Invoke();
    }

    /// <summary>Sends a request unless the window has closed in the meantime, because a new login has brought the next opponent.</summary>
    void WhenIdle(Action send)
    {
        SetBusy(true);
        ScreenChannel.WhenIdle(() =>
        {
            if (IsPoppedUp()) send();
        });
    }

    void HandleStartBattle()
    {
        if (!CanAct) return;
        if (_match == null && _resIsland == null && _guildAdventure == null) Begin(Board);
        else if (GameStart.IsPaid(Opponent)) StartBattle(consumeDiamond: false);
        else
            Pay.Vitality(DataCache.GetBattleVitiality(), consumeDiamond =>
            {
                if (CanAct) StartBattle(consumeDiamond);
            });
    }

    string Opponent => _match != null ? $"battle {_match.PlayerId} {_match.Seed}" : $"battle {_resIsland?.Id ?? "of the guild"}";

    void StartBattle(bool consumeDiamond)
    {
        if (_match != null) HandleStartChallenge(consumeDiamond);
        else if (_resIsland != null) HandleStartResourceIsland(_resIsland.Id, consumeDiamond);
        else HandleStartGuildAdventure();
    }

    void HandleStartChallenge(bool consumeDiamond) => Start(() => Sender.SendStartBattle(new()
    {
        CardDeck = DataCache.Data!.SelectedAttackCardDeck, ConsumeDiamond = consumeDiamond, Brief = Board.GetBattleBrief(),
    }));

    void HandleStartResourceIsland(string id, bool consumeDiamond) => Start(() => Sender.SendStartResIslandBattle(new()
    {
        Id = id, CardDeck = DataCache.Data!.SelectedAttackCardDeck, ConsumeDiamond = consumeDiamond, Brief = Board.GetBattleBrief(),
    }));

    void HandleStartGuildAdventure() => Start(static () => Sender.SendEnterGuildAdventure(new()));

    void Start<T>(Func<IFuture<T>> request) where T : class
    {
        var board = Board;
        WhenIdle(() => GameStart.Send(Opponent, request, _ => Begin(board), error =>
        {
            // The server may have started the battle, and the player can only get back to it from here.
            if (PendingWin.IsUnanswered(error)) ShowError(error, () => SetBusy(false));
            else LeaveAfter(error);
        }));
    }

    static void Begin(QuorlBoard board)
    {
        Rexes.ClosePopupWindows.Invoke();
        board.HandleAssessmentStart();
    }

    void HandleExit()
    {
        if (!CanAct) return;
        if (_match == null)
        {
            GoHome();
            return;
        }
        WhenIdle(() => Sender.SendCancelBattle(new()).OnResult(_ => GoHome()).OnError(LeaveAfter));
    }

    void LeaveAfter(ErrorResult error) => ShowError(error, GoHome);

    void ShowError(ErrorResult error, Action then) =>
        Handle(new ErrorResultVo { Message = error.Message, StatusCode = error.StatusCode, CallBack = then });
}
