namespace Tavrik;

/// <summary>
/// The cat that opens the window with the daily tasks and the timer chest. Icons above it show what the player can collect there.
/// </summary>
public sealed class Gui_Item_CatRingBehavior() : ViewBehaviour<GameData>(provideMe: false)
{
    const int MaxTasks = 4;

    CatView _cat = null!;
    Image _chest = null!;

    public Control ChestBtn => _cat.Button;

    /// <summary>An icon for the chest if it is ready, and a star for each reward of a task.</summary>
    public SceneObject IconBox { get; private set; } = null!;

    protected override void Build()
    {
        _cat = CatView.Create("RingCat");
        _cat.Text.Text = ClientText.Label_Tasks;
        IconBox = Row(-4, _chest = Image("Chest/Quality1_little", 34, 34).Hidden());
        for (var i = 0; i < MaxTasks; i++) IconBox.With(Image("Icons/Star", 24, 24).Hidden());
        Frame(CatView.Width, CatView.Height, null, _cat, IconBox.Top(2).Right(2));
        ChestBtn.Id("HomePage_RingCat", "NormalButton");
        ChestBtn.Clicked += () => Handle(AchievementVo.Empty);
        IconBox.ScaleTo(1.1f, 0.8f).Loop(repeat: Repeat.BackAndForth);
    }

    protected override void OnStart()
    {
        Listeners += Rexes.SecondAction.AddActionListener(UpdateMarks);
        Listeners += DataCache.DailyTaskUpdated.AsVuzListener().Subscribe(_ => UpdateMarks());
        Listeners += DataCache.ChestUpdated.AsVuzListener().Subscribe(_ => UpdateMarks());
        base.OnStart();
    }

    protected override void UpdateDisplay() => UpdateMarks();

    void UpdateMarks()
    {
        if (DataCache.Data == null || DataCache.ServerTime == null) return;
        _chest.Active = DataCache.CanGetTimerChestReward(DataCache.Now);
        var done = DataCache.CountDailyTaskReward();
        for (var i = 1; i <= MaxTasks; i++) IconBox.Child(i)!.Active = i <= done;
        _cat.Show(isReady: _chest.Active || done > 0);
    }
}
