using Stage.Hosting;

namespace Stage;

/// <summary>Plays music, short sounds and loops. On a machine without a sound card, nothing is heard.</summary>
public sealed class Sounds(HostServices services)
{
    readonly Dictionary<string, IVoice> _last = new(StringComparer.Ordinal);
    readonly Dictionary<string, IVoice> _loops = new(StringComparer.Ordinal);
    readonly HashSet<string> _missing = new(StringComparer.Ordinal);
    // The current music, even if it can't be heard at the moment.
    string? _music;
    IVoice? _track;
    Task<AudioClip?>? _coming;
    bool _loopsMusic, _isPaused, _isSilent;

    /// <summary>Called once for every missing sound, with its key and whether it was requested as music.</summary>
    public Action<string, bool> OnMissing { get; set; } = (key, _) => Log.Warning($"There is no sound \"{key}\".");

    public float MusicVolume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            _track?.Volume = field;
        }
    } = 1;

    /// <summary>The volume of short sounds and loops.</summary>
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
    /// Plays music in place of the current one. If it is the same, it just continues. Music that has to be created
    /// first starts as soon as it is ready. If music is paused, the new one starts with <see cref="ResumeMusic"/>. If
    /// there is no such music, the current one continues.
    /// </summary>
    public void PlayMusic(string key, bool loop = true)
    {
        if (_music == key && (loop || _coming != null || _track is { IsPlaying: true })) return;
        var made = services.Sounds.FindAsync(key);
        if (made is { IsCompletedSuccessfully: true, Result: null })
        {
            ReportMissing(key, isMusic: true);
            return;
        }
        StopMusic();
        (_music, _loopsMusic, _coming) = (key, loop, made);
        Step();
    }

    public void StopMusic()
    {
        _track?.Stop();
        (_track, _coming, _music) = (null, null, null);
    }

    /// <summary>Whether the window is hidden. Music pauses during that time.</summary>
    internal bool IsHidden
    {
        get;
        set
        {
            field = value;
            UpdateSilence();
        }
    }

    /// <summary>Pauses the music, also any that is requested later, until <see cref="ResumeMusic"/> is called.</summary>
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
        if (_isSilent == (_isPaused || IsHidden)) return;
        _isSilent = !_isSilent;
        if (_isSilent) _track?.Pause();
        else _track?.Resume();
    }

    /// <summary>
    /// Plays a short sound. With <paramref name="restart"/>, the same sound is stopped first if it is still playing. Does
    /// nothing without a key.
    /// </summary>
    /// <param name="volume">A fraction of <see cref="Volume"/>.</param>
    public void Play(string? key, bool restart = false, float volume = 1)
    {
        if (string.IsNullOrEmpty(key) || Volume <= 0) return;
        if (restart && _last.Remove(key, out var before)) before.Stop();
        if (Start(key, services.Sounds.Find(key), Volume * volume, loop: false) is { } voice) _last[key] = voice;
    }

    /// <summary>Repeats a sound until it is stopped. If it is already playing, it just continues.</summary>
    public void StartLoop(string key)
    {
        if (Volume > 0 && !_loops.ContainsKey(key) && Start(key, services.Sounds.Find(key), Volume, loop: true) is { } voice)
            _loops[key] = voice;
    }

    public void StopLoop(string key)
    {
        if (_loops.Remove(key, out var voice)) voice.Stop();
    }

    /// <summary>Stops everything but the music.</summary>
    public void StopAll()
    {
        foreach (var voice in _last.Values.Concat(_loops.Values))
            voice.Stop();
        _last.Clear();
        _loops.Clear();
    }

    /// <summary>Starts the music when it has been created.</summary>
    internal void Step()
    {
        if (_isSilent || _coming is not { IsCompleted: true } made) return;
        _coming = null;
        _track = Start(_music!, made.IsCompletedSuccessfully ? made.Result : null, MusicVolume, _loopsMusic, isMusic: true);
    }

    IVoice? Start(string key, AudioClip? clip, float volume, bool loop, bool isMusic = false)
    {
        if (clip != null) return services.Audio.Play(clip, volume, loop);
        ReportMissing(key, isMusic);
        return null;
    }

    void ReportMissing(string key, bool isMusic)
    {
        // If there are no sounds at all, there is no need for a warning.
        if (services.Sounds is not Silence && _missing.Add(key)) OnMissing(key, isMusic);
    }
}
