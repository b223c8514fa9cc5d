namespace Tavrik;

/// <summary>
/// The base class for small views of chests. Each shows the progress of its chest, with rays behind a chest that is
/// ready. Pressing the view opens the chest.
/// </summary>
/// <param name="icon">Shows what fills the chest. Null if it only takes time.</param>
/// <param name="caption">Says what the chest contains, until it is ready.</param>
public abstract class ChestBehavior(ChestTypes type, ChestQuality quality, string? icon = null, string? caption = null)
    : ViewBehaviour<ChestState>(provideMe: false)
{
    const float Width = 110, Height = 136;

    Image _chest = null!;
    HaloEffect _glow = null!;
    SceneObject _light = null!, _progress = null!, _open = null!;

    /// <summary>Raised when the chest has been opened.</summary>
    public VuzEventHandle PageUpdated { get; } = new();

    protected Control ChestBtn { get; private set; } = null!;
    protected ProgressBarComponent Slider { get; private set; } = null!;
    protected Label Times { get; private set; } = null!;

    protected abstract bool IsReady { get; }

    /// <summary>The message after a press on a chest that isn't ready.</summary>
    protected abstract string NotReadyMessage { get; }

    protected override void Build()
    {
        ChestBtn = PressArea(Press).Id($"Chest_{type}", "NormalButton");
        Slider = ProgressBarComponent.Build(Width);
        Slider.DisableLightOnFull = true;
        _light = Image("Effects/Rays", 150, 150).Center(down: -14).Hidden().Object;
        _glow = _light.Add<HaloEffect>();
        _chest = Image(ResPathHelper.GetChestTexture(quality, open: false), 92, 83).Top(6);
        _progress = Box(Width, 34, Slider.Bottom(), icon == null ? null : Image(icon, 36, 36).Left(-18),
            caption == null ? null : Label(caption, 22, Palette.Paper).Outlined().Top(-26));
        _open = Box(96, 38, Image("Ui/BadgeNew").Fill(),
            Label(ClientText.ButtonText_Open, 22, width: 80, height: 28).Outlined(3).Center(down: -3));
        Frame(Width, Height, null, _light, _chest, _progress.Bottom(), _open.Bottom(-4).Hidden(),
            Times = Label("", 24, Palette.Paper).Outlined().At(78, 4), ChestBtn);
    }

    /// <summary>Shows the progress as a text and a bar.</summary>
    protected void Show(string text, float progress)
    {
        Slider.SetText(text);
        Slider.UpdateProgress(Math.Clamp(progress, 0, 1));
        var isReady = IsReady;
        if (_light.Active == isReady) return;
        _light.Active = _open.Active = isReady;
        _progress.Active = !isReady;
        _chest.Key = ResPathHelper.GetChestTexture(quality, open: isReady);
        if (isReady) _glow.Play();
        else _glow.Stop();
    }

    /// <summary>Shows the progress as a number and a bar, and how often the chest is full.</summary>
    protected void Show(int value, int target)
    {
        Times.Text = target > 0 && value / target >= 2 ? $"x{value / target:#,0}" : "";
        Show($"{value:#,0}/{target:#,0}", target > 0 ? (float)value / target : 0);
    }

    protected virtual void Press()
    {
        if (IsReady) Open();
        else Handle(new OkDialogVo { Message = NotReadyMessage });
    }

    void Open() => Sender.SendOpenChest(new() { ChestType = type }).OnResult(result =>
    {
        if (!result.IsSuccess) return;
        Handle(new ChestGetVo { Reward = result.Rewards, Quality = quality });
        PageUpdated.Invoke();
    }).OnError(Handle);
}
