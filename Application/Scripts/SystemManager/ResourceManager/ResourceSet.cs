using Pelso.Engine.Templates;

namespace Pelso.SystemManager;

/// <summary>The assets of one screen: named by path, loaded together, given by path and released at once.</summary>
public class ResourceSet : IDisposable
{
    readonly Dictionary<(string Path, Type Type), Entry> _entries = [];
    readonly CancellationTokenSource _released = new();

    /// <summary>Loads nothing yet. A path may be named any number of times; each <paramref name="loaded"/> is called once, by the next load.</summary>
    public void Add<T>(string path, Action<T>? loaded = null) where T : class
    {
        var entry = EntryOf<T>(path);
        if (loaded != null) entry.Waiting.Enqueue(() => loaded(Get<T>(path)!));
    }

    public void Add<T>(IEnumerable<string> paths) where T : class
    {
        foreach (var path in paths) EntryOf<T>(path);
    }

    /// <summary>Fetches what the device lacks, under one gauge or unseen.</summary>
    public Task Download(CancellationToken cancellationToken, bool isShown = true) =>
        _entries.Values.Select(static entry => entry.Handler).Where(static handler => !handler.IsDownloaded).ToList() is [_, ..] missing
            ? missing.DownloadAll(isShown, isShown, cancellationToken)
            : Task.CompletedTask;

    public async Task TaskAllLoad(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        await Download(cancellationToken);
        await Task.WhenAll(_entries.Values.ToArray().Select(entry => Load(entry, cancellationToken)).ToArray());
    }

    /// <summary>One more asset, at once.</summary>
    public async Task<T?> Load<T>(string path, CancellationToken cancellationToken) where T : class
    {
        cancellationToken.ThrowIfCancellationRequested();
        await Load(EntryOf<T>(path), cancellationToken);
        return Get<T>(path);
    }

    /// <returns>none for a path that was not added, is not loaded yet or does not exist</returns>
    public T? Get<T>(string path) where T : class => (_entries.GetValueOrDefault((path, typeof(T)))?.Handler as ResourceHandler<T>)?.GetResource();

    /// <summary>An instance of a loaded template; it is destroyed with the set.</summary>
    public SceneObject Create(string path, Transform? parent = null)
    {
        var handler = (PrefabHandler)EntryOf<Template>(path).Handler;
        return parent == null ? handler.Create() : handler.Create(parent);
    }

    public TComponent Create<TComponent>(string path, Transform? parent = null) where TComponent : Component =>
        Create(path, parent).GetComponent<TComponent>() ?? throw new InvalidOperationException($"{path} has no {typeof(TComponent).Name} on its root");

    public void Dispose()
    {
        _released.Cancel();
        _entries.Values.Select(static entry => entry.Handler).DisposeAll();
        _entries.Clear();
    }

    Entry EntryOf<T>(string path) where T : class
    {
        if (_entries.TryGetValue((path, typeof(T)), out var entry)) return entry;
        IResourceHandler handler = typeof(T) == typeof(Template) ? PrefabManager.GetPrefabHandler(path) : ResourceManager.GetResourceHandler<T>(path);
        return _entries[(path, typeof(T))] = new(handler);
    }

    /// <summary>Callers share one load, so only the set's own end may stop it.</summary>
    async Task Load(Entry entry, CancellationToken cancellationToken)
    {
        _released.Token.ThrowIfCancellationRequested();
        if (entry.Loading is null or { IsFaulted: true } or { IsCanceled: true }) entry.Loading = entry.Handler.Load(_released.Token);
        await entry.Loading.WaitAsync(cancellationToken);
        _released.Token.ThrowIfCancellationRequested();
        while (entry.Waiting.TryDequeue(out var tell)) tell();
    }

    sealed record Entry(IResourceHandler Handler)
    {
        public Queue<Action> Waiting { get; } = [];
        public Task? Loading { get; set; }
    }
}
