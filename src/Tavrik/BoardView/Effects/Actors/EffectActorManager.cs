/*
 * Turns an actor key into scene objects in two lookups: DataStorage gives the settings for the
 * key, and EffectLibrary gives the template that the settings name. StartBatch places its copies
 * itself and can time their removal, while StartAsObject and StartAsProjectile hand one copy to
 * the caller. Batches and projectiles go through Create, which uses the shared creation times to
 * keep simultaneous copies from repeating a sound. Failed lookups are logged, and they end in no
 * effect or a null result instead of an exception.
 */
namespace Tavrik.Game;

/// <summary>Creates effects. The effect tables contain their settings, and <see cref="EffectLibrary"/> contains their templates.</summary>
public sealed class EffectActorManager : VuzBehaviour, IEffectActorManager
{
    /// <summary>
    /// The step in which each template was last copied. The key is the template's name and not the
    /// actor key, so different actors with the same template share one sound per step.
    /// </summary>
    readonly Dictionary<string, long> _lastCreationTimes = new(StringComparer.Ordinal);

    public void StartBatch(SceneObject parent, string? actorKey, Vector3 position, float scale, bool global)
    {
        ArgumentNullException.ThrowIfNull(parent);
        // Batches are only decoration.
        if (!Theatre.IsWatched) return;
        if (string.IsNullOrEmpty(actorKey)) Logs.LogError("Effect actor key is empty.");
        // Settings without a main part or an effect name end the batch without a log entry here,
        // whereas Find reports both cases.
        if (FindActor(actorKey) is not { } info || info.Main is not { Effect: { Length: > 0 } effect } main) return;
        if (EffectLibrary.Find(effect) is not { } prefab)
        {
            Logs.LogError("CreationEffect not found : " + effect);
            return;
        }
        for (var i = 0; i < main.Count; i++)
        {
            // The delay is multiplied by the index, so a delay of 0.1 and a count of 3 start
            // copies after 0, 0.1 and 0.2. Without a delay, all copies appear in the same step and
            // at most one is heard.
            if (main.DelayTimeSpan > 0) parent.After(main.DelayTimeSpan * i, CreateOne);
            else CreateOne();
        }

        void CreateOne()
        {
            var copy = Create(effect, prefab, isAudible: true);
            copy.Parent = parent;
            // Drawn anew for each copy, so the copies scatter over a square around the position. Z
            // stays exact.
            var place = position + new Vector3(GetRandomOffset(main.AreaRange), GetRandomOffset(main.AreaRange), 0);
            if (global) copy.WorldPosition = place;
            else copy.Position = place;
            copy.Scale = new(scale * main.Scale);
            // A life span of 0 or less sets no timer here, so the copy then lasts until its
            // template or its parent ends it.
            if (main.LifeSpan > 0) copy.DestroyAfter(main.LifeSpan);
            if (info.OrderInLayer > 0) SetOrder(copy, info.OrderInLayer);
        }
    }

    public SceneObject? StartAsObject(string? actorKey)
    {
        if (!Theatre.IsWatched || Find(actorKey) is not { } found) return null;
        // Calls the template directly and not through Create, so the copy keeps its own name and
        // any sound, and does not count as a creation in this step.
        var copy = found.Prefab();
        copy.Position = default;
        copy.Scale = new(found.Info.Main!.Scale);
        return copy;
    }

    public SceneObject? StartAsProjectile(string? actorKey, bool soundEnabled)
    {
        // Without a window, only the object that flies is needed.
        if (!Theatre.IsWatched) return string.IsNullOrEmpty(actorKey) ? null : new SceneObject(actorKey);
        if (Find(actorKey) is not { } found) return null;
        var main = found.Info.Main!;
        // The sound needs the consent of both the caller and the table.
        var copy = Create(main.Effect!, found.Prefab, soundEnabled && found.Info.SoundEnabled);
        copy.Position = default;
        copy.Scale = new(main.Scale);
        if (found.Info.OrderInLayer > 0) SetOrder(copy, found.Info.OrderInLayer);
        return copy;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Provide<IEffectActorManager>(this);
    }

    (EffectActorInfo Info, Func<SceneObject> Prefab)? Find(string? key)
    {
        // A result from here guarantees a main part with a non-empty effect name, which is why the
        // callers may use the null-forgiving operator on them.
        if (string.IsNullOrEmpty(key) || FindActor(key) is not { } info) return null;
        if (info.Main == null) Logs.LogError("Effect actor main part not found : " + key);
        else if (string.IsNullOrEmpty(info.Main.Effect)) Logs.LogError("Effect actor projectile is empty : " + key);
        else if (EffectLibrary.Find(info.Main.Effect) is not { } prefab)
            Logs.LogError("Projectile not found : " + info.Main.Effect);
        else return (info, prefab);
        return null;
    }

    static EffectActorInfo? FindActor(string? key)
    {
        var info = DataStorage.GetObject<EffectActorInfo>(key);
        if (info == null) Logs.LogError("Effect actor key not found : " + key);
        return info;
    }

    /// <summary>Creates a copy of a template. If a step creates several, only the first one plays its sound.</summary>
    SceneObject Create(string name, Func<SceneObject> prefab, bool isAudible)
    {
        // The default of -1 stands for a template that has not been copied yet, so its first copy
        // counts as the first of the step.
        var isFirst = _lastCreationTimes.GetValueOrDefault(name, -1) != Theatre.StepCount;
        _lastCreationTimes[name] = Theatre.StepCount;
        var copy = prefab();
        copy.Name = name;
        if (!isFirst || !isAudible) copy.Get<EffectSound>()?.Remove();
        return copy;
    }

    /// <summary>
    /// Maps a random number from 0 up to 1 onto -range up to range: with a range of 2, 0.75 becomes
    /// (1.5 - 1) * 2 = 1.
    /// </summary>
    float GetRandomOffset(float range) => range > 0 ? (Theatre.Random.NextSingle() * 2 - 1) * range : 0;

    static void SetOrder(SceneObject copy, int order)
    {
        // Overwrites the order of all graphics found, so differences between the layers within a
        // template are lost.
        foreach (var graphic in copy.FindAll<BoardGraphic>()) graphic.Order = order;
    }
}

/// <summary>Plays an effect's sound when it appears.</summary>
public sealed class EffectSound(string key) : Component
{
    protected override void OnStart() => Rexes.PlaySound.Invoke(key);
}
