namespace Tavrik;

partial class DoorComponent
{
    const int Order = 95;

    // Each half of the gate is as wide as the page, because a wide window also shows the area beside the page.
    const float LeafWidth = PageWidth, FrontHeight = 330, TipWidth = 400;

    SceneObject _gate = null!, _front = null!, _tip = null!;
    Label _tipText = null!;

    SceneObject LeftDoor { get; set; } = null!;
    SceneObject RightDoor { get; set; } = null!;

    /// <summary>Blocks the pointer while the gate moves, and while a script has disabled the input.</summary>
    SceneObject Mask { get; set; } = null!;

    protected override void Build()
    {
        LeftDoor = Image("Ui/DoorLeft", LeafWidth, PageHeight).Object;
        RightDoor = Image("Ui/DoorRight", LeafWidth, PageHeight).Object;
        _tip = Box(440, 120, Image("Ui/Plate").Fill(), _tipText = Label("", 22, width: TipWidth, height: 100).Outlined().Center()).Hidden();
        _front = Box(PageWidth, FrontHeight, Light(250, 660, 0.35f), Light(42, 180, 0.8f), Light(458, 180, 0.8f), Lantern(42), Lantern(458),
            Box(344, 129, Image("Ui/GateSign", 344, 129), Image("Home/Logo", 292, 96).Center(down: 7)).Top(158),
            Image("Ui/GateRoof", 510, 168).Top());
        _gate = Box(PageWidth, PageHeight, LeftDoor, RightDoor, _front, _tip.Center(down: 160));
        Mask = PageCover().Object;
        Object.With(Page("Door", Order, _gate, Mask));
        Place(0);
    }

    /// <summary>Moves both halves of the gate aside, and the roof and the sign upwards.</summary>
    /// <param name="gap">How far the gate is open, from 0 to 1.</param>
    void Place(float gap)
    {
        LeftDoor.At(-PageWidth / 2 * (1 + gap), 0);
        RightDoor.At(PageWidth / 2 * (1 + gap), 0);
        _front.At(0, -gap * FrontHeight);
        // Fades out the gate at the end, because a wide window still shows parts of it beside the page.
        _gate.Alpha = MathF.Min(1, (1 - gap) * 4);
        if (gap > 0) _tip.Active = false;
    }

    static Image Light(float middle, float size, float alpha) => Image("Effects/Glow", size, size)
        .At(middle - size / 2, 236 - size / 2).Set(light => light.Color = Palette.Lantern with { A = alpha });

    static Image Lantern(float middle)
    {
        var lantern = Image("Home/Lantern", 66, 82).At(middle - 33, 173);
        lantern.Object.Rotation = -2;
        lantern.RotateBy(4, 1.8f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return lantern;
    }
}
