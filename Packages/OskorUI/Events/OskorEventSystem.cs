using Pelso.Engine.Events;

namespace OskorUI;

/// <summary>While the player is at another window, nothing answers to a pointer that only passes over.</summary>
public sealed class OskorEventSystem : EventSystem
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add<OskorInput>();
    }

    protected override void Process()
    {
        var input = Input.Current;
        // What was pressed before the focus went must still be let go.
        if (input.HasFocus || input.Touches.Count > 0 || (input.ButtonsHeld | input.ButtonsUp) != 0) base.Process();
    }

    protected override void OnDisabled()
    {
        Select(null);
        base.OnDisabled();
    }
}
