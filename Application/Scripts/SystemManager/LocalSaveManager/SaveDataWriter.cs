using System.Security.Cryptography;
using System.Text;

namespace Pelso.SystemManager.Data;

/// <summary>Writes the save image: a name, the digest of the body, the body.</summary>
sealed class SaveDataWriter
{
    readonly MemoryStream _body = new();
    readonly BinaryWriter _writer;

    public SaveDataWriter() => _writer = new BinaryWriter(_body);

    public void Write(uint number) => _writer.Write(number);

    public void Write<T>(Dictionary<string, T> data, Action<SaveDataWriter, T> writeValue)
    {
        _writer.Write(checked((ushort)data.Count));
        foreach (var (key, value) in data)
        {
            var name = Encoding.UTF8.GetBytes(key);
            _writer.Write((byte)name.Length);
            WriteMixed(name);
            writeValue(this, value);
        }
    }

    public void WriteText(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        _writer.Write((ushort)bytes.Length);
        WriteMixed(bytes);
    }

    /// <summary>Last byte first and every bit turned over, so that nobody reads the file at a glance.</summary>
    public void WriteMixed(byte[] bytes)
    {
        for (var i = bytes.Length - 1; i >= 0; i--) _writer.Write((byte)~bytes[i]);
    }

    public byte[] ToImage(string codeName)
    {
        var body = _body.ToArray();
        var digest = SHA256.HashData(body);
        return [.. Encoding.ASCII.GetBytes(codeName), .. BitConverter.GetBytes((ushort)digest.Length), .. digest, .. body];
    }
}
