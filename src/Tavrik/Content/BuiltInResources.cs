using System.Collections.Concurrent;

namespace Tavrik.Data;

/// <summary>The resources that come with the program.</summary>
public interface IBuiltInResources
{
    /// <summary>Null if there is none of that name.</summary>
    byte[]? Read(string name);
}

/// <summary>Packs the content's sources. Those that every start needs are begun at once.</summary>
public sealed class SourceResources : IBuiltInResources
{
    readonly ConcurrentDictionary<string, Lazy<Task<byte[]?>>> _files = new(StringComparer.Ordinal);
    readonly ConcurrentDictionary<string, string> _problems = new(StringComparer.Ordinal);
    readonly string _content;

    public SourceResources(string content, params ReadOnlySpan<string> first)
    {
        _content = content;
        foreach (var name in first) _ = Begin(name);
    }

    /// <summary>What is wrong with the sources: with a file that couldn't be packed when it was last asked for.</summary>
    public string? Problem => _problems.Values.FirstOrDefault();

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
            // Somebody may mend it before the next attempt.
            _files.TryRemove(name, out _);
            throw;
        }
    }

    Task<byte[]?> Begin(string name) =>
        _files.GetOrAdd(name, _ => new(() => Task.Run(() => GameContent.PackFile(_content, name)))).Value;
}
