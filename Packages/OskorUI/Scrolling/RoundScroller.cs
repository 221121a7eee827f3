/*
 * Turns a RoundLayoutGroup by changing its total rotation, which the group reads at its next
 * layout. Drags and the wheel change the rotation directly or through MoveToTarget, and
 * OnLateUpdate goes on from there with inertia, centring or the spring back inside the limits.
 * After each layout the group calls RecalculateLimitRotationAngle, so the limits follow its
 * children. Between frames the pieces share the speed, the target angle and the last reported
 * rotation. OnStart has to run and the initializing states have to pass before anything moves by
 * itself.
 */
using System.Numerics;
using OskorUI.Layout;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace OskorUI;

/// <summary>Turns a round layout with the finger or the wheel, and can bring each of its elements to a catcher.</summary>
public class RoundScroller : Component, IPotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler
{
    /// <summary>Radians a second; slower is standing still.</summary>
    const double MinRotatingAnglePerFrameAsRad = 8.725e-5;

    /// <summary>So far past a limit, an elastic drag no longer follows the finger.</summary>
    const double MaxExceededRotationAngleAsDegWhenMovementTypeIsElastic = 25;

    /// <summary>
    /// Degrees, used as limits when movement is unrestricted. They are so large that Limited
    /// returns a real rotation unchanged.
    /// </summary>
    const double MaxRotationAngle = float.MaxValue, MinRotationAngle = float.MinValue;
    const float DefaultDecelerationRate = .135f;

    /// <summary>
    /// A wheel value of 1 turns by 10°, about .175 radians. Smaller changes than ValidDeltaInDouble
    /// are not reported, and a frame longer than LongestFrame seconds moves nothing, so a long halt
    /// causes no jump.
    /// </summary>
    const double WheelStep = 10 * Math.PI / 180, ValidDeltaInDouble = 1e-5, LongestFrame = .999;

    [Field] int _expectedMaxNumberOfElements = ScrollElements.DefaultCapacity;
    [Field(Word = "centers")] bool _isEnabledSystemOfCenterOn;
    [Field(Optional = true)] RectTransform? _catcher;
    [Field(Word = "movement")] MovementType _movementType = MovementType.Elastic;
    [Field] float _elasticity = .1f;
    [Field] bool _inertia = true;
    /// <summary>What is left of the speed after a second.</summary>
    [Field(Word = "deceleration")] float _decelerationRate = DefaultDecelerationRate;
    [Field(Word = "content")] RoundLayoutGroup _handlingLayoutGroup = null!;
    [Field] float _upperAngleMarginAsDeg;
    [Field] float _lowerAngleMarginAsDeg;
    [Field(Word = "startElement")] int _indexOfWhichElementLocateToCenterOnViewportAtTheStart = -1;

    readonly WheelSteps _wheel = new();
    ScrollElements _elements = null!;
    ScrollViewInitializingState _initializingState;
    /// <summary>
    /// The target is a total rotation of the group, not the angle of an element. The previous
    /// rotation is the one last reported, from which Move also measures the speed of a drag.
    /// </summary>
    double _rotatingAngleAsRadPerFrame, _prevRotationAngleAsRad, _targetAngleAsRad;
    int _targetIndex;
    Vector2 _prevPositionOnDrag;

    /// <summary>With the total rotation in radians, once in each frame in which it has changed.</summary>
    public event Action<float>? onValueChanged;

    public RectTransform? catcher { get => _catcher; set => _catcher = value; }
    public MovementType movementType { get => _movementType; set => _movementType = value; }
    public float elasticity { get => _elasticity; set => _elasticity = value; }
    public bool inertia { get => _inertia; set => _inertia = value; }
    public float decelerationRate { get => _decelerationRate; set => _decelerationRate = value; }
    public float upperAngleMarginAsDeg { get => _upperAngleMarginAsDeg; set => _upperAngleMarginAsDeg = value; }
    public float lowerAngleMarginAsDeg { get => _lowerAngleMarginAsDeg; set => _lowerAngleMarginAsDeg = value; }
    public RoundLayoutGroup handlingLayoutGroup { get => _handlingLayoutGroup; set => _handlingLayoutGroup = value; }

    /// <summary>Each layout sets them anew.</summary>
    public double upperLimitRotationAngleAsDeg { get; set; }
    public double lowerLimitRotationAngleAsDeg { get; set; }

    public RectTransform content => _handlingLayoutGroup.Rect;
    public bool isEnabledSystemOfCenterOn => _isEnabledSystemOfCenterOn;
    public bool isDragging { get; private set; }
    public bool isNotDragging => !isDragging;
    public bool isActive => IsActive;
    public bool isNotActive => !isActive;
    public bool isCentering { get; private set; }
    public bool isAbleToAddElements => _initializingState == ScrollViewInitializingState.CompletedInitializing && IsActive;
    public bool isCompletedInitializing => isAbleToAddElements;
    public int numberOfElements => _elements.Count;
    public double upperLimitRotationAngleAsRad => double.DegreesToRadians(upperLimitRotationAngleAsDeg);
    public double lowerLimitRotationAngleAsRad => double.DegreesToRadians(lowerLimitRotationAngleAsDeg);

    /// <summary>-1 when there is no such element.</summary>
    public int indexOfWhichElementLocateToCenterOnViewportAtTheStart =>
        _indexOfWhichElementLocateToCenterOnViewportAtTheStart is >= 0 and var index && index < numberOfElements ? index : -1;

    /// <summary>Radians a second.</summary>
    public double rotatingAngleAsRadPerFrame => _rotatingAngleAsRadPerFrame;

    public double totalRotationAngleAsRad
    {
        get => _handlingLayoutGroup.totalRotationAngleAsRad;
        private set
        {
            // An unchanged value asks for no new layout, so a scroller at rest costs none.
            if (value == totalRotationAngleAsRad) return;
            _handlingLayoutGroup.totalRotationAngleAsRad = value;
            _handlingLayoutGroup.SetDirty();
        }
    }

    Vector2 Center => content.Position.AsVector2();

    /// <summary>The shorter turn from one direction to another, as seen from the centre; half a circle is π.</summary>
    public static double CalcRotationAngleAsRad(Vector2 center, Vector2 start, Vector2 end)
    {
        var (from, to) = (start - center, end - center);
        // The sign of the cross product gives the direction, positive against the clock: from (1,
        // 0) to (0, 1) it is 1 with a dot product of 0, which makes π/2.
        var cross = from.X * to.Y - from.Y * to.X;
        // A cross product of 0 means both lie on one line. Opposite directions then give π
        // whatever the sign of the zero, and equal ones, or a point on the centre itself, give 0.
        return cross != 0 ? Math.Atan2(cross, Vector2.Dot(from, to)) : Vector2.Dot(from, to) < 0 ? Math.PI : 0;
    }

    /// <summary>The element's slot, or -1 when it is there already or the scroller is not ready.</summary>
    public int AddElementOfContent(RectTransform? element) => isAbleToAddElements ? AddElementOfContentWithForcing(element) : -1;

    public bool RemoveElementOfContent(RectTransform? element, bool doDestroy) => IsActive && _elements.Remove(element, doDestroy);
    public bool RemoveAt(int index, bool doDestroy) => index >= 0 && index < numberOfElements && RemoveElementOfContent(GetNodeAt(index), doDestroy);
    public void Cleanup() => _elements.DestroyAll();
    public RectTransform GetNodeAt(int index) => _elements[index];
    public RectTransform? GetClosestNode() => GetClosestNode(out _);
    public RectTransform? GetClosestNode(out float squaredDistance) => GetClosestNodeIndex(out squaredDistance) is >= 0 and var index ? GetNodeAt(index) : null;
    public int GetClosestNodeIndex() => CalcClosestNodeIndex();
    public int GetClosestNodeIndex(out float squaredDistance) => CalcClosestNodeIndex(out squaredDistance);
    public int CalcClosestNodeIndex() => CalcClosestNodeIndex(out _);

    /// <summary>-1 without elements. When a spiral hides them all, the one at the end towards which it was turned.</summary>
    public int CalcClosestNodeIndex(out float squaredDistance)
    {
        var closest = _elements.Closest(_catcher, out squaredDistance);
        // From a squared distance of 1,000,000 on, a distance of 1000, the result does not count
        // as near. A negative rotation brings the later elements forward, so the last one is
        // chosen then, and otherwise the first.
        return closest < 0 || squaredDistance < RoundLayoutGroup.InvalidDimension ? closest : totalRotationAngleAsRad < 0 ? numberOfElements - 1 : 0;
    }

    /// <summary>Turns an element to the catcher; one that is not there moves nothing.</summary>
    public void MoveToTarget(int nodeIndex, bool promptly)
    {
        if (nodeIndex < 0 || nodeIndex >= numberOfElements || _catcher == null) return;
        // The stored angles are those of the last layout, so waiting layouts run before one is
        // read.
        LayoutQueue.Run();
        // Children that the group did not place have no angle and cannot be turned to.
        if (_handlingLayoutGroup.GetOffsetAngleAsRadOfElement(GetNodeAt(nodeIndex)) is not { } present) return;
        // The catcher's direction less the element's present angle, which already holds the
        // rotation. With the catcher on the right and the element at 60° the turn is -60°. In an
        // unrestricted ring a turn of -660° is then shortened to 60°.
        var turn = CalcRotationAngleAsRad(Center, Center + Vector2.UnitX, _catcher.Position.AsVector2()) - present;
        // An endless ring would otherwise unwind every turn that it has made.
        if (_movementType == MovementType.Unrestricted && _handlingLayoutGroup is RingLayoutGroup) turn = Math.IEEERemainder(turn, Math.Tau);
        (_targetAngleAsRad, _targetIndex, isCentering) = (totalRotationAngleAsRad + turn, nodeIndex, !promptly);
        // The other case is left to Move, which springs to the target as long as isCentering is
        // set.
        if (promptly) totalRotationAngleAsRad = _targetAngleAsRad;
    }

    public void StopMovement() => (_rotatingAngleAsRadPerFrame, isCentering) = (0, false);

    /// <summary>
    /// The last element reaches angle 0 when the group is turned back by its own angle. Four
    /// elements 30° apart with margins of 5° therefore give limits from -95° to 5°.
    /// </summary>
    public void RecalculateLimitRotationAngle() => (lowerLimitRotationAngleAsDeg, upperLimitRotationAngleAsDeg) = _movementType == MovementType.Unrestricted
        ? (MinRotationAngle, MaxRotationAngle)
        : (-double.RadiansToDegrees(_handlingLayoutGroup.lastElementAngleAsRad) - _lowerAngleMarginAsDeg,
            double.RadiansToDegrees(_handlingLayoutGroup.firstElementAngleAsRad) + _upperAngleMarginAsDeg);

    public void OnPotentialDrag(PointerEvent pointer)
    {
        // A press stops the spin and notes where the pointer is, so the first OnDrag measures from
        // there. Centring goes on until a drag really begins.
        if (pointer.Button == 0) (_rotatingAngleAsRadPerFrame, _prevPositionOnDrag) = (0, pointer.ToWorld());
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer.Button == 0) (isDragging, isCentering) = (true, false);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!isDragging || pointer.Button != 0) return;
        var (turn, total) = (CalcRotationAngleAsRad(Center, _prevPositionOnDrag, pointer.ToWorld()), totalRotationAngleAsRad);
        // Grip falls from 1 at the limit to 0 at 25° beyond it. At 5° it is .8, and cubed about
        // .51, so the group follows roughly half the turn of the finger. Inside the limits it is 1
        // and changes nothing.
        var grip = 1 - Math.Min(double.RadiansToDegrees(Math.Abs(total - Limited(total))) / MaxExceededRotationAngleAsDegWhenMovementTypeIsElastic, 1);
        totalRotationAngleAsRad = _movementType == MovementType.Clamped ? Limited(total + turn) : total + turn * grip * grip * grip;
        // Each event measures from the one before, so small turns add up to more than the half
        // circle that CalcRotationAngleAsRad can return.
        _prevPositionOnDrag = pointer.ToWorld();
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (pointer.Button != 0) return;
        isDragging = false;
        if (_isEnabledSystemOfCenterOn) MoveToTarget(CalcClosestNodeIndex(), false);
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (_isEnabledSystemOfCenterOn && CalcClosestNodeIndex() is >= 0 and var closest)
        {
            var step = _wheel.Take(pointer);
            if (step == 0) return;
            // During a move the steps count from its target and not from the closest element, so
            // quick notches are not lost.
            var next = (isCentering ? _targetIndex : closest) + step;
            // An unrestricted scroller goes round: of 5 elements, -1 becomes 4 and 5 becomes 0.
            // Otherwise an index past the end is ignored by MoveToTarget.
            MoveToTarget(_movementType == MovementType.Unrestricted ? (next + numberOfElements) % numberOfElements : next, false);
            return;
        }
        // A remaining spin or spring would work against the wheel in the next frame.
        StopMovement();
        // Scrolling by 1 in Y adds 10° and by 1 in X takes 10° away. Limited applies to elastic
        // movement too, so the wheel does not go past a limit.
        totalRotationAngleAsRad = Limited(totalRotationAngleAsRad - (pointer.Scroll.X - pointer.Scroll.Y) * WheelStep);
    }

    protected int AddElementOfContentWithForcing(RectTransform? element) => _elements.Add(element, content);

    /// <summary>
    /// The list is made at creation, so that numberOfElements and GetNodeAt have one to read before
    /// OnStart fills it.
    /// </summary>
    protected override void OnCreated() => _elements = new(_expectedMaxNumberOfElements);

    protected override void OnStart()
    {
        _elements.AddChildrenOf(content);
        _initializingState = ScrollViewInitializingState.Ignition;
        _handlingLayoutGroup.SetCalculationForLimitRotationAngleOnRoundScroller(RecalculateLimitRotationAngle);
    }

    /// <summary>
    /// Neither a drag nor a spin carries over to the next enabling.
    /// </summary>
    protected override void OnDisabled() => (isDragging, _rotatingAngleAsRadPerFrame) = (false, 0);

    protected override void OnLateUpdate()
    {
        if (_initializingState != ScrollViewInitializingState.CompletedInitializing)
        {
            Initialize();
            return;
        }
        if (Clock.UnscaledDelta is > 0 and var seconds && seconds <= LongestFrame) Move(seconds);
        // The previous rotation moves on only with a report, so changes too small for one add up
        // until they are large enough.
        if (Math.Abs(totalRotationAngleAsRad - _prevRotationAngleAsRad) < ValidDeltaInDouble) return;
        _prevRotationAngleAsRad = totalRotationAngleAsRad;
        onValueChanged?.Invoke((float)totalRotationAngleAsRad);
    }

    void Initialize()
    {
        if (_initializingState == ScrollViewInitializingState.Initializing)
        {
            // Taken before the start element is turned to, so the starting rotation itself is not
            // reported but that turn is.
            _prevRotationAngleAsRad = totalRotationAngleAsRad;
            // A layout may have passed before OnStart set the callback, so the limits are worked
            // out here once.
            RecalculateLimitRotationAngle();
            // Without a valid start element the index is -1 and the group keeps its starting
            // rotation.
            MoveToTarget(indexOfWhichElementLocateToCenterOnViewportAtTheStart, true);
        }
        _initializingState = _initializingState.Next();
    }

    void Move(double seconds)
    {
        var total = totalRotationAngleAsRad;
        // The order sets what comes first: the finger, then centring, then the way back inside the
        // limits, and free running last.
        if (isDragging)
        {
            var present = (total - _prevRotationAngleAsRad) / seconds;
            // OnDrag does the turning; here only the speed for the release is followed, smoothed
            // so that one uneven frame counts little. A frame of .02 seconds takes over a fifth of
            // the difference, one of .1 or more all of it.
            if (_inertia) _rotatingAngleAsRadPerFrame = double.Lerp(_rotatingAngleAsRadPerFrame, present, Math.Min(seconds * 10, 1));
        }
        else if (isCentering) isCentering = !SpringTo(_targetAngleAsRad, seconds);
        else if (numberOfElements == 0) _rotatingAngleAsRadPerFrame = 0;
        else if (_movementType == MovementType.Elastic && total != Limited(total)) SpringTo(Limited(total), seconds);
        else
        {
            // The power makes the slowing independent of the frame rate: at a rate of .135, half a
            // second leaves about .37 of the speed and a whole one .135. With centring enabled
            // there is no free spin.
            _rotatingAngleAsRadPerFrame = _inertia && !_isEnabledSystemOfCenterOn ? _rotatingAngleAsRadPerFrame * Math.Pow(_decelerationRate, seconds) : 0;
            if (Math.Abs(_rotatingAngleAsRadPerFrame) < MinRotatingAnglePerFrameAsRad) _rotatingAngleAsRadPerFrame = 0;
            total += _rotatingAngleAsRadPerFrame * seconds;
            totalRotationAngleAsRad = _movementType == MovementType.Clamped ? Limited(total) : total;
        }
    }

    /// <returns>whether it has arrived</returns>
    bool SpringTo(double goal, double seconds)
    {
        var next = Spring.Damp(totalRotationAngleAsRad, goal, ref _rotatingAngleAsRadPerFrame, _elasticity, double.PositiveInfinity, seconds);
        // Speed and distance both have to be small, since the spring may pass the goal fast or be
        // slow while still far from it.
        var hasArrived = Math.Abs(_rotatingAngleAsRadPerFrame) < MinRotatingAnglePerFrameAsRad && Math.Abs(goal - next) < MinRotatingAnglePerFrameAsRad;
        if (hasArrived) _rotatingAngleAsRadPerFrame = 0;
        // Landing on the goal exactly matters: Move compares the rotation with its limit by !=,
        // and a remainder would start the spring again in every frame.
        totalRotationAngleAsRad = hasArrived ? goal : next;
        return hasArrived;
    }

    /// <summary>
    /// The lower limit is applied last, so it wins if negative margins make the two cross.
    /// </summary>
    double Limited(double angle) => Math.Max(lowerLimitRotationAngleAsRad, Math.Min(upperLimitRotationAngleAsRad, angle));
}

/// <summary>
/// Adds nothing of its own: MoveToTarget tells a ring by the type of the layout group and not by
/// that of the scroller.
/// </summary>
public sealed class RingScroller : RoundScroller;

public sealed class SpiralScroller : RoundScroller;
