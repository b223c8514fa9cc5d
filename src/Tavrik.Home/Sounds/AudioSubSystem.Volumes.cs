namespace Tavrik.SubSystems;

// Lowers the volume of the music during a fanfare, and of a sound that is repeated quickly.
partial class AudioSubSystem
{
    const float MusicVolume = 0.5f, MusicUnderFanfare = 0.15f;
    const double FanfareSeconds = 2, RepeatSeconds = 1;

    double _fanfareEnd;
    (string Name, double Time, int Repeats) _lastTone = ("", 0, 0);

    void LowerMusic()
    {
        if (!EnableSound) return;
        _sounds.MusicVolume = MusicUnderFanfare;
        _fanfareEnd = _theatre.Time + FanfareSeconds;
    }

    void RaiseMusic()
    {
        if (_sounds.MusicVolume < MusicVolume && _theatre.Time >= _fanfareEnd)
            _sounds.MusicVolume = MathF.Min(_sounds.MusicVolume + 0.01f, MusicVolume);
    }

    /// <summary>The highest combos all have the same sound, so each repetition is 3 dB softer, down to -9 dB.</summary>
    float VolumeOf(string name)
    {
        if (!name.StartsWith(Sounds.Game_Pop_, StringComparison.Ordinal)) return 1;
        var isRepeated = name == _lastTone.Name && _theatre.Time - _lastTone.Time <= RepeatSeconds;
        _lastTone = (name, _theatre.Time, isRepeated ? Math.Min(_lastTone.Repeats + 1, 3) : 0);
        return MathF.Pow(10, -3 * _lastTone.Repeats / 20f);
    }
}
