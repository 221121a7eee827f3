/*
 * Tells long presses of a button from short clicks and reports each through its own stream.
 * OnPointerDown notes the time, OnUpdate sends LongTap once the interval has passed, and
 * LongTapEnd when the press is then released; OnClick sends ShortClick only if no long tap came
 * first. Callers get a watch through Of, which sets the interval and the click handler.
 */
using Pelso.Engine.Events;

namespace Pelso.Utility;

/// <summary>Watches how long its button is held.</summary>
sealed class LongTapWatch : Component, IPointerDownHandler, IPointerUpHandler, IPointerExitHandler
{
    readonly Subject<Unit> _longTap = new(), _shortClick = new(), _longTapEnd = new();
    float _interval;
    double _pressTime;
    bool _isHeld, _mayClick, _awaitsEnd;

    public Observable<Unit> LongTap => _longTap;
    public Observable<Unit> ShortClick => _shortClick;
    public Observable<Unit> LongTapEnd => _longTapEnd;

    public static LongTapWatch Of(Button button, float interval)
    {
        // A watch with the same interval is shared, so the button's click is not subscribed twice
        // for it.
        foreach (var component in button.Object.Components)
            if (component is LongTapWatch { IsDestroyed: false } known && known._interval == interval) return known;
        var watch = button.Object.Add<LongTapWatch>();
        watch._interval = interval;
        button.Clicked += watch.OnClick;
        return watch;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != 0) return;
        _pressTime = Clock.UnscaledTime;
        _isHeld = _mayClick = true;
    }

    public void OnPointerUp(PointerEvent pointer) => _isHeld = false;
    public void OnPointerExit(PointerEvent pointer) => _isHeld = false;

    protected override void OnUpdate()
    {
        // Read from the input itself, because _isHeld already falls when the pointer leaves the
        // button; bit 0 stands for the button that OnPointerDown accepts.
        if (_awaitsEnd && (Input.Current.ButtonsUp & 1) != 0)
        {
            _awaitsEnd = false;
            _longTapEnd.OnNext(Unit.Default);
        }
        if (!_isHeld || Clock.UnscaledTime - _pressTime < _interval) return;
        // Cleared before sending: one press gives one LongTap, and the click on its release is no
        // ShortClick.
        _isHeld = _mayClick = false;
        _awaitsEnd = true;
        _longTap.OnNext(Unit.Default);
    }

    protected override void OnDisabled() => _isHeld = _awaitsEnd = false;

    protected override void OnDestroyed()
    {
        _longTap.Dispose();
        _shortClick.Dispose();
        _longTapEnd.Dispose();
    }

    void OnClick()
    {
        if (_mayClick) _shortClick.OnNext(Unit.Default);
        _mayClick = false;
    }
}
