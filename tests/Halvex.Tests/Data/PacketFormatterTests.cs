/*
 * Encodes a dish with each format, plain and compressed, behind other data in a shared frame, and
 * decodes it from there. This shows that a formatter respects the offset and length it is given.
 */
using Halvex.Tests.Menu;

namespace Halvex.Tests.Data;

public class PacketFormatterTests
{
    public PacketFormatterTests() => new MenuFormatter();

    [Theory]
    [InlineData(PacketFormats.Binary, false)]
    [InlineData(PacketFormats.Bson, false)]
    [InlineData(PacketFormats.Json, false)]
    [InlineData(PacketFormats.Binary, true)]
    [InlineData(PacketFormats.Bson, true)]
    [InlineData(PacketFormats.Json, true)]
    public void MessageComesBackFromTheMiddleOfAFrame(PacketFormats format, bool compressed)
    {
        var dish = new Dish
        {
            Name = "辣", Recipe = "", Sizes = [1, 2], Extra = new Sauce { Name = "soy" },
            Sauces = [null!, new Sauce { Name = "chili" }],
        };
        var formatter = PacketFormatter.CreatePacketFormatter(format, compressed);
        var frame = new BinaryDataWriter();
        // Takes the first four bytes of the frame, which is why decoding starts at 4 and the
        // length is reduced by 4.
        frame.WriteInt32(-1);

        formatter.Encode(frame, dish);

        Assert.True(formatter.Decode(frame.ToBytes(), 4, frame.Offset - 4, out var name, out var read));
        Assert.Equal("Halvex.Tests.Menu.Dish", name);
        Assert.True(ObjectType.ObjectEquals(dish, read));
        Assert.Equal("soy", ((Sauce)((Dish)read!).Extra).Name);
        // Encoding, compression included, must not have touched what was in the frame before.
        Assert.Equal(-1, new BinaryDataReader(frame.Buffer).ReadInt32());
    }
}
