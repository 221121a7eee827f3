using Pelso.Scene.Dialog;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumListPresenterMain(Roles roles) : PresenterBase(roles)
{
    static readonly (CAlbumCategory Category, string EmptyText)[] Tabs =
    [
        (CAlbumCategory.StoryStil, "None_StoryStill"), (CAlbumCategory.EventStil, "None_EventStill"),
        (CAlbumCategory.Movie, "None_Movie"), (CAlbumCategory.AnotherStill, "None_Other"),
    ];

    readonly AlbumListModelAlbumData _modelAlbumData = roles.Model<AlbumListModelAlbumData>();
    readonly AlbumListModelAlbumResource _modelAlbumResource = roles.Model<AlbumListModelAlbumResource>();
    readonly AlbumMainView _view = roles.View<AlbumMainView>();
    AlbumModel _chosen = null!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        PlayMusic();
        _view.AlbumListView.Init(entry => _modelAlbumResource.GetThumbnail(entry.GetAlbumThumbnailPath()));
        Bind(_view.AlbumListView.OnClickPanel.Do(entry => _chosen = entry).AsUnitObservable(), () => Review(_chosen));
        _view.Tabs.Changed += Fill;
        Fill();
        return Task.CompletedTask;
    }

    public override Task Start(CancellationToken cancellationToken) => _view.Show(cancellationToken);

    static void PlayMusic() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");

    void Fill()
    {
        var (category, emptyText) = Tabs[_view.Tabs.Current];
        _view.AlbumListView.Show(_modelAlbumData.Of(category), StringCategory.UIAlbumList.Text(emptyText));
    }

    async Task Review(AlbumModel entry)
    {
        try
        {
            await (entry.AlbumCategory == CAlbumCategory.Movie ? PlayMovie(entry) : ShowStill(entry));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            await LoadFailure.Tell(error, Token);
        }
    }

    async Task ShowStill(AlbumModel entry)
    {
        using (ScreenTapManager.HoldTap())
        {
            _view.StillReviewView.SetStill(await _modelAlbumResource.GetStil(entry.GetAlbumResourcePath(), Token), entry.Detail);
            await Task.WhenAll(HeaderManager.Out(Token), _view.Hide(Token));
        }
        await _view.StillReviewView.Show(Token);
        await Return();
    }

    async Task PlayMovie(AlbumModel entry)
    {
        using (ScreenTapManager.HoldTap())
        {
            await AlbumListModelAlbumResource.PrepareMovie(entry.GetAlbumResourcePath(), Token);
            await Task.WhenAll(HeaderManager.Out(Token), _view.Hide(Token));
        }
        SoundManager.Stop(SoundManager.PlayType.BGM);
        try
        {
            await _view.MovieReviewView.Play(entry.GetMoviePath(), Token);
        }
        finally
        {
            if (!Token.IsCancellationRequested) await Return();
        }
    }

    async Task Return()
    {
        using var hold = ScreenTapManager.HoldTap();
        PlayMusic();
        await Task.WhenAll(HeaderManager.In(Token), _view.Show(Token));
    }
}
