namespace Tavrik;

/// <summary>
/// Lets the player drag a row of pages sideways. When they let go, the current page or one of its neighbours moves into
/// place. Distances are in the units of this object.
/// </summary>
public sealed class UIDragComponent : Control
{
    // The last positions of the pointer, beginning with the latest one.
    readonly Vector2[] _gesturePosList = new Vector2[6];

    Vector2 _nowGesturePos;
    float _pressedMainX;
    int _nowTarget, _gestureSecond;

    /// <summary>The object that contains the pages and moves.</summary>
    public required SceneObject MainObject { get; init; }

    /// <summary>The pages from left to right.</summary>
    public required List<UIDragTargetComponent> LeftRightObject { get; init; }

    /// <summary>The page that is shown first.</summary>
    public required UIDragTargetComponent BeginTarget { get; init; }

    /// <summary>The distance from the press at which a drag begins. Its direction is decided there.</summary>
    public float PosOffSet { get; init; }

    /// <summary>The distance for each step from which a drag counts as a swipe.</summary>
    public float SwipeOrDrag { get; init; }

    /// <summary>The seconds in which a page moves into place.</summary>
    public float PageMoveSpeed { get; init; } = 0.25f;

    /// <summary>Whether the player drags sideways. Between two gestures, both locks are set.</summary>
    public bool LeftRightLock { get; private set; }

    /// <summary>Whether the player drags up or down, which doesn't move anything.</summary>
    public bool UpDownLock { get; private set; }

    public GestureP IsGestureP { get; private set; }

    /// <summary>Where the pointer was pressed.</summary>
    public Vector2 OnPos { get; private set; }

    /// <summary>The position of the pages at the start.</summary>
    public Vector3 OnMainPos { get; private set; }

    /// <summary>The position of the pages when the player last let go.</summary>
    public Vector3 UpMainPos { get; private set; }

    /// <summary>How far the pointer has moved in the last step of the last drag.</summary>
    public float IsSwipeOrDrag { get; private set; }

    /// <summary>How far the pointer has moved in the last five steps.</summary>
    public Vector2 GestureMove => _gesturePosList[0] - _gesturePosList[^1];
    Vector2 PointerPos => Object.ToLocal(Theatre.Pointer.World);

    /// <summary>Moves a page into place. The next drag begins there.</summary>
    public void MoveTo(int index)
    {
        if (index < 0 || index >= LeftRightObject.Count) return;
        _nowTarget = index;
        MainObject.MoveX(OnMainPos.X + LeftRightObject[index].TargetX, PageMoveSpeed);
    }

    public void MoveToLeft(int index) => MoveTo(Math.Min(index + 1, LeftRightObject.Count - 1));
    public void MoveToRight(int index) => MoveTo(Math.Max(index - 1, 0));

    protected override void OnCreate() => Released += OnRelease;

    protected override void OnStart()
    {
        OnMainPos = MainObject.Position;
        _nowTarget = LeftRightObject.IndexOf(BeginTarget);
    }

    protected override void OnPress()
    {
        MainObject.StopMotions();
        OnPos = PointerPos;
        _pressedMainX = MainObject.X;
        _gestureSecond = 0;
        Array.Fill(_gesturePosList, OnPos);
        IsGestureP = GestureP.Direction;
    }

    protected override void OnUpdate()
    {
        if (!IsHeld) return;
        _gestureSecond++;
        Array.Copy(_gesturePosList, 0, _gesturePosList, 1, _gesturePosList.Length - 1);
        _gesturePosList[0] = _nowGesturePos = PointerPos;
        var way = _nowGesturePos - OnPos;
        if (IsGestureP == GestureP.Drag)
        {
            if (LeftRightLock) MainObject.X = _pressedMainX + way.X;
        }
        else if (Math.Abs(way.X) > PosOffSet || Math.Abs(way.Y) > PosOffSet)
        {
            LeftRightLock = Math.Abs(GestureMove.X) >= Math.Abs(GestureMove.Y);
            UpDownLock = !LeftRightLock;
            IsGestureP = GestureP.Drag;
        }
    }

    void OnRelease()
    {
        UpMainPos = MainObject.Position;
        var direction = GetGestureDirection();
        var speed = Vector2.Abs(_gesturePosList[0] - _gesturePosList[1]);
        IsSwipeOrDrag = direction switch
        {
            GestureDirection.Left or GestureDirection.Right => speed.X,
            GestureDirection.Up or GestureDirection.Down => speed.Y,
            _ => IsSwipeOrDrag,
        };
        var gesture = IsSwipeOrDrag > SwipeOrDrag ? NowGesture.Swipe : NowGesture.Drag;
        Logs.LogDebug($"gestureMove: {GestureMove}, isGestureDirection: {direction}, isSwipeOrDrag: {IsSwipeOrDrag}, "
            + $"isNowGesture: {gesture}, gestureSecond: {_gestureSecond}, OnMainPos: {OnMainPos}, UpMainPos: {UpMainPos}");
        CheckDarg();
        LeftRightLock = UpDownLock = true;
    }

    GestureDirection GetGestureDirection()
    {
        var way = _nowGesturePos - OnPos;
        if (LeftRightLock == UpDownLock) return GestureDirection.None;
        return LeftRightLock
            ? way.X < 0 ? GestureDirection.Left : way.X > 0 ? GestureDirection.Right : GestureDirection.None
            : way.Y < 0 ? GestureDirection.Down : way.Y > 0 ? GestureDirection.Up : GestureDirection.None;
    }

    /// <summary>Moves the neighbour into place if the player has dragged the current page more than half away.</summary>
    void CheckDarg()
    {
        if (_nowTarget < 0) return;
        var page = LeftRightObject[_nowTarget];
        var way = OnMainPos.X + page.TargetX - UpMainPos.X;
        if (Math.Abs(way) <= page.TargetWidth / 2) MoveTo(_nowTarget);
        else if (way > 0) MoveToLeft(_nowTarget);
        else MoveToRight(_nowTarget);
    }
}
