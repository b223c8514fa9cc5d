using System.Globalization;
using System.Text.Json;

namespace Stage;

/// <summary>
/// Stores texts and numbers by key, beyond the end of the program. The new file is complete before it replaces the old
/// one, so that a crash can't destroy stored values.
/// </summary>
public sealed class Preferences
{
    readonly Dictionary<string, string> _values = new(StringComparer.Ordinal);
    readonly string? _file;
    readonly bool _isSecret;
    bool _hasChanged;

    /// <param name="file">The file, or null to keep everything in memory.</param>
    /// <param name="isSecret">Whether only this user can read the file.</param>
    public Preferences(string? file = null, bool isSecret = false)
    {
        _file = file;
        _isSecret = isSecret;
        if (file is not null && File.Exists(file))
            Load(file);
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => _values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void Set(string key, string value)
    {
        if (_values.TryGetValue(key, out var old) && old == value)
            return;
        _values[key] = value;
        _hasChanged = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Writes the file if something has changed. The theatre calls this at the end of each step.</summary>
    public void Save()
    {
        if (!_hasChanged)
            return;
        _hasChanged = false;
        if (_file is null)
            return;
        try
        {
            Write(_file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"Preferences couldn't be written to {_file}");
        }
    }

    void Write(string target)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(target))!);
        var beside = target + ".new";
        // A file that was left over by a crash would keep its old access rights.
        File.Delete(beside);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (_isSecret && !OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(beside, options))
        {
            JsonSerializer.Serialize(stream, _values);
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
                _values[key] = value;
        }
        catch (JsonException e)
        {
            // Somebody may have edited the file, so it is renamed and not overwritten.
            Log.Error(e, $"Preferences in {source} can't be read");
            File.Move(source, source + ".broken", overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"Preferences in {source} can't be read");
        }
    }
}
