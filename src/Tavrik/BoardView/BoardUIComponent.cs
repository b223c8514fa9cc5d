using static Stage.Widgets;

namespace Tavrik.Game;

/// <summary>The parts of the page that scripts can show and hide: the pause button, the magic items and a blinking frame.</summary>
public sealed class BoardUIComponent : VuzBehaviour
{
    public required IndicatorComponent Indicator { get; init; }

    /// <summary>The row of magic items. It stays hidden until a script shows it.</summary>
    public required GameMagicItemList SkillGroup { get; init; }

    /// <summary>The blinking frame with which a script highlights an area of the page.</summary>
    public HighlightEfect HighlightMoveAera { get; private set; } = null!;

    public void SetSettingButtonVisible(bool visible) => Indicator.SetSettingButtonVisible(visible);

    public void SetMagicItemGroupVisible(bool visible)
    {
        SkillGroup.Active = visible;
        Indicator.MakeRoomForMagicItems(visible);
        SkillGroup.GameItemDisplay();
    }

    /// <summary>
    /// Shows the frame, or hides it if the place is null. X and Y are the position of its centre relative to that of
    /// the page, and Y points up.
    /// </summary>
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
