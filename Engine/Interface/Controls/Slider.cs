/*
 * Keeps a number between two limits and mirrors it in the anchors of a fill and a handle. Presses
 * and drags go through Move to NormalizedValue and Value and end in Set, which clamps, rounds,
 * stores, shows and notifies in that order. Limits set from code pass through Set too, so they can
 * change the value and raise ValueChanged.
 */
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

/// <summary>A value between two limits, set by dragging.</summary>
public class Slider : Selectable, IPotentialDragHandler, IDragHandler
{
    [Field(Optional = true)] RectTransform? _fill;
    [Field(Optional = true)] RectTransform? _handle;
    [Field] Direction _direction;
    [Field] float _min;
    [Field] float _max = 1;
    [Field] bool _wholeNumbers;
    [Field] float _value;

    public event Action<float>? ValueChanged;

    public float Min { get => _min; set => SetLimits(value, _max); }
    public float Max { get => _max; set => SetLimits(_min, value); }
    public float Value { get => _value; set => Set(value, true); }

    public float NormalizedValue
    {
        get => _max == _min ? 0 : (_value - _min) / (_max - _min);
        set => Value = _min + (_max - _min) * value;
    }

    int Axis => _direction is Direction.LeftToRight or Direction.RightToLeft ? 0 : 1;
    bool IsReversed => _direction is Direction.RightToLeft or Direction.TopToBottom;

    public void SetValueWithoutNotify(float value) => Set(value, false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Move(pointer);
    }

    public void OnPotentialDrag(PointerEvent pointer) => pointer.UseDragThreshold = false;
    public void OnDrag(PointerEvent pointer) => Move(pointer);

    protected override void OnStart() => Show();

    void SetLimits(float min, float max)
    {
        (_min, _max) = (min, max);
        Set(_value, true);
        // Set shows only a changed value, but the same value moves when its limits do: 5 lies at
        // 0.5 between 0 and 10, and at 0.25 between 0 and 20.
        Show();
    }

    void Set(float value, bool notify)
    {
        // Math.Clamp throws if the upper limit is below the lower one; with Min 5 and Max 1 this
        // yields 5.
        value = Math.Clamp(value, _min, Math.Max(_min, _max));
        if (_wholeNumbers) value = MathF.Round(value);
        if (value == _value) return;
        _value = value;
        Show();
        if (notify) ValueChanged?.Invoke(value);
    }

    void Move(PointerEvent pointer)
    {
        if (!IsInteractable || !IsActive || pointer.Button != 0) return;
        var track = (_handle ?? _fill)?.Parent as RectTransform ?? Rect;
        var area = track.Area;
        // The least length of 1 avoids a division by zero on a track without size. A pointer 50
        // along a track of 200 gives 0.25, or 0.75 when reversed.
        var part = Math.Clamp((track.ToLocal(pointer.ToWorld()) - area.Min)[Axis] / Math.Max(1, area.Size[Axis]), 0, 1);
        NormalizedValue = IsReversed ? 1 - part : part;
    }

    void Show()
    {
        var part = IsReversed ? 1 - NormalizedValue : NormalizedValue;
        // Reversed at 0.25, part is 0.75 and the fill spans 0.75 to 1.
        if (_fill != null) Span(_fill, IsReversed ? part : 0, IsReversed ? 1 : part);
        if (_handle != null) Span(_handle, part, part);
    }

    void Span(RectTransform rect, float from, float to)
    {
        var (min, max) = (rect.AnchorMin, rect.AnchorMax);
        min[Axis] = from;
        max[Axis] = to;
        (rect.AnchorMin, rect.AnchorMax) = (min, max);
    }
}
