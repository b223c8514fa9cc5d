using System.Globalization;
using System.Text.Json;

namespace Stage;

/// <summary>
/// Texts and numbers that outlive the program, by key. A new file is written beside the old one and takes its place as a whole, so
/// that a crash in the middle loses nothing that was stored before.
/// </summary>
public sealed class Preferences
{
    readonly Dictionary<string, string> values = new(StringComparer.Ordinal);
    readonly string? file;
    readonly bool isSecret;
    bool hasChanged;

    /// <param name="file">Where they are kept; none keeps them in memory.</param>
    /// <param name="isSecret">Lets only this user read the file.</param>
    public Preferences(string? file = null, bool isSecret = false)
    {
        this.file = file;
        this.isSecret = isSecret;
        if (file is not null && File.Exists(file))
            Load(file);
    }

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public float GetNumber(string key, float otherwise = 0) =>
        float.TryParse(GetText(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void Set(string key, string value)
    {
        if (values.TryGetValue(key, out var old) && old == value)
            return;
        values[key] = value;
        hasChanged = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Remove(string key) => hasChanged |= values.Remove(key);

    public void Clear()
    {
        hasChanged |= values.Count > 0;
        values.Clear();
    }

    /// <summary>Writes what has changed. The theatre does it at the end of each step.</summary>
    public void Save()
    {
        if (!hasChanged)
            return;
        hasChanged = false;
        if (file is null)
            return;
        try
        {
            Write(file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"Preferences couldn't be written to {file}");
        }
    }

    void Write(string target)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(target))!);
        var beside = target + ".new";
        // A leftover would keep the rights that it was made with.
        File.Delete(beside);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (isSecret && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(beside, options))
        {
            JsonSerializer.Serialize(stream, values);
            stream.Flush(flushToDisk: true);
        }
        File.Move(beside, target, overwrite: true);
    }

    void Load(string source)
    {
        try
        {
            using var stream = File.OpenRead(source);
            foreach (var (key, value) in JsonSerializer.Deserialize<Dictionary<string, string>>(stream) ?? [])
                values[key] = value;
        }
        catch (JsonException e)
        {
            // Somebody edited it: it is set aside rather than overwritten.
            Log.Error(e, $"Preferences in {source} can't be read");
            File.Move(source, source + ".broken", overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"Preferences in {source} can't be read");
        }
    }
}
