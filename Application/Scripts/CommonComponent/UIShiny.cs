using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>A light that runs once over a sticker. It is hidden at rest, for its mask is dear to draw.</summary>
public sealed class UIShiny : Component
{
    const float SecondsBetween = 1;

    [Field] SceneObject _window = null!;
    [Field] RectTransform _light = null!;
    [Field] float _duration = .7f;

    readonly Scene.Cancellation _running = new();

    /// <summary>One after the other, a second apart.</summary>
    public static async Task PlayInTurn(IEnumerable<UIShiny> shines, CancellationToken cancellationToken)
    {
        foreach (var shine in shines)
        {
            await Frames.Delay(SecondsBetween, cancellationToken);
            shine.Play();
        }
    }

    public void Play()
    {
        _running.CreateCancellationTokenSource(Object.Token);
        Run(_running.Token).Forget("shine");
    }

    /// <summary>The next one begins at the left again.</summary>
    public void Stop()
    {
        _running.Dispose();
        _window.SetActive(false);
    }

    async Task Run(CancellationToken cancellationToken)
    {
        var reach = Object.Rect.Size.X / 2 + _light.Size.X;
        _light.AnchoredPosition = new(-reach, 0);
        _window.SetActive(true);
        await Tween.Run(-reach, reach, _duration, Ease.Linear, x => _light.AnchoredPosition = new(x, 0), cancellationToken);
        _window.SetActive(false);
    }
}
