/*
 * Collects the lines and chords of one part; Length throws while there are no lines.
 */
namespace Stage.Sound.Recipes;

/// <summary>Lines of notes that are played together, with the same chords.</summary>
sealed class Part(string name)
{
    public string Name => name;
    public List<NoteLine> Lines { get; } = [];
    public List<(float Start, Chord Chord)> Chords { get; } = [];
    public float ChordsLength { get; set; }
    public float Length => Math.Max(ChordsLength, Lines.Max(line => line.Length));

    public Chord? ChordAt(float time)
    {
        // The 0.001 finds a chord starting at this very time despite rounding.
        var index = Chords.FindLastIndex(chord => chord.Start <= time + 0.001f);
        return index < 0 ? null : Chords[index].Chord;
    }
}
