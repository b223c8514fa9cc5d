using System.Text;

namespace Halvex.Json;

/// <summary>
/// Reads a BSON document without copying it. A node has a single reader for all of its children, because each child is
/// read completely before the next one. Elements are usually read in the order in which they were written, so the
/// search for an element starts behind the previous one.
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

    /// <summary>Throws an exception if the bytes aren't exactly one complete document.</summary>
    public BsonDataReader(byte[] bytes, int offset, int length)
    {
        BsonFormat.Check(bytes.AsSpan(offset, length));
        _data = bytes;
        MoveTo(BsonType.Document, offset, offset + length);
    }

    BsonDataReader(BsonDataReader parent) => _data = parent._data;

    BsonDataReader(byte[] data, BsonType type) => (_data, _type) = (data, type);

    public static BsonDataReader LoadBsonDocument(byte[] bytes, int offset, int length) => new(bytes, offset, length);

    public IDataReader Node(string name)
    {
        if (_type != BsonType.Document) return EmptyDataReader.Empty;
        var child = Child;
        if (!Find(name, child)) child._type = BsonType.Missing;
        return child;
    }

    public IEnumerable<IDataReader> Nodes(string name) => (_items ??= new(this)).Restart(name);

    BsonDataReader Child => _child ??= new(this);

    ReadOnlySpan<byte> Value => _data.AsSpan(_start, _end - _start);

    void MoveTo(BsonType type, int start, int end)
    {
        _type = type;
        _start = start;
        _end = end;
        _next = start + 4;
    }

    /// <summary>
    /// Moves a reader to the element with this name. First searches behind the last element found, then from the beginning.
    /// </summary>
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

    /// <summary>
    /// Moves a reader to the element at a position, and the position to the next element. Returns whether the element
    /// has this name.
    /// </summary>
    bool IsNamed(ref int at, string name, BsonDataReader reader)
    {
        var found = _data.AsSpan(at + 1);
        // Usually, this is the right element. Then there is no need to search for the end of its name.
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
        reader.MoveTo(type, start, at);
    }

    /// <summary>The items of an array. Each item must be read completely before the next one.</summary>
    sealed class Items(BsonDataReader owner) : IEnumerable<IDataReader>, IEnumerator<IDataReader>
    {
        string _name = "";
        int _at;
        int _last;
        bool _begun;

        public IDataReader Current => owner.Child;
        object System.Collections.IEnumerator.Current => Current;

        public Items Restart(string name)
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
