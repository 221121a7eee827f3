/*
 * Moves a content rectangle behind a window in answer to drags, the wheel, scrollbars and code
 * that sets a normalised position. Pointer events move the content as they arrive; OnLateUpdate
 * then measures the drag's speed or lets the content glide and spring back, and ends with Report,
 * which tells bars and listeners. Places are compared in the viewport's local space through _view
 * and _bounds. These hold only what the last UpdateBounds measured, so it has to run before
 * Excess, Normalized or ShownPart is asked.
 */
using System.Numerics;
using Pelso.Engine.Events;

namespace Pelso.Engine.Interface;

public enum MovementType
{
    /// <summary>No edges.</summary>
    Unrestricted,
    /// <summary>Can be pulled past its edges and springs back.</summary>
    Elastic,
    Clamped,
}

/// <summary>A window onto content that is larger: dragged, thrown and scrolled.</summary>
public class ScrollView : Component, IPotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    /// <summary>Slower than this, in units a second, is standing still.</summary>
    const float Rest = 1;

    [Field(Optional = true)] RectTransform? _content;
    [Field(Optional = true)] RectTransform? _viewport;
    [Field] bool _horizontal;
    [Field] bool _vertical = true;
    [Field] MovementType _movement = MovementType.Elastic;
    [Field] float _elasticity = .1f;
    [Field] bool _inertia = true;
    /// <summary>What is left of the speed after a second.</summary>
    [Field] float _deceleration = .135f;
    [Field] float _wheelStep = 60;
    [Field(Optional = true)] Scrollbar? _horizontalBar;
    [Field(Optional = true)] Scrollbar? _verticalBar;

    /// <summary>
    /// The first two are set when a drag begins. _lastPosition is where the content stood at the
    /// last Report, and FollowDrag takes the speed from it, so it must run before Report.
    /// </summary>
    Vector2 _pointerStart, _contentStart, _lastPosition;
    Area _view, _bounds, _lastView, _lastBounds;
    Vector2 _velocity;

    /// <summary>With the normalised position, after the content or the view has moved or changed its size.</summary>
    public event Action<Vector2>? ValueChanged;

    public RectTransform? Content { get => _content; set => _content = value; }
    public RectTransform Viewport => _viewport ?? Rect;
    public bool Horizontal { get => _horizontal; set => _horizontal = value; }
    public bool Vertical { get => _vertical; set => _vertical = value; }
    public MovementType Movement { get => _movement; set => _movement = value; }
    public float Elasticity { get => _elasticity; set => _elasticity = value; }
    public bool Inertia { get => _inertia; set => _inertia = value; }
    public bool IsDragging { get; private set; }

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => _velocity; set => _velocity = value; }

    /// <summary>0 at the left and lower end of the content, 1 at the right and upper one.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            UpdateBounds();
            return new(Normalized(0), Normalized(1));
        }
        set
        {
            for (var axis = 0; axis < 2; axis++) SetNormalized(axis, value[axis]);
        }
    }

    public float HorizontalNormalizedPosition { get => NormalizedPosition.X; set => SetNormalized(0, value); }
    public float VerticalNormalizedPosition { get => NormalizedPosition.Y; set => SetNormalized(1, value); }

    public virtual void StopMovement() => _velocity = Vector2.Zero;

    public virtual void OnPotentialDrag(PointerEvent pointer)
    {
        if (pointer.Button == 0) _velocity = Vector2.Zero;
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer.Button != 0 || _content == null) return;
        UpdateBounds();
        _pointerStart = ToView(pointer);
        _contentStart = _content.AnchoredPosition;
        IsDragging = true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging || _content == null) return;
        UpdateBounds();
        // Counted from where the drag began, not from the last event, so a pull past the edge is
        // undone by the same way back.
        var position = _contentStart + ToView(pointer) - _pointerStart;
        var offset = Excess(position - _content.AnchoredPosition);
        position += offset;
        // The offset has put the content at its edge; an elastic one is then let out again by less
        // than the pull. In a view of 100, a pull 30 too far leaves a gap of about 14.
        if (_movement == MovementType.Elastic)
            for (var axis = 0; axis < 2; axis++)
                if (offset[axis] != 0) position[axis] -= RubberBand(offset[axis], _view.Size[axis]);
        SetContentAnchoredPosition(position);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (pointer.Button == 0) IsDragging = false;
    }

    public virtual void OnScroll(PointerEvent pointer)
    {
        if (_content == null) return;
        UpdateBounds();
        var position = _content.AnchoredPosition + WheelWay(pointer.Scroll) * _wheelStep;
        // The whole excess is taken back even when the movement is elastic, so the wheel stops at
        // the edge: with 20 left to go, a step of 60 moves 20.
        SetContentAnchoredPosition(position + Excess(position - _content.AnchoredPosition));
        _velocity = Vector2.Zero;
    }

    protected override void OnEnabled()
    {
        if (_horizontalBar != null) _horizontalBar.ValueChanged += OnHorizontalBar;
        if (_verticalBar != null) _verticalBar.ValueChanged += OnVerticalBar;
    }

    protected override void OnDisabled()
    {
        IsDragging = false;
        _velocity = Vector2.Zero;
        if (_horizontalBar != null) _horizontalBar.ValueChanged -= OnHorizontalBar;
        if (_verticalBar != null) _verticalBar.ValueChanged -= OnVerticalBar;
    }

    protected override void OnLateUpdate()
    {
        if (_content == null) return;
        UpdateBounds();
        // FollowDrag divides by the delta, so a frame without time is left out, though changes are
        // still reported.
        if (Clock.UnscaledDelta > 0)
        {
            if (IsDragging) FollowDrag(Clock.UnscaledDelta);
            else Glide(Clock.UnscaledDelta);
        }
        Report();
    }

    /// <summary>Where a turn of the wheel sends the content. A strip that runs sideways takes the upright wheel too.</summary>
    protected virtual Vector2 WheelWay(Vector2 wheel) => new(_horizontal && !_vertical ? wheel.Y - wheel.X : -wheel.X, -wheel.Y);

    /// <summary>The part of a step that the content can make.</summary>
    protected virtual Vector2 Along(Vector2 step) => new(_horizontal ? step.X : 0, _vertical ? step.Y : 0);

    /// <summary>
    /// Drops the part of the step that Along refuses, then measures again so that Excess and Report
    /// go by the new place.
    /// </summary>
    protected virtual void SetContentAnchoredPosition(Vector2 position)
    {
        if (_content == null) return;
        var step = position - _content.AnchoredPosition;
        _content.AnchoredPosition = position - (step - Along(step));
        UpdateBounds();
    }

    /// <summary>To be called before anything is asked about places, since both rectangles may have changed.</summary>
    protected void UpdateBounds()
    {
        _view = Viewport.Area;
        if (_content == null)
        {
            _bounds = default;
            return;
        }
        var content = _content.Area;
        var first = Viewport.ToLocal(_content.ToWorld(content.Min));
        var second = Viewport.ToLocal(_content.ToWorld(content.Max));
        var min = Vector2.Min(first, second);
        var size = Vector2.Abs(second - first);
        // Short content counts as large as the view, laid out by its pivot.
        var excess = Vector2.Max(Vector2.Zero, _view.Size - size);
        // Content 60 high in a view of 100 gets all 40 missing units below it if its pivot is at
        // the top, and 20 on each side if it is in the middle.
        _bounds = new(min - excess * _content.Pivot, size + excess);
    }

    /// <summary>How far the content would lie inside an edge if it were moved by a step.</summary>
    protected virtual Vector2 Excess(Vector2 step)
    {
        if (_movement == MovementType.Unrestricted) return Vector2.Zero;
        var offset = Vector2.Zero;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!(axis == 0 ? _horizontal : _vertical)) continue;
            // A gap at the lower side makes low negative, one at the upper side makes high
            // positive, and adding the offset closes it. With a view from 0 to 100, bounds from
            // -200 to 100 and a step of -30, high is 30.
            var low = _view.Min[axis] - _bounds.Min[axis] - step[axis];
            var high = _view.Max[axis] - _bounds.Max[axis] - step[axis];
            // A list begins at the top and at the left, so these edges are kept first.
            if (axis == 0) offset[axis] = low < -.001f ? low : high > .001f ? high : 0;
            else offset[axis] = high > .001f ? high : low < -.001f ? low : 0;
        }
        return offset;
    }

    /// <summary>
    /// The result grows ever more slowly with the stretch and stays below the room. Math.Max keeps
    /// a view without size from dividing by zero.
    /// </summary>
    static float RubberBand(float stretch, float room) => (1 - 1 / (Math.Abs(stretch) * .55f / Math.Max(1, room) + 1)) * room * Math.Sign(stretch);

    void FollowDrag(float seconds)
    {
        if (!_inertia) return;
        var speed = (_content!.AnchoredPosition - _lastPosition) / seconds;
        // Goes only part of the way to this frame's speed, a sixth at 60 frames a second, so that
        // one uneven frame does not decide the throw.
        _velocity = Vector2.Lerp(_velocity, speed, Math.Clamp(seconds * 10, 0, 1));
    }

    void Glide(float seconds)
    {
        var offset = Excess(Vector2.Zero);
        if (offset == Vector2.Zero && _velocity == Vector2.Zero) return;
        var position = _content!.AnchoredPosition;
        for (var axis = 0; axis < 2; axis++)
        {
            var speed = _velocity[axis];
            if (_movement == MovementType.Elastic && offset[axis] != 0)
            {
                // The goal is worked out anew each frame from the present gap, so the spring still
                // ends at the edge if the content changes its size meanwhile.
                position[axis] = Spring.Damp(position[axis], position[axis] + offset[axis], ref speed, _elasticity, seconds);
                if (Math.Abs(speed) < Rest)
                {
                    speed = 0;
                    // Near its goal the spring only creeps, so the last half unit is taken at
                    // once; with no offset and no speed left, the next frame returns early.
                    if (Math.Abs(offset[axis]) < .5f) position[axis] = _content.AnchoredPosition[axis] + offset[axis];
                }
            }
            else if (_inertia)
            {
                // The power ties the loss to time and not to frames: at the default, a speed of
                // 1000 is down to 135 after a second at any frame rate.
                speed *= MathF.Pow(_deceleration, seconds);
                if (Math.Abs(speed) < Rest) speed = 0;
                position[axis] += speed * seconds;
            }
            else speed = 0;
            _velocity[axis] = speed;
        }
        if (_movement == MovementType.Clamped) position += Excess(position - _content.AnchoredPosition);
        SetContentAnchoredPosition(position);
    }

    /// <summary>Tells bars and listeners of what has changed since the last frame.</summary>
    protected void Report()
    {
        var position = _content!.AnchoredPosition;
        // A change of size alone counts too, since it shifts the normalised position and the thumb
        // though the content stays where it is.
        if (position == _lastPosition && _bounds == _lastBounds && _view == _lastView) return;
        (_lastPosition, _lastBounds, _lastView) = (position, _bounds, _view);
        _horizontalBar?.Show(Normalized(0), ShownPart(0));
        _verticalBar?.Show(Normalized(1), ShownPart(1));
        ValueChanged?.Invoke(new(Normalized(0), Normalized(1)));
    }

    float ShownPart(int axis)
    {
        var size = _bounds.Size[axis];
        // The bar's thumb gets shorter while the content is pulled past an edge.
        return size <= 0 ? 1 : Math.Clamp((_view.Size[axis] - Math.Abs(Excess(Vector2.Zero)[axis])) / size, 0, 1);
    }

    float Normalized(int axis)
    {
        var hidden = _bounds.Size[axis] - _view.Size[axis];
        // With nothing hidden there is no length to divide by, so only the two ends are told
        // apart. Otherwise, a view from 0 to 100 and bounds from -200 to 100 hide 200 and give 1,
        // the upper end.
        if (hidden <= .001f) return _view.Min[axis] > _bounds.Min[axis] ? 1 : 0;
        return (_view.Min[axis] - _bounds.Min[axis]) / hidden;
    }

    /// <summary>
    /// Goes past Along and Excess, so an axis that cannot be dragged can be set too, and a value
    /// outside 0 to 1 is not held back. Listeners hear of it at the next Report.
    /// </summary>
    void SetNormalized(int axis, float value)
    {
        if (_content == null) return;
        // Has to come before the measuring, so that the step is worked out from sizes that are
        // already laid out.
        LayoutQueue.Run();
        UpdateBounds();
        var hidden = _bounds.Size[axis] - _view.Size[axis];
        var step = _view.Min[axis] - value * hidden - _bounds.Min[axis];
        if (Math.Abs(step) < .01f) return;
        var position = _content.AnchoredPosition;
        position[axis] += step;
        _content.AnchoredPosition = position;
        _velocity[axis] = 0;
        UpdateBounds();
    }

    Vector2 ToView(PointerEvent pointer) => Viewport.ToLocal(pointer.ToWorld());

    void OnHorizontalBar(float value) => SetNormalized(0, value);
    void OnVerticalBar(float value) => SetNormalized(1, value);
}
