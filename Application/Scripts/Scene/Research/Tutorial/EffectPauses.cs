namespace Pelso.Scene.Research.Tutorial;

static class EffectPauses
{
    /// <summary>Holds the effect at its trigger point, where the wait begins that releases it.</summary>
    public static void PauseFor(this IResearchParameterIntercept effect, Func<Task> wait) =>
        (effect.IsTriggerPause, effect.ActionPausedTrigger) = (true, () => wait().Launch());
}
