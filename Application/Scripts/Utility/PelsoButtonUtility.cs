namespace Pelso.Utility;

/// <summary>Taps on a button as streams; long ones are told from short ones.</summary>
public static class PelsoButtonUtility
{
    /// <summary>Seconds.</summary>
    public const float DefaultLongTapInterval = .7f;

    /// <summary>Every tap that the button takes.</summary>
    public static Observable<Unit> OnClickAsObservable(this Button button) =>
        Observable.FromEvent(handler => button.Clicked += handler, handler => button.Clicked -= handler);

    /// <summary>While the button is still held, as soon as it has been long enough.</summary>
    public static Observable<Unit> OnLongTapAsObservable(this Button button, float longTapInterval = DefaultLongTapInterval) =>
        LongTapWatch.Of(button, longTapInterval).LongTap;

    public static Observable<Unit> OnClickWithoutLongTapAsObservable(this Button button, float longTapInterval = DefaultLongTapInterval) =>
        LongTapWatch.Of(button, longTapInterval).ShortClick;

    /// <summary>When the finger is lifted after a long tap, wherever that is.</summary>
    public static Observable<Unit> OnLongTapEndAsObservable(this Button button, float longTapInterval = DefaultLongTapInterval) =>
        LongTapWatch.Of(button, longTapInterval).LongTapEnd;
}
