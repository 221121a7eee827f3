using Pelso.Engine.Events;

namespace Pelso.CommonComponent;

/// <summary>Quick drags to the side, and turns of the wheel. A button that is not to be tapped by a swipe lies below it, not beside it.</summary>
public sealed class SwipeGesture : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    const float ThresholdSenconds = .5f, ThresholdDistance = 50;

    readonly Subject<Unit> _onSwipeLeft = new(), _onSwipeRight = new();
    readonly WheelSteps _wheel = new(WheelSteps.PageRest);
    double _beginTime;

    public Observable<Unit> OnSwipeLeft => _onSwipeLeft;
    public Observable<Unit> OnSwipeRight => _onSwipeRight;

    public void OnBeginDrag(PointerEvent pointer) => _beginTime = Clock.UnscaledTime;

    /// <summary>Only what takes drags hears of their ends.</summary>
    public void OnDrag(PointerEvent pointer) { }

    public void OnEndDrag(PointerEvent pointer)
    {
        var way = pointer.Position.X - pointer.PressPosition.X;
        if (Clock.UnscaledTime - _beginTime < ThresholdSenconds && Math.Abs(way) >= ThresholdDistance) Swipe(way);
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (_wheel.Take(pointer) is not 0 and var step) Swipe(-step);
    }

    void Swipe(float way) => (way < 0 ? _onSwipeLeft : _onSwipeRight).OnNext(Unit.Default);
}
