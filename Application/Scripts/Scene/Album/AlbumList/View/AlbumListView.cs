using Pelso.Engine.Templates;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListView : ViewBase
{
    [Field] ListView _list = null!;
    [Field] Template _panel = null!;
    [Field] OskorText _noContentPanel = null!;
    readonly Subject<AlbumModel> _onClickPanel = new();
    AlbumModel[] _entries = [];

    public Observable<AlbumModel> OnClickPanel => _onClickPanel;

    public void Init(Func<AlbumModel, Sprite?> thumbnailOf) => _list.Recycle(Create, (panel, i) => panel.Show(_entries[i], thumbnailOf(_entries[i])));

    public void Show(AlbumModel[] entries, string emptyText)
    {
        (_entries, _list.TotalCount) = (entries, entries.Length);
        _noContentPanel.Value = entries.Length == 0 ? emptyText : "";
        _list.RefillCells();
    }

    AlbumPanel Create(Transform parent)
    {
        var panel = _panel.Create(parent).GetComponent<AlbumPanel>()!;
        panel.OnClickPanel.Subscribe(_ => _onClickPanel.OnNext(panel.Entry)).RegisterTo(Object.Token);
        return panel;
    }
}
