/*
 * Checks how the static DataStorage answers a lookup from its stack of layers and the fallbacks
 * beneath them. Table builds small collections, which AddCollection puts into the current layer.
 * Newer layers win over older ones, and default objects, factories and raw data resolvers supply
 * what the layers lack. The base class resets the storage around each test, so a test starts with
 * the default layer alone.
 */
using Halvex.Tests.Menu;

namespace Halvex.Tests.Store;

public class DataStorageTests : StaticStateTest
{
    public DataStorageTests() => new MenuFormatter();

    static DataCollection Table(string tableId, params Sauce[] sauces)
    {
        // The first sauce gets the key "key0" and the local id "S0", so in the table "Sauce" it
        // can be found as "key0" or as "Sauce.S0".
        var collection = new DataCollection("key of " + tableId, tableId);
        for (var i = 0; i < sauces.Length; i++)
        {
            var data = new DataObject("key" + i, "S" + i);
            data.Add(sauces[i]);
            collection.AddDataObject(data);
        }
        return collection;
    }

    /// <summary>
    /// Besides building test data, this method serves as a data factory, where its parameter
    /// receives the id that was looked up.
    /// </summary>
    static Sauce Sauce(string name) => new() { Name = name };

    [Fact]
    public void NewerLayerShadowsAndIsListedFirst()
    {
        DataStorage.AddCollection(Table("Sauce", Sauce("soy"), Sauce("mint")), DataConflictMode.Override);
        DataStorage.PushDataLayer();
        DataStorage.AddCollection(Table("Sauce", Sauce("酱油")), DataConflictMode.Override);

        Assert.Equal("酱油", DataStorage.GetObject<Sauce>("Sauce.S0")!.Name);
        Assert.Equal("酱油", DataStorage.GetObject<Sauce>("key0")!.Name);
        Assert.Equal("mint", DataStorage.GetObject<Sauce>("key1")!.Name);
        // Shadowing affects lookups by key or id, not listing: the covered "soy" still appears,
        // after the newer layer's objects.
        Assert.Equal(["酱油", "soy", "mint"], DataStorage.GetObjects<Sauce>().Select(s => s.Name));
        Assert.Equal("酱油", DataStorage.GetDefault<Sauce>()!.Name);

        var language = DataStorage.PopDataLayer()!;
        Assert.Equal("soy", DataStorage.GetObject<Sauce>("key0")!.Name);
        // The bottom layer cannot be popped; the attempt returns null and leaves its data in
        // place.
        Assert.Null(DataStorage.PopDataLayer());
        DataStorage.PushDataLayer(language);
        // A popped layer may be pushed again, but one that is already in the stack is refused, and
        // so is the default layer.
        Assert.Throws<ArgumentException>(() => DataStorage.PushDataLayer(language));
        Assert.Throws<ArgumentException>(() => DataStorage.PushDataLayer(DataStorage.DefaultLayer));
    }

    [Fact]
    public void TypesAreMatchedExactly()
    {
        DataStorage.AddCollection(Table("Sauce", Sauce("soy")), DataConflictMode.Override);

        // Sauce derives from Extra, but a lookup by the base type does not find it, and neither
        // does a listing.
        Assert.Null(DataStorage.GetObject<Extra>("key0"));
        Assert.Null(DataStorage.GetObject<Dish>("key0"));
        Assert.Empty(DataStorage.GetObjects<Extra>());
        // For the type string the id itself is the answer, whether or not data exists under it.
        Assert.Equal("any text", DataStorage.GetObject<string>("any text"));
        Assert.Null(DataStorage.GetObject(null, typeof(Sauce)));
    }

    [Theory]
    [InlineData(DataConflictMode.Default, "new")]
    [InlineData(DataConflictMode.Override, "new")]
    [InlineData(DataConflictMode.Ignore, "old")]
    public void ConflictModeDecidesAboutTakenIds(DataConflictMode mode, string expected)
    {
        var newer = Sauce("new");
        // Nothing is taken yet, so the mode has no effect here; it decides when the second table
        // brings the same key and id.
        DataStorage.AddCollection(Table("Sauce", Sauce("old")), mode);
        DataStorage.AddCollection(Table("Sauce", newer), mode);

        Assert.Equal(expected, DataStorage.GetObject<Sauce>("key0")!.Name);
        Assert.Equal(expected, DataStorage.GetObject<Sauce>("Sauce.S0")!.Name);
        // The way back from object to key works even under Ignore, where looking up "key0" returns
        // the old sauce and not this one.
        Assert.Equal("key0", DataStorage.GetKey(newer));
        Assert.Equal("Sauce.S0", DataStorage.GetDataId(newer));
        Assert.Throws<ArgumentException>(() => DataStorage.AddCollection(Table("Sauce", Sauce("third")), DataConflictMode.Throw));
    }

    [Fact]
    public void DefaultObjectsLieUnderEveryLayer()
    {
        DataStorage.PushDataLayer();
        var sauce = Sauce("plain");
        // The pushed layer is current at this point, yet the object goes beneath the layers. That
        // is why the collection added later wins the key "key0".
        DataStorage.AddDefaultObject("key0", "id0", sauce, DataConflictMode.Override);

        Assert.Same(sauce, DataStorage.GetObject<Sauce>("id0"));
        // A default object can be looked up by key and id, but it has no way back to its key.
        Assert.Null(DataStorage.GetKey(sauce));
        DataStorage.AddCollection(Table("Sauce", Sauce("soy")), DataConflictMode.Override);
        Assert.Equal("soy", DataStorage.GetObject<Sauce>("key0")!.Name);
    }

    [Fact]
    public void FactoryMakesWhatNoLayerHolds()
    {
        DataStorage.AddCollection(Table("Sauce", Sauce("soy")), DataConflictMode.Override);
        DataStorage.RegisterDataFactory(Sauce);

        // The factory is registered for the same type, but data held in a layer goes first.
        Assert.Equal("soy", DataStorage.GetObject<Sauce>("key0")!.Name);
        Assert.Equal("made up", DataStorage.GetObject<Sauce>("made up")!.Name);
        // What the factory makes is not kept, so each lookup builds a new object. Callers cannot
        // rely on identity here.
        Assert.NotSame(DataStorage.GetObject<Sauce>("made up"), DataStorage.GetObject<Sauce>("made up"));
    }

    [Fact]
    public void ResolverTakesTheFirstRawTextThatItCanUse()
    {
        DataStorage.LoadCollection("""{"Key": "Recipes", "Data": [{"Key": "a", "RawData": "-"}, {"Key": "b", "RawData": "curry"}]}""",
            DataConflictMode.Override);
        // The collection holds raw text and no Sauce, so its key leads to nothing until a resolver
        // exists.
        Assert.Null(DataStorage.GetObject<Sauce>("Recipes"));

        // Returning null means that the resolver cannot use a text: "-" is passed over and "curry"
        // is tried next.
        DataStorage.RegisterRawDataResolver<Sauce>((_, data) => data.Data == "-" ? null! : Sauce(data.Data!));
        Assert.Equal("curry", DataStorage.GetObject<Sauce>("Recipes")!.Name);
        // A type takes one resolver; a second registration throws and does not replace the first.
        Assert.Throws<ArgumentException>(() => DataStorage.RegisterRawDataResolver<Sauce>((_, _) => null!));
    }

    [Fact]
    public void ClearedCollectionsCanBeUsedAgain()
    {
        var unnamed = new DataCollection(null, "Unnamed");
        DataStorage.AddCollection(unnamed, DataConflictMode.Override);
        // Adding the collection to the storage closes it to new objects.
        Assert.Throws<InvalidOperationException>(() => unnamed.AddDataObject(new DataObject("key", null)));
        // The same instance is refused while it is in the storage, even with Override, which
        // settles conflicts between ids.
        Assert.Throws<ArgumentException>(() => DataStorage.AddCollection(unnamed, DataConflictMode.Override));

        DataStorage.Clear(true);
        Assert.Null(DataStorage.GetCollection("Unnamed"));
        // Clearing has released the collection, so the instance that was refused above is accepted
        // now.
        DataStorage.AddCollection(unnamed, DataConflictMode.Override);
        Assert.Same(unnamed, DataStorage.GetCollection("Unnamed"));
    }

    [Fact]
    public void ResetForgetsEverythingButTypes()
    {
        DataStorage.PushDataLayer();
        DataStorage.AddCollection(Table("Sauce", Sauce("soy")), DataConflictMode.Override);
        DataStorage.RegisterDataFactory(Sauce);
        DataStorage.RegisterRawDataResolver<Sauce>((_, _) => Sauce("raw"));
        DataStorage.AddDefaultObject("kitchen", "kitchen", new Kitchen { Chef = "Li" }, DataConflictMode.Override);
        // The singleton's Default comes from the storage, so it turns null when the reset removes
        // the default object.
        Assert.Equal("Li", Kitchen.Default.Chef);

        ProcessState.Reset();

        Assert.Same(DataStorage.DefaultLayer, DataStorage.CurrentLayer);
        Assert.Null(DataStorage.GetObject<Sauce>("key0"));
        Assert.False(DataStorage.ContainsRawDataResolver(typeof(Sauce)));
        Assert.Null(Kitchen.Default);
        // Type registrations outlive the reset, unlike layers, factories, resolvers and default
        // objects.
        Assert.NotNull(ObjectType.GetTypeInfo(typeof(Sauce)));
    }
}
