using Tavrik;

namespace TavrikScripts.Functions;

// Fingers that point at something, and highlights.
partial class GuiFunction
{
    const float FlickerTime = 0.4f, EdgeX = -0.28f, EdgeInset = 0.16f;

    static readonly Color _flickerShade = new(0.5f, 0.5f, 0.5f);

    /// <summary>Adds a finger that points at an object and follows it. The direction is ignored.</summary>
    public static void FingerTips(FunctionContext? ctx, FingerDir dir, string targetName, float offsetX, float offsetY) =>
        PointAt(Find(targetName), offsetX, offsetY);

    public static void FingerTipsLevel(FunctionContext? ctx, FingerDir dir, string targetName, float offsetX, float offsetY) =>
        PointAt(Find(targetName), offsetX, offsetY);

    public static void FingerTipsCardPet(FunctionContext? ctx, FingerDir dir, string targetName, float offsetX, float offsetY) =>
        PointAt(Find(targetName), offsetX, offsetY);

    /// <summary>
    /// Points at the left part of an object's lower edge, or at the right part of its upper edge if there is no room below. The finger then
    /// covers neither the words of the object nor those beside it.
    /// </summary>
    public static void FingerTipsAtEdge(FunctionContext? ctx, string targetName)
    {
        if (Find(targetName) is not { } target) return;
        var size = target.Size * target.WorldScale;
        PointAt(target, EdgeX * size.X, EdgeInset - size.Y / 2);
    }

    /// <summary>Points at a position on the page, relative to its middle.</summary>
    public static void FingerTipsPositionLocal(FunctionContext? ctx, float x, float y) =>
        View<FingerTipsComponent>()?.ShowFingerTipsLocal(new(x, y, 0));

    /// <summary>Removes all fingers, including those of other scripts.</summary>
    public static void CloseFinger(FunctionContext? ctx) => View<FingerTipsComponent>()?.Close();

    public static void CancelButtonFinger(FunctionContext? ctx) => CloseFinger(ctx);

    public static void SetButtonFlicker(FunctionContext? ctx, string button, bool flicker) => SetFlickerById(ctx, button, flicker, 0, 0);

    public static void SetButtonFingerOffset(FunctionContext? ctx, string button, bool flicker, float fingerOffsetX, float fingerOffsetY) =>
        SetFlickerById(ctx, button, flicker, fingerOffsetX, fingerOffsetY);

    /// <summary>Lets the first object with an id flicker and points at it, or stops the flickering and removes all fingers.</summary>
    public static void SetFlickerById(FunctionContext? ctx, string id, bool flicker, float fingerOffsetX, float fingerOffsetY)
    {
        if (!flicker) CloseFinger(ctx);
        if (VuzComponent.GetObjectsById(TrimPrefix(id, IdPrefix)).FirstOrDefault().Alive() is not { } target) return;
        Flicker(target, flicker);
        if (flicker) PointAt(target, fingerOffsetX, fingerOffsetY);
    }

    public static void SetFlickerByClass(FunctionContext? ctx, string className, bool flicker)
    {
        foreach (var target in VuzComponent.GetObjectsByClass(TrimPrefix(className, ClassPrefix))) Flicker(target, flicker);
    }

    /// <summary>Highlights a position in the world with shrinking rings.</summary>
    public static void HighlightPosition(FunctionContext? ctx, float posX, float posY, float posZ)
    {
        if (View<HighlightCircleComponent>() is not { } circle) return;
        (circle.PosX, circle.PosY, circle.PosZ) = (posX, posY, posZ);
        circle.HighlightPos();
    }

    public static void UnhighlightPosition(FunctionContext? ctx)
    {
        if (View<HighlightCircleComponent>() is not { } circle) return;
        (circle.PosX, circle.PosY, circle.PosZ) = (0, 0, 0);
        circle.CancelHighlightPos();
    }

    /// <summary>Returns to the home page and highlights a part of the game there.</summary>
    public static void HighlightGameSystem(FunctionContext? ctx, GameSystemEnum gameSystem) =>
        Rexes.GuiHighlightGameSystem.Invoke(gameSystem);

    static SceneObject? PointAt(INode? target, float offsetX, float offsetY) =>
        View<FingerTipsComponent>()?.ShowFingerTips(target?.Object, offsetX, offsetY);

    static void Flicker(SceneObject target, bool isOn)
    {
        foreach (var graphic in new Graphic?[] { (target.FindButton() as Button)?.Face, target.Get<Image>(), target.Get<Sprite>() }
            .OfType<Graphic>().Distinct())
        {
            graphic.StopMotions(MotionKinds.Color);
            graphic.Color = Color.White;
            if (isOn) graphic.ColorTo(_flickerShade, FlickerTime, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
        }
    }
}
