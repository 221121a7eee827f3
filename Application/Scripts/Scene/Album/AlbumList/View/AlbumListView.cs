/*
 * Shows the album's two lists, one for stills and one for films, of which only one is visible at a
 * time. The presenter sets the count for the tab through SetStillPanelList or SetMoviePanelList,
 * then calls SetNoContentPanel for the notice of an empty tab.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListView : ViewBase
{
    /// <summary>
    /// In the order of AlbumListTabType, whose value is the index.
    /// </summary>
    static readonly string[] EmptyKeys = ["None_StoryStill", "None_EventStill", "None_Movie", "None_Other"];

    [Field] ListView _albumStillPanels = null!, _albumMoviePanels = null!;
    [Field] Animator _animator = null!;
    [Field] OskorText _noContentPanel = null!;
    /// <summary>In place of what an album of one page still lacks.</summary>
    [Field] SceneObject[] _vacant = null!;

    public ListView StillPanels => _albumStillPanels;
    public ListView MoviePanels => _albumMoviePanels;

    public Task Show(CancellationToken cancellationToken) => _animator.In(cancellationToken);

    public void SetStillPanelList(int count) => Fill(_albumStillPanels, _albumMoviePanels, count);
    public void SetMoviePanelList(int count) => Fill(_albumMoviePanels, _albumStillPanels, count);

    public void SetNoContentPanel(AlbumListPresenterMain.AlbumListTabType tabType, bool isShown)
    {
        _noContentPanel.Value = StringCategory.UIAlbumList.Text(EmptyKeys[(int)tabType]);
        _noContentPanel.Object.SetActive(isShown);
    }

    void Fill(ListView shown, ListView hidden, int count)
    {
        hidden.Object.SetActive(false);
        shown.Object.SetActive(true);
        shown.TotalCount = count;
        shown.RefillCells();
        // Fills up a page that is only partly used: with 6 places and 4 entries, places 4 and 5
        // are shown. None are shown for 0 entries, where the notice stands instead, or for 6 and
        // more.
        for (var i = 0; i < _vacant.Length; i++) _vacant[i].SetActive(i >= count && count > 0 && count < _vacant.Length);
    }
}
