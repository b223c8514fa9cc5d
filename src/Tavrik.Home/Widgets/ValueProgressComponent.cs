/*
 * Lays out a bubble once in Build, with the icon hidden, and lets the setters change its pieces
 * afterwards. Two fills lie on the same track, and the progress setters keep just one of them
 * active.
 */
namespace Tavrik;

/// <summary>A bubble with a text, an icon and a progress bar.</summary>
public sealed class ValueProgressComponent : Component
{
    Image _progress = null!;
    Image _progressFull = null!;
    Image _icon = null!;
    Label _text = null!;

    /// <summary>The keys of the icons. The first entry stands for no icon.</summary>
    public string[] Icons { get; set; } = [];

    /// <summary>
    /// An index below 1 hides the icon, so entry 0 of Icons is never read; an index past the end
    /// throws.
    /// </summary>
    public void SetIcon(int index)
    {
        _icon.Active = index >= 1;
        if (index >= 1) _icon.Key = Icons[index];
    }

    public void SetText(string text) => _text.Text = text;
    public void SetTextColor(Color color) => _text.Color = color;

    /// <summary>
    /// A value of 1.2 is clamped to 1 but keeps the ordinary fill; only SetProgressFull switches to
    /// the other one.
    /// </summary>
    public void SetProgress(float value)
    {
        (_progress.Active, _progressFull.Active) = (true, false);
        _progress.Amount = Math.Clamp(value, 0, 1);
    }

    public void SetProgressFull() => (_progress.Active, _progressFull.Active) = (false, true);

    protected override void Build() => Frame(104, 62, null,
        Image("Ui/Bubble").Fill(),
        _text = Label("", 28, Palette.Ink).Center(right: 18, down: -8),
        Box(76, 14, Image("Ui/ProgressTrack").Fill(), _progress = Image("Ui/ProgressFill").Fill(2, 2, 2, 3),
            _progressFull = Image("Ui/ProgressFillLantern").Fill(2, 2, 2, 3).Hidden()).Bottom(9),
        _icon = Image(null, 34, 34).At(14, 5).Hidden());
}
