/*
 * Extends a scroll view with a list of its elements and a spring that carries a chosen one to the
 * catcher. OnStart collects the content's children, and OnLateUpdate then goes through the
 * initializing states one a frame before normal work begins. MoveToTarget works out where the
 * content has to go and either puts it there at once or sets isCentering, after which Center moves
 * it frame by frame. The wheel and the end of a drag start such a move when centring is enabled,
 * and the beginning of a drag breaks it off.
 */
using System.Numerics;
using OskorUI.Layout;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>A scroll view that knows its elements and can bring each into the middle.</summary>
public class OskorScrollRect : ScrollView
{
    /// <summary>Slower than this, in units a second, centring is over.</summary>
    const float SettledSpeed = 1;

    [Field(Word = "layoutGroup", Optional = true)] LayoutGroup? _layoutGroupOfContent;
    [Field(Word = "centers")] bool _isEnabledSystemOfCenterOn;
    [Field] int _expectMaxNumberOfElements = ScrollElements.DefaultCapacity;
    [Field(Word = "centersAtStart")] bool _doAdjustingInitialPosition = true;
    [Field(Word = "startElement")] int _adjustingElementIndex = -1;

    readonly WheelSteps _wheel = new();
    /// <summary>
    /// A list has to exist before OnStart replaces it, since numberOfElements and the search for
    /// the closest element read it without a null check.
    /// </summary>
    ScrollElements _elements = new(1);
    ScrollViewInitializingState _initializingState;
    Vector2 _targetPosition;
    int _targetIndex;

    public enum KindOfLayoutGroupOfContent { NotSpecified, Grid, Horizontal, Vertical }

    public LayoutGroup? layoutGroupOfContent => _layoutGroupOfContent;
    public KindOfLayoutGroupOfContent kindOfLayoutGroupOfContent => GetKindOfLayoutGroupOfContentCorresponding(_layoutGroupOfContent);
    public OskorGridLayoutGroup? layoutGroupAsGridOne => _layoutGroupOfContent as OskorGridLayoutGroup;
    public OskorHorizontalLayoutGroup? layoutGroupAsHorizontalOne => _layoutGroupOfContent as OskorHorizontalLayoutGroup;
    public OskorVerticalLayoutGroup? layoutGroupAsVerticalOne => _layoutGroupOfContent as OskorVerticalLayoutGroup;

    /// <summary>
    /// The kind is something other than NotSpecified only when the group is one of the known types,
    /// and so not null; the ! below rests on that.
    /// </summary>
    public Padding contentPadding => kindOfLayoutGroupOfContent == KindOfLayoutGroupOfContent.NotSpecified
        ? default
        : Padding.Of(_layoutGroupOfContent!.Padding);

    /// <summary>
    /// The column case has to come before the row case, which takes every remaining linear group. A
    /// linear group has spacing along its own axis alone, so the other stays 0.
    /// </summary>
    public Vector2 contentSpacingValue => _layoutGroupOfContent switch
    {
        GridLayoutGroup grid => grid.Spacing,
        LinearLayoutGroup { IsVertical: true } column => new(0, column.Spacing),
        LinearLayoutGroup row => new(row.Spacing, 0),
        _ => Vector2.Zero,
    };

    public bool isEnabledSystemOfCenterOn { get => _isEnabledSystemOfCenterOn; set => _isEnabledSystemOfCenterOn = value; }

    /// <summary>On the way to an element.</summary>
    public bool isCentering { get; protected set; }

    /// <summary>The point against which elements are measured.</summary>
    public RectTransform? catcher { get; set; }

    public int numberOfElements => _elements.Count;
    public bool isActive => IsActive && Content != null;
    public bool isNotDragging => !IsDragging;
    public bool isNotActive => !isActive;
    public bool isAbleToAddElements => _initializingState == ScrollViewInitializingState.CompletedInitializing && isActive;
    public bool isCompletedInitializing => isAbleToAddElements;
    public virtual Vector2 viewportCenterPosition => Viewport.AnchoredPosition;

    /// <summary>-1 when there is no such element.</summary>
    public int indexOfWhichElementLocateToCenterOnViewportAtTheStart => _adjustingElementIndex is >= 0 and var index && index < numberOfElements ? index : -1;

    public static KindOfLayoutGroupOfContent GetKindOfLayoutGroupOfContentCorresponding(object? layoutGroup) => layoutGroup switch
    {
        OskorGridLayoutGroup => KindOfLayoutGroupOfContent.Grid,
        OskorHorizontalLayoutGroup => KindOfLayoutGroupOfContent.Horizontal,
        OskorVerticalLayoutGroup => KindOfLayoutGroupOfContent.Vertical,
        _ => KindOfLayoutGroupOfContent.NotSpecified,
    };

    /// <summary>The element's slot, or -1 when it is there already or the view is not ready.</summary>
    public int AddElementOfContent(RectTransform? element) => isAbleToAddElements ? AddElementOfContentWithForcing(element) : -1;

    /// <summary>
    /// Adds without asking whether the view is ready, which AddElementOfContent checks first.
    /// </summary>
    public int AddElementOfContentWithForcing(RectTransform? element) => _elements.Add(element, Content);
    public bool RemoveElementOfContent(RectTransform? target, bool doDestroy) => Content != null && _elements.Remove(target, doDestroy);
    public void Cleanup() => _elements.DestroyAll();

    /// <summary>Brings an element into the middle; one that is not there moves nothing.</summary>
    public void MoveToTarget(int nodeIndex, bool promptly)
    {
        // Null stands for an index out of range or a missing catcher, so callers may pass the -1
        // of an empty view or step past either end.
        if (getContentPositionForCenteringTargetNodeOnViewport(nodeIndex) is not { } position) return;
        // Past an edge it would only spring back.
        UpdateBounds();
        // Only the part of the way that the view can move along is kept. Where the content slides
        // along a line of 45°, a wish of (100, 0) becomes (50, 50).
        position = Content!.AnchoredPosition + Along(position - Content.AnchoredPosition);
        // Excess gets the step still to be made, not the position, and its answer is added as a
        // correction.
        position += Excess(position - Content.AnchoredPosition);
        if (promptly)
        {
            // No spring is needed here, so target and isCentering are left alone.
            SetContentAnchoredPosition(position);
            return;
        }
        (_targetPosition, _targetIndex) = (position, nodeIndex);
        // From the next late update on, Center takes the place of the ordinary scrolling.
        isCentering = true;
    }

    public RectTransform GetNodeAt(int index) => _elements[index];

    public RectTransform? GetClosestNode() => GetClosestNode(out _);
    public RectTransform? GetClosestNode(out float distance) => GetClosestNodeIndex(out distance) is >= 0 and var index ? GetNodeAt(index) : null;
    public int CalcClosestNodeIndex() => GetClosestNodeIndex();
    public int CalcClosestNodeIndex(out float distanceToCatcherAsSqrMagnitude) => GetClosestNodeIndex(out distanceToCatcherAsSqrMagnitude);
    public int GetClosestNodeIndex() => GetClosestNodeIndex(out _);

    /// <summary>Of the element nearest to the middle, or -1; of two, the earlier one.</summary>
    public int GetClosestNodeIndex(out float distanceToCatcherAsSqrMagnitude) => _elements.Closest(catcher, out distanceToCatcherAsSqrMagnitude);

    /// <summary>Where elements snap into the middle, a notch of the wheel brings the next one.</summary>
    public override void OnScroll(PointerEvent pointer)
    {
        // Pages in a ring are turned by whoever keeps them in it.
        if (_isEnabledSystemOfCenterOn && Movement == MovementType.Unrestricted) return;
        if (_isEnabledSystemOfCenterOn && GetClosestNodeIndex() is >= 0 and var closest)
        {
            // During a move the steps count from its target, so that quick notches add up: on the
            // way to 3 with 2 still closest, one more step leads to 4. Without a whole step
            // nothing moves, but the event still ends here.
            if (_wheel.Take(pointer) is not 0 and var step) MoveToTarget((isCentering ? _targetIndex : closest) + step, false);
            return;
        }
        // Free scrolling would be pulled back by a spring still under way, so that is ended first.
        isCentering = false;
        base.OnScroll(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
        // An empty view gives -1, which MoveToTarget ignores.
        if (_isEnabledSystemOfCenterOn) MoveToTarget(GetClosestNodeIndex(), false);
    }

    public override void OnBeginDrag(PointerEvent pointer)
    {
        // Whoever takes hold of the content wants it elsewhere.
        isCentering = false;
        base.OnBeginDrag(pointer);
    }

    protected override void OnStart()
    {
        _elements = new(_expectMaxNumberOfElements);
        // Elements already in the content are taken over before the state leaves its first value,
        // so the start position finds them.
        _elements.AddChildrenOf(Content);
        _initializingState = ScrollViewInitializingState.Ignition;
        // A catcher set from outside before the start is kept.
        catcher ??= MakeCatcher();
    }

    protected override void OnLateUpdate()
    {
        // Exactly one of the three moves the content in a frame. Center replaces the base update,
        // which would otherwise work on the same velocity and position.
        if (_initializingState != ScrollViewInitializingState.CompletedInitializing) Initialize();
        else if (isCentering) Center();
        else base.OnLateUpdate();
    }

    void Initialize()
    {
        if (_initializingState == ScrollViewInitializingState.Ignition) base.OnLateUpdate();
        // Without a valid start element the -1 is raised to 0, so the first element is centred.
        // With no elements 0 is out of range as well, and nothing moves.
        if (_initializingState == ScrollViewInitializingState.Initializing && _doAdjustingInitialPosition)
            MoveToTarget(System.Math.Max(indexOfWhichElementLocateToCenterOnViewportAtTheStart, 0), true);
        _initializingState = _initializingState.Next();
    }

    /// <summary>
    /// Makes a point of one unit that belongs to the viewport, so it stays put while the content
    /// moves beneath it. IgnoreLayout keeps layout groups from placing it. A subclass may return
    /// null, and then nothing can be centred.
    /// </summary>
    protected virtual RectTransform? MakeCatcher()
    {
        var point = new SceneObject("__catcher__", Viewport);
        point.Rect.SizeDelta = Vector2.One;
        point.Rect.AnchoredPosition = Viewport.AnchoredPosition;
        var element = point.Add<LayoutElement>();
        element.IgnoreLayout = true;
        element.LayoutPriority = 1;
        return point.Rect;
    }

    Vector2? getContentPositionForCenteringTargetNodeOnViewport(int i)
    {
        if (catcher == null || i < 0 || i >= numberOfElements) return null;
        // The content moves against the element's distance from the catcher: with the element's
        // middle at 300, the catcher's at 100 and the content at 0, it goes to -200.
        return Content!.AnchoredPosition - (MiddleInContent(GetNodeAt(i)) - MiddleInContent(catcher));
    }

    /// <summary>
    /// The way through world space is needed because an element and the catcher hang under
    /// different parents and have no common local coordinates.
    /// </summary>
    Vector2 MiddleInContent(RectTransform rect) => Content!.ToLocal(rect.ToWorld(rect.Area.Center));

    void Center()
    {
        // A frame without time has nothing to move. Unscaled time lets centring go on while the
        // game's clock is slowed or stopped.
        if (Clock.UnscaledDelta <= 0) return;
        var position = Content!.AnchoredPosition;
        // The spring starts with the velocity the content already has, so a flick runs on smoothly
        // into the centring.
        var velocity = Velocity;
        var isSettled = true;
        for (var axis = 0; axis < 2; axis++)
        {
            // A locked axis keeps its position and does not delay the end of the move.
            if (!(axis == 0 ? Horizontal : Vertical)) continue;
            var speed = velocity[axis];
            position[axis] = Spring.Damp(position[axis], _targetPosition[axis], ref speed, Elasticity, Clock.UnscaledDelta);
            if (System.Math.Abs(speed) < SettledSpeed) speed = 0;
            else isSettled = false;
            velocity[axis] = speed;
        }
        // The move ends once no free axis is faster than SettledSpeed; while one still is, the
        // other just has its speed set to 0.
        if (isSettled) isCentering = false;
        Velocity = isSettled ? Vector2.Zero : velocity;
        SetContentAnchoredPosition(position);
        // The base update does not run in this frame, so the report is made here.
        Report();
    }
}
