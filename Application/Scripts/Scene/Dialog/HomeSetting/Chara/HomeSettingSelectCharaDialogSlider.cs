using System.Numerics;
using Pelso.Engine.Events;

namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Lies over the panels: it reports swipes, and hands a plain tap on to the button below.</summary>
public sealed class HomeSettingSelectCharaDialogSlider : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IPointerClickHandler
{
    const float DRAG_POINT_VALUE = 200;

    readonly List<RaycastHit> _raycastResults = [];
    List<OskorButton> _clickTargetButtons = [];
    bool _isDrag;
    Vector2 _dragStart;

    /// <summary>Is told whether the swipe went to the right.</summary>
    public Action<bool>? ActionSlider { get; set; }

    public void SetButtonTarget(IEnumerable<OskorButton> buttons) => _clickTargetButtons = [.. buttons];

    public void OnBeginDrag(PointerEvent pointer) => (_isDrag, _dragStart) = (true, pointer.Position);

    // Only what handles a drag is told of its beginning and its end.
    public void OnDrag(PointerEvent pointer) { }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (Vector2.Distance(_dragStart, pointer.Position) > DRAG_POINT_VALUE) ActionSlider?.Invoke(_dragStart.X < pointer.Position.X);
        _isDrag = false;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_isDrag) return;
        _raycastResults.Clear();
        EventSystem.RaycastAll(pointer, _raycastResults);
        _raycastResults.Select(static hit => hit.Object.GetComponentInParent<OskorButton>()).OfType<OskorButton>()
            .FirstOrDefault(_clickTargetButtons.Contains)?.OnPointerClick(pointer);
    }
}
