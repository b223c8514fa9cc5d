using System.Text;
using Halvex.Json;
using Halvex.Tests.Menu;

namespace Halvex.Tests.Store;

public class DataFileTests : StaticStateTest
{
    public DataFileTests() => new MenuFormatter();

    /// <summary>
    /// The entry "broken" puts three unusable components before a good one, and "soy" occurs twice.
    /// Tests depend on the order of entries and on the ids made from TableId and LocalId, such as
    /// Sauce.1, so a change here affects several of them.
    /// </summary>
    const string Base = """
        {"DataCollection": [{"Key": "sauces", "TableId": "Sauce", "Data": [
            {"Key": "soy", "LocalId": "1", "Component": [{"@type": "Halvex.Tests.Menu.Sauce", "Name": "soy", "Spice": "Hot"}]},
            {"Key": "broken", "LocalId": "2", "Component": [
                {"@type": "Halvex.Tests.Menu.Nowhere"},
                {"@type": "Halvex.Tests.Menu.Dish", "Price": "cheap"},
                {"Name": "no type"},
                {"@type": "Halvex.Tests.Menu.Sauce", "Name": "beside it"}]},
            {"Key": "soy", "Component": [{"@type": "Halvex.Tests.Menu.Sauce", "Name": "twice"}]},
            {"Key": "script", "RawData": "return 1"},
            {"Key": "", "RawData": "nobody's"},
            {"Key": "silent", "RawData": ""},
            {"Key": "mint", "LocalId": "3", "RawData": "return 2", "Component": [{"@type": "Halvex.Tests.Menu.Sauce", "Name": "mint"}]}
        ]}]}
        """;

    /// <summary>
    /// The table and local id match those of "soy" in Base, so this entry covers that one and
    /// leaves "mint" visible.
    /// </summary>
    const string Language = """
        {"DataCollection": [{"TableId": "Sauce", "Data": [
            {"Key": "soy", "LocalId": "1", "Component": [{"@type": "Halvex.Tests.Menu.Sauce", "Name": "酱油"}]}]}]}
        """;

    [Fact]
    public void BrokenPartsAreLoggedAndTheirNeighboursLoad()
    {
        DataStorage.Load(Base, DataConflictMode.Override);

        // A bad component costs neither its entry nor the components after it. The second "soy" is
        // dropped even with Override, so that mode does not settle duplicates inside one
        // collection.
        Assert.Equal(["soy", "beside it", "mint"], DataStorage.GetObjects<Sauce>().Select(s => s.Name));
        // The text "nobody's" is left out, and the log expected below has no line about it.
        Assert.Equal(["return 1", "", "return 2"], DataStorage.GetRawData("sauces")!.Select(raw => raw.Data));

        string[] logged = ["Nowhere", "Dish", "type name not found : .", "Key exists : soy"];
        // This takes log entries of all types, not just errors, so one extra message of any kind
        // makes the count fail.
        var errors = Device.Entries.Select(e => e.Message!.ToString()!).ToList();
        Assert.Equal(logged.Length, errors.Count);
        for (var i = 0; i < logged.Length; i++)
        {
            // The first three messages come from the components of "broken", the fourth from the
            // duplicate "soy".
            Assert.Contains($"Data read failed. Key:sauces TableId:Sauce Key:{(i < 3 ? "broken" : "soy")} ", errors[i]);
            Assert.Contains(logged[i], errors[i]);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FilesLoadWithALanguageOverThem(bool compressed)
    {
        var file = Path.GetTempFileName();
        try
        {
            foreach (var text in new[] { Base, Language })
            {
                var bytes = Encoding.UTF8.GetBytes(text);
                byte[]? packed = null;
                var length = 0;
                if (compressed) LZ4PacketFormatter.Pickle(bytes, 0, bytes.Length, ref packed, out length);
                // The length that Pickle returns, not the size of its buffer, says where the
                // packed data ends.
                File.WriteAllBytes(file, compressed ? packed![..length] : bytes);
                DataExtensions.LoadFromFile(file, compressed, DataConflictMode.Override);
                // Pushing after each file sends the next one to a layer of its own. Language thus
                // lies above Base, with an empty layer on top at the end.
                DataStorage.PushDataLayer();
            }
        }
        finally
        {
            File.Delete(file);
        }

        Assert.Equal("酱油", DataStorage.GetObject<Sauce>("Sauce.1")!.Name);
        Assert.Equal("酱油", DataStorage.GetObject<Sauce>("soy")!.Name);
        Assert.Equal("mint", DataStorage.GetObject<Sauce>("Sauce.3")!.Name);
    }

    [Theory]
    [InlineData(PacketFormats.Json)]
    [InlineData(PacketFormats.Bson)]
    [InlineData(PacketFormats.Binary)]
    public void WrittenCollectionReadsBackWhole(PacketFormats format)
    {
        DataStorage.Load(Base, DataConflictMode.Override);
        var source = DataStorage.GetCollection("Sauce")!;
        var (json, bson, binary) = (new JsonDataWriter(), new BsonDataWriter(), new BinaryDataWriter());
        // Three writers exist, but the format picks the one that is filled; the reader below must
        // be chosen by the same rule.
        source.WriteTo(format switch { PacketFormats.Json => json, PacketFormats.Bson => bson, _ => binary });
        var copy = DataCollection.LoadReader(format switch
        {
            PacketFormats.Json => JsonDataReader.Create(json.ToString()!),
            PacketFormats.Bson => new BsonDataReader(bson.ToBytes()),
            _ => new BinaryDataReader(binary.ToBytes()),
        });

        Assert.Equal("sauces", copy.Key);
        // Entries without a LocalId, such as "script", have a key but no data id, so three ids
        // remain.
        Assert.Equal(["Sauce.1", "Sauce.2", "Sauce.3"], copy.DataIds);
        Assert.Equal(source.Keys, copy.Keys);
        Assert.Equal(source.RawDatas.Select(raw => (raw.Name, raw.Data)), copy.RawDatas.Select(raw => (raw.Name, raw.Data)));
        // The copy holds new instances, so they are compared by content and not by reference.
        Assert.All(source.Keys, key => Assert.True(ObjectType.ObjectEquals(source.GetObject<Sauce>(key), copy.GetObject<Sauce>(key))));
    }

    [Fact]
    public void ClosedObjectsRefuseChanges()
    {
        var data = new DataObject("key", "1");
        // A component must fit the type it is filed under, and a Sauce is no Dish.
        Assert.Throws<ArgumentException>(() => data.Add(typeof(Dish), new Sauce()));
        data.Add(typeof(Extra), new Sauce());
        Assert.NotNull(data.GetObject<Extra>());
        // The lookup uses the type given to Add, here Extra, and not the component's own class.
        Assert.Null(data.GetObject<Sauce>());

        var collection = new DataCollection("table", null);
        collection.AddDataObject(data);
        // The collection has a key but no table id, so the data id is the bare local id instead of
        // "table.1".
        Assert.Equal("1", data.DataId);
        // Joining a collection closes the data object: it accepts no more components and cannot be
        // added again.
        Assert.Throws<InvalidOperationException>(() => data.Add(new Sauce()));
        Assert.Throws<InvalidOperationException>(() => collection.AddDataObject(data));
        Assert.Null(collection.GetKeyAt(-1));
        // The one object sits at index 0. Indexes outside the range, here 1 and above -1, give
        // null and do not throw.
        Assert.Null(collection.GetObject<Extra>(1));
    }
}
