namespace Tavrik.Data;

/// <summary>Reads the values of a packet, one after the other.</summary>
public interface IPacketReader
{
    bool ReadBoolean();
    byte ReadByte();
    sbyte ReadSByte();
    short ReadInt16();
    int ReadInt32();
    long ReadInt64();
    ushort ReadUInt16();
    uint ReadUInt32();
    ulong ReadUInt64();
    float ReadSingle();
    double ReadDouble();
    string ReadString();
}

/// <summary>Writes the values of a packet, one after the other.</summary>
public interface IPacketWriter
{
    void WriteBoolean(bool value);
    void WriteByte(byte value);
    void WriteSByte(sbyte value);
    void WriteInt16(short value);
    void WriteInt32(int value);
    void WriteInt64(long value);
    void WriteUInt16(ushort value);
    void WriteUInt32(uint value);
    void WriteUInt64(ulong value);
    void WriteSingle(float value);
    void WriteDouble(double value);
    void WriteString(string value);
}
