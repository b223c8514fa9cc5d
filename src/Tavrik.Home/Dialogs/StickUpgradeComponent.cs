namespace Tavrik;

/// <summary>Shows once how the old skewer flies in and turns into a better one.</summary>
public sealed class StickUpgradeComponent : Component
{
    const float Flight = 0.5f, Fade = 0.5f, Pause = 0.5f, Admiring = 1.5f;

    Image _oldStick = null!, _newStick = null!, _effect = null!;

    /// <summary>The height at which the skewer appears and disappears, relative to its place in between.</summary>
    public float InitY { get; init; } = -500;

    protected override void Build() => Frame(120, 400, null,
        _effect = Image("Effects/Glow", 300, 300).Center().Hidden(),
        _oldStick = Image("Board/Stick", 40, 330).Center(),
        _newStick = Image("Sticks/Jade", 40, 330).Center().Hidden());

    protected override void OnStart()
    {
        var place = Object.Y;
        Object.Y += InitY;
        this.MoveY(place, Flight).Then(FadeOld);
    }

    void FadeOld()
    {
        Light(_effect, 0);
        _oldStick.AlphaTo(0, Fade, Ease.Linear).Delay(Pause);
        _effect.AlphaTo(1, Fade, Ease.Linear).Delay(Pause).Then(ShowNew);
    }

    void ShowNew()
    {
        Rexes.PlaySound.Invoke(Sounds.UI_Upgrade);
        _oldStick.Active = false;
        Light(_newStick, 0.5f);
        _newStick.AlphaTo(1, Fade, Ease.Linear).Delay(Pause);
        _effect.AlphaTo(0, Fade, Ease.Linear).Delay(Pause)
            .Then(() => this.MoveBy(0, InitY, Flight, Ease.InQuad).Delay(Admiring).Then(Object.Destroy));
    }

    static void Light(Image image, float alpha)
    {
        image.Active = true;
        image.Color = Color.White with { A = alpha };
    }
}
