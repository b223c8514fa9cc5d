namespace Tavrik;

/// <summary>The day's star chests. They open one after the other, for the stars from cook-offs.</summary>
public sealed class ChallengeCatWindowComponent() : PopUpWindow<ChallengeCatVo>(WindowLayers.Normal)
{
    readonly List<ChallengeBoxComponent> _boxes = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        // A new day resets the chests, even while the window is open.
        Listeners += DataCache.ChestUpdated.AsVuzListener().Subscribe(_ => Refresh());
    }

    protected override void Open(ChallengeCatVo vo)
    {
        PopUp(forceClearOthers: true);
        Refresh();
    }

    protected override SceneObject BuildWindow()
    {
        var boxes = Column(10);
        for (var i = 0; i < (PlayerConfig.Default?.ChallengeCatConfigs.Count ?? 0); i++)
        {
            _boxes.Add(ChallengeBoxComponent.Create(i));
            boxes.With(_boxes[i]);
        }
        return Window(new() { Title = ClientText.Label_DailyStarCollect, Closes = true, Width = 464 }, boxes);
    }

    protected override void Refresh()
    {
        if (!IsPoppedUp() || DataCache.Data?.ChallengeChest is not { } chest) return;
        foreach (var (i, box) in _boxes.Index())
            box.UpdateChallengeBoxInfo(i < chest.Times ? BoxState.Opened : i == chest.Times ? BoxState.Current : BoxState.UnOpened);
    }
}
