/*
 * Runs the game's audio subsystem against an output that makes no noise. The test class is itself
 * both the source of clips and the output, so each sound that the theatre plays arrives in Play
 * and becomes a Voice. Voices add their key to a shared list while they sound and remove it when
 * paused or stopped, which makes the list a picture of the present and not a history. The tests
 * send signals through Rexes and then compare that list, the recorded volumes or the volume of the
 * music.
 */
using Halvex.Tests;
using Stage;
using Stage.Hosting;
using Stage.Sound;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik.Tests.App;

public class AudioTests : StaticStateTest, IAudioOutput, IAudioSource
{
    readonly List<string> _heard = [];
    /// <summary>
    /// Takes the volume with which each voice starts. Later changes aren't recorded, because Voice
    /// ignores them.
    /// </summary>
    readonly List<float> _volumes = [];
    readonly Theatre _theatre;

    public AudioTests()
    {
        _theatre = TestTheatre.Start(new() { Audio = this, Sounds = this });
        _theatre.IsWatched = true;
        _ = new AudioSubSystem(_theatre);
    }

    [Fact]
    public void SwitchedOffSoundsAreSilentAtOnceAndMusicWaits()
    {
        Rexes.PlayBGMLoop.Invoke("Music_Game1");
        Rexes.PlaySound.Invoke("Game_Pierce");
        Rexes.PlaySoundLoop.Invoke("Game_PieceInitialize");
        Assert.Equal(["Music_Game1", "Game_Pierce", "Game_PieceInitialize"], _heard);

        // A Voice doesn't end by itself, so both the single sound and the loop are still in the
        // list and have to be stopped. Music has its own switch and stays.
        Rexes.SoundEnabled.Value = false;
        Assert.Equal(["Music_Game1"], _heard);
        Rexes.PlayClick.Invoke();
        Rexes.PlaySoundLoop.Invoke("Game_PieceInitialize");
        var button = Button("Cook");
        Page("Kitchen", button.Center());
        _theatre.ClickOn(button);
        Rexes.BGMEnabled.Value = false;
        // Covers everything since sounds went off: the click signal, the loop, the pressed button
        // and now the music.
        Assert.Empty(_heard);
        Rexes.BGMEnabled.Value = true;
        Assert.Equal(["Music_Game1"], _heard);
    }

    [Fact]
    public void MusicThatIsSwitchedOnPlaysWhatWasAskedForLast()
    {
        Rexes.PlayBGMLoop.Invoke("Music_Game1");
        Rexes.BGMEnabled.Value = false;
        Rexes.PlayBGMLoop.Invoke("Music_UI1");
        // Requests made during silence replace each other, so this one wins over Music_UI1.
        Rexes.PlayBGM_Game_Id.Invoke(7);
        Assert.Empty(_heard);
        Rexes.BGMEnabled.Value = true;
        _theatre.Step();
        Assert.Equal(["Music_Game4"], _heard);
    }

    [Fact]
    public void ARepeatedToneGetsSofterUntilItRests()
    {
        // Each pause follows its tone. Half a second is too short to recover, so the level drops
        // by 3 decibels per repeat and stops at -9. After 1.5 seconds the sixth tone is back at
        // full volume. A factor of 0.708 gives 20 * log10(0.708) = -3.
        foreach (var pause in new[] { 0.5, 0.5, 0.5, 0.5, 1.5, 0 })
        {
            Rexes.PlaySound.Invoke("Game_Pop8");
            _theatre.Run(pause);
        }
        Assert.Equal([0, -3, -6, -9, -9, 0], _volumes.Select(volume => (int)MathF.Round(20 * MathF.Log10(volume))));
    }

    [Fact]
    public void MusicStepsBackForAFanfare()
    {
        Rexes.PlaySound.Invoke(Sounds.Game_Win_Level);
        // The music is still lowered 1.9 seconds after the fanfare starts, and has recovered by
        // 2.9 seconds.
        _theatre.Run(1.9);
        Assert.Equal(0.15f, _theatre.Sounds.MusicVolume);
        _theatre.Run(1);
        Assert.Equal(0.5f, _theatre.Sounds.MusicVolume);
    }

    [Fact]
    public void EverySoundWithANameHasARecipe()
    {
        var book = SoundLibrary.Open(Content.Folder("content/sounds"));
        var names = typeof(Sounds).GetFields().Select(field => (string)field.GetValue(null)!);
        // A name may also stand for numbered recipes, in which case the book has it with "1" at
        // the end.
        Assert.DoesNotContain(names, name => !book.Keys.Contains(name) && !book.Keys.Contains(name + "1"));
    }

    AudioClip IAudioSource.Find(string key) => new(key, []);

    IVoice IAudioOutput.Play(AudioClip clip, float volume, bool loop)
    {
        _volumes.Add(volume);
        return new Voice(_heard, clip.Key);
    }

    sealed class Voice : IVoice
    {
        readonly List<string> _heard;
        readonly string _key;

        public Voice(List<string> heard, string key)
        {
            (_heard, _key) = (heard, key);
            // A new voice sounds from the start, so it enters the list like a resumed one.
            Resume();
        }

        public bool IsPlaying => _heard.Contains(_key);
        public float Volume { set { } }
        /// <summary>
        /// Takes out one entry. If two voices share a key, the other one's entry remains.
        /// </summary>
        public void Pause() => _heard.Remove(_key);
        public void Resume() => _heard.Add(_key);
        public void Stop() => _heard.Remove(_key);
    }
}
