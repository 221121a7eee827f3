using System.Numerics;

namespace Pelso.Scene.Exchange;

/// <summary>The guide offers a ticket on her open hand, and puts it away for gestures that need the hand.</summary>
public sealed class ExchangeListCharacterView : GuideView
{
    const float Near = 130, FadeSeconds = .2f;

    [Field] CanvasGroup _ticket = null!;

    protected override void OnLateUpdate()
    {
        var isOffered = Place("handR") is { } hand && Vector2.Distance(hand, _ticket.Transform.LocalPosition.AsVector2()) < Near;
        _ticket.Alpha = Math.Clamp(_ticket.Alpha + (isOffered ? 1 : -1) * Clock.Delta / FadeSeconds, 0, 1);
    }
}
