using Pelso.Engine.Animation;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>The words of a banner. Only those that are too long run through their strip, for in passing one reads half of them.</summary>
public sealed class HomeTopMainBannerText : ViewBase
{
    const float UnitsPerSecond = 120;

    [Field] Text _text = null!;

    public void SetText(string text)
    {
        _text.Value = text;
        _text.Object.SetActive(false);
    }

    public Task PlayAnimation(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _text.Object.SetActive(true);
        var (room, width) = (_text.Rect.SizeDelta.X, _text.PreferredSize(0));
        var seconds = (room + width) / UnitsPerSecond;
        Place(width > room ? room : 0);
        return width > room ? Tween.Run(room, -width, seconds, Ease.Linear, Place, cancellationToken) : Frames.Delay(seconds, cancellationToken);
    }

    void Place(float x) => _text.Rect.AnchoredPosition = new(x, 0);
}
