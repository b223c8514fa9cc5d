namespace Stage.Hosting;

/// <summary>Plays sounds. On a machine without a sound card, the calls have no effect but don't fail.</summary>
public interface IAudioOutput
{
    /// <summary>Starts a clip. Returns null if it can't be played.</summary>
    IVoice? Play(AudioClip clip, float volume, bool loop);
}

/// <summary>A clip that is being played.</summary>
public interface IVoice
{
    bool IsPlaying { get; }
    float Volume { set; }
    void Pause();
    void Resume();
    void Stop();
}

/// <summary>The samples of a sound, interleaved if there is more than one channel.</summary>
public sealed record AudioClip(string Key, short[] Samples, int SampleRate = 44100, int Channels = 1)
{
    public float Seconds => (float)Samples.Length / Channels / SampleRate;

    /// <summary>Can be used by the host, for example to store the clip in the format of the sound card.</summary>
    public object? HostData { get; set; }
}

/// <summary>Finds clips by key. Some of them may be created when they are first requested.</summary>
public interface IAudioSource
{
    AudioClip? Find(string key);

    /// <summary>Finds a clip without blocking the caller, even if the clip has to be created first.</summary>
    Task<AudioClip?> FindAsync(string key) => Task.FromResult(Find(key));
}

/// <summary>An output that plays nothing, and a source without clips.</summary>
public sealed class Silence : IAudioOutput, IAudioSource
{
    public IVoice? Play(AudioClip clip, float volume, bool loop) => null;

    public AudioClip? Find(string key) => null;
}
