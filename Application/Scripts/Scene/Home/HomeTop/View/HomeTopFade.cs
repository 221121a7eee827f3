/*
 * Runs the alpha of one image between 0 and 255. FadeIn brings the cover, FadeOut takes it away,
 * so a change belongs between the two.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Covers room and hero while one of them is changed.</summary>
public sealed class HomeTopFade : Component
{
    [Field] OskorImage _oskorImage = null!;
    [Field] float _fadeDuration = 1;

    public Task FadeIn(CancellationToken cancellationToken) => Fade(0, byte.MaxValue, cancellationToken);
    public Task FadeOut(CancellationToken cancellationToken) => Fade(byte.MaxValue, 0, cancellationToken);

    /// <summary>
    /// The colour is read anew at each step and only its alpha replaced, so the tint set on the
    /// image stays.
    /// </summary>
    Task Fade(float from, float to, CancellationToken cancellationToken) =>
        Tween.Run(from, to, _fadeDuration, Ease.OutQuad, alpha => _oskorImage.Color = _oskorImage.Color.WithAlpha((byte)alpha), cancellationToken);
}
