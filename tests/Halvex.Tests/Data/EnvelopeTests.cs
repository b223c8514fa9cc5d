/*
 * Round-trips values through ObjectType, which stores each one with the name of its type so that a
 * reader can restore it without knowing the type beforehand. The main theory fixes the exact JSON
 * text, then reads the value back from JSON, binary and BSON. The remaining tests cover the edges
 * of that contract: arrays, types without a formatter, shared instances, absent data, and data
 * that names no type or an unknown one. The tests rely on the constructor, which xUnit runs before
 * each case.
 */
using Halvex.Json;
using Halvex.NodeQuery;
using Halvex.Tests.Menu;
using Halvex.Tests.Records;

namespace Halvex.Tests.Data;

/// <summary>Tests values that are stored together with the name of their type.</summary>
public class EnvelopeTests
{
    /// <summary>
    /// The instance is dropped at once, so the tests depend only on what constructing it does.
    /// </summary>
    public EnvelopeTests() => new MenuFormatter();

    /// <summary>
    /// Pairs a value with its expected JSON. NaN is written as a string because JSON has no number
    /// for it, and a list is named after its items, so a List&lt;int&gt; becomes "int[]" with its
    /// items under "Array".
    /// </summary>
    public static TheoryData<object?, string> Values => new()
    {
        { null, "null" },
        { 7, """{"@type":"int","Value":7}""" },
        { ulong.MaxValue, """{"@type":"ulong","Value":18446744073709551615}""" },
        { 0.1f, """{"@type":"float","Value":0.1}""" },
        { double.NaN, """{"@type":"double","Value":"NaN"}""" },
        { "\"辣\"", """{"@type":"string","Value":"\"辣\""}""" },
        { new DateTime(638447616001230000, DateTimeKind.Utc), """{"@type":"System.DateTime","Value":"2024-02-29T00:00:00.1230000Z"}""" },
        { Spice.Hot, """{"@type":"Halvex.Tests.Menu.Spice","Value":"Hot"}""" },
        { new ErrorResult("TimeOut", "late", ""),
            """{"@type":"Halvex.ErrorResult","StatusCode":"TimeOut","Message":"late","Location":""}""" },
        { new List<Spice> { Spice.Fiery }, """{"@type":"Halvex.Tests.Menu.Spice[]","Array":["Fiery"]}""" },
        { new List<int> { 1, 2 }, """{"@type":"int[]","Array":[1,2]}""" },
        { new List<Sauce> { new() { Name = "soy" }, null! },
            """{"@type":"Halvex.Tests.Menu.Sauce[]","Array":[{"Name":"soy","Spice":"Mild"},null]}""" },
        { new RawNode("a", "b"), """{"@type":"Halvex.NodeQuery.RawNode","Name":"a","Value":"b","Attributes":[],"ChildNodes":[]}""" },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void HasThisJsonAndComesBackFromEveryFormat(object? value, string json)
    {
        var writer = new JsonDataWriter();
        ObjectType.WriteObject(writer, value);
        Assert.Equal(json, writer.ToString());

        var binary = new BinaryDataWriter();
        ObjectType.WriteObject(binary, value);
        var bson = new BsonDataWriter();
        ObjectType.WriteObject(bson, value);

        // Each format is passed as a way to open a reader, since the value is read twice and each
        // reading has to start at the beginning.
        ComesBack(() => JsonDataReader.Create(json));
        ComesBack(() => new BinaryDataReader(binary.ToBytes()));
        // Null is checked in JSON and binary only.
        if (value != null) ComesBack(() => new BsonDataReader(bson.ToBytes()));

        void ComesBack(Func<IDataReader> open)
        {
            var read = ObjectType.ReadObject(open());
            Assert.True(ObjectType.TryReadObject(open(), out _, out var tried, out var isArray));
            // The flag has to be true for the lists among the values and false for the rest, null
            // included.
            Assert.Equal(value is System.Collections.IList, isArray);
            // One of the two comparisons is enough: either ObjectEquals accepts the copy, or no
            // differing field is found.
            foreach (var copy in new[] { read, tried })
                Assert.True(ObjectType.ObjectEquals(value, copy) || RecordFields.Difference(value, copy) == null);
        }
    }

    [Fact]
    public void ArrayComesBackAsAList()
    {
        var writer = new JsonDataWriter();
        ObjectType.WriteObject(writer, new[] { "a" });

        // IsType demands exactly List<string>, so the array type that was written is not restored.
        Assert.Equal(["a"], Assert.IsType<List<string>>(ObjectType.ReadObject(new JsonDataReader(writer.Value))));
    }

    /// <summary>
    /// ErrorResult itself can be written, as Values shows. A derived type without a formatter must
    /// fail and not be stored under the name of its base.
    /// </summary>
    sealed class Unregistered : ErrorResult;

    [Fact]
    public void OnlyExactTypesAreWritten()
    {
        var error = Assert.Throws<InvalidOperationException>(() => ObjectType.WriteObject(new JsonDataWriter(), new Unregistered()));
        Assert.StartsWith("Type formatter not found : ", error.Message);
    }

    [Fact]
    public void SharedResultsComeBackAsThemselves()
    {
        foreach (var shared in new object[] { EmptyResult.Empty, Views.ButtonValue.Clicked, Views.ButtonValue.Empty })
        {
            var writer = new JsonDataWriter();
            ObjectType.WriteObject(writer, shared);
            // Same compares references, so reading has to return the shared instance and not an
            // equal copy.
            Assert.Same(shared, ObjectType.ReadObject(new JsonDataReader(writer.Value)));
        }
    }

    [Fact]
    public void AbsentValueIsTheDefaultOfItsType()
    {
        // A reader over null stands for missing data: a value type yields its default, here 0, and
        // a class yields null.
        Assert.Equal(0, ObjectType.Read<int>(new JsonDataReader(null)));
        Assert.Null(ObjectType.Read<Sauce>(new JsonDataReader(null)));
    }

    [Fact]
    public void HintServesWhereNoTypeIsNamed()
    {
        var reader = JsonDataReader.Create("""{"Message":"late"}""");

        // Without a type name or a hint the result is null, not an exception. The same reader then
        // serves for the reading with a hint.
        Assert.Null(ObjectType.ReadObject(reader));
        Assert.Equal("late", ((ErrorResult)ObjectType.ReadObject(reader, typeof(ErrorResult))!).Message);
        Assert.Throws<InvalidOperationException>(() => ObjectType.ReadObject(JsonDataReader.Create("""{"@type":"Nobody"}""")));
        // The Try variant reports an unknown type by returning false, and still hands out the name
        // it found.
        Assert.False(ObjectType.TryReadObject(JsonDataReader.Create("""{"@type":"Nobody"}"""), out var name, out _, out _));
        Assert.Equal("Nobody", name);
    }
}
