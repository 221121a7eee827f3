/*
 * Steps a frame loop with hand-made touches over two squares on a canvas and compares the pointer
 * events that reach their objects. The constructor builds the scene and gives both squares one
 * shared list, so that the order of events across objects can be checked as well. Touch runs one
 * frame with one touch phase, and Tap is a press and a release made of two such frames. Dispose
 * empties the static world, so that no scene reaches into the next test.
 */
using System.Numerics;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;

namespace Pelso.Engine.Tests.Events;

public sealed class PointerTests : IDisposable
{
    /// <summary>Writes down what happens to its object.</summary>
    sealed class Witness : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler, IPointerClickHandler
    {
        public List<string> Seen { get; set; } = [];

        public void OnPointerEnter(PointerEvent pointer) => Add("enter");
        public void OnPointerExit(PointerEvent pointer) => Add("exit");
        public void OnPointerDown(PointerEvent pointer) => Add("down");
        public void OnPointerUp(PointerEvent pointer) => Add("up");
        public void OnPointerClick(PointerEvent pointer) => Add($"click {pointer.ClickCount}");

        void Add(string what) => Seen.Add($"{Object.Name} {what}");
    }

    sealed class DragWitness : Component, IPotentialDragHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IDropHandler
    {
        public List<string> Seen { get; set; } = [];

        public void OnPotentialDrag(PointerEvent pointer) => Seen.Add("may drag");
        public void OnBeginDrag(PointerEvent pointer) => Seen.Add("begin");
        public void OnDrag(PointerEvent pointer) => Seen.Add($"drag {pointer.Delta.X}");
        public void OnEndDrag(PointerEvent pointer) => Seen.Add("end");
        public void OnDrop(PointerEvent pointer) => Seen.Add("drop");
    }

    /// <summary>
    /// The middles of the two squares: Place puts them 100 to either side of (667, 375), the middle
    /// of the screen size that the constructor sets.
    /// </summary>
    static readonly Vector2 OnLeft = new(567, 375), OnRight = new(767, 375);

    readonly FrameLoop _loop = new();
    readonly List<string> _seen = [];
    readonly SceneObject _canvas, _left, _right;

    public PointerTests()
    {
        Screen.Set(1334, 750);
        _canvas = new("canvas");
        _canvas.Add<Canvas>();
        _canvas.Add<GraphicRaycaster>();
        _canvas.Add<EventSystem>();
        _left = Place("left", -100);
        _right = Place("right", 100);
    }

    public void Dispose() => World.Clear();

    SceneObject Place(string name, float x)
    {
        var place = new SceneObject(name, _canvas.Transform);
        place.Rect.SizeDelta = new(100, 100);
        place.Rect.AnchoredPosition = new(x, 0);
        place.Add<Image>();
        place.Add<Witness>().Seen = _seen;
        return place;
    }

    void Touch(Vector2 place, TouchPhase phase, double seconds = 1 / 30.0) => _loop.Step(seconds, new() { Touches = [new(0, place, phase)] });

    /// <summary>
    /// The time passes before the press, so it is the pause since the last release; the release
    /// follows 1/30 of a second after the press.
    /// </summary>
    void Tap(Vector2 place, double later = 1 / 30.0)
    {
        Touch(place, TouchPhase.Began, later);
        Touch(place, TouchPhase.Ended);
    }

    [Fact]
    public void A_tap_is_told_in_its_order()
    {
        Tap(OnLeft);
        Assert.Equal(["left enter", "left down", "left up", "left click 1", "left exit"], _seen);
    }

    [Fact]
    public void Only_quick_taps_are_counted_together()
    {
        Tap(OnLeft);
        Tap(OnLeft, .2);
        Tap(OnLeft, .35);
        Tap(OnRight, .1);
        // A pause of .2 lets the count go on and .35 starts it anew. The last tap comes after just
        // .1 but hits another object, so it counts as 1.
        Assert.Equal(["left click 1", "left click 2", "left click 1", "right click 1"], _seen.Where(seen => seen.Contains("click")));
    }

    [Fact]
    public void A_touch_that_ends_elsewhere_is_no_tap()
    {
        Touch(OnLeft, TouchPhase.Began);
        Touch(OnRight, TouchPhase.Moved);
        Touch(OnRight, TouchPhase.Ended);
        // The release goes to the square that took the press, although the pointer is over the
        // other one by then, and no click follows.
        Assert.Equal(["left enter", "left down", "left exit", "right enter", "left up", "right exit"], _seen);
    }

    [Fact]
    public void What_is_dragged_takes_the_touch_from_what_lies_on_it()
    {
        // The canvas is the parent of the square, so it hears of the drag although the press hits
        // the square.
        var drag = _canvas.Add<DragWitness>();
        drag.Seen = _seen;
        Touch(OnLeft, TouchPhase.Began);
        Touch(OnLeft + new Vector2(9, 0), TouchPhase.Moved);
        Touch(OnLeft + new Vector2(19, 0), TouchPhase.Moved);
        Touch(OnLeft + new Vector2(19, 0), TouchPhase.Ended);
        // Moving 9 is too little to begin a drag, 19 from the press is enough. The square then
        // gets its up early and no click, and the drag reports 19 - 9 = 10, the step since the
        // frame before.
        Assert.Equal(["left enter", "left down", "may drag", "begin", "left up", "drag 10", "drop", "end", "left exit"], _seen);
    }

    [Fact]
    public void Masks_and_groups_keep_touches_away()
    {
        var mask = new SceneObject("mask", _canvas.Transform);
        mask.Rect.SizeDelta = new(200, 20);
        mask.Rect.AnchoredPosition = new(100, -40);
        mask.Add<Mask>();
        // Touch places count upwards, so the mask spans 325 to 345 in height while the square
        // keeps 325 to 425. A tap at 375 hits the square outside the mask, one at 335 inside it.
        _right.Transform.SetParent(mask.Transform, keepWorld: true);
        Tap(OnRight);
        Assert.Empty(_seen);
        Tap(OnRight - new Vector2(0, 40));
        Assert.Contains("right click 1", _seen);
        _left.Add<CanvasGroup>().BlocksRaycasts = false;
        _seen.Clear();
        Tap(OnLeft);
        Assert.Empty(_seen);
    }

    [Fact]
    public void A_still_screen_allocates_nothing()
    {
        _left.Add<Button>();
        var text = new SceneObject("text", _canvas.Transform).Add<Text>();
        text.Value = "still";
        // One input serves for all steps, so the test allocates nothing of its own while it
        // counts.
        var still = new InputState { Mouse = OnLeft };
        // Until then pictures of an earlier test are looked after.
        for (var i = 0; i < 200; i++) _loop.Step(1 / 30.0, still);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++) _loop.Step(1 / 30.0, still);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
