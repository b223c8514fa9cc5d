namespace Tavrik.Game;

/// <summary>
/// The look of a projectile: a flash at its start, a trail of particles, and a burst when it lands. The creator of the
/// projectile has to move and destroy it.
/// </summary>
public sealed class SkarnProjectileScript : Component
{
    SceneObject? _flying;
    bool _hasCollided;

    public required Func<SceneObject> ProjectileParticle { get; init; }
    public required Func<SceneObject> ImpactParticle { get; init; }

    /// <summary>Creates the flash, which stays where the projectile has started. Null for projectiles without one.</summary>
    public Func<SceneObject>? MuzzleParticle { get; init; }

    protected override void OnStart()
    {
        _flying = Put(ProjectileParticle);
        if (MuzzleParticle == null) return;
        var flash = Put(MuzzleParticle);
        flash.SetParent(null, keepWorldPlace: true);
        flash.DestroyAfter(1.5f);
    }

    protected override void OnMessage(string message, object? value)
    {
        if (message != "Impact" || _hasCollided) return;
        _hasCollided = true;
        if (_flying.Alive() is { } flying)
        {
            foreach (var trail in flying.FindAll<Emitter>()) LeaveBehind(trail);
            flying.Destroy();
        }
        Put(ImpactParticle).DestroyAfter(5);
    }

    /// <summary>Lets the particles of a trail fade where they are.</summary>
    static void LeaveBehind(Emitter trail)
    {
        trail.Rate = 0;
        trail.IsDestroyedWhenDone = true;
        trail.Object.SetParent(null, keepWorldPlace: true);
    }

    SceneObject Put(Func<SceneObject> particles)
    {
        var made = particles();
        made.Parent = Object;
        made.Position = default;
        return made;
    }
}
