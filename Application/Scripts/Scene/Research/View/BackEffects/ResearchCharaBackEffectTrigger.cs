/*
 * Passes two calls, for the light and for the status rise, to their actions; an unset action is
 * skipped.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchCharaBackEffectTrigger : Component
{
    public Action? ActionTriggerCharaLight { get; set; }
    public Action? ActionTriggerStatusUp { get; set; }

    public void TriggerCharaLight() => ActionTriggerCharaLight?.Invoke();
    public void TriggerStatusUp() => ActionTriggerStatusUp?.Invoke();
}
