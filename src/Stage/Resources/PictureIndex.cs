using System.Globalization;
using System.Xml;

namespace Stage;

/// <summary>All known drawings by key. Keys may come from downloaded data: they are looked up, never joined to a path.</summary>
public sealed class PictureIndex
{
    readonly Dictionary<string, Picture> pictures = new(StringComparer.Ordinal);
    readonly HashSet<string> missing = new(StringComparer.Ordinal);

    /// <summary>Shown in place of a missing drawing.</summary>
    public Picture Placeholder { get; } = new("Placeholder", new(50, 50));

    public IEnumerable<Picture> All => pictures.Values;

    /// <summary>Hears of every missing key, once.</summary>
    public Action<string> OnMissing { get; set; } = key => Log.Warning($"There is no drawing \"{key}\".");

    /// <summary>Indexes every SVG file below a folder; their pixels are made when they are first shown.</summary>
    public static PictureIndex Scan(string folder)
    {
        var index = new PictureIndex();
        foreach (var file in Directory.EnumerateFiles(folder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var key = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');
            index.Add(ReadHead(key, file));
        }
        return index;
    }

    public void Add(Picture picture) => pictures[picture.Key] = picture;

    public bool Has(string key) => pictures.ContainsKey(key);

    public Picture? Find(string? key) => key is null ? null : pictures.GetValueOrDefault(key);

    /// <summary>The drawing of that name, or the placeholder.</summary>
    public Picture Get(string key)
    {
        if (pictures.TryGetValue(key, out var picture))
            return picture;
        if (missing.Add(key))
            OnMissing(key);
        return Placeholder;
    }

    // Drawings are made at two units for each unit of the page.
    static Picture ReadHead(string key, string file)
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

    static float[] Numbers(string? text) =>
        [.. (text ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
}
