/*
 * Turns signals from the rest of the game into calls on the theatre's sound player. The
 * constructor subscribes to the signals. Single sounds then go through Play, which works out their
 * volume, while music goes to the player directly and has its volume moved by LowerMusic and
 * RaiseMusic. The two switches are kept in AppPrefs, and ApplySwitches carries them over to the
 * player, so a change must go through the properties to be heard at once.
 */
namespace Tavrik.SubSystems;

/// <summary>
/// Plays the requested music and sounds, unless the player has switched them off. To request one, invoke a signal
/// such as <see cref="Rexes.PlaySound"/>.
/// </summary>
public sealed partial class AudioSubSystem : VuzModule
{
    readonly Theatre _theatre;
    readonly Stage.Sounds _sounds;

    public AudioSubSystem(Theatre theatre)
    {
        (_theatre, _sounds) = (theatre, theatre.Sounds);
        _sounds.MusicVolume = MusicVolume;
        _sounds.OnMissing = static (name, isMusic) => Logs.LogError((isMusic ? "missing music: " : "miss audio: ") + name);
        // After a fanfare, the music climbs by 0.01 at each call, so the way from 0.15 back to 0.5
        // takes about 35 steps.
        theatre.Stepped += RaiseMusic;
        ApplySwitches();

        Listeners += Rexes.PlayBGMLoop.AddActionListener(name => _sounds.PlayMusic(name));
        Listeners += Rexes.PlayBGMOnce.AddActionListener(name => _sounds.PlayMusic(name, loop: false));
        Listeners += Rexes.PlayBGM_MainUI.AddActionListener(() => PlayMusic("Music_UI", theatre.Random.Next(1, 5)));
        Listeners += Rexes.PlayBGM_Game.AddActionListener(PlayAnyGameMusic);
        Listeners += Rexes.PlayBGM_Game_Id.AddActionListener(id =>
        {
            // An id below 1 means any track, and one above 4 is cut to 4, so 7 plays Music_Game4.
            if (id < 1) PlayAnyGameMusic();
            else PlayMusic("Music_Game", Math.Min(id, 4));
        });
        Listeners += Rexes.StopAllBgm.AddActionListener(_sounds.StopMusic);

        Listeners += Rexes.PlaySound.AddActionListener(name => Play(name, restart: true));
        Listeners += Rexes.PlaySoundOverlap.AddActionListener(name => Play(name, restart: false));
        Listeners += Rexes.PlayClick.AddActionListener(() => Play(Sounds.UI_Click, restart: true));
        Listeners += Rexes.PlayRare.AddActionListener(rare => Rexes.PlaySound.Invoke(rare switch
        {
            RareValue.Rare => Sounds.UI_ItemRewardMid,
            RareValue.Epic or RareValue.Legend => Sounds.UI_ItemRewardBig,
            _ => Sounds.UI_ItemRewardSmall,
        }));
        Listeners += Rexes.PlaySoundLoop.AddActionListener(name =>
        {
            if (theatre.IsWatched) _sounds.StartLoop(name);
        });
        Listeners += Rexes.StopSoundLoop.AddActionListener(_sounds.StopLoop);
        Listeners += Rexes.StopAllSound.AddActionListener(_sounds.StopAll);
        Listeners += Rexes.SoundEnabled.SetComputed(() => EnableSound, value => EnableSound = value);
        Listeners += Rexes.BGMEnabled.SetComputed(() => EnableBGM, value => EnableBGM = value);
    }

    public bool EnableSound
    {
        get => AppPrefs.EnableSound;
        set
        {
            // Has to be stored before ApplySwitches, which reads the setting back to choose the
            // volume.
            AppPrefs.EnableSound = value;
            _sounds.StopAll();
            ApplySwitches();
        }
    }

    public bool EnableBGM
    {
        get => AppPrefs.EnableBGM;
        set
        {
            AppPrefs.EnableBGM = value;
            ApplySwitches();
        }
    }

    // Changes the volume of all sounds, because buttons play theirs without this class.
    void ApplySwitches()
    {
        _sounds.Volume = EnableSound ? 1 : 0;
        // Music is paused and not stopped, so that switching it on again can resume it.
        if (EnableBGM) _sounds.ResumeMusic();
        else _sounds.PauseMusic();
    }

    void PlayAnyGameMusic() => PlayMusic("Music_Game", _theatre.Random.Next(1, 4));

    void PlayMusic(string name, int number) => _sounds.PlayMusic($"{name}{number}");

    void Play(string name, bool restart)
    {
        if (!_theatre.IsWatched) return;
        if (name is Sounds.Game_Win_Level or Sounds.Game_Win_Challenge) LowerMusic();
        // VolumeOf also remembers the sound, so it must be called just once for each one played.
        // The same pop four times, each within a second of the last, gets 0, -3, -6 and -9 dB.
        _sounds.Play(name, restart, VolumeOf(name));
    }
}
