namespace Tavrik;

/// <summary>Lets the parts of the logo pop up one after the other and disappear again. Afterwards, the boot starts if it hasn't yet.</summary>
public sealed class LogoAnimactionComponent : Component
{
    const float Duration = 3;

    /// <summary>The parts of the logo. Those with a negative horizontal scale stay mirrored.</summary>
    public IReadOnlyList<SceneObject> LogoElements { get; init; } = [];

    protected override void OnStart()
    {
        foreach (var element in LogoElements)
        {
            var scale = new Vector2(element.Scale.X < 0 ? -1 : 1, 1);
            element.Scale = default;
            element.ScaleTo(scale, 0.5f, Ease.OutBack).Delay(RandomHelper.Unseeded.NextSingle() * 0.4f + 0.1f)
                .Then(() => element.ScaleTo(0, 0.2f, Ease.InQuad).Delay(1.5f));
        }
        this.After(Duration, () =>
        {
            Active = false;
            Rexes.StartLoading.Invoke();
        });
    }
}
