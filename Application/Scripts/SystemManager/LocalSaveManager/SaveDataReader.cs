/*
 * Reads back the image that SaveDataWriter makes. Take alone moves the position, and once Error is
 * set it hands out nothing and stands still, so LocalSaveData can read everything in a row and
 * look at Error at the end. ReadHeader comes first, then the values in the order in which they
 * were written.
 */
using System.Security.Cryptography;
using System.Text;

namespace Pelso.SystemManager.Data;

/// <summary>Reads a save image. After the first fault everything reads as empty, and <see cref="Error"/> names the fault.</summary>
public sealed class SaveDataReader(byte[] buf)
{
    public enum ReadErrorType { None, Size, Value, Hashsize, Hash }

    /// <summary>
    /// Throws on bytes that are not UTF-8, which ToText turns into a Value fault; the default
    /// encoding would put in replacement characters without a word.
    /// </summary>
    static readonly UTF8Encoding _strict = new(false, throwOnInvalidBytes: true);

    int _index;

    public ReadErrorType Error { get; private set; }

    public bool ReadHeader(int codeNameLength)
    {
        Take(codeNameLength);
        var digest = Take(ReadUInt16()).ToArray();
        if (Error != ReadErrorType.None) return false;
        // The position now stands at the start of the body, so the hash covers all that follows
        // the digest.
        if (digest.Length != SHA256.HashSizeInBytes) Error = ReadErrorType.Hashsize;
        else if (!digest.AsSpan().SequenceEqual(SHA256.HashData(buf.AsSpan(_index)))) Error = ReadErrorType.Hash;
        return Error == ReadErrorType.None;
    }

    public uint ReadUInt32() => Take(4) is { Length: 4 } bytes ? BitConverter.ToUInt32(bytes) : 0;

    public void Read<T>(Dictionary<string, T> data, Func<SaveDataReader, T> readValue)
    {
        data.Clear();
        for (var left = ReadUInt16(); left > 0 && Error == ReadErrorType.None; left--)
        {
            var key = ToText(ReadMixed(Take(1) is [var length] ? length : 0));
            var value = readValue(this);
            // An entry counts only if key and value were both read whole; those before a fault
            // stay in the dictionary.
            if (Error == ReadErrorType.None) data[key] = value;
        }
    }

    public string ReadText() => ToText(ReadMixed(ReadUInt16()));

    /// <summary>Always as long as asked for, so that a number can be made of it even after a fault.</summary>
    public byte[] ReadMixed(int length)
    {
        var bytes = new byte[length];
        var stored = Take(length);
        // Undoes WriteMixed: the number 1 is stored as FF FF FF FE and comes back as 01 00 00 00.
        // After a fault nothing is stored to copy, and the zeros remain.
        for (var i = 0; i < stored.Length; i++) bytes[i] = (byte)~stored[^(i + 1)];
        return bytes;
    }

    ushort ReadUInt16() => Take(2) is { Length: 2 } bytes ? BitConverter.ToUInt16(bytes) : (ushort)0;

    string ToText(byte[] bytes)
    {
        try
        {
            return _strict.GetString(bytes);
        }
        catch (ArgumentException)
        {
            if (Error == ReadErrorType.None) Error = ReadErrorType.Value;
            return "";
        }
    }

    ReadOnlySpan<byte> Take(int length)
    {
        // With 3 bytes left, a request for 4 sets Size and does not move the position.
        if (Error == ReadErrorType.None && length > buf.Length - _index) Error = ReadErrorType.Size;
        if (Error != ReadErrorType.None) return [];
        _index += length;
        return buf.AsSpan(_index - length, length);
    }
}
