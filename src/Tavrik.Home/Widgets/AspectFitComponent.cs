namespace Tavrik;

/// <summary>
/// Fits the camera to the shape of the window: a very wide view gets bars above and below, and shows a little more of the
/// world. By default, a high window counts as if it were turned to its side.
/// </summary>
public sealed class AspectFitComponent : Component
{
    Vector2 _fitted;

    public bool LandscapeModeOnly { get; init; } = true;

    /// <summary>The widest view, as width and height.</summary>
    public Vector2 MaxAspectRatio { get; init; } = new(16, 9);

    /// <summary>The narrowest view.</summary>
    public Vector2 MinAspectRatio { get; init; } = new(3, 2);

    /// <summary>The width and height above which a window shows more of the world.</summary>
    public Vector2 TallAspectRatio { get; init; } = new(3, 2);

    /// <summary>The highest <see cref="Camera.Zoom"/>.</summary>
    public float MaxTallRate { get; init; } = 1.05f;

    static Camera Camera => Theatre.Current.Camera;
    static Vector2 Pointer => Theatre.Current.Pointer.Screen;

    /// <summary>The viewport in pixels.</summary>
    public static Rect ScreenRect => Camera.ScreenViewport;
    public static int ScreenWidth => (int)ScreenRect.Width;
    public static int ScreenHeight => (int)ScreenRect.Height;
    public static int XOffset => (int)ScreenRect.X;
    public static int YOffset => (int)ScreenRect.Y;

    /// <summary>The position of the pointer in the viewport, in pixels.</summary>
    public static Vector2 MousePosition => Pointer - new Vector2(XOffset, YOffset);

    /// <summary>The position in the viewport that is closest to the pointer, in pixels of the window.</summary>
    public static Vector2 GuiMousePosition =>
        Vector2.Clamp(Pointer, new(ScreenRect.Left, ScreenRect.Bottom), new(ScreenRect.Right, ScreenRect.Top));

    public void SetCamera()
    {
        var (width, height) = ((_fitted = Camera.Window).X, _fitted.Y);
        var wanted = Math.Clamp(width / height, Ratio(MinAspectRatio), Ratio(MaxAspectRatio));
        var isTurned = width < height && LandscapeModeOnly;
        var current = isTurned ? height / width : width / height;
        Logs.LogDebug(width < height ? "Portrait detected...?" : "Landscape detected...");
        Logs.LogDebug($"currentAspectRatio = {current}, wantedAspectRatio = {wanted}");

        Camera.Zoom = current > Ratio(TallAspectRatio) ? Math.Min(MaxTallRate, current / Ratio(TallAspectRatio)) : 1;
        // Bars that are thinner than a hundredth of the window would look like a mistake.
        var share = (int)(current * 100) > (int)(wanted * 100) ? wanted / current : 1;
        Camera.Viewport = new(0, (1 - share) / 2, 1, share);
    }

    protected override void OnCreate() => SetCamera();

    protected override void OnUpdate()
    {
        if (Camera.Window != _fitted) SetCamera();
    }

    // The camera also belongs to the next scene, which uses the whole window.
    protected override void OnDestroy() => (Camera.Viewport, Camera.Zoom) = (new(0, 0, 1, 1), 1);

    static float Ratio(Vector2 size) => size.X / size.Y;
}
