namespace Tavrik;

// The texts below the current card: its name, and how much of it the player has now.
partial class ChestGetWindowComponent
{
    const float CountingTime = 0.5f, Arrival = 0.3f;

    void ShowCaption(RewardVo reward, ChestCardComponent card)
    {
        // The sign on the card stays until the player has looked at the pet, but it is only announced with its first cards.
        var isFirst = card.NewImage.Active && reward.TotalCount == 0;
        var news = isFirst ? StringHelper.StringYellow(ClientText.New) : "";
        _cardIntro.Text = news + RewardVoHelper.GetName(reward);
        _introGroup.Active = true;
        _introGroup.Scale = default;
        _introGroup.ScaleTo(1, 0.5f, Ease.OutBack);
    }

    void HideCaption()
    {
        _introGroup.StopMotions();
        _introGroup.Active = false;
        _cardIntro.Text = "";
        _progressBar.StopMotions(MotionKinds.Value | MotionKinds.Call);
        _progressBar.Reset();
        _progressBar.Active = false;
    }

    void ShowHolding(RewardVo reward)
    {
        // Without a limit, there is no progress to show.
        if (GetLimit(reward) is not (> 0 and var limit)) return;
        var (before, after) = (reward.TotalCount, reward.TotalCount + reward.Count);
        // With a new level, experience starts again at 0. The bar shows how the last level became full, because the new one is only
        // announced after the rewards.
        if (reward.Data is CurrencyTypes.Experience && DataCache.GetCurrency(CurrencyTypes.Experience) is var now && after > now)
        {
            after = limit = DataCache.GetCharacterLevelConfig()?.LevelUpExp ?? limit;
            before = Math.Max(0, after + now - reward.Count);
        }
        _progressBar.Active = true;
        // If vitality is full, the rest of the reward waits on the server, so the amount before isn't known.
        if (reward.Data is CurrencyTypes.Vitality && after >= limit)
        {
            _progressBar.UpdateProgress(1, 1);
            _progressBar.SetText(ClientText.VitalityWaits);
            return;
        }
        ShowCount(before);
        _progressBar.UpdateProgress((float)before / limit, (float)after / limit);
        _progressBar.After(Arrival, () => _progressBar.Animate(before, after, CountingTime, count => ShowCount((int)count), Ease.Linear));

        void ShowCount(int count) => _progressBar.SetText($"{count:#,0}/{limit:#,0}");
    }

    /// <summary>Returns the amount at which the progress bar is full, or 0 if there is no limit.</summary>
    static int GetLimit(RewardVo reward) => reward.Data switch
    {
        CurrencyTypes.Experience => DataCache.GetNextLevelExperience(),
        CurrencyTypes.Vitality => DataCache.GetMaxVitality(),
        CurrencyTypes.Gold => DataCache.GetMaxGold(),
        CurrencyTypes.Ring or CurrencyTypes.Wasabi or CurrencyTypes.Ketchup or CurrencyTypes.Beer or CurrencyTypes.Sala
            or CurrencyTypes.SoySauce or CurrencyTypes.Jam => PlayerConfig.Default?.CurrencyBankingStorageMax ?? 0,
        CardInstance card => DataCache.GetPetItem(card.PetCard)?.GetNextLevel()?.CardNum ?? 0,
        _ => 0,
    };
}
