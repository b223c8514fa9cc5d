namespace Tavrik.SubSystems;

/// <summary>Plays the music and sounds that anybody asks for at the audio paths, unless the player has switched them off.</summary>
public sealed class AudioSubSystem : VuzModule
{
    const string SoundSwitch = "Sound", MusicSwitch = "BGM";
    const float MusicVolume = 0.5f;

    readonly Theatre _theatre;

    public AudioSubSystem(Theatre theatre)
    {
        _theatre = theatre;
        Sounds.MusicVolume = MusicVolume;
        Listeners += Rexes.PlayBGMLoop.AddActionListener(name => PlayMusic(name, true));
        Listeners += Rexes.PlayBGMOnce.AddActionListener(name => PlayMusic(name, false));
        Listeners += Rexes.PlayBGM_MainUI.AddActionListener(() => PlayMusic("Music_UI", theatre.Random.Next(1, 5)));
        Listeners += Rexes.PlayBGM_Game.AddActionListener(() => PlayMusic("Music_Game", theatre.Random.Next(1, 4)));
        Listeners += Rexes.PlayBGM_Game_Id.AddActionListener(id =>
            PlayMusic("Music_Game", id < 1 ? theatre.Random.Next(1, 4) : Math.Min(id, 4)));
        Listeners += Rexes.StopAllBgm.AddActionListener(Sounds.StopMusic);
        Listeners += Rexes.PlaySound.AddActionListener(name => Play(name, true));
        Listeners += Rexes.PlaySoundOverlap.AddActionListener(name => Play(name, false));
        Listeners += Rexes.PlayClick.AddActionListener(() => Play("UI_Click", true));
        Listeners += Rexes.PlayRare.AddActionListener(rare => Rexes.PlaySound.Invoke(rare switch
        {
            RareValue.Rare => "UI_ItemRewardMid",
            RareValue.Epic or RareValue.Legend => "UI_ItemRewardBig",
            _ => "UI_ItemRewardSmall",
        }));
        Listeners += Rexes.PlaySoundLoop.AddActionListener(StartLoop);
        Listeners += Rexes.StopSoundLoop.AddActionListener(Sounds.StopLoop);
        Listeners += Rexes.StopAllSound.AddActionListener(Sounds.StopAll);
        Listeners += Rexes.SoundEnabled.SetComputed(() => EnableSound, value => EnableSound = value);
        Listeners += Rexes.BGMEnabled.SetComputed(() => EnableBGM, value => EnableBGM = value);
    }

    Sounds Sounds => _theatre.Sounds;

    public bool EnableSound
    {
        get => _theatre.Preferences.GetInt(SoundSwitch, 1) == 1;
        set
        {
            _theatre.Preferences.Set(SoundSwitch, value ? 1 : 0);
            Sounds.StopAll();
        }
    }

    public bool EnableBGM
    {
        get => _theatre.Preferences.GetInt(MusicSwitch, 1) == 1;
        set
        {
            _theatre.Preferences.Set(MusicSwitch, value ? 1 : 0);
            if (value) Sounds.ResumeMusic();
            else Sounds.PauseMusic();
        }
    }

    void PlayMusic(string name, int number) => PlayMusic(FormattableString.Invariant($"{name}{number}"), true);

    void PlayMusic(string name, bool loop)
    {
        if (EnableBGM) Sounds.PlayMusic(name, loop);
    }

    void Play(string name, bool alone)
    {
        if (_theatre.IsWatched && EnableSound) Sounds.Play(name, alone);
    }

    void StartLoop(string name)
    {
        if (_theatre.IsWatched && EnableSound) Sounds.StartLoop(name);
    }
}
