namespace Stage.Sound.Synthesis;

/// <summary>A small wooden room: four echoes of uneven length that feed each other and lose their brightness.</summary>
/// <param name="seconds">Until an echo is 60 dB down.</param>
sealed class Room(float seconds)
{
    Echo first = new(1123, seconds), second = new(1361, seconds), third = new(1627, seconds), fourth = new(1949, seconds);
    float rumble;

    public (float Left, float Right) Next(float left, float right)
    {
        // Low notes would only make the room boom.
        var middle = 0.5f * (left + right);
        rumble += 0.03f * (middle - rumble);
        var (toLeft, toRight) = (left - rumble, right - rumble);

        var (a, b, c, d) = (first.Read(), second.Read(), third.Read(), fourth.Read());
        var half = 0.5f * (a + b + c + d);
        first.Write(toLeft + a - half);
        second.Write(toRight + b - half);
        third.Write(toLeft + c - half);
        fourth.Write(toRight + d - half);
        return (a + c, b + d);
    }

    struct Echo(int length, float seconds)
    {
        readonly float[] line = new float[length];
        readonly float keep = MathF.Pow(10, -3f * length / (seconds * SoundBook.Rate));
        int at;
        float soft;

        public float Read() => keep * (soft += 0.45f * (line[at] - soft));

        public void Write(float value)
        {
            line[at] = value;
            if (++at == line.Length) at = 0;
        }
    }
}
