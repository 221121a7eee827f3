namespace Pelso.CommonComponent;

/// <summary>The picture, the name and the story of a costume.</summary>
public sealed class CostumeCard : Component
{
    [Field] OskorImage _picture = null!;
    [Field] Text _title = null!, _detail = null!;

    public void Show(Sprite? picture, string title, string detail) => (_picture.Sprite, _title.Value, _detail.Value) = (picture, title, detail);
}
