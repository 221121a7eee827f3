using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>One kind of effect. It is shown, filled, waited for and hidden again; a view without a main motion waits for its parts by itself.</summary>
public abstract class ResearchEffectViewBase(PlayEffect effectKey) : ResearchViewBase, IResearchViewDoubleSpeed
{
    [Field(Optional = true)] Animator? animator;
    [Field] bool _targetDoubleSpeed = true;

    public PlayEffect EffectKey => effectKey;
    protected Animator Animator => animator!;

    public void ActiveSwitch(bool isActive) => Object.SetActive(isActive);
    public Animator[] GetAnimators() => [.. Object.GetComponentsInChildren<Animator>(true)];

    public async Task TaskPlayEffect(DataEffect effect)
    {
        Token.ThrowIfCancellationRequested();
        ActiveSwitch(true);
        PlayEffectPrepare(effect);
        await Frames.Next(Token);
        if (animator != null) await TaskPlayWait(animator);
        await TaskPlayAfter(effect);
        ActiveSwitch(false);
    }

    /// <summary>What is paused stays so.</summary>
    public void SetPlaySpeed(bool isDoubleSpeed)
    {
        foreach (var each in GetAnimators())
            if (each.Speed > 0 && (_targetDoubleSpeed || each != animator)) ResearchCommon.SetAnimationPlaySpeed(each, isDoubleSpeed);
    }

    protected virtual void PlayEffectPrepare(DataEffect effect) => effect.ActionPrepare?.Invoke();
    protected virtual Task TaskPlayAfter(DataEffect effect) => Task.CompletedTask;
    protected void SetPlayAnimationKey(string key) => Animator.Pose(key);
    protected Task TaskPlayWait(Animator playing) => Frames.Until(() => playing.GetState().Time >= 1, Token);

    /// <summary>Stops the motion on the trigger's node, and all below it, at the trigger's event, if the record asks for that.</summary>
    /// <param name="others">stand still with it</param>
    protected static void SetIntercept(IResearchParameterIntercept intercept, ResearchEffectActionTrigger trigger, params IEnumerable<Animator> others)
    {
        if (!intercept.IsTriggerPause) return;
        List<Animator> paused = [.. others, .. trigger.Object.GetComponentsInChildren<Animator>(true)];
        trigger.ActionTrigger = () =>
        {
            paused.ForEach(static each => each.Speed = 0);
            intercept.ActionPausedTrigger?.Invoke();
        };
        intercept.ActionRelease = () =>
        {
            paused.ForEach(static each => each.Speed = 1);
            trigger.ActionTrigger = null;
        };
    }

    /// <summary>Of two forms of an effect, shows one.</summary>
    protected static Animator Choose(bool isFirst, Animator first, Animator second)
    {
        first.Object.SetActive(isFirst);
        second.Object.SetActive(!isFirst);
        return isFirst ? first : second;
    }
}
