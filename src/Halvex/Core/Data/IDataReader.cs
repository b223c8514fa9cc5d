namespace Halvex;

/// <summary>
/// A node of a document that is being read. Nodes must be read in the order in which they were written, because the
/// binary format has no names. Each node must be read completely before its next sibling.
/// </summary>
public interface IDataReader
{
    IDataReader Node(string name);

    /// <summary>
    /// Returns the items of an array. They can only be enumerated once, and each item must be read completely before
    /// the next one.
    /// </summary>
    IEnumerable<IDataReader> Nodes(string name);

    bool ReadIsEmpty();
    string? ReadTypeName();
    bool ReadBoolean();
    byte ReadByte();
    sbyte ReadSByte();
    short ReadInt16();
    ushort ReadUInt16();
    int ReadInt32();
    uint ReadUInt32();
    long ReadInt64();
    ulong ReadUInt64();
    float ReadSingle();
    double ReadDouble();
    string? ReadString();
    DateTime ReadDateTime();
    byte[] ReadBytes();
}
