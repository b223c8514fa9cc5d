/*
 * Exercises the static ObjectType registry: finding types by name, parsing enums, logging failed
 * reads, making objects by name, and comparing, copying and changing objects through a resolver.
 * The tests call the registry directly and judge it by its return values or by what it wrote to
 * the Device log. The registry, the resolver and the log are static, so a test that registers
 * types or sets a resolver changes state beyond its own instance.
 */
using Halvex.Json;
using Halvex.Tests.Menu;

namespace Halvex.Tests.Types;

public class RegistryTests : StaticStateTest
{
    sealed class Older;
    sealed class Newer;

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, so this runs before each one.
    /// The formatter itself is dropped; only what its constructor does can matter.
    /// </summary>
    public RegistryTests() => new MenuFormatter();

    [Theory]
    [InlineData("int", "int")]
    [InlineData("Int32", "int")]
    [InlineData("System.Int32", "int")]
    [InlineData("DateTime", "System.DateTime")]
    [InlineData("ErrorResult", "Halvex.ErrorResult")]
    [InlineData("*AssetLink|DController", "Halvex.Controlling.Controller")]
    [InlineData("", null)]
    [InlineData(null, null)]
    public void TypesAreFoundByKeyAliasAndFullName(string? name, string? expected)
    {
        // Both lookups must agree. For "" and null neither may throw: the missing type info
        // becomes null through the ?. operator.
        Assert.Equal(expected, ObjectType.GetTypeInfo(name)?.GetName());
        Assert.Equal(expected, ObjectType.GetClassTypeInfo(name)?.GetName());
    }

    [Fact]
    public void LaterTypeTakesAKeyButNotAName()
    {
        ObjectType.RegisterClassType(typeof(Older), "registry-test", null);
        // The third argument repeats the key of Older, so from here on "registry-test" leads to
        // Newer.
        ObjectType.RegisterClassType(typeof(Newer), "registry-test-2", "registry-test");

        Assert.Equal(typeof(Newer), ObjectType.GetTypeInfo("registry-test")!.Type);
        // Older has lost the lookup by key but is still found by its full name, and its info still
        // carries the old key.
        Assert.Equal("registry-test", ObjectType.GetTypeInfo(typeof(Older).FullName)!.Key);
    }

    [Theory]
    [InlineData("Hot", Spice.Hot)]
    [InlineData(" Hot ", Spice.Hot)]
    [InlineData("2", Spice.Fiery)]
    [InlineData("hot", Spice.Mild)]
    [InlineData("Sweet", Spice.Mild)]
    [InlineData("", Spice.Mild)]
    [InlineData(null, Spice.Mild)]
    public void UnknownMembersReadAsTheFirst(string? text, Spice expected)
    {
        // Names match by exact case after trimming, and digits count as the member's value, so "2"
        // gives Fiery. The rest, such as "hot", falls back to Mild.
        Assert.Equal(expected, ObjectType.ParseEnumString(typeof(Spice), text));
        // The same text goes through the binary format, null included, so ReadEnum has to keep the
        // same fallback as ParseEnumString.
        var writer = new BinaryDataWriter();
        writer.WriteString(text);
        Assert.Equal(expected, ObjectType.ReadEnum<Spice>(new BinaryDataReader(writer.ToBytes())));
    }

    [Theory]
    [InlineData("""{"@type":"Nobody"}""", "Nobody can't be read: There is no such type.")]
    [InlineData("""{"@type":"Halvex.Tests.Menu.Dish","Price":"cheap"}""",
        "Halvex.Tests.Menu.Dish can't be read: Price: The input string 'cheap'")]
    [InlineData("""{"@type":"Halvex.Tests.Menu.Dish","Extra":{"@type":"Halvex.Tests.Menu.Dish"}}""",
        "Halvex.Tests.Menu.Dish can't be read: Unable to cast")]
    public void LogTellsWhatCannotBeRead(string json, string error)
    {
        // The results are ignored because the failure shows in the log: exactly one error, which
        // names the type and then the cause. Only the start is compared, as the runtime words the
        // rest.
        ObjectType.TryReadObject(JsonDataReader.Create(json), out _, out _, out _);
        Assert.StartsWith(error, Assert.Single(Device.Errors));
    }

    [Fact]
    public void ObjectsAreMadeByName()
    {
        // An enum is made as its default value, a class as a new instance, and an unknown name
        // gives null instead of an exception.
        Assert.Equal(Spice.Mild, ObjectType.CreateObject("Halvex.Tests.Menu.Spice"));
        Assert.IsType<Dish>(ObjectType.CreateObject("Halvex.Tests.Menu.Dish"));
        Assert.Null(ObjectType.CreateObject("Nobody"));
    }

    [Fact]
    public void ValuesOfDifferentTypesAreNeverEqual()
    {
        Assert.True(ObjectType.ObjectEquals(5, 5));
        Assert.False(ObjectType.ObjectEquals(5, 5L));
        Assert.True(ObjectType.ObjectEquals(Spice.Hot, Spice.Hot));
        Assert.Equal([1, 2], (int[])ObjectType.CloneObject(new[] { 1, 2 })!);
    }

    sealed class Toolbox(string tool)
    {
        public string Tool = tool;
    }

    /// <summary>
    /// Ignores the property name, so any name reads and writes Tool. The casts limit it to Toolbox
    /// objects.
    /// </summary>
    sealed class ToolboxResolver : IObjectResolver
    {
        public IEnumerable<string> GetPropertyNames(object obj) => ["Tool"];
        public object? GetProperty(object obj, string propertyName) => ((Toolbox)obj).Tool;
        public void SetProperty(object obj, string propertyName, object? value) => ((Toolbox)obj).Tool = (string)value!;
        public bool ObjectEquals(object objA, object objB) => ((Toolbox)objA).Tool == ((Toolbox)objB).Tool;
        public object? Clone(object source) => new Toolbox(((Toolbox)source).Tool);
    }

    [Fact]
    public void ResolverKnowsTypesThatNobodyRegistered()
    {
        var box = new Toolbox("knife");
        Assert.Empty(ObjectType.GetPropertyNames(box));
        Assert.Null(ObjectType.GetProperty(box, "Tool"));
        // Two calls have gone without a resolver by now, yet the log must hold a single entry.
        Assert.Equal("ObjectType.PropertyResolver is not set.", Assert.Single(Device.Entries).Message);
        Assert.Null(ObjectType.Clone(box));

        ObjectType.ObjectResolver = new ToolboxResolver();
        var copy = ObjectType.Clone(box)!;
        Assert.True(ObjectType.ObjectEquals(box, copy));
        // Changes only the copy. If Clone had returned the same object, both would now hold
        // "spoon" and the last comparison would be true.
        ObjectType.SetProperty(copy, ObjectType.GetPropertyNames(copy).Single(), "spoon");
        Assert.Equal("spoon", ObjectType.GetProperty(copy, "Tool"));
        Assert.False(ObjectType.ObjectEquals(box, copy));
    }
}
