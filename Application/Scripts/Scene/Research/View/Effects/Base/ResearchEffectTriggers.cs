/*
 * Small components that stand between a motion and a view: the view sets an action, the motion's
 * event calls it, and an unset action is skipped. The sound trigger alone needs no view and plays
 * by itself.
 */
namespace Pelso.Scene.Research;

// What the events of the effects' motions call.

public sealed class ResearchEffectActionTrigger : Component
{
    /// <summary>
    /// SetIntercept fills this for a pause and clears it on release, so later events pass without a
    /// stop.
    /// </summary>
    public Action? ActionTrigger { get; set; }

    public void TriggerAction() => ActionTrigger?.Invoke();
}

public sealed class ResearchEffectAreaTrigger : Component
{
    public Action? EventTrigger { get; set; }

    public void EventAction() => EventTrigger?.Invoke();
}

public sealed class ResearchEffectStatusUpDownTrigger : Component
{
    public Action? ActionTrigger { get; set; }

    public void Trigger() => ActionTrigger?.Invoke();
}

public sealed class ResearchEffectChrBondExpTrigger : Component
{
    public Action<int>? ActionTrigger { get; set; }

    /// <param name="isStart">0 lets the gauge run, any other number ends it</param>
    public void GaugeTrigger(int isStart) => ActionTrigger?.Invoke(isStart);
}

public sealed class ResearchEffectSoundTrigger : Component
{
    [Field] int _soundId;
    [Field] bool _onEnable = true;

    public void PlaySound() => PlaySoundSpecify(_soundId);
    public void PlaySoundSpecify(int soundId) => ResearchCommon.PlaySE(soundId);

    protected override void OnEnabled()
    {
        // Sounds again each time the component is enabled, not just the first time.
        if (_onEnable) PlaySound();
    }
}
