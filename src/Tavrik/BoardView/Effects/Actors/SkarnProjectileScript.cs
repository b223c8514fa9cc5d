namespace Tavrik.Game;

/// <summary>
/// The look of a projectile: a trail of particles, and a burst when it lands. The creator of the projectile has to move
/// and destroy it.
/// </summary>
public sealed class SkarnProjectileScript : Component
{
    SceneObject? _flying;
    bool _hasCollided;

    public required Func<SceneObject> ProjectileParticle { get; init; }
    public required Func<SceneObject> ImpactParticle { get; init; }

    protected override void OnStart() => _flying = Put(ProjectileParticle);

    protected override void OnMessage(string message, object? value)
    {
        if (message != "Impact" || _hasCollided) return;
        _hasCollided = true;
        _flying.Alive()?.Destroy();
        Put(ImpactParticle).DestroyAfter(5);
    }

    SceneObject Put(Func<SceneObject> particles)
    {
        var made = particles();
        made.Parent = Object;
        made.Position = default;
        return made;
    }
}
