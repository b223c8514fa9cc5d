namespace Halvex.Tests.Data;

public class BinaryFormatTests
{
    [Fact]
    public void EnvelopeWithOneNumberHasTheseBytes()
    {
        var writer = new BinaryDataWriter();
        writer.WriteEmpty(false);
        writer.WriteTypeName("A.B");
        writer.Node("Any").WriteInt32(5);

        Assert.Equal("0103412E4205000000", Convert.ToHexString(writer.ToBytes()));
    }

    [Theory]
    [InlineData(0, "0000")]
    [InlineData(65534, "FEFF61")]
    [InlineData(65535, "FFFFFFFF000061")]
    public void LongTextsHaveALongerLength(int length, string start)
    {
        var writer = new BinaryDataWriter();
        writer.WriteString(new string('a', length));

        Assert.StartsWith(start, Convert.ToHexString(writer.ToBytes()));
        Assert.Equal(length, new BinaryDataReader(writer.ToBytes()).ReadString().Length);
    }

    [Fact]
    public void BufferDoublesAndIsKept()
    {
        var writer = new BinaryDataWriter();
        writer.WriteRawBytes(new byte[300], 0, 300);
        writer.Reset();

        Assert.Equal(512, writer.Buffer.Length);
        writer.Offset = 5;
        Assert.Equal(new byte[5], writer.ToBytes());
    }

    [Fact]
    public void WhatIsTooLongIsRefusedUnwritten()
    {
        var writer = new BinaryDataWriter();

        Assert.Throws<InvalidOperationException>(() => writer.WriteTypeName(new string('a', 256)));
        Assert.Throws<InvalidOperationException>(() => writer.Nodes("Items", 65536));
        Assert.Equal(0, writer.Offset);
    }
}
