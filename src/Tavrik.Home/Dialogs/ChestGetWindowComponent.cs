namespace Tavrik;

/// <summary>
/// Unpacks a reward that the player has already received. The chest shakes and opens. Then the cards fly out one after
/// the other, turn over and join the previous ones below.
/// </summary>
public sealed partial class ChestGetWindowComponent() : AnswerWindow<ChestGetVo>(WindowLayers.Normal), IVuzHandler<RewardInfo>
{
    const float ShakingTime = 1, ShortShakingTime = 0.3f, ShortestCardTime = 0.6f, NewsTime = 1.2f;

    readonly List<(RewardVo Reward, ChestCardComponent Card)> _cards = [];
    ChestQuality _quality;
    Action? _nextAction, _additionalCallBack;

    // The number of cards that have left the chest. When the last card has joined the others, it is one more.
    int _count;

    // See ChestGetVo.
    float _cardTime;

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
        _cardTime = vo.CardTime;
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
        foreach (var reward in RewardVoHelper.CreateRewardVos(vo.Reward))
            if (ChestCardComponent.Create(reward) is { } card) _cards.Add((reward, card));
        if (_cards.Count == 1) _nextButton.Text = ClientText.ButtonText_OK;
        var shakingTime = _cardTime == 0 ? ShortShakingTime : ShakingTime;
        PutIntoChest(shakingTime);
        Rexes.PlaySound.Invoke(Sounds.UI_OpenChestBig);
        this.After(shakingTime, OnChestOpen);
    }

    void OnChestOpen()
    {
        ShowOpenChest();
        _nextAction = Next;
        if (_cardTime == 0 && _cards.Count > 1) ShowAll();
        else ShowCurrent();
    }

    /// <summary>Shows the next card, or ends if there is none. Several cards are shown together before the end.</summary>
    void Next()
    {
        if (_count > _cards.Count || _cards.Count <= 1) End();
        else ShowAll();
    }

    /// <summary>Takes the next card out of the chest.</summary>
    void ShowCurrent()
    {
        if (_count >= _cards.Count) return;
        var (reward, card) = _cards[_count++];
        PlayRarity(reward);
        ShowCaption(reward, card);
        FlyOut(card, RewardVoHelper.GetRarity(reward));
        ShowHolding(reward);
        if (_cards.Count <= 1) return;
        this.After(_cardTime + (card.NewImage.Active ? NewsTime : 0), ShowNext);
        _cardTime = Math.Max(_cardTime * 0.8f, ShortestCardTime);
    }

    /// <summary>Puts the current card next to the previous ones. Then shows the next card, or all cards together.</summary>
    void ShowNext()
    {
        HideCaption();
        var index = _count - 1;
        if (_count == _cards.Count) _count++;
        LayDown(index);
        if (_count > _cards.Count) GatherAll();
        else ShowCurrent();
    }

    /// <summary>Takes all cards that are left out of the chest, and shows all cards together.</summary>
    void ShowAll()
    {
        this.StopMotions(MotionKinds.Call);
        HideCaption();
        for (var index = 0; index < _cards.Count; index++) TakeOut(_cards[index].Card, wasInside: index >= _count);
        _count = _cards.Count + 1;
        PlayRarity(_cards.MaxBy(static card => RewardVoHelper.GetRarity(card.Reward)).Reward);
        GatherAll();
    }

    void End()
    {
        if (_additionalCallBack != null && !Rexes.RequireCharacterLevelUpPop.Value) OfferMore();
        else Answer(GetUnanswered);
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
