/*
 * Checks when the theatre starts, pauses and stops music, loops and short sounds. Listener serves
 * as both the source of the clips and the output that plays them, and writes every call into one
 * log. The tests compare that log, so the order of the calls matters as much as the calls
 * themselves.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class SoundsTests
{
    /// <summary>Records the calls to the sound output.</summary>
    sealed class Listener : IAudioOutput, IAudioSource
    {
        public List<string> Log { get; } = [];

        /// <summary>If set, all clips are still being made until the test completes this.</summary>
        public TaskCompletionSource<AudioClip?>? Making { get; set; }

        /// <summary>
        /// Any key but "missing" gives a clip without samples, as nothing is really played.
        /// </summary>
        public AudioClip? Find(string key) => key == "missing" ? null : new(key, []);

        /// <summary>
        /// While Making is set, all keys share its task, so completing it delivers the same clip to
        /// every caller.
        /// </summary>
        public Task<AudioClip?> FindAsync(string key) => Making?.Task ?? Task.FromResult(Find(key));

        public IVoice Play(AudioClip clip, float volume, bool loop)
        {
            Log.Add($"{clip.Key} starts{(loop ? " looped" : "")}");
            return new Voice(Log, clip.Key);
        }

        sealed class Voice(List<string> log, string key) : IVoice
        {
            /// <summary>
            /// A voice never ends by itself here, so it only goes silent when it is stopped or
            /// paused.
            /// </summary>
            public bool IsPlaying => true;
            public float Volume { set => log.Add($"{key} at {value}"); }
            public void Pause() => log.Add($"{key} pauses");
            public void Resume() => log.Add($"{key} resumes");
            public void Stop() => log.Add($"{key} stops");
        }
    }

    [Fact]
    public void OneTrackLoopsAndSoundsThatCutOffTheirLast()
    {
        var listener = new Listener();
        var sounds = TestTheatre.Start(new() { Audio = listener, Sounds = listener }).Sounds;
        sounds.OnMissing = (key, _) => listener.Log.Add($"{key} is missing");
        sounds.PlayMusic("home");
        sounds.PlayMusic("home"); // keeps playing
        sounds.MusicVolume = 0.5f;
        sounds.PlayMusic("board");
        sounds.Play("pop");
        sounds.Play("pop");
        // Stops the earlier "pop" before starting anew, while the plain second call let both sound
        // together.
        sounds.Play("pop", restart: true);
        sounds.PlayMusic("missing"); // "board" keeps playing
        // The key was already reported when it was asked for as music, so the log names it only
        // once.
        sounds.Play("missing");
        sounds.StartLoop("sizzle");
        sounds.StartLoop("sizzle"); // keeps playing
        sounds.StopLoop("sizzle");
        // At volume 0 the next "pop" isn't even started and leaves no entry.
        sounds.Volume = 0;
        sounds.Play("pop");
        Assert.Equal(
            ["home starts looped", "home at 0.5", "home stops", "board starts looped",
                "pop starts", "pop starts", "pop stops", "pop starts",
                "missing is missing", "sizzle starts looped", "sizzle stops"],
            listener.Log);
    }

    [Fact]
    public void MusicThatIsStillBeingMadeBeginsLaterUnlessItIsOffByThen()
    {
        var listener = new Listener { Making = new() };
        var theatre = TestTheatre.Start(new() { Audio = listener, Sounds = listener });
        theatre.Sounds.PlayMusic("home");
        // The pause comes before the clip is ready. It has to be remembered, or the music would
        // begin as soon as the clip arrives.
        theatre.Sounds.PauseMusic();
        listener.Making.SetResult(new("home", []));
        theatre.Step();
        Assert.Empty(listener.Log);
        theatre.Sounds.ResumeMusic();
        theatre.Step();
        Assert.Equal(["home starts looped"], listener.Log);
    }

    [Fact]
    public void MusicPausesWhileTheWindowIsHidden()
    {
        var listener = new Listener();
        var theatre = TestTheatre.Start(new() { Audio = listener, Sounds = listener });
        theatre.Sounds.PlayMusic("home");
        theatre.SetHidden(true);
        theatre.SetHidden(false);
        Assert.Equal(["home starts looped", "home pauses", "home resumes"], listener.Log);

        theatre.SetHidden(true);
        // This track is requested while hidden and then paused, so showing the window alone must
        // not start it. Only ResumeMusic does.
        theatre.Sounds.PlayMusic("board");
        theatre.Sounds.PauseMusic();
        theatre.SetHidden(false);
        Assert.DoesNotContain("board starts looped", listener.Log);
        theatre.Sounds.ResumeMusic();
        theatre.Step();
        Assert.Equal("board starts looped", listener.Log[^1]);
    }
}
