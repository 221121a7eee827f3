/*
 * Sends what mouse and fingers do to the handlers on scene objects. Process takes the input of a
 * frame, and Point finds or makes the PointerEvent of each finger or button, moves it and casts
 * rays for the object beneath. Press, Move and Release then lead that event through pressing,
 * dragging, clicking and dropping, while Enter tells objects when the pointer comes and goes. The
 * events stay in _pointers between frames, so each step relies on what earlier ones have left in
 * them. Handlers are reached through Send, which takes one object, or SendUp, which first looks
 * upwards for one.
 */
using System.Numerics;

namespace Pelso.Engine.Events;

/// <summary>Turns the frame's input into pointer events for the objects under the pointer.</summary>
public class EventSystem : Component
{
    const double DoubleClickSeconds = .3;

    /// <summary>Goes with what no pointer has caused.</summary>
    static readonly PointerEvent Nobody = new(int.MinValue);

    /// <summary>
    /// By finger: touches have their own number, the left mouse button and the hovering mouse have
    /// 0, the other buttons -1 and -2.
    /// </summary>
    readonly Dictionary<int, PointerEvent> _pointers = [];
    /// <summary>
    /// Filled anew by every Point, so that no list is made per pointer and frame. Only the top-most
    /// hit is kept from it.
    /// </summary>
    readonly List<RaycastHit> _hits = [];

    public static EventSystem? Current { get; private set; }

    public SceneObject? Selected { get; private set; }

    /// <summary>Pixels that a pressed pointer may move before it drags.</summary>
    public float DragThreshold { get; set; } = 10;

    protected override void OnEnabled() => Current = this;

    protected override void OnDisabled()
    {
        // Another one may have been enabled since and taken the place; that one stays.
        if (Current == this) Current = null;
    }

    public void Select(SceneObject? target)
    {
        if (target == Selected) return;
        // OnDeselect still finds the old object in Selected, OnSelect already the new one.
        Send<IDeselectHandler>(Selected, Nobody, static (handler, _) => handler.OnDeselect());
        Selected = target;
        Send<ISelectHandler>(Selected, Nobody, static (handler, _) => handler.OnSelect());
    }

    /// <summary>Everything under a point of the screen, top-most first.</summary>
    public static void RaycastAll(PointerEvent pointer, List<RaycastHit> hits)
    {
        hits.Clear();
        foreach (var raycaster in Raycaster.All) raycaster.Raycast(pointer, hits);
        // Higher values come first, as b is compared with a. Camera order decides before Order,
        // and that before the place in the scene, which counts only between different raycasters.
        // Depth settles what is still equal, above all hits of the same raycaster.
        hits.Sort(static (a, b) =>
        {
            var order = b.Raycaster.CameraOrder.CompareTo(a.Raycaster.CameraOrder);
            if (order == 0) order = b.Order.CompareTo(a.Order);
            if (order == 0 && a.Raycaster != b.Raycaster) order = ComparePlaces(b.Raycaster.Transform, a.Raycaster.Transform);
            return order == 0 ? b.Depth.CompareTo(a.Depth) : order;
        });
    }

    protected internal virtual void Process()
    {
        // Done before anything is sent, so that no step below works with an object that has gone.
        // It gets no OnDeselect.
        if (Selected is { IsDestroyed: true }) Selected = null;
        foreach (var kept in _pointers.Values) kept.ForgetDestroyed();
        Send<IUpdateSelectedHandler>(Selected, Nobody, static (handler, _) => handler.OnUpdateSelected());
        var input = Input.Current;
        // Touches take the place of the mouse for the whole frame, apart from scrolling.
        if (input.Touches.Count > 0)
        {
            foreach (var touch in Input.MultiTouchEnabled ? input.Touches : input.Touches.Take(1))
                Process(touch.Finger, touch.Position, touch.Phase == TouchPhase.Began, touch.Phase is TouchPhase.Ended or TouchPhase.Canceled, true);
        }
        else
        {
            // Runs without any button too, for hovering and dragging. The others run only while
            // they are in use: ButtonsDown of 4 has bit 2 set and so presses pointer -2.
            Process(0, input.Mouse, (input.ButtonsDown & 1) != 0, (input.ButtonsUp & 1) != 0, false);
            for (var button = 1; button < 3; button++)
                if (((input.ButtonsDown | input.ButtonsHeld | input.ButtonsUp) >> button & 1) != 0)
                    Process(-button, input.Mouse, (input.ButtonsDown >> button & 1) != 0, (input.ButtonsUp >> button & 1) != 0, false);
        }
        if (input.Scroll == Vector2.Zero) return;
        // The second Point at the same place sets Delta to zero, so it has to come after the
        // moves.
        var pointer = Point(0, input.Mouse);
        pointer.Scroll = input.Scroll;
        SendUp<IScrollHandler>(pointer.Current?.Object, pointer, static (handler, pointer) => handler.OnScroll(pointer));
    }

    void Process(int finger, Vector2 position, bool down, bool up, bool isTouch)
    {
        var pointer = Point(finger, position);
        if (down)
        {
            Garbage.MakeRoom();
            Press(pointer);
        }
        // Down and up may come in the same frame; then the press above is followed by the release
        // here. Moving first lets a drag have its last step before it ends. A lifted finger hovers
        // over nothing, so it leaves what it had entered, while the mouse stays.
        if (up)
        {
            Move(pointer);
            Release(pointer);
            if (isTouch) Enter(pointer, null);
            return;
        }
        Move(pointer);
    }

    PointerEvent Point(int finger, Vector2 position)
    {
        // A new pointer starts where it is, so its first Delta is zero and not a leap from the
        // corner.
        if (!_pointers.TryGetValue(finger, out var pointer))
            _pointers[finger] = pointer = new(finger) { Position = position, Button = finger < 0 ? -finger : 0 };
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        RaycastAll(pointer, _hits);
        pointer.Current = _hits.Count > 0 ? _hits[0] : null;
        return pointer;
    }

    void Press(PointerEvent pointer)
    {
        var under = pointer.Current?.Object;
        pointer.EligibleForClick = true;
        pointer.Delta = Vector2.Zero;
        pointer.Dragging = false;
        pointer.UseDragThreshold = true;
        pointer.PressPosition = pointer.Position;
        pointer.PressHit = pointer.Current;
        // Pressing elsewhere only takes the selection away; to select is left to the handlers.
        if (Handler<ISelectHandler>(under) != Selected) Select(null);
        Enter(pointer, under);
        // Without a handler for the press, the nearest one for clicks counts as pressed, so that
        // it can still be clicked.
        var pressed = SendUp<IPointerDownHandler>(under, pointer, static (handler, pointer) => handler.OnPointerDown(pointer))
            ?? Handler<IPointerClickHandler>(under);
        // Measured from the press before, not from the first: presses of one object at 0, .2 and
        // .4 seconds count 1, 2 and 3.
        pointer.ClickCount = pressed == pointer.LastPressed && Clock.UnscaledTime - pointer.ClickTime < DoubleClickSeconds ? pointer.ClickCount + 1 : 1;
        pointer.ClickTime = Clock.UnscaledTime;
        pointer.Pressed = pointer.LastPressed = pressed;
        pointer.RawPressed = under;
        // Settled at the press and kept until the release, wherever the pointer goes.
        // OnPotentialDrag comes after UseDragThreshold has been set, so a change made there holds
        // for this drag.
        pointer.DragTarget = Handler<IDragHandler>(under);
        Send<IPotentialDragHandler>(pointer.DragTarget, pointer, static (handler, pointer) => handler.OnPotentialDrag(pointer));
    }

    void Release(PointerEvent pointer)
    {
        var under = pointer.Current?.Object;
        Send<IPointerUpHandler>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
        // A click needs the release to find the same click handler as the press; a child of it
        // will do. Only what is no click can be a drop.
        if (pointer.EligibleForClick && pointer.Pressed != null && Handler<IPointerClickHandler>(under) == pointer.Pressed)
            Send<IPointerClickHandler>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerClick(pointer));
        else if (pointer.Dragging && pointer.DragTarget != null)
            SendUp<IDropHandler>(under, pointer, static (handler, pointer) => handler.OnDrop(pointer));
        pointer.EligibleForClick = false;
        pointer.Pressed = pointer.RawPressed = null;
        // Comes after the drop, and Dragging and DragTarget are cleared only then, so handlers of
        // both still find them.
        if (pointer.Dragging) Send<IEndDragHandler>(pointer.DragTarget, pointer, static (handler, pointer) => handler.OnEndDrag(pointer));
        pointer.Dragging = false;
        pointer.DragTarget = null;
        pointer.PressHit = null;
    }

    void Move(PointerEvent pointer)
    {
        Enter(pointer, pointer.Current?.Object);
        if (pointer.DragTarget == null || pointer.Delta == Vector2.Zero) return;
        if (!pointer.Dragging)
        {
            // Measured from the press, not by the frame: with a threshold of 10, steps of 4 in one
            // direction begin the drag at 12.
            if (pointer.UseDragThreshold && (pointer.Position - pointer.PressPosition).Length() < DragThreshold) return;
            Send<IBeginDragHandler>(pointer.DragTarget, pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
            pointer.Dragging = true;
        }
        // What drags is no longer a tap of the thing that was pressed.
        if (pointer.Pressed != pointer.DragTarget)
        {
            // Release will find nothing pressed any more, so the end of the press has to be told
            // here.
            Send<IPointerUpHandler>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
            pointer.EligibleForClick = false;
            pointer.Pressed = pointer.RawPressed = null;
        }
        Send<IDragHandler>(pointer.DragTarget, pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    /// <summary>Exit up to the common parent, then enter down from it.</summary>
    void Enter(PointerEvent pointer, SceneObject? target)
    {
        // From A/B to A/C, B gets the exit and C the enter; A contains both and hears nothing.
        // Both loops climb, so an entered child is told before its parents.
        var old = pointer.Entered;
        if (old == target) return;
        for (var place = old?.Transform; place != null && !IsAbove(place, target); place = place.Parent)
            Send<IPointerExitHandler>(place.Object, pointer, static (handler, pointer) => handler.OnPointerExit(pointer));
        for (var place = target?.Transform; place != null && !IsAbove(place, old); place = place.Parent)
            Send<IPointerEnterHandler>(place.Object, pointer, static (handler, pointer) => handler.OnPointerEnter(pointer));
        pointer.Entered = target;
    }

    /// <summary>
    /// An object counts as above itself, so going from a child to its parent sends the parent no
    /// second enter.
    /// </summary>
    static bool IsAbove(Transform place, SceneObject? target)
    {
        for (var at = target?.Transform; at != null; at = at.Parent)
            if (at == place) return true;
        return false;
    }

    /// <summary>The nearest object, from <paramref name="from"/> upwards, with an active handler.</summary>
    public static SceneObject? Handler<T>(SceneObject? from) where T : class
    {
        for (var place = from?.Transform; place != null; place = place.Parent)
        {
            var components = place.Object.Components;
            for (var i = 0; i < components.Count; i++)
                if (components[i] is T && components[i].IsActive) return place.Object;
        }
        return null;
    }

    /// <summary>
    /// Returns the object found, or null, by which Press learns who took the press.
    /// </summary>
    public static SceneObject? SendUp<T>(SceneObject? from, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        var target = Handler<T>(from);
        Send(target, pointer, call);
        return target;
    }

    /// <summary>Calls every active handler of an object. The event is passed on, so that frames make no closures.</summary>
    public static void Send<T>(SceneObject? target, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (target == null || target.IsDestroyed) return;
        // Count is read anew each time, since a handler may add or remove components. A handler
        // that throws is logged and the rest still get the event.
        for (var i = 0; i < target.Components.Count; i++)
        {
            if (target.Components[i] is not T handler || !target.Components[i].IsActive) continue;
            try { call(handler, pointer); }
            catch (Exception fault) { Log.Error($"{target.Path} {typeof(T).Name}", fault); }
        }
    }

    /// <summary>
    /// Compares the sibling indexes from the root down: 0,2 comes before 0,2,1, and both before
    /// 0,3. RaycastAll passes the two the other way round, so what is later in the scene lies on
    /// top.
    /// </summary>
    static int ComparePlaces(Transform a, Transform b)
    {
        Span<int> first = stackalloc int[64], second = stackalloc int[64];
        var firstLevels = Places(a, first);
        var secondLevels = Places(b, second);
        return first[..firstLevels].SequenceCompareTo(second[..secondLevels]);
    }

    static int Places(Transform place, Span<int> indexes)
    {
        // Climbs from the object, at most as far as the span reaches, then reverses, because the
        // comparison has to begin at the upper end.
        var levels = 0;
        for (var at = place; at != null && levels < indexes.Length; at = at.Parent) indexes[levels++] = at.SiblingIndex;
        indexes[..levels].Reverse();
        return levels;
    }
}
