namespace Pelso.Scene.Album.AlbumList;

/// <summary>A still or a film in the list.</summary>
public abstract class AlbumPanel : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorText _title = null!;
    [Field] OskorImage _image = null!;

    /// <summary>How high the eyes are in a picture, as a share of it.</summary>
    [Field] float _eyes = .65f;

    public AlbumModel Entry { get; private set; } = null!;
    public Observable<Unit> OnClickPanel => _button.OnClickAsObservable();

    public void Show(AlbumModel entry, Sprite? thumbnail)
    {
        // A card's second line is a whole sentence, and is read beside the full picture.
        (Entry, _title.Value) = (entry, entry.Detail.Split('\n')[0]);
        SetSprite(thumbnail);
    }

    /// <summary>The picture fills the frame's width, and the frame cuts off what is too high.</summary>
    void SetSprite(Sprite? thumbnail)
    {
        _image.Sprite = thumbnail;
        _image.Rect.Pivot = _image.Rect.Pivot with { Y = _eyes };
        if (thumbnail != null) _image.Rect.SetSize(_image.Rect.Size with { Y = _image.Rect.Size.X * thumbnail.Size.Y / thumbnail.Size.X });
    }
}
