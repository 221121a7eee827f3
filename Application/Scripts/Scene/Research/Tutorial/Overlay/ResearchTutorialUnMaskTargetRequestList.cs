using Pelso.Engine.Events;
using static Pelso.Scene.Research.Tutorial.ResearchDefinesTutorial;

namespace Pelso.Scene.Research.Tutorial;

/// <summary>A region of the request list, for a hole in the filter. Armed, it swallows every tap until one is over the real button.</summary>
public sealed class ResearchTutorialUnMaskTargetRequestList : Component, IPointerClickHandler
{
    [Field] UnMaskRequestListTargetType _unMaskTarget;
    [Field] OskorImage _image = null!;

    readonly List<RaycastHit> _hits = [];
    OskorButton? _overrideButton;
    Action? _action;

    public UnMaskRequestListTargetType MaskType => _unMaskTarget;
    public RectTransform RectTransform => Object.Rect;

    public void SetOverrideButton(OskorButton button) => _overrideButton = button;
    public void SetRaycast(bool isArmed) => _image.RaycastTarget = isArmed;

    public void SetButtonActionOneshot(Action action)
    {
        _action = action;
        SetRaycast(true);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        EventSystem.RaycastAll(pointer, _hits);
        if (!_hits.Exists(hit => hit.Object == _overrideButton?.Object)) return;
        SetRaycast(false);
        _action?.Invoke();
    }

    protected override void OnCreated() => SetRaycast(false);
}
