using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>A table of configuration records by key, filled at each load of data.</summary>
public abstract class InfoManager<T> where T : ConfigRecord
{
    readonly Dictionary<string, T> _items = new(StringComparer.Ordinal);

    protected InfoManager() => ProcessState.OnReset(Clear);

    public int Count => _items.Count;

    public T[] ToArray() => [.. _items.Values];

    /// <summary>Returns null for an unknown key, or throws if <c>mustGet</c> is set.</summary>
    public T? GetInfo(string? key, bool mustGet = false)
    {
        if (key != null && _items.TryGetValue(key, out var item)) return item;
        return mustGet ? throw new InvalidOperationException($"There is no {typeof(T).Name} \"{key}\".") : null;
    }

    /// <summary>Returns the record of the key at an index. Throws an exception if there is no such index.</summary>
    public T? GetInfoAt(string[] keys, int index) =>
        index >= 0 && index < keys.Length
            ? GetInfo(keys[index]) : throw new IndexOutOfRangeException(index.ToString());

    public virtual void Clear() => _items.Clear();

    /// <summary>Reads the records of a section. They replace the table or, with <paramref name="append"/>, are added to it.</summary>
    public void ReadXml(XElement? section, bool append = false)
    {
        if (section == null) throw new ArgumentNullException(nameof(section));
        if (!append) Clear();
        foreach (var element in section.Elements())
        {
            var key = element.Element("Key")?.Value;
            if (string.IsNullOrEmpty(key)) throw new ArgumentNullException("Key = null.");
            var item = ConfigFormatter.Read<T>(element, null, $"{typeof(T).Name}.{key}");
            if (item == null) continue;
            if (!append && _items.ContainsKey(key)) throw new InvalidOperationException($"{item.PathName} is defined twice.");
            _items[key] = item;
            OnAddItem(item);
        }
    }

    protected virtual void OnAddItem(T item) { }
}

public sealed class GameConfigInfoManager : InfoManager<GameConfigInfo>
{
    public static readonly GameConfigInfoManager Global = new();

    GameConfigInfo? _inUse;

    /// <summary>The rules in use, cached because nearly every decision of the board needs them.</summary>
    public GameConfigInfo Default =>
        _inUse ??= GetInfo("default") ?? throw new InvalidOperationException("Default game config is not defined.");

    public override void Clear()
    {
        base.Clear();
        _inUse = null;
    }
}

public sealed class LevelInfoManager : InfoManager<LevelInfo>
{
    public static readonly LevelInfoManager Global = new();
}

public sealed class PieceInfoManager : InfoManager<PieceInfo>
{
    public static readonly PieceInfoManager Global = new();
}

public sealed class PieceGroupManager : InfoManager<PieceGroup>
{
    public static readonly PieceGroupManager Global = new();

    protected override void OnAddItem(PieceGroup group) => group.CreatePieceCache();
}

public sealed class TextInfoManager : InfoManager<TextInfo>
{
    /// <summary>The names of computer opponents, with the keys "NPC_Name0", "NPC_Name1" and so on.</summary>
    public static readonly TextInfoManager NpcName = new();
}
