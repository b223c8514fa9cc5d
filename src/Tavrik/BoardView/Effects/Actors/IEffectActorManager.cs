namespace Tavrik.Game;

/// <summary>Starts the effects that the effect tables describe.</summary>
public interface IEffectActorManager
{
    /// <summary>Creates copies that appear one after the other and remove themselves.</summary>
    void StartBatch(SceneObject parent, string? actorKey, Vector3 position, float scale, bool global);

    /// <summary>Creates one copy that the caller places and removes.</summary>
    SceneObject? StartAsObject(string? actorKey);

    /// <summary>Creates one copy that the caller moves. The message "Impact" makes it burst.</summary>
    SceneObject? StartAsProjectile(string? actorKey, bool soundEnabled);
}
