using System.IO.Compression;
using System.Text;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Archives;

/// <summary>One object inside a bundle file: its class name, its own name and its stored form.</summary>
public sealed record BundleEntry(string ClassName, string Name, ReadOnlyMemory<byte> Data);

/// <summary>The bundle file: a signature of seven bytes, a format number, then the objects one after another.</summary>
public static class BundleArchive
{
    const byte Format = 1;

    public static ReadOnlySpan<byte> Signature => "OskorAB"u8;

    /// <param name="mayShrink">false for what is wanted at every start, where unpacking would take longer than reading</param>
    public static byte[] Write(IReadOnlyList<BundleEntry> entries, bool mayShrink = true)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Signature);
        writer.Write(Format);
        writer.Write7BitEncodedInt(entries.Count);
        foreach (var entry in entries)
        {
            var packed = mayShrink ? Pack(entry.Data.Span) : null;
            writer.Write(entry.ClassName);
            writer.Write(entry.Name);
            writer.Write(entry.Data.Length);
            writer.Write(packed?.Length ?? entry.Data.Length);
            writer.Write(packed ?? entry.Data.Span);
        }
        return stream.ToArray();
    }

    /// <exception cref="InvalidDataException">the bytes are no bundle file, or only a part of one</exception>
    public static List<BundleEntry> Read(ReadOnlyMemory<byte> file)
    {
        if (!file.Span.StartsWith(Signature) || file.Length <= Signature.Length || file.Span[Signature.Length] != Format)
            throw new InvalidDataException("no bundle file");
        var position = Signature.Length + 1;
        var count = ReadCount(file.Span, ref position);
        var entries = new List<BundleEntry>();
        for (var i = 0; i < count; i++)
        {
            var className = ReadText(file.Span, ref position);
            var name = ReadText(file.Span, ref position);
            var size = BitConverter.ToInt32(Take(file, ref position, 4).Span);
            var stored = BitConverter.ToInt32(Take(file, ref position, 4).Span);
            var data = Take(file, ref position, stored);
            entries.Add(new BundleEntry(className, name, stored == size ? data : Unpack(data.Span, size)));
        }
        return entries;
    }

    // Pictures and sounds are compressed already: only what shrinks by an eighth is worth unpacking at every load.
    static byte[]? Pack(ReadOnlySpan<byte> data)
    {
        if (data.Length < 64) return null;
        var buffer = new byte[data.Length - data.Length / 8];
        return BrotliEncoder.TryCompress(data, buffer, out var written, quality: 7, window: 22) && written < buffer.Length
            ? buffer[..written]
            : null;
    }

    static byte[] Unpack(ReadOnlySpan<byte> data, int size)
    {
        // A damaged length must not reserve memory that the data can never fill.
        if (size < 0 || size / 4096 > data.Length) throw new InvalidDataException("a bundle entry has an impossible size");
        var plain = new byte[size];
        return BrotliDecoder.TryDecompress(data, plain, out var written) && written == size
            ? plain
            : throw new InvalidDataException("a bundle entry cannot be unpacked");
    }

    static ReadOnlyMemory<byte> Take(ReadOnlyMemory<byte> file, ref int position, int length)
    {
        if (length < 0 || length > file.Length - position) throw new InvalidDataException("the bundle file is cut off");
        position += length;
        return file.Slice(position - length, length);
    }

    static int ReadCount(ReadOnlySpan<byte> file, ref int position)
    {
        var value = 0;
        for (var shift = 0; shift < 28; shift += 7)
        {
            if (position >= file.Length) break;
            var part = file[position++];
            value |= (part & 0x7F) << shift;
            if (part < 0x80) return value;
        }
        throw new InvalidDataException("the bundle file is cut off");
    }

    static string ReadText(ReadOnlySpan<byte> file, ref int position)
    {
        var length = ReadCount(file, ref position);
        if (length > file.Length - position) throw new InvalidDataException("the bundle file is cut off");
        position += length;
        return Encoding.UTF8.GetString(file.Slice(position - length, length));
    }
}
