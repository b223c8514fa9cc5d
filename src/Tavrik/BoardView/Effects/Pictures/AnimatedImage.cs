namespace Tavrik.Game;

public enum PlayModes
{
    Stop, Repeat, Yoyo,
}

/// <summary>Shows drawings one after the other on its object's picture.</summary>
public sealed class AnimatedImage(params string[] sprites) : Component
{
    Picture[] _pictures = [];
    float _time;
    int _frame;

    /// <summary>The time for each drawing, in seconds. With 0, the first drawing stays.</summary>
    public float FrameTime { get; set; } = 1;
    public PlayModes PlayMode { get; set; } = PlayModes.Repeat;

    /// <summary>Whether to play backwards.</summary>
    public bool Revert { get; set; }

    /// <summary>The number of remaining runs, or -1 for no limit.</summary>
    public int Loop { get; set; } = -1;
    public bool AutoDestroy { get; set; }

    /// <summary>
    /// The index of the current drawing. A new value isn't shown itself: the animation continues with the drawing that follows it.
    /// </summary>
    public new int Frame { get => _frame; set => _frame = Math.Clamp(value, 0, Math.Max(0, sprites.Length - 1)); }

    public void NextFrame()
    {
        if (PlayMode == PlayModes.Stop || Loop == 0) return;
        var last = _pictures.Length - 1;
        if (_frame != (Revert ? 0 : last)) _frame += Revert ? -1 : 1;
        else
        {
            if (Loop > 0 && --Loop == 0)
            {
                if (AutoDestroy) Object.Destroy();
                return;
            }
            if (PlayMode == PlayModes.Yoyo)
            {
                Revert = !Revert;
                _frame += Revert ? -1 : 1;
            }
            else _frame = Revert ? last : 0;
        }
        Show();
    }

    protected override void OnStart()
    {
        _pictures = Array.ConvertAll(sprites, Theatre.Pictures.Get);
        if (_pictures.Length > 0) Show();
    }

    protected override void OnUpdate()
    {
        if (_pictures.Length < 2 || FrameTime <= 0) return;
        for (_time += Theatre.StepTime; _time > FrameTime && !IsDestroyed; _time -= FrameTime) NextFrame();
    }

    void Show()
    {
        if (Object.Get<Image>() is { } image) image.Picture = _pictures[_frame];
        if (Object.Get<Sprite>() is { } sprite) sprite.Picture = _pictures[_frame];
    }
}
