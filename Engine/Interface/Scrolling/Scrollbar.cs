using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

public enum Direction { LeftToRight, RightToLeft, BottomToTop, TopToBottom }

/// <summary>A thumb on a track, as long as the part that is seen.</summary>
public class Scrollbar : Selectable, IPotentialDragHandler, IDragHandler
{
    [Field] RectTransform _handle = null!;
    [Field(Optional = true)] SceneObject? _track;
    [Field] Direction _direction = Direction.BottomToTop;
    [Field] float _value;
    [Field] float _thumb = .2f;
    /// <summary>Whether it is seen only while there is more than fits.</summary>
    [Field] bool _hides = true;

    float _grip;

    /// <summary>Only when the player moves it.</summary>
    public event Action<float>? ValueChanged;

    public float Value
    {
        get => _value;
        set => Show(value, _thumb);
    }

    /// <summary>Length of the thumb as part of the track.</summary>
    public float Thumb { get => _thumb; set => Show(_value, value); }

    int Axis => _direction is Direction.LeftToRight or Direction.RightToLeft ? 0 : 1;
    bool IsReversed => _direction is Direction.RightToLeft or Direction.TopToBottom;

    public void Show(float value, float thumb)
    {
        _value = Math.Clamp(value, 0, 1);
        _thumb = Math.Clamp(thumb, 0, 1);
        var min = (IsReversed ? 1 - _value : _value) * (1 - _thumb);
        var (from, to) = (_handle.AnchorMin, _handle.AnchorMax);
        from[Axis] = min;
        to[Axis] = min + _thumb;
        (_handle.AnchorMin, _handle.AnchorMax) = (from, to);
        var isSeen = !_hides || _thumb < .999f;
        _handle.Object.SetActive(isSeen);
        _track?.SetActive(isSeen);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsInteractable || pointer.Button != 0) return;
        var place = PlaceOf(pointer);
        var min = _handle.AnchorMin[Axis];
        // On the thumb it is held where it was gripped, beside it the thumb jumps to the pointer.
        _grip = place >= min && place <= min + _thumb ? place - min : _thumb / 2;
        Move(place);
    }

    public void OnPotentialDrag(PointerEvent pointer) => pointer.UseDragThreshold = false;

    public void OnDrag(PointerEvent pointer)
    {
        if (IsInteractable && pointer.Button == 0) Move(PlaceOf(pointer));
    }

    protected override void OnStart() => Show(_value, _thumb);

    void Move(float place)
    {
        if (_thumb >= 1) return;
        var value = Math.Clamp((place - _grip) / (1 - _thumb), 0, 1);
        if (IsReversed) value = 1 - value;
        if (value == _value) return;
        Show(value, _thumb);
        ValueChanged?.Invoke(_value);
    }

    /// <summary>As part of the track.</summary>
    float PlaceOf(PointerEvent pointer)
    {
        var track = _handle.Parent as RectTransform ?? Rect;
        var area = track.Area;
        return (track.ToLocal(pointer.ToWorld()) - area.Min)[Axis] / Math.Max(1, area.Size[Axis]);
    }
}
