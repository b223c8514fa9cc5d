namespace Halvex;

/// <summary>A node of a document that is being written. The order of calls matters, as described at <see cref="IDataReader"/>.</summary>
public interface IDataWriter
{
    IDataWriter Node(string name);

    /// <summary>
    /// Called before the fields of a record are written. Writers that hide secret fields need the record's type to recognise them.
    /// </summary>
    void BeginRecord(Type type) { }

    /// <summary>Starts an array with exactly <paramref name="count"/> items.</summary>
    IDataArrayWriter Nodes(string name, int count);

    void WriteEmpty(bool empty);
    void WriteTypeName(string typeName);
    void WriteBoolean(bool value);
    void WriteByte(byte value);
    void WriteSByte(sbyte value);
    void WriteInt16(short value);
    void WriteUInt16(ushort value);
    void WriteInt32(int value);
    void WriteUInt32(uint value);
    void WriteInt64(long value);
    void WriteUInt64(ulong value);
    void WriteSingle(float value);
    void WriteDouble(double value);
    void WriteString(string? value);
    void WriteDateTime(DateTime value);
    void WriteBytes(byte[] b, int offset, int length);
}

/// <summary>Writes the items of an array. Call <see cref="Item"/> for each item and <see cref="Finish"/> at the end.</summary>
public interface IDataArrayWriter
{
    IDataWriter Item();
    void Finish();
}
