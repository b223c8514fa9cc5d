using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Stage;

/// <summary>
/// Stores texts and numbers by key, beyond the end of the program. The new file is complete before it replaces the old
/// one, so that a crash can't destroy stored values. A file that can't be read is never overwritten.
/// </summary>
public sealed class Preferences
{
    readonly Dictionary<string, string> _values = new(StringComparer.Ordinal);
    readonly string _name;
    readonly bool _isSecret;
    readonly Preferences? _backup;
    string? _file;
    bool _hasChanged;
    bool _hasFailed;

    /// <param name="file">The file, or null to keep everything in memory.</param>
    /// <param name="isSecret">Whether only this user can read the file.</param>
    /// <param name="backup">Stores a copy of all values, which replaces them if the file is lost.</param>
    public Preferences(string? file = null, bool isSecret = false, Preferences? backup = null)
    {
        _name = Path.GetFileName(file) ?? "";
        (_file, _isSecret, _backup) = (file, isSecret, backup);
        // Without a copy in the backup, the first call of Save creates one.
        _hasChanged = backup?.Has(_name) == false;
        if (file != null && !(Path.Exists(file) && Load(file))) Restore();
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public string GetText(string key, string otherwise = "") => _values.GetValueOrDefault(key, otherwise);

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void Set(string key, string value)
    {
        if (_values.TryGetValue(key, out var old) && old == value) return;
        _values[key] = value;
        _hasChanged = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Returns to the values of the backup, if there are any. The returned action undoes this.</summary>
    public Action Restore()
    {
        var (values, hasChanged) = (_values.ToArray(), _hasChanged);
        _hasChanged |= _backup?.GetText(_name) is { Length: > 0 } copy && TryParse(copy, $"The backup of {_name}");
        return () =>
        {
            _values.Clear();
            foreach (var (key, value) in values) _values[key] = value;
            _hasChanged = hasChanged;
        };
    }

    /// <summary>Keeps all further changes in memory.</summary>
    public void Detach() => _file = null;

    /// <summary>Writes the file if something has changed. The theatre calls this at the end of each step.</summary>
    public void Save()
    {
        if (!_hasChanged) return;
        _hasChanged = false;
        var text = JsonSerializer.Serialize(_values, PreferencesFormat.Default.DictionaryStringString);
        _backup?.Set(_name, text);
        if (_file == null) return;
        try
        {
            Write(_file, text);
            _hasFailed = false;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!_hasFailed) Log.Warning($"{_file} can't be written: {e.Message}");
            // The next call tries again, because a full disk may have room by then.
            _hasFailed = _hasChanged = true;
        }
    }

    void Write(string target, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(target))!);
        var beside = target + ".new";
        // A file that was left over by a crash would keep its old access rights.
        File.Delete(beside);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (_isSecret && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(beside, options))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        File.Move(beside, target, overwrite: true);
    }

    /// <summary>Reads the file. Returns false if that isn't possible.</summary>
    bool Load(string source)
    {
        try
        {
            if (TryParse(File.ReadAllText(source), source)) return true;
            // Somebody may have edited the file, or may be able to repair it.
            var aside = source + ".broken";
            for (var i = 2; Path.Exists(aside); i++)
                aside = $"{source}.broken{i}";
            File.Move(source, aside);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{source} can't be read: {e.Message}");
            // It may be readable again at the next start. Until then, all changes stay in memory.
            _file = null;
        }
        return false;
    }

    bool TryParse(string text, string source)
    {
        try
        {
            var values = JsonSerializer.Deserialize(text, PreferencesFormat.Default.DictionaryStringString) ?? [];
            _values.Clear();
            // A damaged file can contain null in place of a text. Such a value is missing.
            foreach (var (key, value) in values)
                if (value != null) _values[key] = value;
            return true;
        }
        catch (JsonException e)
        {
            Log.Warning($"{source} is damaged: {e.Message}");
            return false;
        }
    }
}

/// <summary>
/// The code that reads and writes the files. The compiler creates it, because creating it at run time would delay the
/// start by 20 milliseconds.
/// </summary>
[JsonSerializable(typeof(Dictionary<string, string>))]
sealed partial class PreferencesFormat : JsonSerializerContext;
