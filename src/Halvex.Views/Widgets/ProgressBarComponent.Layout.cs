partial class ProgressBarComponent
{
    /// <summary>The image whose visible amount is the progress.</summary>
    public required Image Slider { get; init; }

    /// <summary>Replaces <see cref="Slider"/> when the progress is full.</summary>
    public required SceneObject FullSlider { get; init; }

    /// <summary>The pulsing light over the full bar.</summary>
    public required Image LightImg { get; init; }

    /// <summary>Hidden while the full bar is visible.</summary>
    public SceneObject? BackGround { get; init; }

    /// <summary>Bounces while the progress is full.</summary>
    public SceneObject? Arrow { get; init; }

    public Label? PercentTxt { get; init; }
    public DigiImageGroup? PercentDigi { get; init; }

    /// <summary>Creates a bar with the look of the game.</summary>
    public static ProgressBarComponent Build(float width)
    {
        var track = Widgets.Image("Ui/ProgressTrack").Fill();
        var fill = Widgets.Image("Ui/ProgressFill").Fill(5, 5, 5, 6);
        var light = Widgets.Fill(Color.Transparent).Fill(14, 8, 14, 17).Set(l => l.Object.Alpha = 0.7f);
        var full = Widgets.Box(width, 32, Widgets.Image("Ui/ProgressFillLantern").Fill(5, 5, 5, 6), light).Fill().Hidden();
        var arrow = Widgets.Image("Icons/Arrow").Right(-6).Top(-34).Hidden();
        arrow.Object.Rotation = -90;
        arrow.Color = Palette.Lantern;
        var label = Widgets.Label("", 20).Outlined().Center(down: -1);
        return new SceneObject("ProgressBar") { Size = new(width, 32) }.With(track, fill, full, label, arrow).Add(new ProgressBarComponent
        {
            Slider = fill, FullSlider = full, LightImg = light, Arrow = arrow.Object, PercentTxt = label,
        });
    }
}
