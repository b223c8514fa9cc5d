/*
 * Stacks the halo, the fairy, the butterfly and a press area over them, then moves the pictures in
 * every update from one running time.
 */
namespace Tavrik;

/// <summary>The season's fairy, which floats on the home page. Pressing it leads to the season's rewards.</summary>
public sealed class Gui_Item_CatSeasonActivityBehavior : ViewBehaviour
{
    const float Size = 200;

    Image _halo = null!, _butterfly = null!, _fairy = null!;
    float _time;

    public Control NavigateButton { get; private set; } = null!;

    protected override void Build()
    {
        NavigateButton = PressArea(Rexes.GuiTweenToSeasonActivity.Invoke).Id("HomePage_Season", "NormalButton");
        // The tiny boxes hold the centred positions, so OnUpdate can set Y of the pictures inside
        // them as a plain offset.
        Frame(Size, Size, null, _halo = Image("Season/Halo", 200, 200).Center(),
            Box(1, 1, _fairy = Image("Season/Fairy", 170, 170)).Center(),
            Box(1, 1, _butterfly = Image("Season/Butterfly", 60, 60)).Center(84, 56), NavigateButton);
    }

    protected override void OnUpdate()
    {
        _time += Theatre.StepTime;
        _fairy.Object.Y = 20 * MathF.Cos(1.5f * _time);
        _halo.Object.Rotation += 10 * Theatre.StepTime;
        // Subtracting 0.8 makes the butterfly trail the fairy slightly, at the same pace.
        _butterfly.Object.Y = 8 * MathF.Cos(1.5f * _time - 0.8f);
    }
}
