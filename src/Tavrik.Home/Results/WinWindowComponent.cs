using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// A won game: when the server has settled it, the player sees what he has reached. Then he unpacks his rewards one after the other, and
/// is led home.
/// </summary>
public sealed partial class WinWindowComponent() : AnswerWindow<WinVo>(WindowLayers.Normal), IWinWindow
{
    readonly Queue<RewardInfo> _rewardList = [];
    IGameSettlementHandler _settlement = GameSettlementHandler.Empty;
    WonGame _won = new();

    protected override float Dimming => 0.84f;

    public QuorlBoard Board => Get<QuorlBoard>() ?? throw new InvalidOperationException("There is no game to win.");

    /// <summary>The server has answered: stars, score and button come one after the other, whatever becomes of the ones before.</summary>
    public void Show(WonGame won)
    {
        // It may have been closed meanwhile, or the whole scene.
        if (Object.IsDestroyed || !AwaitsAnswer) return;
        _won = won;
        foreach (var reward in won.Rewards) _rewardList.Enqueue(reward);
        PlayShow(won);
    }

    public void AskForResending() => Handle(new OkDialogVo
    {
        Message = ClientText.AskForResending, OnOk = () => QueuedAction.Do(() => _settlement.HandleWinRequest(this)),
    });

    protected override void Ask(WinVo vo)
    {
        if (!Board.End())
        {
            // The game was given up before.
            Answer(static _ => null);
            return;
        }
        _rewardList.Clear();
        _settlement = GameSettlementHandler.GetSettlement(GamePlays.Setup.GameMode);
        PrepareShow();
        PopUp(forceClearOthers: true);
        _settlement.SetupWinRequest(this);
        _settlement.HandleWinRequest(this);
    }

    protected override Action GetUnanswered(WinVo vo) => NextReward;

    void OnPressed() => Answer(GetUnanswered);

    void NextReward()
    {
        if (_rewardList.TryDequeue(out var reward))
        {
            var isLast = _rewardList.Count == 0;
            Handle(new ChestGetVo
            {
                Reward = reward, Quality = _won.ChestQuality, CallBack = NextReward,
                AdditionalCallBack = isLast ? _won.AdditionalReward : null, AdditionalRate = _won.AdditionalRate,
            });
        }
        else if (Rexes.RequireCharacterLevelUpPop.Value) Handle(new CharacterLevelUpVo { CallBack = Finish });
        else Finish();
    }

    void Finish() => _settlement.FinishWinRequest(this);
}
