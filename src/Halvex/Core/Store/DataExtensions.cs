using System.Text;

namespace Halvex;

/// <summary>Loads data files, which contain JSON and can be compressed. If no layer is given, the store's current layer is used.</summary>
public static class DataExtensions
{
    /// <summary>The maximum length of a decompressed data file, in bytes.</summary>
    public const int MaxLength = 256 * 1024 * 1024;

    public static void LoadCompressed(byte[] data, DataConflictMode mode) => DataStorage.CurrentLayer.LoadCompressed(data, mode);
    public static void LoadCompressed(this DataLayer layer, byte[] data, DataConflictMode mode) => layer.Load(Unpack(data), mode);

    public static DataCollection LoadCollectionCompressed(byte[] data, DataConflictMode mode) =>
        DataStorage.CurrentLayer.LoadCollectionCompressed(data, mode);

    public static DataCollection LoadCollectionCompressed(this DataLayer layer, byte[] data, DataConflictMode mode) =>
        layer.LoadCollection(Unpack(data), mode);

    public static void LoadFromFile(string fileName, bool compressed, DataConflictMode mode) =>
        DataStorage.CurrentLayer.LoadFromFile(fileName, compressed, mode);

    public static void LoadFromFile(this DataLayer layer, string fileName, bool compressed, DataConflictMode mode) =>
        layer.Load(ReadFile(fileName, compressed), mode);

    /// <summary>Reads a collection without adding it to a layer.</summary>
    public static DataCollection LoadJsonFile(string fileName, bool compressed) => DataCollection.LoadJson(ReadFile(fileName, compressed));

    public static DataCollection LoadCollectionFromFile(string fileName, bool compressed, DataConflictMode mode) =>
        DataStorage.CurrentLayer.LoadCollectionFromFile(fileName, compressed, mode);

    public static DataCollection LoadCollectionFromFile(this DataLayer layer, string fileName, bool compressed, DataConflictMode mode) =>
        layer.LoadCollection(ReadFile(fileName, compressed), mode);

    static string ReadFile(string fileName, bool compressed) =>
        compressed ? Unpack(File.ReadAllBytes(fileName)) : File.ReadAllText(fileName);

    static string Unpack(byte[] data) => Encoding.UTF8.GetString(LZ4PacketFormatter.Unpickle(data, 0, data.Length, MaxLength));
}
