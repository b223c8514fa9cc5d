namespace Tavrik.Game;

/// <summary>What the effects of a game look like: each makes a new one.</summary>
public sealed partial class EffectTypeComponent : Component
{
    public Func<SceneObject> StandardEffectType { get; set; } = null!;
    public Func<SceneObject> DishHorizontalType { get; set; } = null!;
    public Func<SceneObject> DishVerticalType { get; set; } = null!;
    public Func<SceneObject> DishAroundType { get; set; } = null!;
}
