using Pelso.Engine.Interface;
using R3;

namespace Pelso.Utility;

/// <summary>Tells long taps on a button from short ones.</summary>
public static class PelsoButtonUtility
{
    /// <summary>Seconds.</summary>
    public const float DefaultLongTapInterval = .7f;

    /// <summary>While the button is still held, as soon as it has been long enough.</summary>
    public static Observable<Unit> OnLongTapAsObservable(this Button button, float longTapInterval = DefaultLongTapInterval) =>
        LongTapWatch.Of(button, longTapInterval).LongTap;

    public static Observable<Unit> OnClickWithoutLongTapAsObservable(this Button button, float longTapInterval = DefaultLongTapInterval) =>
        LongTapWatch.Of(button, longTapInterval).ShortClick;

    /// <summary>When the finger is lifted after a long tap, wherever that is.</summary>
    public static Observable<Unit> OnLongTapEndAsObservable(this Button button, float longTapInterval = DefaultLongTapInterval) =>
        LongTapWatch.Of(button, longTapInterval).LongTapEnd;
}
