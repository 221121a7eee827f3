namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>A picture of the door scene that has a twin by night.</summary>
public sealed class GashaNightPicture : Component
{
    [Field] OskorImage _image = null!;
    [Field] Sprite _night = null!;

    public void Darken() => _image.Sprite = _night;
}
