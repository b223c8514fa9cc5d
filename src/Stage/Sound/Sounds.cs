using Stage.Hosting;

namespace Stage;

/// <summary>What is heard: one track of music, short sounds, and loops. Without a sound card all of it is silent.</summary>
public sealed class Sounds(Equipment equipment)
{
    readonly Dictionary<string, IVoice> _last = new(StringComparer.Ordinal);
    readonly Dictionary<string, IVoice> _loops = new(StringComparer.Ordinal);
    readonly HashSet<string> _missing = new(StringComparer.Ordinal);
    IVoice? _track;
    Task<AudioClip?>? _coming;
    bool _loopsMusic, _isPaused, _isSilent;

    /// <summary>Called once for every missing sound.</summary>
    public Action<string> OnMissing { get; set; } = key => Log.Warning($"There is no sound \"{key}\".");

    /// <summary>Key of the music that plays, or would if it were audible.</summary>
    public string? Music { get; private set; }

    public float MusicVolume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            _track?.Volume = field;
        }
    } = 1;

    /// <summary>Of short sounds and loops.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var voice in _loops.Values)
                voice.Volume = field;
        }
    } = 1;

    /// <summary>
    /// Plays a track in place of the one before; the same one plays on undisturbed. One that has to be made first begins when it is
    /// ready, so that nothing waits for it. While the music pauses it is only remembered.
    /// </summary>
    public void PlayMusic(string key, bool loop = true)
    {
        if (Music == key && (loop || _coming is not null || _track is { IsPlaying: true }))
            return;
        StopMusic();
        (Music, _loopsMusic) = (key, loop);
        _coming = equipment.Sounds.FindLater(key);
        Step();
    }

    public void StopMusic()
    {
        _track?.Stop();
        (_track, _coming, Music) = (null, null, null);
    }

    /// <summary>Music pauses while the window is hidden.</summary>
    internal bool IsHidden
    {
        get;
        set
        {
            field = value;
            UpdateSilence();
        }
    }

    /// <summary>No music is heard from now on, whoever asks for it, until <see cref="ResumeMusic"/>.</summary>
    public void PauseMusic()
    {
        _isPaused = true;
        UpdateSilence();
    }

    public void ResumeMusic()
    {
        _isPaused = false;
        UpdateSilence();
    }

    void UpdateSilence()
    {
        if (_isSilent == (_isPaused || IsHidden))
            return;
        _isSilent = !_isSilent;
        if (_isSilent)
            _track?.Pause();
        else
            _track?.Resume();
    }

    /// <summary>
    /// Plays a short sound; <paramref name="alone"/> cuts off the same one if it is still heard. Without a key it does nothing.
    /// </summary>
    /// <param name="volume">A part of <see cref="Volume"/>.</param>
    public void Play(string? key, bool alone = false, float volume = 1)
    {
        if (string.IsNullOrEmpty(key) || Volume <= 0)
            return;
        if (alone && _last.Remove(key, out var before))
            before.Stop();
        if (Start(key, equipment.Sounds.Find(key), Volume * volume, loop: false) is { } voice)
            _last[key] = voice;
    }

    /// <summary>Keeps a sound going until it is stopped; one that is heard already goes on undisturbed.</summary>
    public void StartLoop(string key)
    {
        if (Volume > 0 && !_loops.ContainsKey(key) && Start(key, equipment.Sounds.Find(key), Volume, loop: true) is { } voice)
            _loops[key] = voice;
    }

    public void StopLoop(string key)
    {
        if (_loops.Remove(key, out var voice))
            voice.Stop();
    }

    /// <summary>Cuts off everything but the music.</summary>
    public void StopAll()
    {
        foreach (var voice in _last.Values.Concat(_loops.Values))
            voice.Stop();
        _last.Clear();
        _loops.Clear();
    }

    /// <summary>Begins the music that was still being made.</summary>
    internal void Step()
    {
        if (_isSilent || _coming is not { IsCompleted: true } made)
            return;
        _coming = null;
        _track = Start(Music!, made.IsCompletedSuccessfully ? made.Result : null, MusicVolume, _loopsMusic);
    }

    IVoice? Start(string key, AudioClip? clip, float volume, bool loop)
    {
        if (clip is not null)
            return equipment.Audio.Play(clip, volume, loop);
        // Where there are no sounds at all, none is missed.
        if (equipment.Sounds is not Silence && _missing.Add(key))
            OnMissing(key);
        return null;
    }
}
