namespace Stage.Sound.Recipes;

/// <summary>A line of notes for one voice: "marimba level 0.5: | C4 E4 G4 . | % |".</summary>
sealed class NoteLine
{
    readonly float _beats;
    int _lastBar;

    /// <summary>The line in the file where the notes begin. They can continue in the lines below.</summary>
    public SourceLine Source { get; }
    public Voice? Voice { get; init; }
    public float Level { get; private set; } = 1;
    public float Pan { get; private set; }
    public float Late { get; private set; }
    public int Up { get; private set; }
    public int Octave { get; private set; } = 4;
    public List<Cell> Cells { get; } = [];
    public float Length { get; private set; }

    /// <param name="beats">The number of beats in a bar, or 0 if the sound counts in steps instead.</param>
    public NoteLine(SourceLine line, string settings, float beats)
    {
        (Source, _beats) = (line, beats);
        var words = new Words(line, settings);
        while (words.More)
            switch (words.Next())
            {
                case "level": Level = words.Number(); break;
                case "pan": Pan = Math.Clamp(words.Number(), -1, 1); break;
                case "late": Late = Math.Max(words.Number(), 0); break;
                case "up": Up = (int)words.Number(); break;
                case "octave": Octave = (int)words.Number(); break;
                case var other: throw line.Error($"a line of notes has no \"{other}\"");
            }
    }

    /// <summary>Adds notes. In music, all notes in a bar have the same length, so | C4 | is a whole note.</summary>
    public void Append(SourceLine line, string text)
    {
        if (_beats == 0)
        {
            if (text.Contains('|')) throw line.Error("bars need a tempo");
            AppendCells(line, text, 1);
            return;
        }
        foreach (var bar in text.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (bar == "%") RepeatBar(line);
            else
            {
                var count = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length;
                if (_beats * 12 % count != 0) throw line.Error($"{count} notes don't divide the bar \"{bar}\"");
                _lastBar = Cells.Count;
                AppendCells(line, bar, _beats / count);
            }
    }

    void AppendCells(SourceLine line, string text, float length)
    {
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word != "-") Cells.Add(new(Length, length, word, line));
            else if (Cells.Count > 0) Cells[^1] = Cells[^1] with { Length = Cells[^1].Length + length };
            else throw line.Error("there is no note to hold");
            Length += length;
        }
    }

    void RepeatBar(SourceLine line)
    {
        if (Length == 0) throw line.Error("there is no bar to repeat");
        var bar = Cells[_lastBar..];
        _lastBar = Cells.Count;
        Cells.AddRange(bar.Select(cell => cell with { Start = cell.Start + _beats }));
        Length += _beats;
    }
}

/// <summary>A note, rest or chord as it is written. Its start and length are in beats or steps.</summary>
readonly record struct Cell(float Start, float Length, string Text, SourceLine Line);
