using System.ComponentModel;
using Pelso.SystemManager.Data;

namespace Pelso.SystemManager;

/// <summary>
/// Keeps the device's own values in three copies, written one after the other: whatever stops a save on its way,
/// at least two copies stay whole, and the newest whole one counts.
/// </summary>
public sealed class LocalSaveManager : SystemManagerBase<LocalSaveManager>
{
    public enum TargetType { Alpha = 1, Bravo = 2, Charie = 3 }

    const string StorageName = "SystemDump";
    const string FileNameA = "clashdump.dump", FileNameB = "errordump.dump", FileNameC = "warningdump.dump";

    const string SetAsideKey = "SaveWasSetAside", ForgottenKey = "PlayerWasForgotten";

    readonly Lock _storing = new();

    LocalSaveData _currentSaveData = new();

    /// <summary>The last image, until it has reached every copy.</summary>
    volatile MemoryStream? _newest;
    bool _isStored = true, _mayWrite = true;

    static LocalSaveData Current => Manager._currentSaveData;

    /// <summary>An earlier save could not be read; its files lie beside the new ones, and the player has not gone on without it yet.</summary>
    public static bool WasSetAside => ContainsInt(SetAsideKey);

    /// <summary>The player was deleted here on purpose, and is not to be offered again.</summary>
    public static bool WasForgotten => ContainsInt(ForgottenKey);

    /// <summary>Whether the last save has reached at least one copy.</summary>
    public static bool IsStored => Manager._isStored;

    public Task Initialize()
    {
        var newest = Enum.GetValues<TargetType>().Select(LoadData).OfType<LocalSaveData>().MaxBy(static data => data.SaveCount);
        if (newest != null) _currentSaveData = newest;
        else
        {
            SetAside();
            Write();
        }
        SetReady(true);
        return Task.CompletedTask;
    }

    public static int GetInt(string key, int defaultValue) => Current.GetInt(key, defaultValue);
    public static float GetFloat(string key, float defaultValue) => Current.GetFloat(key, defaultValue);
    public static string? GetString(string key, string? defaultValue) => Current.GetString(key, defaultValue);
    public static void SetInt(string key, int value) => Current.SetInt(key, value);
    public static void SetFloat(string key, float value) => Current.SetFloat(key, value);
    public static void SetString(string key, string value) => Current.SetString(key, value);
    public static bool ContainsInt(string key) => Current.ContainsInt(key);
    public static bool ContainsFloat(string key) => Current.ContainsFloat(key);
    public static bool ContainsString(string key) => Current.ContainsString(key);
    public static void DeleteInt(string key) => Current.DeleteInt(key);
    public static void DeleteFloat(string key) => Current.DeleteFloat(key);
    public static void DeleteString(string key) => Current.DeleteString(key);

    /// <summary>Writes what has changed since the last save.</summary>
    public static void Save() => Manager.Write();

    /// <summary>The same for what may be lost with the power, such as the last deck or which news were read: a frame would wait for the disk.</summary>
    public static void SaveBeside() => Manager.WriteBeside().Forget("saving");

    public static void ForgetSetAside()
    {
        DeleteInt(SetAsideKey);
        Save();
    }

    /// <summary>Forgets the player; what belongs to the device alone stays.</summary>
    public static void DeleteAllData()
    {
        foreach (var key in PelsoLocalSaveKey.AllKeys)
        {
            DeleteInt(key);
            DeleteFloat(key);
            DeleteString(key);
        }
        SetInt(ForgottenKey, 1);
        Save();
    }

    /// <summary>What cannot be read may still be mended, and holds the only key to the player.</summary>
    void SetAside()
    {
        var stamp = Guid.NewGuid().ToString("N")[..8];
        foreach (var path in Enum.GetValues<TargetType>().Select(GetPath).Where(static path => new FileInfo(path) is { Exists: true, Length: > 0 }))
        {
            _currentSaveData.SetInt(SetAsideKey, 1);
            _mayWrite &= PelsoFileSystemUtility.Try(() => File.Move(path, $"{path}.unreadable-{stamp}"));
            Log.Warning($"{path}: the save cannot be read, and is kept as it is");
        }
    }

    void Write()
    {
        // One that is still on its way beside the frames may hold what must not be lost.
        if ((MakeImage() ?? _newest) is { } image && !Store(image)) _currentSaveData.OnSaveFailed();
    }

    async Task WriteBeside()
    {
        if (MakeImage() is { } image && !await Work.Run(() => Store(image))) _currentSaveData.OnSaveFailed();
    }

    /// <returns>none if nothing has changed</returns>
    MemoryStream? MakeImage()
    {
        if (!_currentSaveData.IsRenew) return null;
        _currentSaveData.OnSave();
        return _newest = new(_currentSaveData.GetMemory());
    }

    /// <returns>whether it has reached every copy</returns>
    bool Store(MemoryStream image)
    {
        lock (_storing)
        {
            // A later one holds all of this too.
            if (image != _newest) return true;
            var paths = Array.ConvertAll(Enum.GetValues<TargetType>(), GetPath);
            var stored = paths.TakeWhile(path => _mayWrite && new PelsoFileInfo(path).Write(image)).Count();
            // Whoever asks meanwhile hears of the save before.
            _isStored = stored > 0;
            if (stored == paths.Length)
            {
                Interlocked.CompareExchange(ref _newest, null, image);
                return true;
            }
            Log.Warning($"{paths[stored]}: the save cannot be written");
            return false;
        }
    }

    static LocalSaveData? LoadData(TargetType targetType)
    {
        using var image = new PelsoFileInfo(GetPath(targetType)).Read();
        var data = new LocalSaveData();
        return image != null && data.SetMemory(image.ToArray()) ? data : null;
    }

    static string GetPath(TargetType targetType) => PelsoFileSystemUtility.GetFullPath(StorageName + "/" + targetType switch
    {
        TargetType.Alpha => FileNameA,
        TargetType.Bravo => FileNameB,
        TargetType.Charie => FileNameC,
        _ => throw new InvalidEnumArgumentException(nameof(targetType), (int)targetType, typeof(TargetType)),
    }, PelsoFileSystemUtility.PathType.Secret);
}
