/*
 * Drives the album: it fills the list for the chosen tab and opens a still or a film when a panel
 * is tapped. Prepare sets up both lists and then calls Fill, which runs again at each change of
 * tab. A tap goes through Review, which reports failures, to ShowStill or PlayMovie; these clear
 * the header and buttons away for the review and have them brought back after it.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly AlbumListModelPrefab _modelPrefab = roles.Model<AlbumListModelPrefab>();
    readonly AlbumListModelAlbumData _modelAlbumData = roles.Model<AlbumListModelAlbumData>();
    readonly AlbumListModelAlbumResource _modelAlbumResource = roles.Model<AlbumListModelAlbumResource>();
    readonly AlbumMainView _albumMainView = roles.View<AlbumMainView>();
    /// <summary>
    /// The entries of the current tab, shared by both lists; the cell callbacks index into it, so
    /// it must be replaced before a list is refilled.
    /// </summary>
    AlbumModel[] _entries = [];

    /// <summary>
    /// The values double as tab indices and as indices into the view's EmptyKeys, so the three
    /// orders must agree.
    /// </summary>
    public enum AlbumListTabType { Story, Event, Movie, Other }

    AlbumListView List => _albumMainView.AlbumListView;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        PlayMusic();
        // Both lists need their makers before Fill asks them for cells.
        Recycle(List.StillPanels, _modelPrefab.CreateAlbumStillPanel, ShowStill);
        Recycle(List.MoviePanels, _modelPrefab.CreateAlbumMoviePanel, PlayMovie);
        _albumMainView.Tabs.Changed += Fill;
        Fill();
        return Task.CompletedTask;
    }

    public override Task Start(CancellationToken cancellationToken) => _albumMainView.Show(cancellationToken);

    static void PlayMusic() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");

    void Recycle(ListView list, Func<Transform, AlbumPanel> create, Func<AlbumModel, Task> review) => list.Recycle(parent =>
    {
        var panel = create(parent);
        // The entry is read at the tap, because a panel is reused for other entries.
        Bind(panel.OnClickPanel, () => Review(review, panel.Entry));
        return panel;
    }, (panel, i) => panel.Show(_entries[i], _modelAlbumResource.GetThumbnail(_entries[i].GetAlbumThumbnailPath())));

    void Fill()
    {
        var tab = (AlbumListTabType)_albumMainView.Tabs.Current;
        _entries = tab switch
        {
            AlbumListTabType.Story => _modelAlbumData.AlbumModelsStory,
            AlbumListTabType.Event => _modelAlbumData.AlbumModelsEvent,
            AlbumListTabType.Movie => _modelAlbumData.AlbumModelsMovie,
            _ => _modelAlbumData.AlbumModelsAnother,
        };
        if (tab == AlbumListTabType.Movie) List.SetMoviePanelList(_entries.Length);
        else List.SetStillPanelList(_entries.Length);
        List.SetNoContentPanel(tab, _entries.Length == 0);
    }

    async Task Review(Func<AlbumModel, Task> review, AlbumModel entry)
    {
        try
        {
            await review(entry);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // A failed download or load is told to the player; a cancellation is let through
            // instead.
            await LoadFailure.Tell(error, Token);
        }
    }

    async Task ShowStill(AlbumModel entry)
    {
        using var hold = ScreenTapManager.HoldTap();
        // Loaded before anything is hidden, so that a failure leaves the album as it was.
        var still = await _modelAlbumResource.GetStil(entry.GetAlbumResourcePath(), Token);
        await Task.WhenAll(HeaderManager.Out(Token), _albumMainView.HideButton(Token));
        _albumMainView.StillReviewView.SetSprite(still, entry.Detail);
        // The first argument is the way back: it returns the header and the button together.
        await _albumMainView.StillReviewView.Show(() => Task.WhenAll(HeaderManager.In(Token), _albumMainView.ShowButton(Token)), Token);
    }

    async Task PlayMovie(AlbumModel entry)
    {
        // Taps are held only while the film is fetched and the screen cleared, not during the film
        // itself.
        using (ScreenTapManager.HoldTap())
        {
            await AlbumListModelAlbumResource.PrepareMovie(entry.GetAlbumResourcePath(), Token);
            await Task.WhenAll(HeaderManager.Out(Token), _albumMainView.HideButton(Token), _albumMainView.HideList(Token));
        }
        SoundManager.Stop(SoundManager.PlayType.BGM);
        try
        {
            await _albumMainView.MovieReviewView.Play(entry.GetMoviePath(), Token);
        }
        finally
        {
            // Also runs when playback fails, so the album is back before Review reports the error.
            // With a cancelled token the way back is left out, as its steps take that same token.
            if (!Token.IsCancellationRequested) await ReturnFromMovie();
        }
    }

    async Task ReturnFromMovie()
    {
        using var hold = ScreenTapManager.HoldTap();
        await Task.WhenAll(HeaderManager.In(Token), _albumMainView.ShowButton(Token), _albumMainView.ShowList(Token));
        PlayMusic();
    }
}
