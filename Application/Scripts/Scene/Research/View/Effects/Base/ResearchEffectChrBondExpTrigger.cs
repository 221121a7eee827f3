namespace Pelso.Scene.Research;

public sealed class ResearchEffectChrBondExpTrigger : Component
{
    public Action<int>? ActionTrigger { get; set; }

    /// <param name="isStart">0 lets the gauge run, any other number ends it</param>
    public void GaugeTrigger(int isStart) => ActionTrigger?.Invoke(isStart);
}
