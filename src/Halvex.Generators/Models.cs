using System.Collections;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace System.Runtime.CompilerServices
{
    // The compiler needs this class for records, but the target framework doesn't contain it.
    static class IsExternalInit;
}

namespace Halvex.Generators
{
    enum FieldKind { Primitive, Enum, Record, Base, NotWritten }

    /// <summary>A field that is read and written. For a list, <c>Type</c> is the type of its items.</summary>
    record FieldModel(string Name, FieldKind Kind, bool IsList, string Type, string? ReadWrite, string? KeyTarget, bool IsSecret);

    /// <summary>A record's role as a message. A request has a reply and a channel. For a notification, the reply is null.</summary>
    record MessageModel(string? Reply, int Channel);

    /// <summary>A declared record or enumeration, with everything that matters for its generated code.</summary>
    record TypeModel(string Namespace, string Name, string Key, string? Family, bool IsEnum, bool IsSingleton,
        EquatableList<FieldModel> Fields, MessageModel? Message, Place Place)
    {
        public string FullName => Namespace + "." + Name;
    }

    /// <summary>The declaration of a formatter.</summary>
    record FamilyModel(string Namespace, string Name, string Key)
    {
        public string FullName => Namespace + "." + Name;
        public string Marker => Name.EndsWith("Formatter") ? Name.Substring(0, Name.Length - "Formatter".Length) : Name + "Marker";
    }

    /// <summary>An error in the source code.</summary>
    record Finding(string Id, Place Place, EquatableList<string> Arguments);

    /// <summary>The result of parsing a declaration: either a model or errors.</summary>
    record Parsed(TypeModel? Type, EquatableList<Finding> Findings);

    /// <summary>
    /// A position in the source code. Unlike the compiler's own class, it can be compared and doesn't keep the syntax
    /// tree in memory.
    /// </summary>
    record Place(string File, TextSpan Span, LinePositionSpan Lines)
    {
        public static Place Of(ISymbol symbol)
        {
            var location = symbol.Locations.First();
            return new Place(location.SourceTree?.FilePath ?? "", location.SourceSpan, location.GetLineSpan().Span);
        }

        public Location ToLocation() => Location.Create(File, Span, Lines);
    }

    /// <summary>
    /// A list that equals any other list with equal items. Without this, code would be generated again for unchanged declarations.
    /// </summary>
    sealed class EquatableList<T>(IEnumerable<T> items) : IReadOnlyList<T>, IEquatable<EquatableList<T>>
    {
        readonly T[] _items = items.ToArray();

        public int Count => _items.Length;
        public T this[int index] => _items[index];
        public bool Equals(EquatableList<T>? other) => other != null && _items.SequenceEqual(other._items);
        public override bool Equals(object? obj) => Equals(obj as EquatableList<T>);
        public override int GetHashCode() => _items.Aggregate(_items.Length, (hash, item) => hash * 31 + (item?.GetHashCode() ?? 0));
        public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)_items).GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => _items.GetEnumerator();
    }
}
