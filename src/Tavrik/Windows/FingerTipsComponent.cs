using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// The fingers by which lessons point at things, over the windows that they explain. <c>Rexes.FingerTips</c> adds one or, without a
/// value, removes all. A finger's position is that of its tip.
/// </summary>
public sealed class FingerTipsComponent : VuzBehaviour
{
    static readonly Vector2 _tip = new(0.12f, 0.92f);

    readonly List<SceneObject> _fingers = [];

    SceneObject _guideFingerWindow = null!;
    Image _barrier = null!;

    public int Count => _fingers.Count;
    public bool IsOpen { get; set; }

    /// <summary>Whether presses stop at the fingers' page.</summary>
    public bool CanRayCast { set => _barrier.CatchesPointer = value; }

    /// <summary>Points at an object of the scene by its name; null when there is none.</summary>
    public SceneObject? ShowFingerTips(string target, float offsetX, float offsetY) =>
        ShowFingerTips(Theatre.Find(target), offsetX, offsetY);

    /// <summary>Points at an object and follows it.</summary>
    public SceneObject? ShowFingerTips(SceneObject? obj, float offsetX, float offsetY)
    {
        if (!obj.Exists()) return null;
        var offset = new Vector3(offsetX, offsetY, 0);
        var finger = ShowFingerTips(obj.WorldPosition + offset, 1);
        finger.Add(new PositionConstrainBehaviour { Target = obj, Offset = offset });
        return Beckon(finger);
    }

    /// <summary>Points at a place in the world.</summary>
    public SceneObject ShowFingerTips(Vector3 position, float scale)
    {
        var finger = MakeFinger();
        finger.WorldPosition = position with { Z = 0 };
        finger.Scale = new(scale);
        return finger;
    }

    /// <summary>Points at a place of the page, measured from its middle.</summary>
    public SceneObject ShowFingerTipsLocal(Vector3 position)
    {
        var finger = MakeFinger();
        finger.Position = position;
        return Beckon(finger);
    }

    /// <summary>Hides one finger; the others keep their indexes.</summary>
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
        // What it pointed at is gone, too.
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
        var finger = Image("Icons/Hand", 84, 84).Named("Finger").Object;
        finger.Pivot = _tip;
        _guideFingerWindow.With(finger);
        _fingers.Add(finger);
        // One thing at a time: a tip beside it would lead elsewhere.
        ToolTipComponent.Instance?.HideTooltip();
        return finger;
    }
}
