namespace Pelso.CommonComponent;

/// <summary>Loads the pictures of a view that is reused: of several loads under way, only the one begun last may be shown.</summary>
public sealed class LatestLoad
{
    int _turn;

    /// <summary>For a picture that is put in by hand, which no earlier load may replace.</summary>
    public void Drop() => _turn++;

    /// <summary>The picture stays loaded as long as the view lives.</summary>
    /// <returns>whether it was shown</returns>
    public Task<bool> Show(Component view, string path, Action<Sprite?> show, CancellationToken cancellationToken) =>
        Show(view, [path], sprites => show(sprites[0]), cancellationToken);

    /// <summary>Nothing is shown until all are there.</summary>
    public async Task<bool> Show(Component view, string[] paths, Action<Sprite?[]> show, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var turn = ++_turn;
        var sprites = await ResourceManager.LoadAll<Sprite>(paths, cancellationToken, view.Object.Token);
        cancellationToken.ThrowIfCancellationRequested();
        if (turn != _turn) return false;
        show(sprites);
        return true;
    }
}
