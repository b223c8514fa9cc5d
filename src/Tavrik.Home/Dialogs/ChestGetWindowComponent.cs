namespace Tavrik;

/// <summary>
/// Unpacks a reward that the player has already received. The chest shakes and opens. Then each press brings the next card, while the
/// previous ones lie below.
/// </summary>
public sealed partial class ChestGetWindowComponent() : AnswerWindow<ChestGetVo>(WindowLayers.Normal), IVuzHandler<RewardInfo>
{
    const float ShakingTime = 1, ShortShakingTime = 0.3f;

    readonly List<(RewardVo Reward, ChestCardComponent Card)> _cards = [];
    ChestQuality _quality;
    Action? _nextAction, _additionalCallBack;

    // The number of cards that have left the chest.
    int _count;

    protected override float Dimming => 0.84f;

    void IVuzHandler<RewardInfo>.Handle(RewardInfo value) =>
        Handle(new ChestGetVo { Reward = value, Quality = ChestQuality.Quality3, AdditionalRate = 1 });

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<RewardInfo>(this);
    }

    protected override void Ask(ChestGetVo vo)
    {
        ResetWindow();
        SetupWindow(vo);
        PopUp(forceClearOthers: true);
    }

    protected override Action GetUnanswered(ChestGetVo vo) => () => Finish(vo);

    void SetupWindow(ChestGetVo vo)
    {
        if (RewardInfo.IsNullOrEmpty(vo.Reward))
        {
            _nextAction = End;
            return;
        }
        _quality = vo.Quality;
        _additionalCallBack = vo.AdditionalCallBack;
        _title.Text = vo.Reward!.Type switch
        {
            RewardTypes.FirstTime => ClientText.RewardTitle_LevelClear,
            RewardTypes.Challenge => ClientText.RewardTitle_Challenge,
            RewardTypes.Star3 => ClientText.RewardTitle_Star3,
            RewardTypes.Hotpot => ClientText.RewardTitle_Hotpot,
            _ => ClientText.RewardTitle_Chest,
        };
        _additionalButton.Text = ClientText.GetButtonText_AdditionalReward.GetDescriptionFormat(vo.AdditionalRate);
        foreach (var reward in RewardVoHelper.CreateRewardVos(vo.Reward, vo.Later))
            if (ChestCardComponent.Create(reward) is { } card) _cards.Add((reward, card));
        var shakingTime = vo.IsQuick ? ShortShakingTime : ShakingTime;
        PutIntoChest(shakingTime);
        Rexes.PlaySound.Invoke(Sounds.UI_OpenChestBig);
        this.After(shakingTime, () => OnChestOpen(vo.IsQuick));
    }

    void OnChestOpen(bool isQuick)
    {
        ShowOpenChest();
        if (isQuick && _cards.Count > 0) ShowAll();
        else ShowCurrent();
    }

    /// <summary>Takes the next card out of the chest. If there is none left, shows all cards together.</summary>
    void ShowCurrent()
    {
        if (_count == _cards.Count)
        {
            GatherAll();
            return;
        }
        var (reward, card) = _cards[_count++];
        PlayRarity(reward);
        ShowCaption(reward, card);
        FlyOut(card, RewardVoHelper.GetRarity(reward));
        ShowHolding(reward);
        _nextAction = ShowNext;
    }

    /// <summary>Puts the current card next to the previous ones, and shows the next card.</summary>
    void ShowNext()
    {
        HideCaption();
        LayDown(_count - 1);
        ShowCurrent();
        // A double click mustn't skip a card that the player hasn't seen.
        var next = _nextAction;
        _nextAction = null;
        this.After(LayingTime, () => _nextAction = next);
    }

    void ShowAll()
    {
        foreach (var (_, card) in _cards) TakeOut(card);
        PlayRarity(_cards.MaxBy(static card => RewardVoHelper.GetRarity(card.Reward)).Reward);
        GatherAll();
    }

    void End()
    {
        if (_additionalCallBack != null && !Rexes.RequireCharacterLevelUpPop.Value)
        {
            OfferMore();
            return;
        }
        Answer(GetUnanswered);
    }

    void TakeMore()
    {
        var more = _additionalCallBack;
        _additionalCallBack = null;
        more?.Invoke();
        _nextAction?.Invoke();
    }

    void TakeNoMore()
    {
        _additionalCallBack = null;
        _nextAction?.Invoke();
    }

    /// <summary>If the reward has raised the player's level, this is celebrated before the sender of the reward is called back.</summary>
    void Finish(ChestGetVo vo)
    {
        Guard.Run(static () => Rexes.DoControllerEvent.Invoke(GuiTypes.OnChestWindowClose));
        if (Rexes.RequireCharacterLevelUpPop.Value) Handle(new CharacterLevelUpVo { CallBack = vo.CallBack });
        else vo.CallBack?.Invoke();
    }

    static void PlayRarity(RewardVo reward)
    {
        // Currencies, and cards that only strengthen a pet, have the sound of a small reward.
        if (reward is { Type: ResourceType.Currency } or { Data: CardInstance { Strengthen: > 0 }, Count: 0 })
            Rexes.PlaySound.Invoke(Sounds.UI_ItemRewardSmall);
        else Rexes.PlayRare.Invoke(RewardVoHelper.GetRarity(reward));
    }
}
