using static Stage.Widgets;

namespace Tavrik;

/// <summary>A small bar with a number and an icon.</summary>
public sealed class ValueProgressComponent : Component
{
    Image _progress = null!;
    Image _progressFull = null!;
    Image _icon = null!;
    Label _text = null!;

    /// <summary>Keys of the icons; the first one means none.</summary>
    public string[] Icons { get; set; } = [];

    public void SetIcon(int index)
    {
        _icon.Active = index >= 1;
        if (index >= 1) _icon.Key = Icons[index];
    }

    public void SetText(string text) => _text.Text = text;
    public void SetTextColor(Color color) => _text.Color = color;

    public void SetProgress(float value)
    {
        (_progress.Active, _progressFull.Active) = (true, false);
        _progress.Amount = Math.Clamp(value, 0, 1);
    }

    public void SetProgressFull() => (_progress.Active, _progressFull.Active) = (false, true);

    protected override void Build() => Frame(110, 32, null,
        Image("Ui/ProgressTrack").Fill(),
        _progress = Image("Ui/ProgressFill").Fill(5, 5, 5, 6),
        _progressFull = Image("Ui/ProgressFillLantern").Fill(5, 5, 5, 6).Hidden(),
        _text = Label("", 20).Outlined().Center(down: -1),
        _icon = Image(null, 38, 38).Left(-14).Hidden());
}
