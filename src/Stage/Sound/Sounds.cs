using Stage.Hosting;

namespace Stage;

/// <summary>What is heard: one track of music, short sounds, and loops. Without a sound card all of it is silent.</summary>
public sealed class Sounds(Equipment equipment)
{
    readonly Dictionary<string, IVoice> last = new(StringComparer.Ordinal);
    readonly Dictionary<string, IVoice> loops = new(StringComparer.Ordinal);
    readonly HashSet<string> missing = new(StringComparer.Ordinal);
    IVoice? track;
    Task<AudioClip?>? coming;
    bool loopsMusic, isPaused;

    /// <summary>Hears of every missing sound, once.</summary>
    public Action<string> OnMissing { get; set; } = key => Log.Warning($"There is no sound \"{key}\".");

    /// <summary>Key of the music that plays, or would if it were audible.</summary>
    public string? Music { get; private set; }

    public float MusicVolume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            track?.Volume = field;
        }
    } = 1;

    /// <summary>Of short sounds and loops.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var voice in loops.Values)
                voice.Volume = field;
        }
    } = 1;

    /// <summary>
    /// Plays a track in place of the one before; the same one plays on undisturbed. One that has to be made first begins when it is
    /// ready, so that nothing waits for it.
    /// </summary>
    public void PlayMusic(string key, bool loop = true)
    {
        if (Music == key && (loop || coming is not null || track is { IsPlaying: true }))
            return;
        StopMusic();
        (Music, loopsMusic, isPaused) = (key, loop, false);
        coming = equipment.Sounds.FindLater(key);
        Step();
    }

    public void StopMusic()
    {
        track?.Stop();
        (track, coming, Music) = (null, null, null);
    }

    public void PauseMusic()
    {
        isPaused = true;
        track?.Pause();
    }

    public void ResumeMusic()
    {
        isPaused = false;
        track?.Resume();
    }

    /// <summary>Plays a short sound; <paramref name="alone"/> cuts off the same one if it is still heard. Without a key it does nothing.</summary>
    public void Play(string? key, bool alone = false)
    {
        if (string.IsNullOrEmpty(key) || Volume <= 0)
            return;
        if (alone && last.Remove(key, out var before))
            before.Stop();
        if (Start(key, equipment.Sounds.Find(key), Volume, loop: false) is { } voice)
            last[key] = voice;
    }

    /// <summary>Keeps a sound going until it is stopped; one that is heard already goes on undisturbed.</summary>
    public void StartLoop(string key)
    {
        if (!loops.ContainsKey(key) && Start(key, equipment.Sounds.Find(key), Volume, loop: true) is { } voice)
            loops[key] = voice;
    }

    public void StopLoop(string key)
    {
        if (loops.Remove(key, out var voice))
            voice.Stop();
    }

    /// <summary>Cuts off everything but the music.</summary>
    public void StopAll()
    {
        foreach (var voice in last.Values.Concat(loops.Values))
            voice.Stop();
        last.Clear();
        loops.Clear();
    }

    /// <summary>Begins the music that was still being made.</summary>
    internal void Step()
    {
        if (isPaused || coming is not { IsCompleted: true } made)
            return;
        coming = null;
        track = Start(Music!, made.IsCompletedSuccessfully ? made.Result : null, MusicVolume, loopsMusic);
    }

    IVoice? Start(string key, AudioClip? clip, float volume, bool loop)
    {
        if (clip is not null)
            return equipment.Audio.Play(clip, volume, loop);
        // Where there are no sounds at all, none is missed.
        if (equipment.Sounds is not Silence && missing.Add(key))
            OnMissing(key);
        return null;
    }
}
