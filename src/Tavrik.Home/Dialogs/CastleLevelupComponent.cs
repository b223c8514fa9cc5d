namespace Tavrik;

/// <summary>Replaces an old stall by a larger one, in front of turning rays. It belongs in the upper half of a window.</summary>
public sealed class CastleLevelupComponent : VuzBehaviour
{
    Image _oldCastle = null!, _newCastle = null!;
    Label _content = null!;
    HaloEffect _light = null!;

    protected override void Build()
    {
        Object.Size = new(PageWidth, 360);
        _light = Celebration.Rays(out var rays);
        Object.With(rays.Center(down: 40), _oldCastle = Image(null, 280, 252).Center(down: 40),
            _newCastle = Image(null, 280, 252).Center(down: 40),
            _content = Label("", 34, width: 440, height: 44).Outlined(5).Top(12));
    }

    /// <summary>Shows the stall of the previous level, then that of the new one.</summary>
    /// <param name="grown">Called when the new stall has its full size.</param>
    public void SetupWindows(int level, Action? grown = null)
    {
        _content.Text = ClientText.GetCastleLevelup.GetTextFormat(level);
        _oldCastle.Key = CardPictures.OfCastle(level - 1);
        _newCastle.Key = CardPictures.OfCastle(level);
        foreach (var castle in (ReadOnlySpan<Image>)[_oldCastle, _newCastle]) castle.StopMotions(MotionKinds.All);
        (_oldCastle.Object.Scale, _oldCastle.Object.Alpha) = (Vector2.One, 1);
        (_newCastle.Object.Scale, _newCastle.Object.Alpha) = (default, 0);
        _light.Stop();
        _oldCastle.FadeTo(0, 0.3f).Delay(0.5f);
        _oldCastle.ScaleTo(0, 0.3f, Ease.InQuad).Delay(0.5f);
        _newCastle.FadeTo(1, 0.2f).Delay(0.7f);
        var growth = _newCastle.ScaleTo(1, 0.4f, Ease.OutBack).Delay(0.7f).OnBegin(() =>
        {
            _light.Shine();
            _newCastle.Burst(EffectStyles.Stars, 30, 2);
            _newCastle.Burst(EffectStyles.Confetti with { Direction = (20, 160) }, 70);
        });
        if (grown != null) growth.Then(grown);
    }
}
