namespace Tavrik.Game;

partial class EffectHelper
{
    /// <summary>Starts or stops the blinking of a picture.</summary>
    public static void LightEffect(Image img, bool enable)
    {
        img.StopMotions(MotionKinds.Placement | MotionKinds.Color);
        if (!enable) return;
        img.Color = Color.White;
        img.AlphaTo(0, 0.4f).Loop(repeat: Repeat.BackAndForth);
    }

    /// <summary>Shows copies of a picture that grow and fade, one after the other.</summary>
    public static void WaveEffect(Image imgPrefab, SceneObject parent, int count, float scale, float time, float delay)
    {
        for (var i = 0; i < count; i++)
        {
            var wave = imgPrefab.Object.CopyLook(parent);
            wave.FadeTo(0, time, Ease.Linear).Delay(i * delay);
            wave.ScaleTo(wave.ScaleX * scale, time, Ease.Linear).Delay(i * delay).Then(wave.Destroy);
        }
    }

    /// <summary>Starts or stops the spinning of an object.</summary>
    public static void RotationEffect(SceneObject trans, bool enable)
    {
        trans.StopMotions();
        if (!enable) return;
        trans.Rotation = 0;
        trans.RotateBy(360, 3, Ease.Linear).Loop();
    }
}
