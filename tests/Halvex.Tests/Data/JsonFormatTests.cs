/*
 * Pins down how the JSON reader and writer convert values beyond plain round trips. Most reading
 * tests wrap a JSON literal in an object through Field and read it as a .NET type. The others
 * check how dates, unusual roots, silent items and empty markers are treated.
 */
using Halvex.Json;

namespace Halvex.Tests.Data;

public class JsonFormatTests
{
    static IDataReader Field(string json) => JsonDataReader.Create($$"""{"Field":{{json}}}""").Node("Field");

    /// <summary>
    /// A half is rounded to the even neighbour, so 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    [Theory]
    [InlineData("2.5", 2)]
    [InlineData("3.5", 4)]
    [InlineData("\"12\"", 12)]
    [InlineData("true", 1)]
    [InlineData("null", 0)]
    public void NumbersAreConverted(string json, int expected) => Assert.Equal(expected, Field(json).ReadInt32());

    /// <summary>
    /// The first number is 2 to the power of 32 and does not fit an int. It must fail and not wrap
    /// around to 0.
    /// </summary>
    [Theory]
    [InlineData("4294967296", typeof(OverflowException))]
    [InlineData("\"abc\"", typeof(FormatException))]
    [InlineData("{}", typeof(InvalidCastException))]
    public void WhatIsNoNumberFails(string json, Type error) => Assert.Throws(error, () => Field(json).ReadInt32());

    /// <summary>
    /// The number is above long.MaxValue, and a double would round it to 18446744073709551616.
    /// </summary>
    [Fact]
    public void WholeNumbersAboveTheSignedRangeStayExact() =>
        Assert.Equal(18446744073709551614, Field("18446744073709551614").ReadUInt64());

    [Theory]
    [InlineData("2.5", "2.5")]
    [InlineData("true", "True")]
    [InlineData("[1, 2]", "[1,2]")]
    [InlineData("null", null)]
    public void EverythingHasAText(string json, string? expected) => Assert.Equal(expected, Field(json).ReadString());

    [Theory]
    [InlineData(DateTimeKind.Utc)]
    [InlineData(DateTimeKind.Local)]
    [InlineData(DateTimeKind.Unspecified)]
    public void DatesKeepTicksAndKind(DateTimeKind kind)
    {
        // The last tick is 100 nanoseconds, which a format with only microseconds would lose.
        var date = new DateTime(638447616000000001, kind);
        var writer = new JsonDataWriter();
        writer.Node("Field").WriteDateTime(date);
        var read = new JsonDataReader(writer.Value).Node("Field").ReadDateTime();

        // The kind is compared separately because DateTime's equality ignores it.
        Assert.Equal((date, kind), (read, read.Kind));
        // Text that is no date yields the default, unlike text that is no number, which throws.
        Assert.Equal(default, Field("\"soon\"").ReadDateTime());
    }

    [Fact]
    public void RootThatIsNoObjectReadsAsEmpty()
    {
        Assert.Same(EmptyDataReader.Empty, JsonDataReader.Create("[1]"));
        Assert.ThrowsAny<System.Text.Json.JsonException>(() => JsonDataReader.Create("{"));
    }

    [Fact]
    public void SilentItemsAreLeftOutAndNothingFollowsTheEmptyMarker()
    {
        var writer = new JsonDataWriter();
        var items = writer.Nodes("Items", 2);
        // Nothing is written to this item, so it is left out although two were announced.
        items.Item();
        items.Item().WriteInt32(1);
        var empty = writer.Node("Empty");
        empty.WriteEmpty(true);
        empty.Node("Lost").WriteInt32(1);

        Assert.Equal("""{"Items":[1],"Empty":null}""", writer.ToString());
        // The name is already taken, and a second value for it is refused.
        Assert.Throws<ArgumentException>(() => writer.Node("Empty").WriteInt32(1));
    }
}
