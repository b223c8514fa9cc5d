namespace Tavrik;

/// <summary>
/// Lets the player continue the game, change the settings or give up. Opens with Escape, or with the button above the board.
/// </summary>
public sealed class StopWindowComponent() : PopUpWindowComponent(WindowLayers.Normal)
{
    bool _buttonEnabled = true, _asksToClose;
    Button _goOn = null!;

    /// <summary>The text of buttons that end the game. A replay has nothing to lose.</summary>
    internal static string LeaveText => GamePlays.IsReplaying ? ClientText.Game_Leave : ClientText.Game_GiveUp;

    public void SettingWindowShow()
    {
        // Once the game is decided, it ends automatically.
        if (Get<QuorlBoard>() is { IsReplaying: false } board && (board.IsWon || board.GameResult != GameResults.None)) return;
        PopUp(forceClearOthers: true);
    }

    /// <summary>Asks before the player loses something. Replays and games that are already won have nothing to lose.</summary>
    internal static void AskToLeave(Action leave)
    {
        if (GamePlays.IsReplaying || VuzMapper.Global.Get<QuorlBoard>() is { IsWon: true }) leave();
        else VuzMapper.Global.Handle(new YesNoDialogVo { Message = LossText, OnYes = leave });
    }

    static bool IsFree => GamePlays.Setup.GameMode switch
    {
        GameModeEnum.None => true,
        GameModeEnum.Level => DataCache.GetLevelVitality(GamePlays.Setup.PlayingLevelKey!) == 0,
        _ => false,
    };

    static string LossText => IsFree ? ClientText.AskGiveUp_Free
        : GamePlays.Setup.GameMode == GameModeEnum.GuildAdventure ? ClientText.AskGiveUp_Turn : ClientText.AskGiveUp;

    /// <summary>Leaves the game. In levels and cook-offs, the server is only told that the player has left.</summary>
    public void LoseAndExitThisLevel()
    {
        if (!_buttonEnabled) return;
        var setup = GamePlays.Setup;
        if (setup.Replay != null) ReturnHome.Start();
        // The goal was reached after the window had opened.
        else if (Get<QuorlBoard>() is { IsWon: true }) Close();
        else if (setup.GameMode is GameModeEnum.Level)
            Settle(static () => Sender.SendFinishLevel(new() { Info = FinishReport.OfExit() }));
        else if (setup.BattleMatch != null)
        {
            var exit = FinishReport.OfExit();
            exit.Towers = [.. setup.DefenseTowers];
            Settle(() => Sender.SendFinishBattle(new() { Info = exit }));
        }
        else
        {
            Close();
            Handle(LoseVo.GiveUp);
        }
    }

    /// <summary>Asks before the player closes the program in a game that they have paid for. If they close it again, it ends.</summary>
    protected override bool OnClosing()
    {
        if (_asksToClose || !IsAnythingAtStake) return true;
        _asksToClose = true;
        Handle(new YesNoDialogVo { Message = LossText, OnYes = Theatre.RequestExit, OnNo = () => _asksToClose = false });
        return false;
    }

    bool IsAnythingAtStake => GamePlays.Setup != null && !IsFree
        && Get<QuorlBoard>() is { IsWon: false, HasEnded: false, GameResult: GameResults.None } board
        && board.CurrentBattlePhase() != BattlePhase.Assessment;

    protected override SceneObject BuildWindow()
    {
        _goOn = Button(ClientText.Game_Continue, Close, width: 240).Id("Stop_Continue", "NormalButton");
        EscapeButton = _goOn;
        var isTimed = GamePlays.Setup.BattleTimeSpan > TimeSpan.Zero;
        return Window(new() { Title = isTimed ? ClientText.Game_TimeRunsOn : ClientText.Game_Paused, Width = 360 },
            _goOn, Button(ClientText.Label_Setting, static () => VuzMapper.Global.Handle(SettingVo.Empty), Skin.Quiet, 240),
            Button(LeaveText, () => AskToLeave(LoseAndExitThisLevel), Skin.Quiet, 240).Id("Stop_Leave", "NormalButton"));
    }

    void Settle<T>(Func<IFuture<T>> exit)
    {
        _buttonEnabled = false;
        // Nothing that happens on the board from now on can change the result.
        Get<QuorlBoard>()?.End();
        ButtonHelper.SetEnabledWithEffect(_goOn, false);
        ScreenChannel.WhenIdle(() => exit().OnResult(static _ => ReturnHome.Start()).OnError(error =>
        {
            if (!PendingWin.IsUnanswered(error))
            {
                ReturnHome.AfterError(error);
                return;
            }
            _buttonEnabled = true;
            Handle(error);
        }));
    }
}
