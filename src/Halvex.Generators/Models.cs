using System.Collections;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace System.Runtime.CompilerServices
{
    // Lets this target use records.
    static class IsExternalInit;
}

namespace Halvex.Generators
{
    enum FieldKind { Primitive, Enum, Record, Base, Local }

    /// <summary>One serialized field. <c>Type</c> is the element's type for a list.</summary>
    record FieldModel(string Name, FieldKind Kind, bool IsList, string Type, string? ReadWrite, string? KeyTarget, bool IsSecret);

    /// <summary>What a record is as a message: a request with its reply and channel, or a notification.</summary>
    record MessageModel(string? Reply, int Channel);

    /// <summary>One declared record or enumeration, reduced to what its code needs.</summary>
    record TypeModel(string Namespace, string Name, string Key, string? Family, bool IsEnum, bool IsSingleton,
        EquatableList<FieldModel> Fields, MessageModel? Message, Place Place)
    {
        public string FullName => Namespace + "." + Name;
    }

    /// <summary>One declared formatter.</summary>
    record FamilyModel(string Namespace, string Name, string Key)
    {
        public string FullName => Namespace + "." + Name;
        public string Marker => Name.EndsWith("Formatter") ? Name.Substring(0, Name.Length - "Formatter".Length) : Name + "Marker";
    }

    /// <summary>A finding at a place in the source.</summary>
    record Finding(string Id, Place Place, EquatableList<string> Arguments);

    /// <summary>What one declaration yields: a model, or what is wrong with it.</summary>
    record Parsed(TypeModel? Type, EquatableList<Finding> Findings);

    /// <summary>A location that can be compared, unlike the compiler's own, which holds on to its syntax tree.</summary>
    record Place(string File, TextSpan Span, LinePositionSpan Lines)
    {
        public static Place Of(ISymbol symbol)
        {
            var location = symbol.Locations.First();
            return new Place(location.SourceTree?.FilePath ?? "", location.SourceSpan, location.GetLineSpan().Span);
        }

        public Location ToLocation() => Location.Create(File, Span, Lines);
    }

    /// <summary>A list equal to another with equal items, so that unchanged declarations generate nothing anew.</summary>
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
