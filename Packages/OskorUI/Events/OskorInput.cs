/*
 * Answers each question from Input.Current at the moment it is asked and keeps no state itself.
 * Mouse button properties test one bit of a mask through Has; touch properties go through TouchAt,
 * which gives null when there are fewer touches. The questions about beginning, holding and
 * finishing look at the first touch alone.
 */
using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Events;

namespace OskorUI;

/// <summary>What the player does in this frame, in the words of touches and mouse buttons.</summary>
public sealed class OskorInput : Component
{
    static readonly int NumberOfTouchesMax = 4;

    static InputState State => Input.Current;

    public bool mouseButtonDownLeft => Has(State.ButtonsDown, 0);
    public bool mouseButtonDownRight => Has(State.ButtonsDown, 1);
    public bool mouseButtonDownWheel => Has(State.ButtonsDown, 2);
    public bool mouseButtonUpLeft => Has(State.ButtonsUp, 0);
    public bool mouseButtonUpRight => Has(State.ButtonsUp, 1);
    public bool mouseButtonUpWheel => Has(State.ButtonsUp, 2);
    public bool mouseButtonPressingLeft => Has(State.ButtonsHeld, 0);
    public bool mouseButtonPressingRight => Has(State.ButtonsHeld, 1);
    public bool mouseButtonPressingWheel => Has(State.ButtonsHeld, 2);
    public float mouseScrollDeltaUsingWheel => State.Scroll.Y;

    public Touch? touch => touchFirst;
    public Touch? touchFirst => TouchAt(0);
    public Touch? touchSecond => TouchAt(1);
    public Touch? touchThird => TouchAt(2);
    public Touch? touchFourth => TouchAt(3);

    public bool multiTouchEnabled { get => Input.MultiTouchEnabled; set => Input.MultiTouchEnabled = value; }
    public bool imeIsSelected => TextInput.Place != null;
    /// <summary>
    /// Mouse buttons alone are looked at here; State.Keys counts only in the next property.
    /// </summary>
    public bool anyKeyOrMouseButtonPressing => State.ButtonsHeld != 0;
    public bool anyKeyOrMouseButtonPressed => State.ButtonsDown != 0 || State.Keys.Count > 0;

    /// <summary>
    /// Without a touch the phase is null, so this and the next two are false.
    /// </summary>
    public bool beganToTouchOrMouseAnyButtonDown => touch?.Phase == TouchPhase.Began;
    public bool holdTouchingOrPressingMouseButton => touch?.Phase is TouchPhase.Moved or TouchPhase.Stationary;
    public bool finishedTouchingOrPressingMouseButton => touch?.Phase is TouchPhase.Ended or TouchPhase.Canceled;
    public Vector2? touchOrMousePosition => touch?.Position;

    /// <summary>Only the first four fingers are known.</summary>
    public bool TryToGetTouchUsingId(int fingerId, out Touch found)
    {
        for (var order = 0; order < NumberOfTouchesMax; order++)
        {
            // The order in the list is not the finger's id, so the id of each entry is compared.
            if (TouchAt(order) is not { } touch || touch.Finger != fingerId) continue;
            found = touch;
            return true;
        }
        found = default;
        return false;
    }

    static Touch? TouchAt(int order) => order < State.Touches.Count ? State.Touches[order] : null;
    /// <summary>
    /// With buttons 0 and 2 down the mask is 5: shifted by 1 it gives 2, whose lowest bit is not
    /// set, so button 1 is not down.
    /// </summary>
    static bool Has(int buttons, int button) => (buttons >> button & 1) != 0;
}
