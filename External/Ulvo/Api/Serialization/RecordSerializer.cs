/*
 * Wraps the serializer for records and, for answers, Brotli compression around it. Reading an
 * answer unpacks it within a size limit and hands the result to Deserialize, which lets
 * RecordLayout walk the body before the serializer sees it. Failures in the walk, the serializer
 * or the unpacking reach the caller as a MemoryPackSerializationException that names the record
 * type.
 */
using System.Buffers;
using System.IO.Compression;

namespace Api.Serialization;

/// <summary>Records to bytes and back. Requests travel as they are, answers as one Brotli stream.</summary>
public static class RecordSerializer
{
    const int LongestAnswer = 1 << 26;

    public static byte[] Serialize<T>(T? record) where T : class, IMemoryPackable<T> => MemoryPackSerializer.Serialize(record);

    public static T? Deserialize<T>(ReadOnlySpan<byte> body) where T : class, IMemoryPackable<T>
    {
        try
        {
            var end = RecordLayout.Of(typeof(T)).End(body, 0);
            return end == body.Length ? MemoryPackSerializer.Deserialize<T>(body) : throw new FormatException($"{body.Length - end} bytes follow its end.");
        }
        catch (Exception error)
        {
            throw Fault<T>(error.Message, error);
        }
    }

    public static byte[] SerializeAnswer<T>(T? record) where T : class, IMemoryPackable<T>
    {
        var answer = new MemoryStream();
        // The stream must be closed before ToArray, because closing writes the last compressed
        // bytes.
        using (var brotli = new BrotliStream(answer, CompressionLevel.Fastest))
            brotli.Write(Serialize(record));
        return answer.ToArray();
    }

    public static T? DeserializeAnswer<T>(ReadOnlySpan<byte> answer) where T : class, IMemoryPackable<T>
    {
        using var decoder = new BrotliDecoder();
        var body = new ArrayBufferWriter<byte>(Math.Max(1 << 10, 4 * answer.Length));
        OperationStatus status;
        do
        {
            status = decoder.Decompress(answer, body.GetSpan(), out var read, out var written);
            answer = answer[read..];
            // GetSpan makes new room once the buffer is full, so each round continues where the
            // last one stopped.
            body.Advance(written);
        }
        while (status == OperationStatus.DestinationTooSmall && body.WrittenCount < LongestAnswer);
        // A stream that is cut off, still unfinished at the limit of 67,108,864 bytes or followed
        // by more bytes is refused.
        return status == OperationStatus.Done && answer.IsEmpty ? Deserialize<T>(body.WrittenSpan) : throw Fault<T>("The Brotli stream is broken.");
    }

    static MemoryPackSerializationException Fault<T>(string reason, Exception? cause = null) => new($"{typeof(T)}: {reason}", cause!);
}
