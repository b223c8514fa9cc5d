namespace Tavrik;

/// <summary>Lets the player drag a row of pages sideways. When they let go, the nearest page moves into place.</summary>
public sealed class UIDragComponent : Control
{
    /// <summary>The object that contains the pages and is moved.</summary>
    public required SceneObject MainObject { get; init; }

    /// <summary>The object's position for each page.</summary>
    public required IReadOnlyList<float> Pages { get; init; }

    public float PageMoveSpeed { get; set; } = 0.25f;

    public void MoveTo(int page) => MainObject.MoveX(Pages[page], PageMoveSpeed);

    protected override void OnCreate() => Released += () => MoveTo(Nearest());
    protected override void OnPress() => MainObject.StopMotions();
    protected override void OnDrag(Vector2 way) => MainObject.X += way.X / (MainObject.Parent?.WorldScale.X ?? 1);

    int Nearest() => Pages.Index().MinBy(page => MathF.Abs(page.Item - MainObject.X)).Index;
}
