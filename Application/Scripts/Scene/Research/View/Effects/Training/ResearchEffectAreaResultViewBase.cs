/*
 * Plays one training result from start to end: the object is switched on, the sound starts, the
 * animation is awaited and the object is switched off. The area view picks the instance by Type
 * and sets ActionEventTrigger before it calls TaskPlay.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The motion of one result of a training.</summary>
public abstract class ResearchEffectAreaResultViewBase : Component
{
    [Field] AreaPlaceEffectType type;
    [Field] Animator animator = null!;
    [Field] int soundId;
    [Field] ResearchEffectAreaTrigger _trigger = null!;
    [Field] ResearchEffectActionTrigger _effectActionTrigger = null!;

    public AreaPlaceEffectType Type => type;
    public ResearchEffectActionTrigger EffectActionTrigger => _effectActionTrigger;

    /// <summary>The moment in which the figures react.</summary>
    public Action ActionEventTrigger { set => _trigger.EventTrigger = value; }

    public abstract void SetMainRenderTexture(RenderTexture main);
    /// <summary>
    /// Does nothing by default, for results that show no supporters.
    /// </summary>
    public virtual void SetSupportRenderTexture(List<RenderTexture> supports) { }

    public async Task TaskPlay(CancellationToken token)
    {
        Object.SetActive(true);
        ResearchCommon.PlaySE(soundId);
        // Comes after activation and before the wait, so a derived view can pose its own animators
        // on an active object, as the bond level does.
        ActiveAfterAction();
        await animator.WaitCurrentAnimation(token);
        Object.SetActive(false);
    }

    protected virtual void ActiveAfterAction() { }
}
