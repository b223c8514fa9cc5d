using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Stage.Hosting;
using Stage.Sound;

namespace Stage.Desktop;

/// <summary>Plays the sounds of the stage. On a machine without a sound card, nothing is heard.</summary>
sealed class SoundOutput : IAudioOutput
{
    // Longer clips are unpacked while they play. All others are only unpacked once, because they are often repeated.
    const float LongestEffect = 10;

    readonly List<Voice> _voices = [];
    bool _silent;

    public IVoice? Play(AudioClip clip, float volume, bool loop)
    {
        if (_silent) return null;
        _voices.RemoveAll(v => v.ReleaseWhenDone());
        try
        {
            var instance = clip.Seconds > LongestEffect ? new Track(clip, loop).Instance : CreateInstance(clip, loop);
            instance.Volume = Math.Clamp(volume, 0, 1);
            instance.Play();
            var voice = new Voice(instance);
            _voices.Add(voice);
            return voice;
        }
        catch (NoAudioHardwareException)
        {
            _silent = true;
        }
        catch (InstancePlayLimitException)
        {
            // Too many sounds are playing for this one to be heard.
        }
        return null;
    }

    static SoundEffectInstance CreateInstance(AudioClip clip, bool loop)
    {
        if (clip.HostData is not SoundEffect effect)
        {
            var samples = new byte[clip.Samples.Count * sizeof(short)];
            clip.Samples.GetReader().Read(MemoryMarshal.Cast<byte, short>(samples.AsSpan()));
            clip.HostData = effect = new(samples, clip.SampleRate, (AudioChannels)clip.Channels);
        }
        var instance = effect.CreateInstance();
        instance.IsLooped = loop;
        return instance;
    }

    /// <summary>
    /// Unpacks a clip while it is playing, three seconds in advance, so that the music continues while a screen is loading.
    /// </summary>
    sealed class Track
    {
        const int SecondsAhead = 3;

        readonly AudioClip _clip;
        readonly bool _loop;
        readonly byte[] _second;
        PackedSamples.Reader _reader;

        public Track(AudioClip clip, bool loop)
        {
            (_clip, _loop, _reader) = (clip, loop, clip.Samples.GetReader());
            _second = new byte[clip.SampleRate * clip.Channels * sizeof(short)];
            Instance = new(clip.SampleRate, (AudioChannels)clip.Channels);
            for (var i = 0; i < SecondsAhead; i++) AddSecond();
            // Raised after each second that has been played.
            Instance.BufferNeeded += (_, _) => AddSecond();
        }

        public DynamicSoundEffectInstance Instance { get; }

        void AddSecond()
        {
            var samples = MemoryMarshal.Cast<byte, short>(_second.AsSpan());
            var count = _reader.Read(samples);
            while (_loop && count < samples.Length)
            {
                _reader = _clip.Samples.GetReader();
                count += _reader.Read(samples[count..]);
            }
            if (count > 0) Instance.SubmitBuffer(_second, 0, count * sizeof(short));
        }
    }

    sealed class Voice(SoundEffectInstance instance) : IVoice
    {
        public bool IsPlaying => !instance.IsDisposed && instance.State == SoundState.Playing && !HasEnded;

        // A track's state is still "playing" when it has ended.
        bool HasEnded => instance is DynamicSoundEffectInstance { PendingBufferCount: 0 };

        public float Volume
        {
            set
            {
                if (!instance.IsDisposed) instance.Volume = Math.Clamp(value, 0, 1);
            }
        }

        public void Pause()
        {
            if (IsPlaying) instance.Pause();
        }

        public void Resume()
        {
            if (!instance.IsDisposed && instance.State == SoundState.Paused) instance.Resume();
        }

        public void Stop() => instance.Dispose();

        public bool ReleaseWhenDone()
        {
            if (!instance.IsDisposed && (instance.State == SoundState.Stopped || HasEnded)) instance.Dispose();
            return instance.IsDisposed;
        }
    }
}
