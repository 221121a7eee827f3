/*
 * Tweens the alpha of a canvas group; both directions share one method and differ only in their
 * end values.
 */
using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>Fades a group of parts in or out.</summary>
public class FadeController : Component
{
    static readonly Ease Smooth = Ease.Find("in-out-quad")!;

    [Field] CanvasGroup _canvasGroup = null!;
    [Field] float _fadeDuration = 1;

    public Task FadeIn(CancellationToken cancellationToken = default) => Fade(0, 1, cancellationToken);
    public Task FadeOut(CancellationToken cancellationToken = default) => Fade(1, 0, cancellationToken);

    /// <summary>
    /// Starts from the given value, not from the present alpha: a FadeIn called at 0.6 begins again
    /// at 0.
    /// </summary>
    Task Fade(float from, float to, CancellationToken cancellationToken) =>
        Tween.Run(from, to, _fadeDuration, Smooth, alpha => _canvasGroup.Alpha = alpha, cancellationToken);
}
