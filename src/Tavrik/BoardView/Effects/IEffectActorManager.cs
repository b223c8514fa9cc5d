namespace Tavrik.Game;

/// <summary>Starts the effects that the effect tables describe.</summary>
public interface IEffectActorManager
{
    SceneObject? StartAsProjectile(string? actorKey, bool soundEnabled);
}
