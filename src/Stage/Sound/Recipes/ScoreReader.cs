/*
 * Gathers the settings, parts and lines of notes of one sound, then turns them into notes with
 * times in seconds. Read is called for each line in order and adds to the last part; Build comes
 * after all lines and can run several times, as it leaves the fields unchanged. It lays the parts
 * end to end and has Play add the notes. Times are counted in steps until Seconds converts them.
 * While _beats is 0, the sound isn't treated as music, so nothing is repeated or swung.
 */
namespace Stage.Sound.Recipes;

/// <summary>Reads the lines below a "sound" line and calculates the time of each note.</summary>
sealed class ScoreReader(IReadOnlyDictionary<string, Voice> voices, SourceLine header)
{
    readonly List<Part> _parts = [];
    readonly List<int> _scale = [];
    string[] _order = [];
    float _step = 0.1f, _beats, _swing = 0.5f, _loose, _loudness, _room, _roomTime = 0.5f;
    bool _loop;

    public void Read(SourceLine line)
    {
        var colon = line.Text.IndexOf(':');
        // A line with | goes on with the notes above, even if it contains a colon.
        if (line.Text[0] == '|') Continue(line);
        else if (colon < 0) ReadSetting(line);
        else ReadNotes(line, line.Text[..colon].Trim(), line.Text[(colon + 1)..]);
    }

    /// <summary>
    /// Creates the recipe. For a name such as "Pop1..12", <paramref name="number"/> is the number of the sound, which
    /// decides the pitch of the note "n".
    /// </summary>
    public Recipe Build(string key, int number)
    {
        // Play relies on these checks: a part without lines has no Length, and in music a line of
        // length 0 could keep the loop from ever reaching the end of the part.
        if (_parts.Count == 0) throw header.Error("a sound needs a line of notes");
        if (_parts.Find(part => part.Lines.Count == 0) is { } idle) throw header.Error($"part {idle.Name} is empty");
        if (_parts.SelectMany(part => part.Lines).FirstOrDefault(line => line.Length == 0) is { } empty)
            throw empty.Source.Error("there are no notes here");
        var notes = new List<Note>();
        float start = 0;
        foreach (var part in _order.Length == 0 ? _parts : _order.Select(FindPart))
        {
            foreach (var line in part.Lines) Play(part, line, start, number, notes);
            start += part.Length;
        }
        return new(key, [.. notes])
        {
            LoopLength = _loop ? Seconds(start) : null,
            Loudness = _loudness,
            Room = _room,
            RoomTime = _roomTime,
        };
    }

    void ReadSetting(SourceLine line)
    {
        var words = new Words(line);
        switch (words.Next())
        {
            case "step": _step = Within(words.Number(), 0.005f, 5); break;
            // "tempo 120" gives steps of 0.5 seconds, and 4 beats unless "beats" came first.
            case "tempo": (_step, _beats) = (60 / Within(words.Number(), 20, 400), _beats == 0 ? 4 : _beats); break;
            case "beats": _beats = Within(words.Number(), 2, 12); break;
            case "swing": _swing = Within(words.Number(), 0.5f, 0.75f); break;
            case "loose": _loose = Within(words.Number(), 0, 0.05f); break;
            case "loudness": _loudness = Within(words.Number(), -40, 6); break;
            case "room": (_room, _roomTime) = (Within(words.Number(), 0, 1), Within(words.Number(), 0.1f, 4)); break;
            case "loop": _loop = true; break;
            case "part": _parts.Add(new(words.Next("its name"))); break;
            case "scale":
                while (words.More) _scale.Add(ReadPitch(line, words.Next()));
                break;
            case "order":
                // The names are taken from the text and not from words, so End would complain
                // about them.
                _order = line.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1..];
                return;
            case var other: throw line.Error($"a sound has no \"{other}\"");
        }
        words.End();

        float Within(float value, float least, float most) =>
            value >= least && value <= most ? value : throw line.Error($"this goes from {least} to {most}");
    }

    void ReadNotes(SourceLine line, string who, string notes)
    {
        if (_parts.Count == 0) _parts.Add(new(""));
        var words = who.Split(' ', 2);
        if (words[0] == "chords")
        {
            ReadChords(line, notes);
            return;
        }
        if (!voices.TryGetValue(words[0], out var voice)) throw line.Error($"there is no voice \"{words[0]}\"");
        // The line gets the beats known so far, so "tempo" or "beats" must stand above it to count
        // here.
        var added = new NoteLine(line, words.ElementAtOrDefault(1) ?? "", _beats) { Voice = voice };
        added.Append(line, notes);
        _parts[^1].Lines.Add(added);
    }

    void ReadChords(SourceLine line, string text)
    {
        var cells = new NoteLine(line, "", _beats);
        cells.Append(line, text);
        _parts[^1].ChordsLength = cells.Length;
        foreach (var cell in cells.Cells)
            _parts[^1].Chords.Add((cell.Start, Chord.Read(cell.Text) ?? throw line.Error($"\"{cell.Text}\" is no chord")));
    }

    void Continue(SourceLine line)
    {
        if (_parts.Count == 0 || _parts[^1].Lines.Count == 0) throw line.Error("there is no line to go on with");
        _parts[^1].Lines[^1].Append(line, line.Text);
    }

    Part FindPart(string name) =>
        _parts.Find(part => part.Name == name) ?? throw header.Error($"the order names part {name}, which doesn't exist");

    /// <summary>Adds all notes of a line. In music, a line that is shorter than its part is repeated.</summary>
    void Play(Part part, NoteLine line, float start, int number, List<Note> notes)
    {
        // In a part of 8 steps, a line of 3 starts at 0, 3 and 6. In the last round, cells from
        // step 2 on are left out, as they would start at 8 or later.
        for (float round = 0; round < part.Length; round += line.Length)
        {
            foreach (var cell in line.Cells)
                if (cell.Text != "." && round + cell.Start < part.Length)
                    Play(part, line, cell, start, round + cell.Start, number, notes);
            if (_beats == 0) break;
        }
    }

    void Play(Part part, NoteLine line, Cell cell, float partStart, float time, int number, List<Note> notes)
    {
        var begin = Seconds(partStart + time);
        // With swing, a length depends on where it starts, so it is the difference between two
        // converted times.
        var length = Seconds(partStart + time + cell.Length) - begin;
        var (text, level) = Strength(cell.Text);
        foreach (var name in text.Split('+'))
        {
            var ends = name.Split('>');
            // The index is the number of notes so far, so notes joined by + vary separately too.
            var (late, louder) = Loosen(notes.Count);
            notes.Add(new(line.Voice!, begin + line.Late + late, length,
                Heard(Read(ends[0])), Heard(Read(ends[^1])), line.Level * level * louder, line.Pan));
        }

        int Heard(int pitch) =>
            pitch + line.Up is >= 0 and <= 127 and var heard ? heard : throw cell.Line.Error("nobody hears this pitch");

        int Read(string name)
        {
            if (name == "x") return Pitch.MiddleC;
            // With a scale of 5 notes, number 7 takes the second note, 12 semitones higher.
            // Without a scale, "n" ends up in ReadPitch, which rejects it.
            if (name == "n" && _scale.Count > 0) return _scale[(number - 1) % _scale.Count] + 12 * ((number - 1) / _scale.Count);
            if (!int.TryParse(name, out var degree)) return ReadPitch(cell.Line, name);
            if (degree < 1) throw cell.Line.Error("degrees count from 1");
            // Chords are found by the time within the part, without partStart.
            return part.ChordAt(time)?.Tone(degree, line.Octave) ?? throw cell.Line.Error("a number needs chords");
        }
    }

    /// <summary>"C4!" is louder than "C4", and "(C4)" is quieter.</summary>
    static (string Text, float Level) Strength(string text) =>
        text[^1] == '!' ? (text[..^1], 1.35f)
        : text.Length > 2 && text[0] == '(' && text[^1] == ')' ? (text[1..^1], 0.5f)
        : (text, 1);

    static int ReadPitch(SourceLine line, string name) =>
        Pitch.Read(name) ?? throw line.Error($"\"{name}\" is no note");

    /// <summary>
    /// Varies the start and the volume of each note a little, so that music sounds less mechanical. The variation only
    /// depends on the index, so that a recipe always sounds the same.
    /// </summary>
    (float Late, float Louder) Loosen(int index)
    {
        if (_loose == 0) return (0, 1);
        // The product wraps round at 32 bits. Once mixed, its low 8 bits delay the note by 0 to
        // _loose seconds, and the next 8 give a factor from 0.88 to 1.12.
        var mixed = (uint)(index + 1) * 2654435761u;
        mixed ^= mixed >> 15;
        return (_loose * (mixed & 255) / 255f, 0.88f + 0.24f * (mixed >> 8 & 255) / 255f);
    }

    float Seconds(float time)
    {
        if (_beats == 0 || _swing == 0.5f) return time * _step;
        // The small addition keeps a sum such as 2.99999 from counting as beat 2; Max then stops
        // rest from going below 0.
        var beat = MathF.Floor(time + 0.0001f);
        var rest = Math.Max(time - beat, 0);
        // With swing 0.6 and a step of 0.5, time 2.5 becomes 0.5 * (2 + 0.6) = 1.3 seconds instead
        // of 1.25.
        return _step * (beat + (rest < 0.5f ? rest * 2 * _swing : _swing + (rest - 0.5f) * 2 * (1 - _swing)));
    }
}
