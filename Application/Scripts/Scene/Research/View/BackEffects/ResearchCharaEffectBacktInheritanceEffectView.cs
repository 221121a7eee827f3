/*
 * Plays the light of an inheritance in step with its motion: it waits for the status event, has
 * the inherited effect shown through a callback, and only then lets the light go out.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The light of the carried stone rises behind the hero, and stays until what it hands on has been shown.</summary>
public sealed class ResearchCharaEffectBacktInheritanceEffectView : ResearchViewBase
{
    const int Sound = 32;

    [Field] Animator animator = null!;
    [Field] ResearchCharaBackEffectTrigger researchCharaBackEffect = null!;

    Func<DataEffect, Task>? actionAnyEffect;

    public void SetCharaLightAction(Action light) => researchCharaBackEffect.ActionTriggerCharaLight = light;
    public void SetAnyEffectTrigger(Func<DataEffect, Task> play) => actionAnyEffect = play;
    public void SetAnimationSpeed(bool isDoubleSpeed) => ResearchCommon.SetAnimationPlaySpeed(animator, isDoubleSpeed);

    public async Task TaskPlayEffect(Inheritance inheritance)
    {
        Token.ThrowIfCancellationRequested();
        var isWait = true;
        // Set before the object becomes active, so that an event early in the motion is not
        // missed. Each play puts in its own action, bound to its own flag.
        researchCharaBackEffect.ActionTriggerStatusUp = () => isWait = false;
        Object.SetActive(true);
        ResearchCommon.PlaySE(Sound);
        await Frames.While(() => isWait, Token);
        // Awaited, so the light stays for the whole inherited effect; without a callback it goes
        // out directly.
        if (actionAnyEffect != null) await actionAnyEffect(inheritance.Parameter.Effect!);
        await animator.Out(Token);
        Object.SetActive(false);
    }
}
