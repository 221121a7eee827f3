/*
 * Shows the title and cycles through the ticker's lines. Each SetTickerText takes a new token and
 * starts a detached ShowTicker loop, which goes on until its token ends, or stops by itself for an
 * empty list or a single line that fits. A line that fits stands still; a longer one slides in
 * from the right, waits, and runs out to the left.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Header;

/// <summary>The scene's name, its help button, and the hints beneath: one still line each, which runs only if it is too long.</summary>
public sealed class HeaderViewTitle : Component
{
    /// <summary>
    /// A still line stands for the sum, 1 + 1 + 10 = 12, so it gets as long as a running one.
    /// </summary>
    const float TickerInDuration = 1, TickerWaitDuration = 1, TickerMoveDuration = 10;

    /// <summary>So much narrower a line may stand, rather than run.</summary>
    const float Narrowest = .8f;

    [Field] Text _titleText = null!;
    [Field] Text _tickerText = null!;
    [Field] SceneObject _tickerBand = null!;
    [Field] OskorButton _helpButton = null!;

    readonly Cancellation _ticker = new();

    public Observable<Unit> OnTapHelpButton => _helpButton.OnClickAsObservable();

    public void SetTitleText(string text) => _titleText.Value = text;

    public void SetTickerText(List<string>? texts)
    {
        _ticker.CreateCancellationTokenSource(Object.Token);
        ShowTicker(texts, _ticker.Token).Forget("ticker");
    }

    async Task ShowTicker(List<string>? texts, CancellationToken cancellationToken)
    {
        _tickerText.Value = "";
        // Null and an empty list both hide the band and end here.
        _tickerBand.SetActive(texts is [_, ..]);
        if (texts is not [_, ..]) return;
        // The band was switched on just now, so its room is measured one frame later.
        await Frames.Next(cancellationToken);
        var room = _tickerText.Rect.Size.X;
        for (var i = 0; ; i = (i + 1) % texts.Count)
        {
            _tickerText.Value = texts[i];
            var width = _tickerText.PreferredSize(0);
            // With a room of 400, a width of 480 counts as 384 and stands still, while 520 counts
            // as 416 and runs.
            _tickerText.Narrow = width * Narrowest <= room;
            if (_tickerText.Narrow)
            {
                Place(0);
                // A single line that stands still needs no loop.
                if (texts.Count == 1) return;
                await Frames.Delay(TickerInDuration + TickerWaitDuration + TickerMoveDuration, cancellationToken);
                continue;
            }
            await Tween.Run(room, 0, TickerInDuration, Ease.OutQuad, Place, cancellationToken);
            await Frames.Delay(TickerWaitDuration, cancellationToken);
            // Ends at minus the full width, where the line has left the room on the left.
            await Tween.Run(0, -width, TickerMoveDuration, Ease.Linear, Place, cancellationToken);
        }
    }

    void Place(float x) => _tickerText.Rect.AnchoredPosition = _tickerText.Rect.AnchoredPosition with { X = x };
}
