using Pelso.Engine.Events;

namespace Pelso.Scene.Adv;

/// <summary>Lies on the tap area over a list of the stage, which no pointer reaches. A tap on it still turns the page.</summary>
public sealed class AdvScrollRelay : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    ScrollView _list = null!;

    public void Cover(ScrollView list)
    {
        _list = list;
        Object.SetActive(true);
    }

    public void OnBeginDrag(PointerEvent pointer) => _list.OnBeginDrag(pointer);

    public void OnDrag(PointerEvent pointer) => _list.OnDrag(pointer);

    public void OnEndDrag(PointerEvent pointer) => _list.OnEndDrag(pointer);

    public void OnScroll(PointerEvent pointer) => _list.OnScroll(pointer);

    protected override void OnLateUpdate()
    {
        if (_list.IsDestroyed || !_list.IsActive) Object.SetActive(false);
        else (Transform.Position, Rect.SizeDelta) = (new(_list.Rect.ToWorld(_list.Rect.Area.Center), 0), _list.Rect.Size);
    }
}
