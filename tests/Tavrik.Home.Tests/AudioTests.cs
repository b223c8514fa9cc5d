using Halvex.Tests;
using Stage.Hosting;
using Tavrik.SubSystems;

namespace Tavrik.Tests.App;

public class AudioTests : FreshProcess, IAudioOutput, IAudioSource
{
    readonly List<string> _heard = [];

    [Fact]
    public void SwitchedOffSoundsAreSilentAtOnceAndMusicWaits()
    {
        var theatre = TestTheatre.Start(new() { Audio = this, Sounds = this });
        theatre.IsWatched = true;
        _ = new AudioSubSystem(theatre);
        Rexes.PlayBGMLoop.Invoke("Music_Game1");
        Rexes.PlaySound.Invoke("Game_Pierce");
        Rexes.PlaySoundLoop.Invoke("Game_PieceInitialize");
        Assert.Equal(["Music_Game1", "Game_Pierce", "Game_PieceInitialize"], _heard);

        Rexes.SoundEnabled.Value = false;
        Assert.Equal(["Music_Game1"], _heard);
        Rexes.PlayClick.Invoke();
        Rexes.BGMEnabled.Value = false;
        Assert.Empty(_heard);
        Rexes.BGMEnabled.Value = true;
        Assert.Equal(["Music_Game1"], _heard);
    }

    AudioClip IAudioSource.Find(string key) => new(key, []);
    IVoice IAudioOutput.Play(AudioClip clip, float volume, bool loop) => new Voice(_heard, clip.Key);

    sealed class Voice : IVoice
    {
        readonly List<string> _heard;
        readonly string _key;

        public Voice(List<string> heard, string key)
        {
            (_heard, _key) = (heard, key);
            Resume();
        }

        public bool IsPlaying => _heard.Contains(_key);
        public float Volume { set { } }
        public void Pause() => _heard.Remove(_key);
        public void Resume() => _heard.Add(_key);
        public void Stop() => _heard.Remove(_key);
    }
}
