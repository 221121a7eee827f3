/*
 * Hashes bytes in memory, or a stream from a given position to its end, through one shared step,
 * so equal bytes give equal hashes.
 */
using System.Buffers;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>FNV-1 with 64 bits: multiplies first, then mixes the byte in.</summary>
public static class HashCalculator
{
    const ulong OffsetBasis = 0xcbf29ce484222325, Prime = 0x100000001b3;

    public static ulong GetFnv64(ReadOnlySpan<byte> bytes) => Add(OffsetBasis, bytes);

    public static ulong GetFnv64(Stream stream, long startPosition)
    {
        stream.Position = startPosition;
        var buffer = ArrayPool<byte>.Shared.Rent(1 << 16);
        // Carried from one read to the next, so the sizes of the reads do not change the result.
        var hash = OffsetBasis;
        while (stream.Read(buffer) is var read and > 0) hash = Add(hash, buffer.AsSpan(0, read));
        ArrayPool<byte>.Shared.Return(buffer);
        return hash;
    }

    static ulong Add(ulong hash, ReadOnlySpan<byte> bytes)
    {
        foreach (var value in bytes) hash = unchecked(hash * Prime) ^ value;
        return hash;
    }
}
