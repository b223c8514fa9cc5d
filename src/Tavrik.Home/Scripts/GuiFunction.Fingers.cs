using Tavrik;

namespace TavrikScripts.Functions;

// Fingers that point at things, and lights on them.
public static partial class GuiFunction
{
    const float FlickerTime = 0.4f;

    static readonly Color _flickerShade = new(0.5f, 0.5f, 0.5f);

    /// <summary>Adds a finger that points at something and follows it. It points the same way, whatever the direction says.</summary>
    public static void FingerTips(FunctionContext? ctx, FingerDir dir, string targetName, float offsetX, float offsetY) =>
        PointAt(Find(targetName), offsetX, offsetY);

    public static void FingerTipsLevel(FunctionContext? ctx, FingerDir dir, string targetName, float offsetX, float offsetY) =>
        PointAt(Find(targetName), offsetX, offsetY);

    public static void FingerTipsCardPet(FunctionContext? ctx, FingerDir dir, string targetName, float offsetX, float offsetY) =>
        PointAt(Find(targetName), offsetX, offsetY);

    /// <summary>Points at a place of the page, measured from its middle.</summary>
    public static void FingerTipsPositionLocal(FunctionContext? ctx, float x, float y) =>
        View<FingerTipsComponent>()?.ShowFingerTipsLocal(new(x, y, 0));

    /// <summary>Takes all fingers away, whoever has shown them.</summary>
    public static void CloseFinger(FunctionContext? ctx) => View<FingerTipsComponent>()?.Close();

    public static void CancelButtonFinger(FunctionContext? ctx) => CloseFinger(ctx);

    public static void SetButtonFlicker(FunctionContext? ctx, string button, bool flicker) => SetFlickerById(ctx, button, flicker, 0, 0);

    public static void SetButtonFingerOffset(FunctionContext? ctx, string button, bool flicker, float fingerOffsetX, float fingerOffsetY) =>
        SetFlickerById(ctx, button, flicker, fingerOffsetX, fingerOffsetY);

    /// <summary>Lets the first object with an id flicker, under a finger; or ends that, and takes all fingers away.</summary>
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

    /// <summary>Lets rings close in on a place in the world.</summary>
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

    /// <summary>Leads the eye to a part of the game on the home page.</summary>
    public static void HighlightGameSystem(FunctionContext? ctx, GameSystemEnum gameSystem) =>
        Rexes.GuiHighlightGameSystem.Invoke(gameSystem);

    static SceneObject? PointAt(INode? target, float offsetX, float offsetY) =>
        View<FingerTipsComponent>()?.ShowFingerTips(target?.Object, offsetX, offsetY);

    static void Flicker(SceneObject target, bool isOn)
    {
        foreach (var graphic in new Graphic?[] { (target.FindButton() as Button)?.Face, target.Get<Image>(), target.Get<Sprite>() }
            .OfType<Graphic>().Distinct())
        {
            graphic.StopMotions(Channel.Color);
            graphic.Color = Color.White;
            if (isOn) graphic.ColorTo(_flickerShade, FlickerTime, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
        }
    }
}
