using Stage.Sound;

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

/// <summary>A sound that can be played. Its samples are compressed.</summary>
/// <param name="samples">Interleaved if there is more than one channel.</param>
public sealed class AudioClip(string key, ReadOnlySpan<short> samples, int sampleRate = 44100, int channels = 1)
{
    public string Key => key;
    public PackedSamples Samples { get; } = new(samples, channels);
    public int SampleRate => sampleRate;
    public int Channels => channels;
    public float Seconds => (float)Samples.Count / channels / sampleRate;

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
