using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Xml;

namespace Stage;

/// <summary>
/// All drawings by key. Keys can come from downloaded data, so they are only looked up here and never used as part of a path.
/// </summary>
public sealed class PictureIndex
{
    readonly Dictionary<string, Picture> _pictures = new(StringComparer.Ordinal);
    readonly HashSet<string> _missing = new(StringComparer.Ordinal);
    readonly Queue<Picture> _wanted = new();

    public IReadOnlyDictionary<string, Picture> All => _pictures;

    /// <summary>The picture that is shown in place of a missing drawing.</summary>
    public Picture Placeholder { get; } = new("Placeholder", new(50, 50));

    /// <summary>Called once for every missing key.</summary>
    public Action<string> OnMissing { get; set; } = static key => Log.Warning($"There is no drawing \"{key}\".");

    /// <summary>
    /// Creates an index of all SVG files in a folder and its subfolders. They are only painted when they are first shown.
    /// </summary>
    public static PictureIndex Scan(string folder)
    {
        var index = new PictureIndex();
        var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories);
        // The first frame has to wait for this, so the files are read in parallel.
        foreach (var picture in files.AsParallel().Select(file => ReadHead(KeyOf(folder, file), file)))
            index.Add(picture);
        return index;
    }

    static string KeyOf(string folder, string file) => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');

    public void Add(Picture picture) => _pictures[picture.Key] = picture;

    public Picture? Find(string? key) => key == null ? null : _pictures.GetValueOrDefault(key);

    /// <summary>Returns the drawing with a key, or the placeholder if there is none.</summary>
    public Picture Get(string key)
    {
        if (_pictures.TryGetValue(key, out var picture)) return picture;
        if (_missing.Add(key)) OnMissing(key);
        return Placeholder;
    }

    /// <summary>
    /// Asks the host to paint all drawings whose keys start with one of these texts, before they are shown. This happens
    /// in the background, for example while the gate between two scenes is closed.
    /// </summary>
    public void Prepare(params ReadOnlySpan<string> beginnings)
    {
        foreach (var beginning in beginnings)
            foreach (var picture in _pictures.Values)
                if (picture.Key.StartsWith(beginning, StringComparison.Ordinal)) _wanted.Enqueue(picture);
    }

    /// <summary>Called by the host to get the next drawing that should be painted.</summary>
    public bool TryTakeNextToPaint([MaybeNullWhen(false)] out Picture picture) => _wanted.TryDequeue(out picture);

    // Two units in an SVG file are one interface unit.
    static Picture ReadHead(string key, string file)
    {
        try
        {
            using var reader = XmlReader.Create(file, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
            reader.MoveToContent();
            var box = Numbers(reader.GetAttribute("viewBox"));
            var cut = Numbers(reader.GetAttribute("data-border"));
            return new(key,
                box.Length == 4 ? new(box[2] / 2, box[3] / 2) : new(50, 50),
                cut.Length == 4 ? new(cut[0] / 2, cut[1] / 2, cut[2] / 2, cut[3] / 2) : default,
                file);
        }
        catch (Exception e) when (e is XmlException or FormatException)
        {
            Log.Warning($"The drawing {file} can't be read: {e.Message}");
            return new(key, new(50, 50));
        }
    }

    static float[] Numbers(string? text) =>
        [.. (text ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
}
