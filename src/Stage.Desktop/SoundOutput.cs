using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>Plays the sounds of the stage. On a machine without a sound card, nothing is heard.</summary>
sealed class SoundOutput : IAudioOutput
{
    readonly List<Voice> _voices = [];
    bool _silent;

    public IVoice? Play(AudioClip clip, float volume, bool loop)
    {
        if (_silent) return null;
        _voices.RemoveAll(v => v.ReleaseWhenDone());
        try
        {
            var instance = EffectOf(clip).CreateInstance();
            instance.Volume = Math.Clamp(volume, 0, 1);
            instance.IsLooped = loop;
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

    SoundEffect EffectOf(AudioClip clip)
    {
        if (clip.HostData is SoundEffect known) return known;
        var effect = new SoundEffect(MemoryMarshal.AsBytes(clip.Samples.AsSpan()).ToArray(), clip.SampleRate, (AudioChannels)clip.Channels);
        clip.HostData = effect;
        return effect;
    }

    sealed class Voice(SoundEffectInstance instance) : IVoice
    {
        public bool IsPlaying => !instance.IsDisposed && instance.State == SoundState.Playing;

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
            if (!instance.IsDisposed && instance.State == SoundState.Stopped) instance.Dispose();
            return instance.IsDisposed;
        }
    }
}
