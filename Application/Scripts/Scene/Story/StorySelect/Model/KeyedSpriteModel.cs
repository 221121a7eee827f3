namespace Pelso.Scene.Story.StorySelect;

/// <summary>Pictures that are loaded with the scene, so that no list waits for one.</summary>
public abstract class KeyedSpriteModel<TKey> : ResourceModel where TKey : notnull
{
    readonly Dictionary<TKey, string> _paths = [];

    protected KeyedSpriteModel(IEnumerable<(TKey Key, string Path)> pictures)
    {
        foreach (var (key, path) in pictures) _paths[key] = path;
        Resources.Add<Sprite>(_paths.Values);
    }

    protected Sprite? Find(TKey key) => _paths.TryGetValue(key, out var path) ? Resources.Get<Sprite>(path) : null;
}
