using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// Shows the result of a won game as soon as the server has settled it. Then the player unpacks the rewards one after
/// the other and returns home.
/// </summary>
public sealed partial class WinWindowComponent() : AnswerWindow<WinVo>(WindowLayers.Normal), IWinWindow
{
    readonly Queue<RewardInfo> _rewardList = [];
    IGameSettlementHandler _settlement = GameSettlementHandler.Empty;
    WinResult _won = new();

    protected override float Dimming => 0.84f;

    public QuorlBoard Board => Get<QuorlBoard>() ?? throw new InvalidOperationException("There is no game to win.");

    /// <summary>Called after the server's reply. Shows the score, the stars and the button one after the other.</summary>
    public void Show(WinResult won)
    {
        // The window or the whole scene may have been closed in the meantime.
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
            // The player has already left the game.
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
                Reward = reward, Later = _rewardList.Aggregate(new RewardInfo(), static (sum, next) => sum.Combine(next)),
                Quality = _won.ChestQuality, CallBack = NextReward, IsQuick = Board.BoardView.IsShowSkipped,
                AdditionalCallBack = isLast ? _won.AdditionalReward : null, AdditionalRate = _won.AdditionalRate,
            });
        }
        else if (Rexes.RequireCharacterLevelUpPop.Value) Handle(new CharacterLevelUpVo { CallBack = Finish });
        else Finish();
    }

    void Finish() => _settlement.FinishWinRequest(this);
}
