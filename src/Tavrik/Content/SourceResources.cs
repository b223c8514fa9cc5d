using System.Collections.Concurrent;

namespace Tavrik.Data;

/// <summary>
/// The resources that come with the program, packed from the content's source files. The ones that every start needs are packed in
/// the background from the beginning.
/// </summary>
public sealed class SourceResources
{
    readonly ConcurrentDictionary<string, Lazy<Task<byte[]?>>> _files = new(StringComparer.Ordinal);
    readonly ConcurrentDictionary<string, string> _problems = new(StringComparer.Ordinal);
    readonly string _content;

    public SourceResources(string content, params ReadOnlySpan<string> first)
    {
        _content = content;
        foreach (var name in first) _ = Begin(name);
    }

    /// <summary>The error message of a file that couldn't be packed at the last attempt, or null.</summary>
    public string? Problem => _problems.Values.FirstOrDefault();

    /// <summary>Returns the content of a resource, or null if there is none with this name.</summary>
    public byte[]? Read(string name)
    {
        try
        {
            var file = Begin(name).GetAwaiter().GetResult();
            _problems.TryRemove(name, out _);
            return file;
        }
        catch (Exception e) when (e is InvalidDataException or IOException)
        {
            _problems[name] = e.Message;
            // The source may be corrected before the next attempt.
            _files.TryRemove(name, out _);
            throw;
        }
    }

    Task<byte[]?> Begin(string name) =>
        _files.GetOrAdd(name, _ => new(() => Task.Run(() => GameContent.PackFile(_content, name)))).Value;
}
