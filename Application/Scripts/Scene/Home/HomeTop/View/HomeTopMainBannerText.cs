using Pelso.Engine.Animation;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Words that run through their strip from right to left.</summary>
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
        Place(room);
        return Tween.Run(room, -width, (room + width) / UnitsPerSecond, Ease.Linear, Place, cancellationToken);
    }

    void Place(float x) => _text.Rect.AnchoredPosition = new(x, 0);
}
