/*
 * Checks how arrays are packed, how wraps are found by name and how typed elements become objects.
 * Packet stands in for both ends of a connection: a writer and a reader proxy share one queue, so
 * written values can be inspected and then read back.
 */
using System.Reflection;
using System.Xml.Linq;
using Tavrik.Data;

namespace Tavrik.Tests.Config;

public class CodecTests
{
    [Fact]
    public void AnArrayInAPacketBeginsWithItsCount()
    {
        var packet = Packet.Create();
        packet.Writer.WriteStringArray(["a", "b"]);
        packet.Writer.WriteUInt8Array([7]);
        Assert.Equal(["UInt16 2", "String a", "String b", "UInt16 1", "Byte 7"],
            packet.Values.Select(value => $"{value.Kind} {value.Value}"));
        // The two reads take all five values from the queue, counts included, which the check for
        // an empty queue below relies on.
        Assert.Equal(["a", "b"], packet.Reader.ReadStringArray());
        Assert.Equal([7], packet.Reader.ReadUInt8Array());

        // The count is a UInt16, which ends at 65535. One item more must fail before anything is
        // written, or half an array would stay in the packet.
        Assert.Throws<ArgumentOutOfRangeException>(() => packet.Writer.WriteBooleanArray(new bool[65536]));
        Assert.Empty(packet.Values);
    }

    /// <summary>
    /// Only an exact name counts. Numbers, longer words and null give None instead of an error.
    /// </summary>
    [Theory]
    [InlineData("Dark", PieceWrapType.Dark)]
    [InlineData("Darkness", PieceWrapType.None)]
    [InlineData("5", PieceWrapType.None)]
    [InlineData(null, PieceWrapType.None)]
    public void ScriptsNameWraps(string? name, PieceWrapType wrap) => Assert.Equal(wrap, PieceWrapTypeFormatter.GetPieceWrapType(name));

    [Fact]
    public void AnElementSaysWhatItIs()
    {
        // A type that isn't accepted and a missing type both leave null in the array, so the other
        // items keep their index. That index is also the end of the path, as in L.0.
        var list = XElement.Parse("""<L><A type="TextInfo"><Key>x</Key></A><B type="System.Uri"/><C/></L>""");
        var items = ObjectFormatter.XmlReadObjectArray(list, "L");
        Assert.Equal([typeof(TextInfo), null, null], items.Select(item => item?.GetType()));
        Assert.Equal(("x", "L.0"), (((TextInfo)items[0]!).Key, ((TextInfo)items[0]!).PathName));
    }

    /// <summary>Stores all values that are written and returns them in the same order.</summary>
    public class Packet : DispatchProxy
    {
        public Queue<(string Kind, object Value)> Values { get; private set; } = [];
        public IPacketWriter Writer { get; private set; } = null!;
        public IPacketReader Reader { get; private set; } = null!;

        public static Packet Create()
        {
            var packet = (Packet)(object)Create<IPacketWriter, Packet>();
            packet.Writer = (IPacketWriter)(object)packet;
            // The reader is a second proxy with a queue of its own, which must be replaced by the
            // writer's queue before use.
            packet.Reader = Create<IPacketReader, Packet>();
            ((Packet)packet.Reader).Values = packet.Values;
            return packet;
        }

        /// <summary>
        /// Reading ignores which kind is asked for and returns the oldest value. Writing stores the
        /// method's name without its prefix, so WriteUInt16(2) becomes "UInt16 2".
        /// </summary>
        protected override object? Invoke(MethodInfo? method, object?[]? arguments)
        {
            if (method!.Name.StartsWith("Read")) return Values.Dequeue().Value;
            Values.Enqueue((method.Name["Write".Length..], arguments![0]!));
            return null;
        }
    }
}
