namespace Tavrik;

/// <summary>The cat that guards a stove. It has to sleep before it can guard the next one.</summary>
public sealed class Gui_Item_CatProtectBehavior() : ViewBehaviour<ProtectionCatState>(provideMe: false)
{
    CatView _cat = null!;

    public Control ProtectBtn => _cat.Button;

    protected override void Build()
    {
        _cat = CatView.Create("ProtectCat");
        Frame(CatView.Width, CatView.Height, null, _cat);
        ProtectBtn.Id("HomePage_ProtectCat", "NormalButton");
        ProtectBtn.Clicked += () => Handle(ProtectCatVo.Empty);
    }

    protected override void OnStart()
    {
        Listeners += DataCache.ProtectionCatStateUpdated.AsVuzListener().Subscribe(_ => PerformDisplay(DataCache.Data?.ProtectionCat));
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (DisplayedData != null) UpdateDisplay();
        });
        base.OnStart();
    }

    /// <summary>Shows how long the cat will still sleep. If it is awake, shows the hours of protection at the player's level.</summary>
    protected override void UpdateDisplay()
    {
        var rest = Data.CoolDownFinishTime - DataCache.Now;
        var isAsleep = rest > TimeSpan.Zero;
        _cat.Show(isReady: false, isAsleep);
        _cat.Text.Text = isAsleep ? DateTimeHelper.GetFormatString(rest) : ClientText.GetType_Hour.GetTextFormat(
            PlayerConfig.Default?.GetCharLevelConfig(DataCache.Data?.CharacterLevel ?? 1)?.ProtectionCatHours);
    }
}
