namespace Stage.Sound.Synthesis;

/// <summary>Simulates a small wooden room. Four echoes of different lengths feed each other and lose their high frequencies.</summary>
/// <param name="seconds">The time until an echo is 60 dB quieter.</param>
sealed class Room(float seconds)
{
    Echo _first = new(1123, seconds), _second = new(1361, seconds), _third = new(1627, seconds), _fourth = new(1949, seconds);
    float _rumble;

    public (float Left, float Right) Next(float left, float right)
    {
        // Low notes are left out, because their echo would only boom.
        var middle = 0.5f * (left + right);
        _rumble += 0.03f * (middle - _rumble);
        var (toLeft, toRight) = (left - _rumble, right - _rumble);

        var (a, b, c, d) = (_first.Read(), _second.Read(), _third.Read(), _fourth.Read());
        var half = 0.5f * (a + b + c + d);
        _first.Write(toLeft + a - half);
        _second.Write(toRight + b - half);
        _third.Write(toLeft + c - half);
        _fourth.Write(toRight + d - half);
        return (a + c, b + d);
    }

    struct Echo(int length, float seconds)
    {
        readonly float[] _line = new float[length];
        readonly float _keep = MathF.Pow(10, -3f * length / (seconds * SoundLibrary.Rate));
        int _at;
        float _soft;

        public float Read() => _keep * (_soft += 0.45f * (_line[_at] - _soft));

        public void Write(float value)
        {
            _line[_at] = value;
            if (++_at == _line.Length) _at = 0;
        }
    }
}
