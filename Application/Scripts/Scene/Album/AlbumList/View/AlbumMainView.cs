/*
 * Holds the parts of the album screen for the presenter and animates them. The button and the list
 * have separate animators, because a still hides only the button, while a film hides the list too.
 * The returned tasks let the presenter run these moves together with the header's.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Album.AlbumList;

public sealed class AlbumMainView : ViewBase
{
    [Field] Animator _buttonAnimator = null!, _listAimator = null!;
    [Field] TabRow _tabRow = null!;
    [Field] AlbumListView _albumListView = null!;
    [Field] AlbumStillReviewView _albumStillReviewView = null!;
    [Field] AlbumMovieReviewView _albumMovieReviewView = null!;

    public TabRow Tabs => _tabRow;
    public AlbumListView AlbumListView => _albumListView;
    public AlbumStillReviewView StillReviewView => _albumStillReviewView;
    public AlbumMovieReviewView MovieReviewView => _albumMovieReviewView;

    /// <summary>
    /// Plays the entrance of the list view and that of the button at the same time, and ends when
    /// both have.
    /// </summary>
    public Task Show(CancellationToken cancellationToken) => Task.WhenAll(_albumListView.Show(cancellationToken), ShowButton(cancellationToken));
    public Task ShowButton(CancellationToken cancellationToken) => _buttonAnimator.In(cancellationToken);
    public Task HideButton(CancellationToken cancellationToken) => _buttonAnimator.Out(cancellationToken);
    /// <summary>
    /// Uses the states "On" and "Off" of the list's own animator, apart from the entrance that Show
    /// plays.
    /// </summary>
    public Task ShowList(CancellationToken cancellationToken) => _listAimator.Play("On", cancellationToken);
    public Task HideList(CancellationToken cancellationToken) => _listAimator.Play("Off", cancellationToken);
}
