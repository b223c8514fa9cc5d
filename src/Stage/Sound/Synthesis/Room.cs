namespace Stage.Sound.Synthesis;

/// <summary>A small wooden room: four echoes of uneven length that feed each other and lose their brightness.</summary>
sealed class Room
{
    static readonly int[] Lengths = [1123, 1361, 1627, 1949];

    readonly float[][] _echoes = [.. Lengths.Select(length => new float[length])];
    readonly int[] _at = new int[4];
    readonly float[] _soft = new float[4];
    readonly float[] _loss;
    float _rumble;

    /// <param name="seconds">Until an echo is 60 dB down.</param>
    public Room(float seconds) =>
        _loss = [.. Lengths.Select(length => MathF.Pow(10, -3f * length / (seconds * SoundClip.Rate)))];

    public (float Left, float Right) Next(float left, float right)
    {
        // Low notes would only make the room boom.
        var middle = 0.5f * (left + right);
        _rumble += 0.03f * (middle - _rumble);
        var side = 0.5f * (left - right);
        var input = middle - _rumble;

        Span<float> echo = stackalloc float[4];
        for (var i = 0; i < 4; i++)
        {
            _soft[i] += 0.45f * (_echoes[i][_at[i]] - _soft[i]);
            echo[i] = _loss[i] * _soft[i];
        }
        var half = 0.5f * (echo[0] + echo[1] + echo[2] + echo[3]);
        for (var i = 0; i < 4; i++)
        {
            _echoes[i][_at[i]] = (i % 2 == 0 ? input + side : input - side) + echo[i] - half;
            if (++_at[i] == Lengths[i]) _at[i] = 0;
        }
        return (echo[0] + echo[2], echo[1] + echo[3]);
    }
}
