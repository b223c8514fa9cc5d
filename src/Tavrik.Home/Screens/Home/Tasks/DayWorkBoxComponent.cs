/*
 * One row of the daily task window. Build creates the parts once, and Show fills them in, again
 * and again for different tasks, since the window reuses its rows. Show also stores the index and
 * the task that Claim needs and decides whether the row can be pressed, so it has to run before a
 * press can be handled.
 */
namespace Tavrik;

/// <summary>A daily task with its progress and its reward. When the task is done, pressing it claims the reward.</summary>
public sealed class DayWorkBoxComponent : Component
{
    const float Width = 416, Height = 60;

    Image _face = null!, _icon = null!, _check = null!;
    Label _name = null!, _value = null!;
    ProgressBarComponent _progress = null!;
    Control _press = null!;
    DailyTaskInfo _task = null!;

    /// <summary>The index of the task among the player's tasks.</summary>
    public int BoxIndex { get; private set; }

    public void Show(int index, DailyTaskSlotItem slot, DailyTaskInfo task)
    {
        (BoxIndex, _task) = (index, task);
        var isDone = slot.Value >= task.MaxValue;
        _name.Text = task.TextType.GetText();
        _value.Text = $"{task.RewardValue:#,0}";
        _icon.Key = CardPictures.OfCurrency(task.RewardType.ToString());
        _progress.SetText($"{slot.Value}/{task.MaxValue}");
        // The bar stays at 1 when the value passes the maximum, while the text still shows the
        // real numbers, such as 7/5. A maximum of 0 counts as done here and is therefore not used
        // as a divisor.
        _progress.UpdateProgress(isDone ? 1 : (float)slot.Value / task.MaxValue);
        // The claimed state is tested first, because a claimed task normally counts as done too.
        _face.Key = slot.IsClaimed ? "Ui/RowOff" : isDone ? "Ui/RowHere" : "Ui/Row";
        Object.Alpha = slot.IsClaimed ? 0.5f : 1;
        (_progress.Active, _check.Active) = (!slot.IsClaimed, slot.IsClaimed);
        _press.Interactable = isDone && !slot.IsClaimed;
        _press.Id($"DailyTask_{index}", "NormalButton");
    }

    protected override void Build()
    {
        _progress = ProgressBarComponent.Build(116).Set(static bar => bar.DisableLightOnFull = true);
        _face = Image("Ui/Row").Fill();
        _face.CatchesPointer = true;
        _press = _face.Object.Add<Control>();
        _press.Clicked += Claim;
        Frame(Width, Height, null, _face, _name = Label("", 24, Palette.Ink, 176, 32, Align.Left).Left(16), _progress.Left(200),
            _check = Image("Ui/CheckBoxOn", 36, 36).Left(240), _icon = Image(null, 38, 38).Left(322),
            _value = Label("", 24, Palette.Ink, 48, 30, Align.Left).Left(364));
    }

    void Claim()
    {
        // This is worked out before the request, because the reward may already be in the balance
        // when the result arrives. With 90 of at most 100, a reward of 20 is too much, but one of
        // 10 just fits.
        var isTooMuch = _task.RewardType == CurrencyTypes.Vitality
            && DataCache.GetCurrency(CurrencyTypes.Vitality) + _task.RewardValue > DataCache.GetMaxVitality();
        Sender.SendClaimDailyTaskReward(new() { Index = BoxIndex }).OnResult(result =>
        {
            VuzMapper.Global.Get<CurrencyFlyEffectComponent>()?.StartRewardFly(result.Rewards, this);
            if (isTooMuch) ToolTipComponent.Instance?.ShowTooltip(ClientText.VitalityWaits, _icon);
            Rexes.PlaySound.Invoke(Sounds.UI_ItemRewardSmall);
            Rexes.AddStat.Invoke("ClaimDailyReward", null);
        }).OnError(VuzMapper.Global.Handle);
    }
}
