/*
 * Arranges children on a circle round the middle of the group. Measure asks for room for the
 * circle and the largest child; Place gives a child its angle from its index, Interval, the shared
 * rotation and the extra angles so far, and turns it into a position. Subclasses bend this through
 * Interval, AdditionalAngleOf and OnPlaced. Both passes read the layout elements that
 * putChildrenUnderControl has gathered, so they rely on it having run. The angles that Place
 * stores stay readable until the children are gathered again.
 */
using System.Numerics;
using OskorUI.Utility;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Layout;

/// <summary>Lays its children on a circle round its middle. The angle 0 points to the right, and angles grow against the clock.</summary>
public abstract class RoundLayoutGroup : CustomLayoutGroupBase
{
    /// <summary>Larger than anything real.</summary>
    public const float InvalidDimension = 1_000_000;

    static readonly Vector2 NormalizedCenterPosition = new(.5f);

    [Field] float _radius;
    [Field] float _startingAngleAsDeg;
    [Field] float _intervalAngleAsDeg;

    readonly Dictionary<RectTransform, List<ILayoutElement>> _dictOfChildRectIndexedILayoutElementList = [];
    /// <summary>
    /// Ordered, because GetOffsetAngleAsRadOfElement looks an angle up by index as well as by
    /// child.
    /// </summary>
    readonly OrderedDictionary<RectTransform, double> _offsetAngleAsRadOfElementList = [];
    Action? _calculationForLimitRotationAngleOnRoundScroller;

    // Whoever sets one of these calls SetDirty.
    public float radius { get => _radius; set => _radius = value; }
    public float startingAngleAsDeg { get => _startingAngleAsDeg; set => _startingAngleAsDeg = value; }
    public float intervalAngleAsDeg { get => _intervalAngleAsDeg; set => _intervalAngleAsDeg = value; }
    public double totalRotationAngleAsRad { get; set; }

    public float diameter => _radius * 2;

    /// <summary>Without the rotation.</summary>
    public float firstElementAngleAsRad => 0;
    public float lastElementAngleAsRad { get; private set; }

    /// <summary>Radians between two neighbours.</summary>
    protected virtual double Interval => double.DegreesToRadians(_intervalAngleAsDeg);

    public void SetDirty() => setDirty();

    /// <summary>It is called after each layout.</summary>
    public void SetCalculationForLimitRotationAngleOnRoundScroller(Action? callback) => _calculationForLimitRotationAngleOnRoundScroller = callback;

    /// <summary>Whether the child had a layout element at the last layout.</summary>
    public bool IsUnderControl(RectTransform child) => _dictOfChildRectIndexedILayoutElementList.ContainsKey(child);

    /// <summary>With the rotation, as of the last layout; the index counts the children that were placed.</summary>
    public double GetOffsetAngleAsRadOfElement(int index) => _offsetAngleAsRadOfElementList.GetAt(index).Value;
    public double? GetOffsetAngleAsRadOfElement(RectTransform child) => _offsetAngleAsRadOfElementList.TryGetValue(child, out var angle) ? angle : null;

    public override void Measure(int axis)
    {
        base.Measure(axis);
        var (min, preferred) = (0f, 0f);
        foreach (var child in listOfChildRect)
        {
            var wish = WishOf(child, axis);
            (min, preferred) = (MathF.Max(min, wish.Min), MathF.Max(preferred, wish.Preferred));
        }
        // A child's middle lies on the circle, so half of it sticks out at either end: a radius of
        // 100 and a largest child of 40 need 240. The preferred size is kept from falling below
        // the minimum.
        setLayoutInputSize(axis, min + diameter, MathF.Max(min, preferred) + diameter);
    }

    public override void Place(int axis)
    {
        var (factor, added) = (getSizeFactor(axis), 0.0);
        foreach (var (index, child) in listOfChildRect.Index())
        {
            child.AnchorMin = child.AnchorMax = NormalizedCenterPosition;
            // A child skipped here gets no stored angle, size or position, though its anchors are
            // already set. Its index still counts, so its interval stays free on the circle.
            if (AdditionalAngleOf(_dictOfChildRectIndexedILayoutElementList.GetValueOrDefault(child)) is not { } additional) continue;
            var (size, position, wish) = (child.SizeDelta, child.AnchoredPosition, WishOf(child, axis));
            // The extra angle is added before use, so it moves this child too and not just the
            // later ones. With an interval of 30°, index 2, no rotation and extras of 10° in all,
            // the child lies at 70°.
            var angle = _offsetAngleAsRadOfElementList[child] = index * Interval + totalRotationAngleAsRad + (added += additional);
            size[axis] = float.Lerp(wish.Min, wish.Preferred, factor);
            position[axis] = (float)(_radius * (axis == 0 ? RoughlyMath.CosHasFallback(angle) : RoughlyMath.SinHasFallback(angle)));
            (child.SizeDelta, child.AnchoredPosition) = (size, position);
            OnPlaced(child, angle);
        }
        // Without the rotation, and counted over the whole list, skipped children included: three
        // children 30° apart with extras of 10° end at 70°.
        lastElementAngleAsRad = listOfChildRect.Count == 0 ? 0 : (float)(Interval * (listOfChildRect.Count - 1) + added);
        // The callback waits for the vertical pass, so that it runs once for both axes and finds
        // lastElementAngleAsRad up to date.
        if (axis == 0) return;
        driveLayoutElements();
        _calculationForLimitRotationAngleOnRoundScroller?.Invoke();
    }

    /// <summary>How much further a child with these layout elements moves itself and all later ones; none leaves it where it is.</summary>
    protected virtual float? AdditionalAngleOf(List<ILayoutElement>? elements) => 0;

    protected virtual void OnPlaced(RectTransform child, double angle) { }

    /// <summary>
    /// The starting angle is read once, here; from then on totalRotationAngleAsRad alone holds the
    /// rotation.
    /// </summary>
    protected override void OnCreated() => totalRotationAngleAsRad = double.DegreesToRadians(_startingAngleAsDeg);

    protected override void putChildrenUnderControl()
    {
        base.putChildrenUnderControl();
        _dictOfChildRectIndexedILayoutElementList.Clear();
        _offsetAngleAsRadOfElementList.Clear();
        // Children without an active layout element get no entry. AdditionalAngleOf then receives
        // null for them, and WishOf keeps their present size.
        foreach (var child in listOfChildRect)
            if (child.Object.Components.Where(static component => component.IsActive).OfType<ILayoutElement>().ToList() is [_, ..] elements)
                _dictOfChildRectIndexedILayoutElementList[child] = elements;
    }

    (float Min, float Preferred) WishOf(RectTransform child, int axis)
    {
        // Equal values make the Lerp in Place return the present size, whatever the factor, so an
        // axis that is not controlled stays as it is.
        var (min, preferred) = (child.SizeDelta[axis], child.SizeDelta[axis]);
        if (!controls(axis) || !_dictOfChildRectIndexedILayoutElementList.TryGetValue(child, out var elements)) return (min, preferred);
        if (axis == 0) OskorLayoutUtility.GetMinAndPreferredWidth(elements, out min, out preferred);
        else OskorLayoutUtility.GetMinAndPreferredHeight(elements, out min, out preferred);
        return (min, preferred);
    }
}
