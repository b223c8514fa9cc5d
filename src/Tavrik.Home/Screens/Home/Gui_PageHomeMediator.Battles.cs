using Tavrik;

namespace TavrikScripts.GuiComponent;

// The steps to the next opponent, in the order of their numbers: the question about the player's protection, the price,
// the question about a full hotpot shelf, and the request.
partial class Gui_PageHomeMediator
{
    const float QuestionPause = 0.3f;

    /// <summary>Starts the search for an opponent. The player is asked first if an attack would end their own protection.</summary>
    public void HandleBattleMatch1()
    {
        if (!DataCache.IsInBattleProtectingTime(DataCache.Now)) HandleBattleMatch2();
        else Ask(ClientText.StartBattleNoProtect, () => Target?.After(QuestionPause, HandleBattleMatch2));
    }

    public void HandleBattleMatch2() =>
        Pay.Gold(DataCache.GetRefreshBattlePrice(DataCache.Now), HandleBattleMatch3);

    /// <summary>Asks the player whether to go on if there is no room for another hotpot.</summary>
    public void HandleBattleMatch3(bool consumeDiamond)
    {
        if (!DataCache.IsHotpotSlotFull()) HandleBattleMatch4(consumeDiamond);
        else Target?.After(QuestionPause, () => Ask(LevelStarter.FullShelfQuestion, () => HandleBattleMatch4(consumeDiamond)));
    }

    public void HandleBattleMatch4(bool consumeDiamond) =>
        Sender.SendRefreshBattle(new() { ConsumeDiamond = consumeDiamond }).OnResult(static _ =>
        {
            if (DataCache.Data?.CurrentBattleMatch is not { } match) return;
            GamePlays.SetupChallengeBattle(match);
            Rexes.CloseDoorToGameScene.Invoke();
            Rexes.AddStat.Invoke("RefreshBattle", null);
        }).OnError(VuzMapper.Global.Handle);

    static void Ask(string question, Action onYes) => VuzMapper.Global.Handle(new YesNoDialogVo { Message = question, OnYes = onYes });
}
