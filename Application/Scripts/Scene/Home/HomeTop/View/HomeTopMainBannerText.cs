using Pelso.Engine.Animation;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Words that run through their strip from right to left.</summary>
public sealed class HomeTopMainBannerText : ViewBase
{
    const float UnitsPerSecond = 120, EntrySeconds = .3f;

    [Field] Text _text = null!;

    public void SetText(string text)
    {
        _text.Value = text;
        _text.Object.SetActive(false);
    }

    /// <summary>A text that fits stands still on its way: running, it would be half a sentence most of the time.</summary>
    public async Task PlayAnimation(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        _text.Object.SetActive(true);
        var (room, width) = (_text.Rect.SizeDelta.X, _text.PreferredSize(0));
        var seconds = (room + width) / UnitsPerSecond;
        Place(room);
        if (width > room)
        {
            await Tween.Run(room, -width, seconds, Ease.Linear, Place, cancellationToken);
            return;
        }
        await Tween.Run(room, (room - width) / 2, EntrySeconds, Ease.OutQuad, Place, cancellationToken);
        await Frames.Delay(Math.Max(0, seconds - 2 * EntrySeconds), cancellationToken);
        await Tween.Run((room - width) / 2, -width, EntrySeconds, Ease.Linear, Place, cancellationToken);
    }

    void Place(float x) => _text.Rect.AnchoredPosition = new(x, 0);
}
