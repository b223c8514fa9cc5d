namespace Tavrik.Game;

/// <summary>Starts the effects that the effect tables describe.</summary>
public interface IEffectActorManager
{
    /// <summary>Copies that appear one after the other and leave by themselves.</summary>
    void StartBatch(SceneObject parent, string? actorKey, Vector3 position, float scale, bool global);

    /// <summary>One copy that the caller places and ends.</summary>
    SceneObject? StartAsObject(string? actorKey);

    /// <summary>One copy that the caller lets fly; told "Impact" it bursts.</summary>
    SceneObject? StartAsProjectile(string? actorKey, bool soundEnabled);
}
