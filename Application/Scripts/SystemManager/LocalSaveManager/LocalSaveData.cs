using System.Text;

namespace Pelso.SystemManager.Data;

/// <summary>What the game keeps on this device: numbers and texts by key, each kind apart.</summary>
public sealed class LocalSaveData
{
    public const string CodeName = "Pelso";

    const int LongestKey = 254;

    readonly Dictionary<string, int> _intData = new(StringComparer.Ordinal);
    readonly Dictionary<string, float> _floatData = new(StringComparer.Ordinal);
    readonly Dictionary<string, string> _stringData = new(StringComparer.Ordinal);

    /// <summary>How often the store has been written; the highest count marks the newest copy.</summary>
    public uint SaveCount { get; private set; }

    /// <summary>Holds something that may not have been written yet.</summary>
    public bool IsRenew { get; private set; } = true;

    public int GetInt(string key, int defaultValue) => _intData.GetValueOrDefault(key, defaultValue);
    public float GetFloat(string key, float defaultValue) => _floatData.GetValueOrDefault(key, defaultValue);
    public string? GetString(string key, string? defaultValue) => _stringData.GetValueOrDefault(key) ?? defaultValue;

    public void SetInt(string key, int value) => Set(_intData, key, value, value.Equals);
    public void SetFloat(string key, float value) => Set(_floatData, key, value, known => MathF.Abs(known - value) <= .001f);

    public void SetString(string key, string value)
    {
        if (Encoding.UTF8.GetByteCount(value) > ushort.MaxValue) throw new ArgumentException($"too long to be kept under '{key}'", nameof(value));
        Set(_stringData, key, value, value.Equals);
    }

    public bool ContainsInt(string key) => _intData.ContainsKey(key);
    public bool ContainsFloat(string key) => _floatData.ContainsKey(key);
    public bool ContainsString(string key) => _stringData.ContainsKey(key);

    public void DeleteInt(string key) => IsRenew |= _intData.Remove(key);
    public void DeleteFloat(string key) => IsRenew |= _floatData.Remove(key);
    public void DeleteString(string key) => IsRenew |= _stringData.Remove(key);

    /// <summary>Marks the store as written, before its image is made.</summary>
    public void OnSave()
    {
        unchecked { SaveCount++; }
        IsRenew = false;
    }

    /// <summary>The image did not reach every copy, so the next save has to write again.</summary>
    public void OnSaveFailed() => IsRenew = true;

    public byte[] GetMemory()
    {
        var body = new SaveDataWriter();
        body.Write(SaveCount);
        body.Write(_intData, static (writer, value) => writer.WriteMixed(BitConverter.GetBytes(value)));
        body.Write(_floatData, static (writer, value) => writer.WriteMixed(BitConverter.GetBytes(value)));
        body.Write(_stringData, static (writer, value) => writer.WriteText(value));
        return body.ToImage(CodeName);
    }

    /// <returns>false when the image is damaged; the store is then to be dropped</returns>
    public bool SetMemory(byte[] image)
    {
        var reader = new SaveDataReader(image);
        if (!reader.ReadHeader(CodeName.Length)) return false;
        SaveCount = reader.ReadUInt32();
        reader.Read(_intData, static r => BitConverter.ToInt32(r.ReadMixed(4)));
        reader.Read(_floatData, static r => BitConverter.ToSingle(r.ReadMixed(4)));
        reader.Read(_stringData, static r => r.ReadText());
        return reader.Error == SaveDataReader.ReadErrorType.None;
    }

    void Set<T>(Dictionary<string, T> data, string key, T value, Func<T, bool> isSame)
    {
        if (key.Length > LongestKey || Encoding.UTF8.GetByteCount(key) > byte.MaxValue) return;
        if (data.TryGetValue(key, out var known) && isSame(known)) return;
        data[key] = value;
        IsRenew = true;
    }
}
