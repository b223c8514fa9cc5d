/*
 * Shows the day's stars as a bar, or a sleeping cat once the challenge cat's limit is reached. New
 * data comes from the shelf and from the cat's own listener, and both end in UpdateDisplay.
 */
namespace Tavrik;

/// <summary>The cat that collects the stars from cook-offs. It opens the window with the day's star chests.</summary>
public sealed class Gui_Item_CatChallengeBehavior() : ViewBehaviour<ChestState>(provideMe: false)
{
    CatView _cat = null!;

    public Control ChallengeBtn => _cat.Button;
    public ProgressBarComponent Progress { get; private set; } = null!;

    protected override void Build()
    {
        _cat = CatView.Create("ChallengeCat");
        Progress = ProgressBarComponent.Build(82).Set(static bar => bar.DisableLightOnFull = true);
        Progress.Object.With(Image("Icons/Star", 30, 30).Left(-12));
        Frame(CatView.Width, CatView.Height, null, _cat, Progress.Top(92).Right(2));
        ChallengeBtn.Id("HomePage_ChallengeCat", "NormalButton");
        ChallengeBtn.Clicked += () => Handle(ChallengeCatVo.Empty);
    }

    protected override void OnStart()
    {
        Listeners += DataCache.ChestUpdated.AsVuzListener().Subscribe(change =>
        {
            // The event also reports other types of chests, which don't change this cat.
            if (change.Type == ChestTypes.Challenge) PerformDisplay(DataCache.Data?.ChallengeChest);
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        var isOver = DataCache.IsChallengeCatMaxReached();
        Progress.Active = !isOver;
        _cat.Text.Text = isOver ? ClientText.OpenChallengeChestLimit : "";
        // The hidden bar keeps its old text and value here. They are set again as soon as the
        // limit no longer applies.
        if (isOver)
        {
            _cat.Show(isReady: false, isAsleep: true);
            return;
        }
        var most = DataCache.GetChallengeStarMax();
        // Surplus stars are cut off: 13 stars with a target of 10 show as 10/10 and a full bar.
        var stars = Math.Min(Data.Value, most);
        Progress.SetText($"{stars}/{most}");
        Progress.UpdateProgress(most > 0 ? (float)stars / most : 0);
        // Without the first condition, a target of 0 would count as full, since 0 >= 0.
        var isFull = most > 0 && stars >= most;
        _cat.Show(isReady: isFull);
        if (isFull && DataCache.HasTutorialLevel()) ToolTipComponent.Instance?.ShowTooltip(ClientText.ChallengePetChest, this);
    }
}
