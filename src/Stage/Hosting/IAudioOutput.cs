namespace Stage.Hosting;

/// <summary>The sound card. Without one every call is silent, never an error.</summary>
public interface IAudioOutput
{
    /// <summary>Starts a clip; null when there is no sound output.</summary>
    IVoice? Play(AudioClip clip, float volume, bool loop);
}

/// <summary>A clip being played.</summary>
public interface IVoice
{
    bool IsPlaying { get; }
    float Volume { set; }
    void Pause();
    void Resume();
    void Stop();
}

/// <summary>Samples ready to play: interleaved when there is more than one channel.</summary>
public sealed record AudioClip(string Key, short[] Samples, int SampleRate = 44100, int Channels = 1)
{
    public float Seconds => (float)Samples.Length / Channels / SampleRate;

    /// <summary>Free for the host: the clip as its sound card wants it.</summary>
    public object? HostData { get; set; }
}

/// <summary>Finds clips by key; may make them when they are first asked for.</summary>
public interface IAudioSource
{
    AudioClip? Find(string key);

    /// <summary>The same for those that take long to make: nobody waits for them.</summary>
    Task<AudioClip?> FindLater(string key) => Task.FromResult(Find(key));
}

/// <summary>Nothing to hear, nothing to find.</summary>
public sealed class Silence : IAudioOutput, IAudioSource
{
    public IVoice? Play(AudioClip clip, float volume, bool loop) => null;

    public AudioClip? Find(string key) => null;
}
