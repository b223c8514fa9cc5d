using Halvex.Json;

namespace Halvex.Tests.Data;

public class BsonFormatTests
{
    // {"BSON": ["awesome", 5.05, 1986]}
    const string Awesome = "310000000442534F4E002600000002300008000000617765736F6D65000131003333333333331440103200C20700000000";

    [Fact]
    public void DocumentHasTheseBytes()
    {
        var writer = new BsonDataWriter();
        var items = writer.Nodes("BSON", 3);
        items.Item().WriteString("awesome");
        items.Item().WriteDouble(5.05);
        items.Item().WriteInt32(1986);
        items.Finish();

        Assert.Equal(Awesome, Convert.ToHexString(writer.ToBytes()));
        Assert.Equal(["awesome", "5.05", "1986"], new BsonDataReader(Convert.FromHexString(Awesome))
            .Nodes("BSON").Select(item => item.ReadString()));
    }

    [Fact]
    public void ADocumentCanBeShownWhileItIsWritten()
    {
        var writer = new BsonDataWriter();
        Assert.Null(writer.ToString());
        var dish = writer.Node("Dish");
        dish.Node("Name").WriteString("soup");
        dish.Node("Hot").WriteBoolean(true);
        var sizes = dish.Nodes("Sizes", 2);
        sizes.Item().WriteInt32(1);
        Assert.Equal("""{"Dish": {"Name": "soup", "Hot": true, "Sizes": [1]}}""", writer.ToString());
        sizes.Item().WriteDouble(2.5);
        sizes.Finish();
        writer.Node("Price").WriteInt32(7);
        Assert.Equal("""{"Dish": {"Name": "soup", "Hot": true, "Sizes": [1, 2.5]}, "Price": 7}""", writer.ToString());
        Assert.Equal(7, new BsonDataReader(writer.ToBytes()).Node("Price").ReadInt32());
    }

    static readonly DateTime _noon = new(2024, 2, 29, 12, 0, 0, DateTimeKind.Utc);

    // The result of each read method for each kind of element: bool, byte, int, long, double, text, ulong, date and the number of bytes.
    public static TheoryData<string, Action<IDataWriter>, object?[]> Reads => new()
    {
        { "double", w => w.WriteDouble(-3.9), [false, (byte)253, -3, -3L, -3.9, "-3.9", 0UL, default(DateTime), 0] },
        { "large double", w => w.WriteDouble(1e30),
            [false, (byte)255, int.MaxValue, long.MaxValue, 1e30, "1E+30", 0UL, default(DateTime), 0] },
        { "int", w => w.WriteInt32(300), [false, (byte)44, 300, 300L, 300.0, "300", 300UL, default(DateTime), 0] },
        { "long", w => w.WriteInt64(4294967297),
            [false, (byte)1, 1, 4294967297, 4294967297.0, "4294967297", 4294967297UL, default(DateTime), 0] },
        { "text", w => w.WriteString("12"), [false, (byte)0, 0, 0L, 0.0, "12", 12UL, default(DateTime), 0] },
        { "ulong", w => w.WriteUInt64(ulong.MaxValue),
            [false, (byte)0, 0, 0L, 0.0, "18446744073709551615", ulong.MaxValue, default(DateTime), 0] },
        { "bytes", w => w.WriteBytes([50, 0], 0, 2), [false, (byte)0, 0, 0L, 0.0, "2", 2UL, default(DateTime), 2] },
        { "bool", w => w.WriteBoolean(true), [true, (byte)0, 0, 0L, 0.0, null, 0UL, default(DateTime), 0] },
        { "date", w => w.WriteDateTime(_noon), [false, (byte)0, 0, 0L, 0.0, null, 0UL, _noon, 0] },
        { "null", w => w.WriteEmpty(true), [false, (byte)0, 0, 0L, double.NaN, null, 0UL, default(DateTime), 0] },
        { "missing", _ => { }, [false, (byte)0, 0, 0L, 0.0, null, 0UL, default(DateTime), 0] },
    };

    [Theory]
    [MemberData(nameof(Reads))]
    public void EveryReadTakesWhatItCan(string kind, Action<IDataWriter> write, object?[] expected)
    {
        var writer = new BsonDataWriter();
        write(writer.Node("Field"));
        var field = new BsonDataReader(writer.ToBytes()).Node("Field");

        Assert.Equal(expected, [field.ReadBoolean(), field.ReadByte(), field.ReadInt32(), field.ReadInt64(), field.ReadDouble(),
            field.ReadString(), field.ReadUInt64(), field.ReadDateTime(), field.ReadBytes().Length]);
        Assert.Equal(kind == "null", field.ReadIsEmpty());
    }

    [Fact]
    public void FieldsAreFoundInAnyOrderAndMissingOnesReadAsDefaults()
    {
        var writer = new BsonDataWriter();
        writer.Node("椒").WriteInt32(1);
        writer.Node("B").Node("C").WriteInt32(2);
        writer.Node("D").WriteInt32(3);
        var reader = new BsonDataReader(writer.ToBytes());

        Assert.Equal(3, reader.Node("D").ReadInt32());
        Assert.Equal(0, reader.Node("E").ReadInt32());
        Assert.Equal(2, reader.Node("B").Node("C").ReadInt32());
        Assert.Equal(1, reader.Node("椒").ReadInt32());
        Assert.True(reader.Node("E").Node("F").ReadIsEmpty());
    }

    [Fact]
    public void NoNameOccursTwice()
    {
        var writer = new BsonDataWriter();
        for (var i = 10; i < 99; i++) writer.Node($"N{i}").WriteInt32(i);
        var bytes = writer.ToBytes();
        Assert.Equal(98, new BsonDataReader(bytes).Node("N98").ReadInt32());
        bytes[bytes.AsSpan().IndexOf("N98"u8) + 1] = (byte)'1';
        Assert.Throws<DataException>(() => new BsonDataReader(bytes));

        writer.Reset();
        foreach (var name in new[] { "A", "B", "A" }) writer.Node(name).WriteInt32(1);
        Assert.Throws<ArgumentException>(writer.ToBytes);
    }

    [Fact]
    public void DateWithoutAKindCountsAsUtc()
    {
        var writer = new BsonDataWriter();
        writer.Node("Date").WriteDateTime(new DateTime(2024, 2, 29, 12, 0, 0));

        Assert.Equal(_noon, new BsonDataReader(writer.ToBytes()).Node("Date").ReadDateTime());
    }
}
