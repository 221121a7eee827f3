using Pelso.Engine.Animation;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumMainView : ViewBase
{
    [Field] Animator _listAimator = null!;
    [Field] TabRow _tabRow = null!;
    [Field] AlbumListView _albumListView = null!;
    [Field] AlbumStillReviewView _albumStillReviewView = null!;
    [Field] AlbumMovieReviewView _albumMovieReviewView = null!;

    public TabRow Tabs => _tabRow;
    public AlbumListView AlbumListView => _albumListView;
    public AlbumStillReviewView StillReviewView => _albumStillReviewView;
    public AlbumMovieReviewView MovieReviewView => _albumMovieReviewView;

    public Task Show(CancellationToken cancellationToken) => _listAimator.In(cancellationToken);
    public Task Hide(CancellationToken cancellationToken) => _listAimator.Out(cancellationToken);
}
