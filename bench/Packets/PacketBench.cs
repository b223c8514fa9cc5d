/*
 * Compares two ways of turning the same sample player into compressed bytes and back. Setup
 * prepares one packet for each way, and the decoding benchmarks read these. The methods with
 * Baseline set are the Newtonsoft ones, so the results of each category are shown relative to
 * them.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using Halvex;
using Newtonsoft.Json;
using Newtonsoft.Json.Bson;
using Tavrik.Model;

namespace Bench.Packets;

/// <summary>
/// Measures how fast a player's whole data is encoded and decoded, in comparison with Newtonsoft.Json.Bson and the
/// same LZ4 compression.
/// </summary>
[ShortRunJob, MemoryDiagnoser]
[GroupBenchmarksBy(BenchmarkLogicalGroupRule.ByCategory), CategoriesColumn]
public class PacketBench
{
    readonly GameData _data = Samples.Create<GameData>();
    readonly PacketFormatter _formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: true);
    readonly BinaryDataWriter _frame = new();
    readonly JsonSerializer _newtonsoft = new();
    byte[] _packet = [];
    byte[] _newtonsoftPacket = [];

    [GlobalSetup]
    public void Setup()
    {
        // Only the effect of the constructor matters here, and it has to come before the first
        // encoding.
        new ModelFormatter();
        Encode();
        _packet = _frame.ToBytes();
        _newtonsoftPacket = EncodeNewtonsoft();
        Console.WriteLine($"// {_packet.Length} bytes, Newtonsoft {_newtonsoftPacket.Length}");
        // Stops the run if the packet doesn't give back equal data, as the times would then mean
        // nothing.
        if (!ObjectType.ObjectEquals(_data, Decode())) throw new InvalidOperationException("The decoded packet differs.");
    }

    [Benchmark, BenchmarkCategory("Encode")]
    public int Encode()
    {
        // The writer is reused, so without the reset each packet would be added after the last
        // one.
        _frame.Reset();
        _formatter.Encode(_frame, _data);
        return _frame.Offset;
    }

    [Benchmark(Baseline = true), BenchmarkCategory("Encode")]
    public byte[] EncodeNewtonsoft()
    {
        using var stream = new MemoryStream();
        // Disposing of the writer flushes it, and CloseOutput keeps the stream open, because
        // Length throws on a closed stream.
        using (var writer = new BsonDataWriter(stream) { CloseOutput = false }) _newtonsoft.Serialize(writer, _data);
        byte[]? packed = null;
        // GetBuffer can be longer than what was written, so the length is passed too. The result
        // is cut to its length in the same way.
        LZ4PacketFormatter.Pickle(stream.GetBuffer(), 0, (int)stream.Length, ref packed, out var length);
        return packed[..length];
    }

    [Benchmark, BenchmarkCategory("Decode")]
    public object? Decode() => _formatter.Decode(_packet, 0, _packet.Length, out _, out var data) ? data : null;

    [Benchmark(Baseline = true), BenchmarkCategory("Decode")]
    public object? DecodeNewtonsoft()
    {
        var packet = LZ4PacketFormatter.Unpickle(_newtonsoftPacket, 0, _newtonsoftPacket.Length);
        using var reader = new BsonDataReader(new MemoryStream(packet));
        return _newtonsoft.Deserialize<GameData>(reader);
    }
}
