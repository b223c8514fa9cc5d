namespace Halvex.Synchonizing;

/// <summary>What a visitor does with an object's properties or a list's items.</summary>
public enum SyncMode { Initialize, RequestElementType, Get, Set, GetAll, SetAll, Insert, RemoveAt, CreateNew }

/// <summary>The purpose of a visit.</summary>
public enum SyncIntent { None, DataAccess, DataExport, Clone, Visit }

/// <summary>The options of a property.</summary>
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

/// <summary>The parent and the services of an object that is being visited.</summary>
public interface ISyncContext : IServiceProvider
{
    object? Parent { get; }
}

/// <summary>An object that shows its properties to visitors. It passes each value to the visitor and stores the returned value.</summary>
public interface ISyncObject
{
    void Sync(IPropertySync sync, ISyncContext context);
}

/// <summary>A list that shows its items to visitors.</summary>
public interface ISyncList
{
    int Count { get; }
    void Sync(IIndexSync sync, ISyncContext context);
}

/// <summary>An object that contains a list.</summary>
public interface ISyncNode : ISyncObject
{
    ISyncList GetList();
}

/// <summary>A visitor of an object's properties.</summary>
public interface IPropertySync
{
    SyncMode Mode { get; }
    SyncIntent Intent { get; }

    /// <summary>The name of the property to read or write, or null if all of them are visited.</summary>
    string? Name { get; }

    IEnumerable<string> Names { get; }
    object? Value { get; }

    /// <summary>Receives a property's value and returns the value to store.</summary>
    T Sync<T>(string name, T value, SyncFlag flag = SyncFlag.None, T? defaultValue = default);
}

/// <summary>A visitor of a list's items.</summary>
public interface IIndexSync
{
    SyncMode Mode { get; }
    SyncIntent Intent { get; }

    /// <summary>The number of new items if all items are replaced.</summary>
    int Count { get; }

    int Index { get; }
    object? Value { get; }

    /// <summary>Receives an item and returns the item to store.</summary>
    T Sync<T>(int index, T value, SyncFlag flag = SyncFlag.None);

    string? SyncAttribute(string name, string? value);
}

/// <summary>A list that carries out all operations of visitors itself.</summary>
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

/// <summary>A context without a parent and services.</summary>
public sealed class EmptySyncContext : ISyncContext
{
    public static readonly EmptySyncContext Empty = new();

    EmptySyncContext() { }

    public object? Parent => null;
    public object? GetService(Type serviceType) => null;
}
