namespace OskorUI;

/// <summary>The sprites that a button shows besides its default one.</summary>
public readonly record struct SpriteStateWithOskorAtlas(string highlightedSpriteName, string pressedSpriteName, string disabledSpriteName)
{
    public bool isValid => !string.IsNullOrEmpty(highlightedSpriteName) && !string.IsNullOrEmpty(pressedSpriteName) &&
        !string.IsNullOrEmpty(disabledSpriteName);
}
