using Stage.Hosting;

namespace Stage;

/// <summary>
/// The one pointer: mouse or finger. Code may ask it whatever lies below; controls hear from it only when nothing lies over them.
/// </summary>
public sealed class Pointer
{
    // Beyond this way, in units of the world, a press on something in a scrolled list becomes a drag of the list.
    const float DragThreshold = 0.2f;

    readonly Theatre theatre;
    bool isKnown;
    bool isCovered;
    Control? over;
    Control? held;
    Graphic? heldAt;
    Vector2 pressedAt;
    Vector2 before;

    internal Pointer(Theatre theatre) => this.theatre = theatre;

    /// <summary>In the window's pixels, y down.</summary>
    public Vector2 Screen { get; private set; }

    /// <summary>In the world.</summary>
    public Vector2 World => theatre.Camera.ToWorld(Screen);

    /// <summary>Went down in this step.</summary>
    public bool WasPressed { get; private set; }

    /// <summary>Went up in this step.</summary>
    public bool WasReleased { get; private set; }
    public bool IsHeld { get; private set; }

    /// <summary>Notches that the wheel was turned in this step, away from the user positive.</summary>
    public float Wheel { get; private set; }

    /// <summary>The topmost picture below the pointer that catches it; none over open ground.</summary>
    public Graphic? Over { get; private set; }

    /// <summary>The control that has the keys: the last one pressed, until something else is.</summary>
    public Control? Selected
    {
        get => field.Alive();
        set
        {
            var old = field.Alive();
            if (old == value)
                return;
            field = value;
            old?.SetSelected(false);
            if (field == value)
                value?.SetSelected(true);
        }
    }

    /// <summary>The topmost picture at a place of the world that catches the pointer.</summary>
    public Graphic? HitTest(Vector2 world)
    {
        var search = new Search(world);
        PaintOrder.Walk(theatre.Root, ref search);
        return search.Top;
    }

    internal void Step()
    {
        TakeInput();
        if (!isKnown)
            return;
        var world = World;
        Over = HitTest(world);
        var target = Over?.Object.FindAbove<Control>();
        if (target is { CanBeUsed: false })
            target = null;

        SetOver(target);
        if (WasPressed)
            Press(target, world);
        else if (held is not null)
            Hold(target, world);
        if (WasReleased)
            Release(target);
        if (Wheel != 0)
            Over?.Object.FindAbove<ScrollArea>()?.Turn(Wheel);
        before = world;
    }

    // Up to one press or release a step: each is new in exactly one, however quick the click was.
    void TakeInput()
    {
        WasPressed = WasReleased = false;
        Wheel = 0;
        theatre.Keyboard.Clear();
        while (!WasPressed && !WasReleased && theatre.Input.TryTake(out var input, theatre.Keyboard.Strokes.Count > 0))
            switch (input.Kind)
            {
                case InputKind.Move:
                    MoveTo(input.Place);
                    break;
                case InputKind.Press:
                    MoveTo(input.Place);
                    IsHeld = WasPressed = true;
                    break;
                case InputKind.Release:
                    MoveTo(input.Place);
                    WasReleased = IsHeld;
                    IsHeld = false;
                    break;
                case InputKind.Wheel:
                    Wheel += input.Place.Y;
                    break;
                default:
                    theatre.Keyboard.Take(input);
                    break;
            }
    }

    void MoveTo(Vector2 screen)
    {
        Screen = screen;
        isKnown = true;
    }

    void SetOver(Control? target)
    {
        if (over == target)
            return;
        over.Alive()?.SetOver(false);
        over = target;
        over?.SetOver(true);
    }

    void Press(Control? target, Vector2 world)
    {
        (held, heldAt, pressedAt, isCovered) = (target, Over, world, false);
        Selected = target;
        held?.SetHeld(true);
    }

    void Hold(Control? target, Vector2 world)
    {
        if (!held.Exists() || !held!.CanBeUsed)
        {
            held.Alive()?.SetHeld(false);
            held = null;
            return;
        }
        // Something was laid over it, although the pointer hasn't left it.
        if (target != held && heldAt.Exists() && heldAt!.Bounds.Contains(heldAt.Object.ToLocal(world)))
            isCovered = true;
        if (!held.TakesDrags && Vector2.Distance(pressedAt, world) > DragThreshold
            && held.Object.Parent?.FindAbove<ScrollArea>() is { CanBeUsed: true } list)
        {
            held.SetHeld(false);
            held = list;
            list.SetHeld(true);
        }
        if (world != before)
            held.Drag(world - before);
    }

    void Release(Control? target)
    {
        var control = held.Alive();
        held = null;
        if (control is null)
            return;
        control.SetHeld(false);
        if (control == target && !isCovered)
            control.Click();
    }

    struct Search(Vector2 place) : IPaintVisitor
    {
        ulong best;

        public Graphic? Top { get; private set; }

        public void Visit(Graphic graphic, ulong key, float alpha, Rect? clip)
        {
            if (!graphic.CatchesPointer || key < best || clip is { } area && !area.Contains(place)
                || !graphic.Bounds.Contains(graphic.Object.ToLocal(place)))
                return;
            (best, Top) = (key, graphic);
        }
    }
}
