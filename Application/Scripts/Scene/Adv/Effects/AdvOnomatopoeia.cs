namespace Pelso.Scene.Adv;

/// <summary>A noise in writing, which clings to another display object.</summary>
public sealed class AdvOnomatopoeia : AdvGroupItem
{
    [Field] OskorImage _smallImage = null!, _largeImage = null!;

    public void Init(Sprite? lettering, bool isLarge)
    {
        _smallImage.Object.SetActive(!isLarge);
        _largeImage.Object.SetActive(isLarge);
        (isLarge ? _largeImage : _smallImage).Sprite = lettering;
    }
}
