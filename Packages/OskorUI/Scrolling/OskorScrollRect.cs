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
    static readonly int DefaultExpectMaxNumberOfElements = 512;

    /// <summary>Slower than this, in units a second, centring is over.</summary>
    const float SettledSpeed = 1;

    [Field(Word = "layoutGroup", Optional = true)] LayoutGroup? _layoutGroupOfContent;
    [Field(Word = "centers")] bool _isEnabledSystemOfCenterOn;
    [Field] int _expectMaxNumberOfElements = DefaultExpectMaxNumberOfElements;
    [Field(Word = "centersAtStart")] bool _doAdjustingInitialPosition = true;
    [Field(Word = "startElement")] int _adjustingElementIndex = -1;

    ChainList<RectTransform> _elementsAsChainList = new(0);
    readonly HashSet<RectTransform> _elementsAsHashSet = [];
    ScrollViewInitializingState _initializingState;
    RectTransform? _catcher;
    Vector2 _targetPosition;

    public enum KindOfLayoutGroupOfContent { NotSpecified, Grid, Horizontal, Vertical }

    public LayoutGroup? layoutGroupOfContent => _layoutGroupOfContent;
    public KindOfLayoutGroupOfContent kindOfLayoutGroupOfContent => GetKindOfLayoutGroupOfContentCorresponding(_layoutGroupOfContent);
    public OskorGridLayoutGroup? layoutGroupAsGridOne => _layoutGroupOfContent as OskorGridLayoutGroup;
    public OskorHorizontalLayoutGroup? layoutGroupAsHorizontalOne => _layoutGroupOfContent as OskorHorizontalLayoutGroup;
    public OskorVerticalLayoutGroup? layoutGroupAsVerticalOne => _layoutGroupOfContent as OskorVerticalLayoutGroup;

    public Padding contentPadding => kindOfLayoutGroupOfContent == KindOfLayoutGroupOfContent.NotSpecified
        ? default
        : Padding.Of(_layoutGroupOfContent!.Padding);

    public Vector2 contentSpacingValue => _layoutGroupOfContent switch
    {
        GridLayoutGroup grid => grid.Spacing,
        LinearLayoutGroup { IsVertical: true } column => new(0, column.Spacing),
        LinearLayoutGroup row => new(row.Spacing, 0),
        _ => Vector2.Zero,
    };

    public bool isEnabledSystemOfCenterOn { get => _isEnabledSystemOfCenterOn; set => _isEnabledSystemOfCenterOn = value; }

    /// <summary>On the way to an element.</summary>
    public bool isCentering { get; private set; }

    public int numberOfElements => _elementsAsChainList.Count;
    public bool isActive => IsActive && Content != null;
    public bool isNotActive => !isActive;
    public bool isAbleToAddElements => _initializingState == ScrollViewInitializingState.CompletedInitializing && isActive;
    public bool isCompletedInitializing => isAbleToAddElements;
    public Vector2 viewportCenterPosition => Viewport.AnchoredPosition;

    public static KindOfLayoutGroupOfContent GetKindOfLayoutGroupOfContentCorresponding(object? layoutGroup) => layoutGroup switch
    {
        OskorGridLayoutGroup => KindOfLayoutGroupOfContent.Grid,
        OskorHorizontalLayoutGroup => KindOfLayoutGroupOfContent.Horizontal,
        OskorVerticalLayoutGroup => KindOfLayoutGroupOfContent.Vertical,
        _ => KindOfLayoutGroupOfContent.NotSpecified,
    };

    /// <summary>The element's slot, or -1 when it is there already or the view is not ready.</summary>
    public int AddElementOfContent(RectTransform? element) => isAbleToAddElements ? AddElementOfContentWithForcing(element) : -1;

    public int AddElementOfContentWithForcing(RectTransform? element)
    {
        if (Content == null || element == null || !_elementsAsHashSet.Add(element)) return -1;
        var slot = _elementsAsChainList.AddLast(element);
        element.SetParent(Content);
        element.Object.SetActive(true);
        return slot;
    }

    public bool RemoveElementOfContent(RectTransform? target, bool doDestroy)
    {
        if (Content == null || target == null || !_elementsAsHashSet.Remove(target)) return false;
        _elementsAsChainList.Remove(target);
        if (doDestroy) target.Object.Destroy();
        else target.SetParent(null);
        return true;
    }

    public void Cleanup()
    {
        foreach (var element in _elementsAsHashSet) element.Object.Destroy();
        _elementsAsChainList.Clear();
        _elementsAsHashSet.Clear();
    }

    /// <summary>Brings an element into the middle; one that is not there moves nothing.</summary>
    public void MoveToTarget(int nodeIndex, bool promptly)
    {
        if (getContentPositionForCenteringTargetNodeOnViewport(nodeIndex) is not { } position) return;
        // Past an edge it would only spring back.
        UpdateBounds();
        position += Excess(position - Content!.AnchoredPosition);
        if (promptly)
        {
            SetContentAnchoredPosition(position);
            return;
        }
        _targetPosition = position;
        isCentering = true;
    }

    public RectTransform GetNodeAt(int index) => _elementsAsChainList[index];

    public RectTransform? GetClosestNode() => GetClosestNode(out _);
    public RectTransform? GetClosestNode(out float distance) => GetClosestNodeIndex(out distance) is >= 0 and var index ? GetNodeAt(index) : null;
    public int CalcClosestNodeIndex() => GetClosestNodeIndex();
    public int CalcClosestNodeIndex(out float distanceToCatcherAsSqrMagnitude) => GetClosestNodeIndex(out distanceToCatcherAsSqrMagnitude);
    public int GetClosestNodeIndex() => GetClosestNodeIndex(out _);

    /// <summary>Of the element nearest to the middle, or -1; of two, the earlier one.</summary>
    public int GetClosestNodeIndex(out float distanceToCatcherAsSqrMagnitude)
    {
        distanceToCatcherAsSqrMagnitude = float.MaxValue;
        var closest = -1;
        var index = 0;
        for (var node = _elementsAsChainList.GetFirstNode(); node != null; node = _elementsAsChainList.GetNextNode(node), index++)
        {
            var distance = Vector3.DistanceSquared(node.element!.Position, _catcher!.Position);
            if (distance >= distanceToCatcherAsSqrMagnitude) continue;
            distanceToCatcherAsSqrMagnitude = distance;
            closest = index;
        }
        return closest;
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        base.OnEndDrag(pointer);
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
        _elementsAsChainList = new(_expectMaxNumberOfElements < 1 ? DefaultExpectMaxNumberOfElements : _expectMaxNumberOfElements);
        if (Content != null)
        {
            _targetPosition = Content.AnchoredPosition;
            foreach (var child in Content.Children.ToArray())
                if (child is RectTransform { Object.ActiveSelf: true } element) AddElementOfContentWithForcing(element);
        }
        _initializingState = ScrollViewInitializingState.Ignition;
        MakeCatcher();
    }

    protected override void OnLateUpdate()
    {
        if (_initializingState != ScrollViewInitializingState.CompletedInitializing) Initialize();
        else if (isCentering) Center();
        else base.OnLateUpdate();
    }

    void Initialize()
    {
        switch (_initializingState)
        {
            case ScrollViewInitializingState.Ignition:
                base.OnLateUpdate();
                _initializingState = ScrollViewInitializingState.RebuildingLayout;
                break;
            case ScrollViewInitializingState.RebuildingLayout when !LayoutQueue.IsRebuilding:
                _initializingState = ScrollViewInitializingState.CompletedRebuildingLayout;
                break;
            case ScrollViewInitializingState.CompletedRebuildingLayout:
                _initializingState = ScrollViewInitializingState.Initializing;
                break;
            case ScrollViewInitializingState.Initializing:
                if (_doAdjustingInitialPosition)
                    MoveToTarget(_adjustingElementIndex > 0 && _adjustingElementIndex < numberOfElements ? _adjustingElementIndex : 0, true);
                _initializingState = ScrollViewInitializingState.CompletedInitializing;
                break;
        }
    }

    /// <summary>The point of the viewport against which elements are measured.</summary>
    void MakeCatcher()
    {
        var catcher = new SceneObject("__catcher__", Viewport);
        catcher.Rect.SizeDelta = Vector2.One;
        catcher.Rect.AnchoredPosition = Viewport.AnchoredPosition;
        var element = catcher.Add<LayoutElement>();
        element.IgnoreLayout = true;
        element.LayoutPriority = 1;
        _catcher = catcher.Rect;
    }

    Vector2? getContentPositionForCenteringTargetNodeOnViewport(int i)
    {
        if (_catcher == null || i < 0 || i >= numberOfElements) return null;
        return Content!.AnchoredPosition - (MiddleInContent(GetNodeAt(i)) - MiddleInContent(_catcher));
    }

    Vector2 MiddleInContent(RectTransform rect) => Content!.ToLocal(rect.ToWorld(rect.Area.Center));

    void Center()
    {
        if (Clock.UnscaledDelta <= 0) return;
        var position = Content!.AnchoredPosition;
        var velocity = Velocity;
        var isSettled = true;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!(axis == 0 ? Horizontal : Vertical)) continue;
            var speed = velocity[axis];
            position[axis] = Spring.Damp(position[axis], _targetPosition[axis], ref speed, Elasticity, Clock.UnscaledDelta);
            if (System.Math.Abs(speed) < SettledSpeed) speed = 0;
            else isSettled = false;
            velocity[axis] = speed;
        }
        if (isSettled) isCentering = false;
        Velocity = isSettled ? Vector2.Zero : velocity;
        SetContentAnchoredPosition(position);
        Report();
    }
}
