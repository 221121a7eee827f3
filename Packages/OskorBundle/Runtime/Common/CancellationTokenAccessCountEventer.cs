/*
 * Keeps one registration per token, so that cancelling a token calls Sub for it, and calls finish
 * when the last token has gone. Dispose lets go of the tokens without calling finish; ClearAll
 * does both.
 */
namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Common;

/// <summary>Counts users by their cancellation tokens: a cancelled token is a user who has gone.</summary>
public sealed class CancellationTokenAccessCountEventer(Action finish) : IDisposable
{
    readonly Dictionary<CancellationToken, CancellationTokenRegistration> _items = [];

    public bool IsUsed => _items.Count > 0;

    public bool Contains(CancellationToken token) => _items.ContainsKey(token);

    public void Add(CancellationToken token)
    {
        // The entry must exist before Register, which runs the callback at once for a token
        // already cancelled. Sub has then removed the entry, and the check below keeps it from
        // coming back.
        if (!_items.TryAdd(token, default)) return;
        var registration = token.Register(() => Sub(token));
        if (_items.ContainsKey(token)) _items[token] = registration;
    }

    /// <exception cref="ArgumentNullException">the token holds nothing</exception>
    public void Sub(CancellationToken token)
    {
        if (!_items.Remove(token, out var registration)) throw new ArgumentNullException(nameof(token));
        registration.Unregister();
        if (_items.Count == 0) finish();
    }

    public void ClearAll()
    {
        Dispose();
        finish();
    }

    public void Dispose()
    {
        foreach (var registration in _items.Values) registration.Unregister();
        _items.Clear();
    }
}
