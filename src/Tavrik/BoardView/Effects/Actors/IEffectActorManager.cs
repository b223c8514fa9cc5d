namespace Tavrik.Game;

/// <summary>Starts the effects that the effect tables describe.</summary>
public interface IEffectActorManager
{
    /// <summary>Creates as many copies of an effect as its table says, one after the other. They disappear automatically.</summary>
    void StartBatch(SceneObject parent, string? actorKey, Vector3 position, float scale, bool global);

    /// <summary>Creates one copy of an effect, which the caller has to place and destroy. Returns null if there is no window.</summary>
    SceneObject? StartAsObject(string? actorKey);

    /// <summary>Creates one copy of an effect, which the caller has to move. Send it the message "Impact" to let it burst.</summary>
    SceneObject? StartAsProjectile(string? actorKey, bool soundEnabled);
}
