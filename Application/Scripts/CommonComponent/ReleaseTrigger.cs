using Pelso.Engine.Events;

namespace Pelso.CommonComponent;

/// <summary>Tells when the finger that pressed the control beside it is lifted, wherever that is.</summary>
public sealed class ReleaseTrigger : Component, IPointerUpHandler
{
    readonly Subject<Unit> _onRelease = new();

    public Observable<Unit> OnRelease => _onRelease;

    public void OnPointerUp(PointerEvent pointer) => _onRelease.OnNext(Unit.Default);
}
