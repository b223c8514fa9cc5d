using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// The fingers with which lessons point at things. They are in front of the windows that a lesson explains. Set
/// <see cref="Rexes.FingerTips"/> to add a finger, or to null to remove all of them. The position of a finger is that of its tip.
/// </summary>
public sealed class FingerTipsComponent : VuzBehaviour
{
    const float Size = 84;

    static readonly Vector2 _tip = new(0.12f, 0.92f);

    readonly List<SceneObject> _fingers = [];

    SceneObject _guideFingerWindow = null!;
    Image _barrier = null!;

    public int Count => _fingers.Count;

    /// <summary>While this is true, the player can't drag a page. Adding a finger doesn't set it.</summary>
    public bool IsOpen { get; set; }

    /// <summary>Whether the page with the fingers blocks presses.</summary>
    public bool CanRayCast { set => _barrier.CatchesPointer = value; }

    /// <summary>Adds a finger that points at the object with this name. Returns null if there is no such object.</summary>
    public SceneObject? ShowFingerTips(string target, float offsetX, float offsetY) =>
        ShowFingerTips(Theatre.Find(target), offsetX, offsetY);

    /// <summary>
    /// Adds a finger that points at an object and follows it. It usually comes from the lower right. If it wouldn't fit on the page there,
    /// both the finger and the offset are turned to another side.
    /// </summary>
    public SceneObject? ShowFingerTips(SceneObject? obj, float offsetX, float offsetY)
    {
        if (!obj.Exists()) return null;
        var (place, view) = (obj.WorldPosition, Camera.View);
        var isAtRight = place.X + offsetX + Size / Camera.UnitsPerCell > view.Right;
        var isAtBottom = place.Y + offsetY - Size / Camera.UnitsPerCell < view.Bottom;
        var offset = new Vector3(isAtRight || isAtBottom ? -offsetX : offsetX, isAtBottom ? -offsetY : offsetY, 0);
        var finger = ShowFingerTips(place + offset, 1);
        finger.Rotation = (isAtRight, isAtBottom) switch { (false, false) => 0, (false, true) => 90, (true, false) => -90, _ => 180 };
        finger.Add(new PositionConstrainBehaviour { Target = obj, Offset = offset });
        return Beckon(finger);
    }

    /// <summary>Adds a finger that points at a position in the world.</summary>
    public SceneObject ShowFingerTips(Vector3 position, float scale)
    {
        var finger = MakeFinger();
        finger.WorldPosition = position with { Z = 0 };
        finger.Scale = new(scale);
        return finger;
    }

    /// <summary>Adds a finger that points at a position on the page, relative to its centre.</summary>
    public SceneObject ShowFingerTipsLocal(Vector3 position)
    {
        var finger = MakeFinger();
        finger.Position = position;
        return Beckon(finger);
    }

    /// <summary>Hides a finger. The others keep their indexes.</summary>
    public void HideFinger(int index)
    {
        if (_fingers.GetListItemSafe(index) is { } finger) finger.Active = false;
    }

    public void Close()
    {
        foreach (var finger in _fingers) finger.Destroy();
        _fingers.Clear();
        _guideFingerWindow.Active = IsOpen = false;
    }

    protected override void Build()
    {
        _guideFingerWindow = Page("Fingers", WindowManagerComponent.FingerOrder, _barrier = Fill(Color.Transparent).Fill());
        _guideFingerWindow.Active = false;
        Object.With(_guideFingerWindow);
    }

    protected override void OnStart() => Listeners += Rexes.FingerTips.AsVuzListener().Subscribe(Point);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The object at which the finger points is destroyed with the scene.
        Rexes.FingerTips.Value = null;
    }

    void Point(FingerTipsVo? value)
    {
        if (value == null)
        {
            Close();
            return;
        }
        ShowFingerTips(value.Obj, value.OffsetX, value.OffsetY);
        value.ReturnIndex = Count - 1;
    }

    static SceneObject Beckon(SceneObject finger)
    {
        finger.ScaleTo(0.86f, 0.45f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return finger;
    }

    SceneObject MakeFinger()
    {
        _guideFingerWindow.Active = true;
        var finger = Image("Icons/Hand", Size, Size).Named("Finger").Object;
        finger.Pivot = _tip;
        _guideFingerWindow.With(finger);
        _fingers.Add(finger);
        // A tooltip would distract from the finger.
        ToolTipComponent.Instance?.HideTooltip();
        return finger;
    }
}
