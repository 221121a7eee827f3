/*
 * Common part of the receipt panels: name, amount and entry animation. Subclasses load their icons
 * in SetRewardIcon and then call the base, which sets the amount.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.Reward;

public abstract class RewardReciptCompletePanelViewBase : ViewBase
{
    [Field] Text _text = null!;
    [Field] CommonUISptiteNum01View _sptiteNum01View = null!;
    [Field] Animator _animator = null!;

    public virtual void SetText(string text) => _text.Value = text;

    /// <summary>
    /// Does nothing by default, so a panel without details needs no override.
    /// </summary>
    public virtual void SetPopUp(RewardInfo reward, Transform popUpLink, CancellationToken cancellationToken) { }

    public virtual Task SetRewardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        _sptiteNum01View.SetValue(reward.Num);
        return Task.CompletedTask;
    }

    protected override void OnCreated() => _animator.Follow("In", Transform.SiblingIndex);
}
