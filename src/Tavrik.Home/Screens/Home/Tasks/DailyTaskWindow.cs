/*
 * Shows a pop-up with the timer chest on top and a column of task rows below it. RefreshTasks runs
 * when the task data changes. RefreshChest runs when the chest changes and on each SecondAction,
 * because its remaining time counts down. Both return at once unless the window is popped up and
 * player data exists, so Open pops the window up before it calls Refresh, which runs both.
 */
namespace Tavrik;

/// <summary>The daily tasks, and above them the timer chest, which can be opened every few hours.</summary>
public sealed class DailyTaskWindow() : PopUpWindow<AchievementVo>(WindowLayers.Assist)
{
    /// <summary>
    /// Rows are created on demand and then reused. The list doesn't shrink; rows without a task are
    /// only made inactive.
    /// </summary>
    readonly List<DayWorkBoxComponent> _rows = [];
    SceneObject _tasks = null!, _chestReady = null!;
    ProgressBarComponent _chestProgress = null!;
    Control _chestButton = null!;
    Image _chestFace = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Listeners += Rexes.SecondAction.AddActionListener(RefreshChest);
        Listeners += DataCache.ChestUpdated.AsVuzListener().Subscribe(_ => RefreshChest());
        // The experience for a task can raise the player's level. Another window that opens next celebrates this itself.
        WindowClosed += static () => QueuedAction.Do(static () =>
        {
            // Both conditions are read when the queued action runs, not at the moment of closing.
            if (Rexes.RequireCharacterLevelUpPop.Value && !Rexes.IsAnyWindowPopped.Value)
                VuzMapper.Global.Handle(new CharacterLevelUpVo());
        });
        // A new day with other tasks can start while the window is open.
        Listeners += DataCache.DailyTaskUpdated.AsVuzListener().Subscribe(_ => RefreshTasks());
        Listeners += DataCache.DailyTaskCleared.AsVuzListener().Subscribe(_ => RefreshTasks());
    }

    protected override void Open(AchievementVo vo)
    {
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override void Refresh()
    {
        RefreshTasks();
        RefreshChest();
    }

    protected override SceneObject BuildWindow() =>
        Window(new() { Title = ClientText.Label_DailyTask, Closes = true, Width = 464 }, Chest(), _tasks = Column(10));

    SceneObject Chest()
    {
        var picture = Image(ResPathHelper.GetChestTexture(ChestQuality.Quality1, open: false), 108, 97).Left(2);
        _chestFace = Image("Ui/RowHere").Fill(0, 6, 0, 0).Hidden();
        _chestButton = PressArea(PressChest).Id("DailyTask_TimerChest", "NormalButton");
        _chestProgress = ProgressBarComponent.Build(278);
        _chestProgress.DisableLightOnFull = true;
        return Box(416, 104, _chestFace, Image("Effects/Glow", 150, 130).Left(-20), picture,
            Label(ClientText.Label_TimerChest, 26, width: 270, align: Align.Left).At(124, 18), _chestProgress.At(124, 54),
            _chestReady = Box(30, 30, Image("Ui/BadgeDot", 30, 32).Fill()).At(84, 12).Hidden(), _chestButton);
    }

    void RefreshTasks()
    {
        if (!IsPoppedUp() || DataCache.Data is not { } data) return;
        var count = 0;
        // The slot index and the row number can differ, because slots without a task are skipped.
        // With tasks in slots 0 and 2 only, rows 0 and 1 are shown, but the second row keeps index
        // 2, which its claim request needs.
        foreach (var (index, slot) in data.DailyTaskSlots.Index())
        {
            if (slot?.GetDailyTaskObject() is not { } task) continue;
            if (count == _rows.Count)
            {
                _rows.Add(Make<DayWorkBoxComponent>());
                _tasks.With(_rows[count]);
            }
            _rows[count].Active = true;
            _rows[count++].Show(index, slot, task);
        }
        foreach (var row in _rows.Skip(count)) row.Active = false;
    }

    void RefreshChest()
    {
        if (!IsPoppedUp() || DataCache.Data == null) return;
        var (rest, hours) = (DataCache.GetTimerChestRestTime(), QuorlGameConfig.Default!.TimerChestHours);
        var isReady = rest <= TimeSpan.Zero;
        _chestProgress.SetText(isReady ? "" : DateTimeHelper.GetFormatString(rest));
        // The bar shows the part of the wait that is over: with 1 of 4 hours left, it is 1 - 1/4 =
        // 0.75.
        _chestProgress.UpdateProgress(isReady ? 1 : 1 - (float)rest.TotalHours / hours);
        // The active state of the face remembers what was shown last. Without this return, the
        // pulse of the badge would start again every second.
        if (_chestFace.Active == isReady) return;
        _chestFace.Active = _chestReady.Active = isReady;
        // The endless pulse can stop at any size up to 1.3, so the scale is reset before the badge
        // is shown or hidden.
        _chestReady.StopMotions();
        _chestReady.Scale = Vector2.One;
        if (isReady) _chestReady.ScaleTo(1.3f, 0.3f).Loop(repeat: Repeat.BackAndForth);
    }

    void PressChest()
    {
        // While time is left, a press only opens the details of the chest at the button's
        // position, and no request is sent.
        if (DataCache.GetTimerChestRestTime() > TimeSpan.Zero)
        {
            Handle(new ChestDetailVo { Pos = _chestButton.Object.WorldPosition, ChestType = ChestTypes.Timer });
            return;
        }
        Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer }).OnResult(result =>
        {
            if (!result.IsSuccess) return;
            Handle(new ChestGetVo
            {
                Reward = result.Rewards, Quality = ChestQuality.Quality1,
                CallBack = () => Get<CurrencyFlyEffectComponent>()?.StartRewardFly(result.Rewards, _chestButton),
            });
        }).OnError(Handle);
    }
}
