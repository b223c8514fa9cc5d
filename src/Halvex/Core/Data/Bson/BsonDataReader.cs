using System.Text;

namespace Halvex.Json;

/// <summary>
/// Reads a BSON document where it lies. As a node is read completely before its next sibling is asked for, one child
/// reader serves all children of a node; and as records are read in the order in which they were written, the search
/// for an element goes on from the last one found.
/// </summary>
public sealed partial class BsonDataReader : IDataReader
{
    readonly byte[] _data;
    BsonDataReader? _child;
    Items? _items;
    BsonType _type;
    int _start;
    int _end;
    int _next;

    public BsonDataReader(byte[] bytes) : this(bytes, 0, bytes.Length) { }

    /// <summary>Fails when the slice isn't exactly one whole document.</summary>
    public BsonDataReader(byte[] bytes, int offset, int length)
    {
        BsonFormat.Check(bytes.AsSpan(offset, length));
        _data = bytes;
        Stand(BsonType.Document, offset, offset + length);
    }

    BsonDataReader(BsonDataReader parent) => _data = parent._data;

    public static BsonDataReader LoadBsonDocument(byte[] bytes, int offset, int length) => new(bytes, offset, length);

    public IDataReader Node(string name)
    {
        if (_type != BsonType.Document) return EmptyDataReader.Empty;
        var child = Child;
        if (!Find(name, child)) child._type = BsonType.Missing;
        return child;
    }

    public IEnumerable<IDataReader> Nodes(string name) => (_items ??= new(this)).Of(name);

    BsonDataReader Child => _child ??= new(this);

    ReadOnlySpan<byte> Value => _data.AsSpan(_start, _end - _start);

    void Stand(BsonType type, int start, int end)
    {
        _type = type;
        _start = start;
        _end = end;
        _next = start + 4;
    }

    /// <summary>Puts a reader on the element of that name: looks behind the last one found, then from the beginning.</summary>
    bool Find(string name, BsonDataReader reader)
    {
        var next = _next;
        return Find(name, reader, next, _end - 1) || Find(name, reader, _start + 4, next);
    }

    bool Find(string name, BsonDataReader reader, int at, int last)
    {
        while (at < last)
        {
            if (!IsNamed(ref at, name, reader)) continue;
            _next = at;
            return true;
        }
        return false;
    }

    /// <summary>Puts a reader on the element at a position if that is its name; the position moves on behind it.</summary>
    bool IsNamed(ref int at, string name, BsonDataReader reader)
    {
        var found = _data.AsSpan(at + 1);
        // Mostly the next element is the one asked for, so its end needn't be searched.
        if (name.Length < found.Length && found[name.Length] == 0 && Ascii.Equals(found[..name.Length], name))
        {
            Step(ref at, name.Length, reader);
            return true;
        }
        found = found[..found.IndexOf((byte)0)];
        Step(ref at, found.Length, reader);
        return !Ascii.IsValid(found) && Encoding.UTF8.GetString(found) == name;
    }

    void Step(ref int at, int nameLength, BsonDataReader reader)
    {
        var type = (BsonType)_data[at];
        var start = at + nameLength + 2;
        at = start + (int)BsonFormat.SizeOf(type, _data.AsSpan(start));
        reader.Stand(type, start, at);
    }

    /// <summary>The items of one array after the other: each is read completely before the next is begun.</summary>
    sealed class Items(BsonDataReader owner) : IEnumerable<IDataReader>, IEnumerator<IDataReader>
    {
        string _name = "";
        int _at;
        int _last;
        bool _begun;

        public IDataReader Current => owner.Child;
        object System.Collections.IEnumerator.Current => Current;

        public Items Of(string name)
        {
            _name = name;
            _begun = false;
            return this;
        }

        public bool MoveNext()
        {
            if (!_begun)
            {
                _begun = true;
                var array = owner.Child;
                var found = owner._type == BsonType.Document && owner.Find(_name, array) && array._type == BsonType.Array;
                _at = found ? array._start + 4 : 0;
                _last = found ? array._end - 1 : 0;
            }
            if (_at >= _last) return false;
            owner.Step(ref _at, owner._data.AsSpan(_at + 1).IndexOf((byte)0), owner.Child);
            return true;
        }

        public IEnumerator<IDataReader> GetEnumerator() => this;
        System.Collections.IEnumerator System.Collections.IEnumerable.GetEnumerator() => this;
        public void Reset() => throw new NotSupportedException();
        public void Dispose() { }
    }
}
