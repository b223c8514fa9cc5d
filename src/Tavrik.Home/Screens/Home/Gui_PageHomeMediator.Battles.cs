using Tavrik;

namespace TavrikScripts.GuiComponent;

// The way to the next opponent: questions that a player must answer first, the price, and the door.
partial class Gui_PageHomeMediator
{
    const float QuestionPause = 0.3f;

    /// <summary>Whoever attacks gives up his own protection.</summary>
    public void HandleBattleMatch1()
    {
        if (!Cache.IsInBattleProtectingTime(Cache.Now)) HandleBattleMatch2();
        else Ask(ClientText.StartBattleNoProtect, () => Target?.After(QuestionPause, HandleBattleMatch2));
    }

    public void HandleBattleMatch2() => VuzMapper.Global.Get<IEconomyService>()?.TestGoldOrDiamond(
        Cache.GetRefreshBattlePrice(Cache.Now), state =>
        {
            if (state != ConsumeState.Cancel) HandleBattleMatch3(consumeDiamond: state == ConsumeState.UseDiamond);
        });

    /// <summary>A full store has no room for what the battle may bring.</summary>
    public void HandleBattleMatch3(bool consumeDiamond)
    {
        if (!Cache.IsHotpotSlotFull()) HandleBattleMatch4(consumeDiamond);
        else Target?.After(QuestionPause, () => Ask(ClientText.StartBattleNoHotpot, () => HandleBattleMatch4(consumeDiamond)));
    }

    public void HandleBattleMatch4(bool consumeDiamond) =>
        TavrikClientGlobal.Sender.SendRefreshBattle(new() { ConsumeDiamond = consumeDiamond }).OnResult(static _ =>
        {
            if (Cache.Data?.CurrentBattleMatch is not { } match) return;
            GamePlays.SetupChallengeBattle(match);
            Rexes.CloseDoorToGameScene.Invoke();
            Rexes.AddStat.Invoke("RefreshBattle", null);
        }).OnError(VuzMapper.Global.Handle);

    static void Ask(string question, Action onYes) => VuzMapper.Global.Handle(new YesNoDialogVo { Message = question, OnYes = onYes });
}
