using Pelso.Engine;
using Pelso.Engine.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Common;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Labels;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;

/// <summary>
/// A file that holds an object. It stays loaded while a caller's unload token holds it, or while something that needs it is loaded.
/// Main thread only, apart from the reading itself.
/// </summary>
public sealed class AssetBundleAsset : Asset
{
    readonly string _className;
    readonly CancellationTokenAccessCountEventer _objectAccessCountEventer;
    readonly AccessCountEventer<AssetBundleAsset> _parentAccessCountEventer;
    Task<AssetBundleObject?>? _reading;
    /// <summary>Ends with all that stays loaded for this one, or with none when a part cannot be read.</summary>
    Task<IReadOnlyList<AssetBundleAsset>?>? _chain;
    int _waiting;

    public AssetBundleAsset(string name, ulong checksum, uint size, Label label, bool isProtect, string className) : base(name, checksum, size, label)
    {
        IsProtect = isProtect;
        _className = className;
        _objectAccessCountEventer = new(ReleaseUnusedChain);
        _parentAccessCountEventer = new(Release);
    }

    public bool IsProtect { get; }

    /// <summary>What has to be loaded before this.</summary>
    public IReadOnlyList<AssetBundleAsset> Dependencies { get; internal set; } = [];

    public override IReadOnlyList<IFile> GetDependencies() => Dependencies;

    internal override bool IsReadLike(Asset other) => other is AssetBundleAsset bundle && (bundle.IsProtect, bundle._className) == (IsProtect, _className);

    /// <summary>Every bundle it needs and itself, each once and after those that it needs.</summary>
    public IReadOnlyList<AssetBundleAsset> DependenciesInChildren()
    {
        var chain = new List<AssetBundleAsset>();
        var seen = new HashSet<AssetBundleAsset>();
        Collect(this);
        return chain;

        void Collect(AssetBundleAsset bundle)
        {
            if (!seen.Add(bundle)) return;
            foreach (var needed in bundle.Dependencies) Collect(needed);
            chain.Add(bundle);
        }
    }

    /// <returns>the object, held until the unload token ends, or none when it or something that it needs cannot be read</returns>
    public async Task<object?> Load(bool isBuiltIn, CancellationToken loadingToken, CancellationToken unloadToken)
    {
        _waiting++;
        try
        {
            if (_chain == null)
            {
                _chain = LoadChain(isBuiltIn);
                ReleaseUnclaimed(_chain).Forget();
            }
            if (await _chain.WaitAsync(loadingToken) == null) return null;
            unloadToken.ThrowIfCancellationRequested();
            _objectAccessCountEventer.Add(unloadToken);
            return _reading?.Result?.Object;
        }
        finally
        {
            if (loadingToken.IsCancellationRequested) Logger.Log("アクセスのキャンセルがありました " + Path);
            _waiting--;
            ReleaseUnusedChain();
        }
    }

    internal object? Object => _reading is { IsCompletedSuccessfully: true } reading ? reading.Result?.Object : null;

    internal bool IsHeldBy(CancellationToken unloadToken) => _objectAccessCountEventer.Contains(unloadToken);

    public void UnloadObject(CancellationToken unloadToken) => _objectAccessCountEventer.Sub(unloadToken);

    public override void Unload() => _objectAccessCountEventer.ClearAll();

    /// <summary>The loaded object, or else one read for the caller alone; nothing is held. On any thread.</summary>
    internal object? Borrow(bool isBuiltIn, Func<string, object?> needed) =>
        (_reading is { IsCompletedSuccessfully: true } reading ? reading.Result : ReadFile(isBuiltIn, needed))?.Object;

    async Task ReleaseUnclaimed(Task<IReadOnlyList<AssetBundleAsset>?> chain)
    {
        var isLoaded = await chain != null;
        if (_waiting > 0 || _objectAccessCountEventer.IsUsed) return;
        ReleaseUnusedChain();
        if (isLoaded) Logger.Log("全てのアクセスがキャンセルされたため、ロード完了したAssetをUnloadしました " + Path);
    }

    async Task<IReadOnlyList<AssetBundleAsset>?> LoadChain(bool isBuiltIn)
    {
        var chain = DependenciesInChildren();
        var readings = new Dictionary<AssetBundleAsset, Task<AssetBundleObject?>>();
        foreach (var bundle in chain)
        {
            bundle._parentAccessCountEventer.Add(this);
            var needed = bundle.Dependencies.Where(readings.ContainsKey).Select(d => readings[d]).ToArray();
            readings[bundle] = bundle._reading ??= bundle.Read(isBuiltIn, needed);
        }
        await Task.WhenAll(readings.Values);
        if (chain.FirstOrDefault(b => readings[b].Result == null) is not { } failed) return chain;
        Logger.Error($"AssetBundleのロードに失敗しました {failed.Path}");
        Logger.Error("ロードできません " + Path);
        foreach (var bundle in chain)
            if (readings[bundle].Result == null && bundle._reading == readings[bundle])
                bundle._reading = null;
        ReleaseChain(chain);
        return null;
    }

    async Task<AssetBundleObject?> Read(bool isBuiltIn, Task<AssetBundleObject?>[] needed)
    {
        var isComplete = !(await Task.WhenAll(needed)).Contains(null);
        try
        {
            if (isComplete && await Work.Run(() => ReadFile(isBuiltIn, FindNeeded)) is { } read) return read;
        }
        catch (Exception e)
        {
            // Whoever has written it looks among the errors.
            if (e is TextFileException) Logger.Error(e.Message);
            Logger.Warning(e is IOException ? "ロックされていて開けません " + Path : $"読み込みエラー {Path} {e}");
        }
        // One that was lost or damaged since it came counts as missing again, so that the next download brings it.
        if (!isBuiltIn) await Work.Run(Verify);
        return null;
    }

    AssetBundleObject? ReadFile(bool isBuiltIn, Func<string, object?> needed)
    {
        using var file = AssetStreamLoader.Pass(Path, IsProtect, isBuiltIn);
        return file == null ? null : AssetBundleObject.Create(file.Memory, _className, Path, needed);
    }

    object? FindNeeded(string path) =>
        Dependencies.FirstOrDefault(d => d.Path.Equals(path, StringComparison.OrdinalIgnoreCase))?._reading?.Result?.Object;

    void Release()
    {
        if (_reading is { IsCompletedSuccessfully: true } reading) reading.Result?.Release();
        _reading = null;
    }

    void ReleaseUnusedChain()
    {
        if (_waiting > 0 || _objectAccessCountEventer.IsUsed || _chain is not { IsCompleted: true }) return;
        var loaded = _chain.IsCompletedSuccessfully ? _chain.Result : null;
        _chain = null;
        if (loaded != null) ReleaseChain(loaded);
    }

    void ReleaseChain(IReadOnlyList<AssetBundleAsset> chain)
    {
        foreach (var bundle in chain) bundle._parentAccessCountEventer.Sub(this);
    }
}
