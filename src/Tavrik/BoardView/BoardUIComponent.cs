using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>What scripts show and hide on the page of a game.</summary>
public sealed class BoardUIComponent : VuzBehaviour
{
    public required Button SettingButton { get; init; }

    /// <summary>A blinking frame that a script places to show where to move.</summary>
    public HighlightEfect HighlightMoveAera { get; private set; } = null!;

    public void SetSettingButtonVisible(bool visible) => SettingButton.Active = visible;

    /// <summary>Places the frame, or hides it. Its middle is counted from the page's middle, to the right and up.</summary>
    public void HighlightMoveArea(Rect? place)
    {
        HighlightMoveAera.Stop();
        if (place is not { } frame) return;
        HighlightMoveAera.Img.Sized(frame.Width, frame.Height).Center(frame.X, -frame.Y);
        HighlightMoveAera.Play();
    }

    protected override void Build()
    {
        var frame = Image("Ui/HereRing").Center().Hidden();
        Object.With(frame);
        HighlightMoveAera = frame.Object.Add(new HighlightEfect { Img = frame });
    }

    protected override void OnQuit() => Rexes.OnApplicationQuit.Invoke();
}
