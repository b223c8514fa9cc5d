namespace Halvex;

/// <summary>One position (a node) in a document that is written; see <see cref="IDataReader"/> for the order of calls.</summary>
public interface IDataWriter
{
    IDataWriter Node(string name);

    /// <summary>The fields of a record of this type follow: what hides secret ones has to know.</summary>
    void BeginRecord(Type type) { }

    /// <summary>Opens an array that receives exactly <paramref name="count"/> items.</summary>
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

/// <summary>Writes the items of one array: <see cref="Item"/> for each, then <see cref="Finish"/>.</summary>
public interface IDataArrayWriter
{
    IDataWriter Item();
    void Finish();
}
