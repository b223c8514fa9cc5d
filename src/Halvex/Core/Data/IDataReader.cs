namespace Halvex;

/// <summary>
/// One position (a node) in a document that is read. Calls come in the order in which the writer made its own: the
/// binary format stores no names. A node is read completely before its next sibling is asked for.
/// </summary>
public interface IDataReader
{
    IDataReader Node(string name);

    /// <summary>The items of an array: lazy and single-pass, each read completely before the next.</summary>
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
