namespace Pelso.Scene.Album.AlbumList;

/// <summary>A still or a film in the list.</summary>
public sealed class AlbumPanel : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorText _title = null!;
    [Field] OskorImage _image = null!;
    [Field] SceneObject _playMark = null!;

    public AlbumModel Entry { get; private set; } = null!;
    public Observable<Unit> OnClickPanel => _button.OnClickAsObservable();

    public void Show(AlbumModel entry, Sprite? thumbnail)
    {
        Entry = entry;
        // A card's second line is read beside the whole picture.
        _title.Value = entry.Detail.Split('\n')[0];
        _playMark.SetActive(entry.AlbumCategory == CAlbumCategory.Movie);
        _image.Sprite = thumbnail;
        if (thumbnail != null) _image.Rect.SetSize(_image.Rect.Size with { Y = _image.Rect.Size.X * thumbnail.Size.Y / thumbnail.Size.X });
    }
}
