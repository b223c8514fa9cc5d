using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Xml;

namespace Stage;

/// <summary>
/// All known drawings by path-like key. Keys may come from downloaded data: they are looked up here and never joined to a path.
/// </summary>
public sealed class PictureIndex
{
    readonly Dictionary<string, Picture> _pictures = new(StringComparer.Ordinal);
    readonly HashSet<string> _missing = new(StringComparer.Ordinal);
    readonly Queue<Picture> _wanted = new();

    public IReadOnlyDictionary<string, Picture> All => _pictures;

    /// <summary>Shown in place of a missing drawing.</summary>
    public Picture Placeholder { get; } = new("Placeholder", new(50, 50));

    /// <summary>Called once for every missing key.</summary>
    public Action<string> OnMissing { get; set; } = static key => Log.Warning($"There is no drawing \"{key}\".");

    /// <summary>Indexes every SVG file below a folder; their pixels are made when they are first shown.</summary>
    public static PictureIndex Scan(string folder)
    {
        var index = new PictureIndex();
        var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories);
        // The first picture waits for this, and opening hundreds of files is mostly waiting too.
        foreach (var picture in files.AsParallel().Select(file => ReadHead(KeyOf(folder, file), file)))
            index.Add(picture);
        return index;
    }

    static string KeyOf(string folder, string file) => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');

    public void Add(Picture picture) => _pictures[picture.Key] = picture;

    public Picture? Find(string? key) => key is null ? null : _pictures.GetValueOrDefault(key);

    /// <summary>The drawing with that key, or the one for missing ones.</summary>
    public Picture Get(string key)
    {
        if (_pictures.TryGetValue(key, out var picture))
            return picture;
        if (_missing.Add(key))
            OnMissing(key);
        return Placeholder;
    }

    /// <summary>Asks the host to make these drawings ready while there is time, as behind a closed door.</summary>
    public void Prepare(params IEnumerable<string> keys)
    {
        foreach (var key in keys)
            if (Find(key) is { } picture)
                _wanted.Enqueue(picture);
    }

    /// <summary>For the host, when it has time left in a frame: the next drawing to make ready.</summary>
    public bool TryTakeWanted([MaybeNullWhen(false)] out Picture picture) => _wanted.TryDequeue(out picture);

    // Drawings are made at two units for each unit of the page.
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
