using Pelso.Engine.Interface;

namespace Pelso.Engine.Animation;

/// <summary>
/// Moves a control by the states of its animator: "Normal", "Pressed", "Disabled", and if it has them "Highlighted" and
/// "Selected". After a press it plays "Released" on its way back.
/// </summary>
static class ControlMotion
{
    /// <summary>Plays "On" or "Off" on the layer that has them, so that a press can be shown beside it.</summary>
    public static void Switch(Animator animator, bool on, bool instant)
    {
        var name = on ? "On" : "Off";
        for (var layer = 0; layer < animator.LayerCount; layer++)
            if (animator.Has(name, layer) && !animator.GetState(layer).Is(name)) animator.Play(name, layer, instant ? 1 : 0);
    }

    public static void Play(Animator animator, SelectableState state, bool instant)
    {
        var current = animator.GetState();
        var name = state.ToString();
        if (!animator.Has(name)) name = nameof(SelectableState.Normal);
        if (name == nameof(SelectableState.Normal))
        {
            if (current.Is("Released") && !instant) return;
            if (current.Is(nameof(SelectableState.Pressed)) && !instant && animator.Has("Released")) name = "Released";
        }
        if (!current.Is(name)) animator.Play(name, 0, instant ? 1 : 0);
    }
}
