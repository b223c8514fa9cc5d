using System.Buffers.Binary;
using System.Globalization;
using System.Text;

namespace Halvex.Json;

/// <summary>
/// Writes a BSON document directly into a buffer. A node has a single writer for all of its children, because each child is
/// written completely before the next one. A document ends automatically when its next sibling begins or its parent ends.
/// </summary>
public sealed class BsonDataWriter : IDataWriter, IDataArrayWriter
{
    const int MaxDigits = 10;

    enum State { Nothing, Scalar, Document, Array, Ended }

    readonly BinaryDataWriter _output;
    readonly BsonDataWriter? _parent;
    BsonDataWriter? _child;
    BsonNameFilter _names;
    State _state;
    string? _name;
    int _index;
    int _start;
    int _itemCount;

    public BsonDataWriter() : this(new BinaryDataWriter(), null) { }

    BsonDataWriter(BinaryDataWriter output, BsonDataWriter? parent)
    {
        _output = output;
        _parent = parent;
    }

    /// <summary>Discards the document, but keeps the buffer.</summary>
    public void Reset()
    {
        _output.Reset();
        _state = State.Nothing;
    }

    /// <summary>Completes the document and returns a copy of its bytes. The result is empty if nothing was written.</summary>
    public byte[] ToBytes() => Complete().ToArray();

    /// <summary>
    /// Completes the document and returns its bytes without copying them. They are only valid until the next <see cref="Reset"/>.
    /// </summary>
    internal ArraySegment<byte> Complete()
    {
        if (_state == State.Document) End();
        return new(_output.Buffer, 0, _state == State.Ended ? _output.Offset : 0);
    }

    /// <summary>Returns as text what was written so far, for logs and the debugger, or null if that is nothing.</summary>
    public override string? ToString()
    {
        if (_state == State.Nothing) return null;
        var open = new List<BsonDataWriter>();
        for (var node = this; node is { _state: State.Document or State.Array }; node = node._child) open.Add(node);
        // Ends the open documents in a copy, because this one may still grow. Each ends with a zero, the outermost last.
        var copy = new byte[_output.Offset + open.Count];
        _output.Buffer.AsSpan(0, _output.Offset).CopyTo(copy);
        foreach (var (depth, node) in open.Index())
            BinaryPrimitives.WriteInt32LittleEndian(copy.AsSpan(node._start), copy.Length - depth - node._start);
        return _state == State.Scalar ? BsonDataReader.ShowElement(copy, _start)
            : BsonDataReader.Show(copy, _state == State.Array ? BsonType.Array : BsonType.Document, _start);
    }

    public IDataWriter Node(string name)
    {
        if (_state == State.Nothing) Begin(BsonType.Document);
        return _state == State.Document ? Child(name, 0) : EmptyDataWriter.Empty;
    }

    public IDataArrayWriter Nodes(string name, int count)
    {
        if (_state == State.Nothing) Begin(BsonType.Document);
        if (_state != State.Document) return EmptyDataArrayWriter.Empty;
        var array = Child(name, 0);
        array.Begin(BsonType.Array);
        return array;
    }

    IDataWriter IDataArrayWriter.Item() => Child(null, _itemCount++);

    void IDataArrayWriter.Finish() => End();

    public void WriteEmpty(bool empty)
    {
        if (empty && _state == State.Nothing) Element(BsonType.Null, 0);
    }

    /// <summary>Writes the name of the type. It is ignored if anything else was written before.</summary>
    public void WriteTypeName(string? typeName)
    {
        if (_state != State.Nothing) return;
        Begin(BsonType.Document);
        Child("@type", 0).WriteString(typeName);
    }

    public void WriteBoolean(bool value) => Element(BsonType.Boolean, 1)[0] = value ? (byte)1 : (byte)0;
    public void WriteByte(byte value) => WriteInt32(value);
    public void WriteSByte(sbyte value) => WriteInt32(value);
    public void WriteInt16(short value) => WriteInt32(value);
    public void WriteUInt16(ushort value) => WriteInt32(value);
    public void WriteInt32(int value) => BinaryPrimitives.WriteInt32LittleEndian(Element(BsonType.Int32, 4), value);
    public void WriteUInt32(uint value) => WriteInt64(value);
    public void WriteInt64(long value) => BinaryPrimitives.WriteInt64LittleEndian(Element(BsonType.Int64, 8), value);

    /// <summary>Writes the number as a text, because BSON has no unsigned numbers.</summary>
    public void WriteUInt64(ulong value) => WriteString(value.ToString(CultureInfo.InvariantCulture));

    public void WriteSingle(float value) => WriteDouble(value);
    public void WriteDouble(double value) => BinaryPrimitives.WriteDoubleLittleEndian(Element(BsonType.Double, 8), value);

    public void WriteString(string? value)
    {
        value ??= "";
        // For a short text, counting the bytes would take as long as writing them. So it gets enough space for the longest encoding.
        var room = value.Length <= 100 ? value.Length * 3 : Encoding.UTF8.GetByteCount(value);
        var text = Element(BsonType.String, 4 + room + 1);
        var length = Encoding.UTF8.GetBytes(value, text[4..]);
        BinaryPrimitives.WriteInt32LittleEndian(text, length + 1);
        text[4 + length] = 0;
        _output.Offset -= room - length;
    }

    /// <summary>Writes a date with a precision of milliseconds. Dates without a kind count as UTC.</summary>
    public void WriteDateTime(DateTime value)
    {
        if (value.Kind == DateTimeKind.Local) value = value.ToUniversalTime();
        BinaryPrimitives.WriteInt64LittleEndian(Element(BsonType.DateTime, 8),
            value.Ticks / TimeSpan.TicksPerMillisecond - BsonFormat.EpochMilliseconds);
    }

    public void WriteBytes(byte[] b, int offset, int length)
    {
        var bytes = b.AsSpan(offset, length);
        var block = Element(BsonType.Binary, 5 + length);
        BinaryPrimitives.WriteInt32LittleEndian(block, length);
        block[4] = 0;
        bytes.CopyTo(block[5..]);
    }

    BsonDataWriter Child(string? name, int index)
    {
        var child = _child ??= new(_output, this);
        if (child._state == State.Document) child.End();
        child._state = State.Nothing;
        child._name = name;
        child._index = index;
        return child;
    }

    void Begin(BsonType type)
    {
        if (_parent != null) Element(type, 0);
        _state = type == BsonType.Document ? State.Document : State.Array;
        // After an exception, the child can still belong to the previous document.
        _child?._state = State.Nothing;
        _itemCount = 0;
        _names = default;
        _start = _output.Offset;
        _output.Take(4);
    }

    void End()
    {
        if (_child is { _state: State.Document } child) child.End();
        _output.WriteByte(0);
        BinaryPrimitives.WriteInt32LittleEndian(_output.Buffer.AsSpan(_start), _output.Offset - _start);
        _state = State.Ended;
        if (_names.MayRepeat && BsonFormat.FindRepeatedName(_output.Buffer.AsSpan(_start, _output.Offset - _start)) is { } name)
            throw new ArgumentException($"The node {name} is written twice.");
    }

    /// <summary>Writes the type and name of this node's element, and reserves space for its value.</summary>
    Span<byte> Element(BsonType type, int size)
    {
        if (_state != State.Nothing && _parent != null)
            throw new ArgumentException($"The node {_name ?? _index.ToString(CultureInfo.InvariantCulture)} is written twice.");
        _state = State.Scalar;
        _start = _output.Offset;
        var nameRoom = _name == null ? MaxDigits : _name.Length * 3;
        _output.EnsureSize(nameRoom + 2 + size);
        var element = _output.Buffer.AsSpan(_output.Offset);
        element[0] = (byte)type;
        int nameLength;
        if (_name != null)
        {
            nameLength = Encoding.UTF8.GetBytes(_name, element[1..]);
            _parent?._names.Add(element.Slice(1, nameLength));
        }
        else _index.TryFormat(element[1..], out nameLength, provider: CultureInfo.InvariantCulture);
        element[nameLength + 1] = 0;
        _output.Offset += nameLength + 2 + size;
        return element.Slice(nameLength + 2, size);
    }
}
