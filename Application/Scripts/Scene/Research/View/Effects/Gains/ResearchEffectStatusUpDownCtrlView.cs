using Pelso.Engine.Animation;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Shows gains one after another, at the events of its motion, and tells the bar of each as it appears.</summary>
public sealed class ResearchEffectStatusUpDownCtrlView : ResearchViewBase, IResearchViewDoubleSpeed
{
    [Field] Animator animator = null!;
    [Field] ResearchEffectStatusUpDownView[] _statusUpDownViews = null!;
    [Field] ResearchEffectStatusUpDownTrigger _trigger = null!;

    Action<List<Animator>>? _actionGetSetInterceptAnimator;

    public Action? ActionTextBoxTrigger { get; set; }
    public Action<int, CAttributeType>? ActionAttribueValueSet { get; set; }

    protected override IEnumerable<ICancellable> Members => _statusUpDownViews;

    /// <param name="add">adds the motions of other effects that a pause stops too</param>
    public void SetGetSetInterceptAnimator(Action<List<Animator>> add) => _actionGetSetInterceptAnimator = add;

    public void SetPlaySpeed(bool isDoubleSpeed)
    {
        ResearchCommon.SetAnimationPlaySpeed(animator, isDoubleSpeed);
        foreach (var badge in _statusUpDownViews) badge.SetPlaySpeed(isDoubleSpeed);
    }

    /// <summary>No gain is lost: events are counted, since a slow frame passes several, and a gain without a badge waits for one.</summary>
    public async Task TaskPlay(DataEffect effect)
    {
        Token.ThrowIfCancellationRequested();
        var (gains, passed) = (effect.AttributeAmount!, 0);
        List<Task> playing = [];
        gains.SetQueueData();
        _trigger.ActionTrigger = () => passed++;
        Object.SetActive(true);
        for (var step = 0; step < gains.AttributeTargetCount; step++)
        {
            await Frames.Until(() => passed >= step || animator.GetState().Time >= 1, Token);
            if (step >= _statusUpDownViews.Length) await playing[step - _statusUpDownViews.Length];
            var badge = _statusUpDownViews[step % _statusUpDownViews.Length];
            badge.SetInterceptAnimator(step == gains.TriggerTargetIndex ? PausedWith(step) : null);
            Report(gains.GetPeekAttribute(), gains.AttributeValueSet);
            playing.Add(badge.TaskPlayEffect(effect));
        }
        await Task.WhenAll([.. playing, animator.WaitCurrentAnimation(Token)]);
        ActionTextBoxTrigger?.Invoke();
        Object.SetActive(false);
    }

    List<Animator> PausedWith(int step)
    {
        List<Animator> paused = [.. _statusUpDownViews.Take(step).SelectMany(static shown => shown.GetAnimators())];
        _actionGetSetInterceptAnimator?.Invoke(paused);
        return paused;
    }

    void Report(CAttributeType type, IAttributeValueSet values)
    {
        if (type is >= CAttributeType.Red and <= CAttributeType.Green) ActionAttribueValueSet?.Invoke(values.GetAttributeValue(type)!.Value, type);
    }
}
