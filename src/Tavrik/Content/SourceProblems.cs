namespace Tavrik.Data;

/// <summary>
/// Collects the mistakes because of which a part of the content can't be read. The check passes it to the functions that read the
/// sources, so that one mistake doesn't hide the others. The game passes none, and stops at the first mistake.
/// </summary>
public sealed class SourceProblems
{
    readonly List<string> _messages = [];

    // The texts of the files that were left out.
    readonly List<string> _leftOut = [];

    public IReadOnlyList<string> Messages => _messages;

    /// <summary>Whether whole files were left out.</summary>
    public bool LacksFiles => _leftOut.Count > 0;

    /// <summary>Whether a file that was left out contains a name. It may define what the name stands for.</summary>
    public bool MayDefine(string name) => _leftOut.Exists(text => text.Contains(name, StringComparison.Ordinal));

    /// <summary>Adds a mistake because of which a whole file or folder was left out.</summary>
    public void AddFile(string path, string message)
    {
        _messages.Add(message);
        _leftOut.AddRange((Directory.Exists(path) ? Directory.EnumerateFiles(path) : [path]).Select(File.ReadAllText));
    }

    /// <summary>Adds a mistake because of which a single value was left out.</summary>
    public void AddValue(string message) => _messages.Add(message);
}
