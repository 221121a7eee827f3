/*
 * Runs one film from loading to its end, with Play as the only entry. Play shows the overlay, ties
 * the buttons and back key to a linked token, then waits until MovieManager reports the end. Its
 * finally block undoes all this after a normal end, a failure or a cancellation alike.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Album.AlbumList;

/// <summary>Lies over a film: a tap pauses or resumes it, the button ends it.</summary>
public sealed class AlbumMovieReviewView : Component
{
    [Field] OskorButton _stopButton = null!, _pauseButton = null!;
    [Field] Animator _stopButtonAnimator = null!;

    public async Task Play(string moviePath, CancellationToken cancellationToken)
    {
        using var playing = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            await MovieManager.LoadAsset(moviePath);
            Object.SetActive(true);
            _stopButtonAnimator.Play("In");
            _stopButton.OnClickAsObservable().Bind(MovieManager.Stop, playing.Token, DialogButtonSEType.Cancel);
            _pauseButton.OnClickAsObservable().Bind(MovieManager.PauseToggle, playing.Token, DialogButtonSEType.None);
            BackActionManager.SetBackKeyAction(MovieManager.Stop, playing.Token);
            MovieManager.PlayOnMemory();
            // An end reported straight after the start is taken for a missing film; the throw
            // still passes through the cleanup below.
            if (MovieManager.IsEnd) throw new FileNotFoundException("there is no such film", moviePath);
            await Frames.Until(static () => MovieManager.IsEnd, cancellationToken);
        }
        finally
        {
            // Cancelled first, so that the buttons and back key let go before the film is stopped.
            playing.Cancel();
            if (MovieManager.IsReady) MovieManager.Stop();
            if (!Object.IsDestroyed) Object.SetActive(false);
        }
    }
}
