using Pelso.Engine.Interface;

namespace OskorExtensions;

/// <summary>Ready-made sprites of one atlas; of two with one name, the later counts.</summary>
public sealed class SpriteContainer(SKImage atlasTexture, Sprite[] sprites)
{
    readonly Dictionary<string, Sprite> _dictOfSpritesAsIndexedName = sprites.GroupBy(static sprite => sprite.Name)
        .ToDictionary(static group => group.Key, static group => group.Last());

    public SKImage atlasTexture { get; } = atlasTexture;
    public int numberOfSprites => sprites.Length;

    public Sprite? this[int i] => i >= 0 && i < sprites.Length ? sprites[i] : null;
    public Sprite? this[string name] => _dictOfSpritesAsIndexedName.GetValueOrDefault(name);
}
