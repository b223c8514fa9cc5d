namespace Halvex.Synchonizing;

/// <summary>What a visitor does with the properties of an object or the items of a list.</summary>
public enum SyncMode { Initialize, RequestElementType, Get, Set, GetAll, SetAll, Insert, RemoveAt, CreateNew }

/// <summary>Why it does so.</summary>
public enum SyncIntent { None, DataAccess, DataExport, Clone, Visit }

/// <summary>How a property takes part.</summary>
[Flags]
public enum SyncFlag
{
    None = 0,
    ReadOnly = 1,
    NotNull = 2,
    ByRef = 4,
    AffectsOthers = 8,
    AffectsParent = 16,
    AttributeMode = 32,
    Element = 64,
    PathHidden = 128,
    NoSerialize = 256,
}

/// <summary>The surroundings of an object that is visited.</summary>
public interface ISyncContext : IServiceProvider
{
    object? Parent { get; }
}

/// <summary>Shows its properties to visitors: it hands over each value, and keeps what comes back.</summary>
public interface ISyncObject
{
    void Sync(IPropertySync sync, ISyncContext context);
}

/// <summary>Shows its items to visitors.</summary>
public interface ISyncList
{
    int Count { get; }
    void Sync(IIndexSync sync, ISyncContext context);
}

/// <summary>An object that has a list.</summary>
public interface ISyncNode : ISyncObject
{
    ISyncList GetList();
}

/// <summary>Visits the properties of an object.</summary>
public interface IPropertySync
{
    SyncMode Mode { get; }
    SyncIntent Intent { get; }

    /// <summary>The property that is read or written, if it is only one.</summary>
    string? Name { get; }

    IEnumerable<string> Names { get; }
    object? Value { get; }

    /// <summary>Takes a property's value and gives the one to keep.</summary>
    T Sync<T>(string name, T value, SyncFlag flag = SyncFlag.None, T? defaultValue = default);
}

/// <summary>Visits the items of a list.</summary>
public interface IIndexSync
{
    SyncMode Mode { get; }
    SyncIntent Intent { get; }

    /// <summary>How many items it brings to replace all.</summary>
    int Count { get; }

    int Index { get; }
    object? Value { get; }

    /// <summary>Takes an item and gives the one to keep.</summary>
    T Sync<T>(int index, T value, SyncFlag flag = SyncFlag.None);

    string? SyncAttribute(string name, string? value);
}

/// <summary>A list that carries out itself what visitors want.</summary>
public interface IIndexSyncOperation
{
    Type? GetElementType(IIndexSync sync);
    int Count(IIndexSync sync);
    object? GetItem(IIndexSync sync, int index);
    void SetItem(IIndexSync sync, int index, object? value);
    void Insert(IIndexSync sync, int index, object? value);
    void RemoveAt(IIndexSync sync, int index);
    void Clear(IIndexSync sync);
    object? CreateNew(IIndexSync sync);
}

/// <summary>No surroundings.</summary>
public sealed class EmptySyncContext : ISyncContext
{
    public static readonly EmptySyncContext Empty = new();

    EmptySyncContext() { }

    public object? Parent => null;
    public object? GetService(Type serviceType) => null;
}
