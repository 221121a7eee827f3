/*
 * Fades a model by moving its controller's Alpha a little on each update. Only one fade runs at a
 * time, and the controller puts Alpha on its picture while it is in view.
 */
namespace Pelso.Live2D;

/// <summary>Lets a filmed model appear and vanish softly.</summary>
public abstract class FadingModel : Component
{
    sealed record Fade(float From, float To, float Duration, Action? Finish);

    Fade? _fade;
    float _fadeTime;

    protected abstract FilmController Controller { get; }

    /// <param name="duration">in seconds</param>
    public void FadeIn(float duration, Action? finish = null) => Begin(new(0, 1, duration, finish));
    public void FadeOut(float duration, Action? finish = null) => Begin(new(1, 0, duration, finish));

    protected override void OnUpdate()
    {
        if (_fade is not { } fade) return;
        _fadeTime += Clock.Delta;
        // Fading out over 2 seconds, 0.5 seconds in, gives 1 + (0 - 1) * 0.5 / 2 = 0.75.
        Controller.Alpha = _fadeTime > fade.Duration ? fade.To : fade.From + (fade.To - fade.From) * _fadeTime / fade.Duration;
        if (_fadeTime <= fade.Duration) return;
        // Cleared before the callback, so that finish can start another fade without losing it.
        _fade = null;
        fade.Finish?.Invoke();
    }

    /// <summary>
    /// Replaces a fade still running, whose finish is then not called.
    /// </summary>
    void Begin(Fade fade)
    {
        (_fade, _fadeTime) = (fade, 0);
        Controller.Alpha = fade.From;
    }
}
