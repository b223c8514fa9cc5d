using System.Runtime.CompilerServices;

namespace Halvex.Json;

/// <summary>
/// Notices when a name may occur twice in a document. Usually, a bit for each name is enough to tell all of them apart,
/// so the names themselves rarely have to be compared.
/// </summary>
struct BsonNameFilter
{
    [InlineArray(16)]
    struct Bits
    {
        ulong _first;
    }

    Bits _bits;

    public bool MayRepeat { get; private set; }

    public void Add(ReadOnlySpan<byte> name)
    {
        var hash = name.IsEmpty ? 0 : name.Length * 131 + name[0] * 31 + name[name.Length / 2] * 17 + name[^1] * 7;
        ref var bits = ref _bits[hash / 64 % 16];
        MayRepeat |= (bits & 1UL << hash) != 0;
        bits |= 1UL << hash;
    }
}
