/*
 * Panels for the list of received rewards: a base with name, amount and entry animation, one kind
 * for items and one for cards. The creator sets the text, then the pop-up, then the icon; each
 * SetRewardIcon override awaits its own icons first and leaves the amount to the base.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.Reward;

public abstract class RewardReciptCompletePanelViewBase : ViewBase
{
    [Field] Text _text = null!;
    [Field] CommonUISptiteNum01View _sptiteNum01View = null!;
    [Field] Animator _animator = null!;

    public void SetText(string text) => _text.Value = text;

    /// <summary>
    /// Empty here, as only the item panel has a pop-up to set up.
    /// </summary>
    public virtual void SetPopUp(RewardInfo reward, Transform popUpLink, CancellationToken cancellationToken) { }

    public virtual Task SetRewardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        _sptiteNum01View.SetValue(reward.Num);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Hands the panel's place among its siblings to the animation, so panels have to be created in
    /// the order they are to appear.
    /// </summary>
    protected override void OnCreated() => _animator.Follow("In", Transform.SiblingIndex);
}

public sealed class RewardReciptCompletePanelItemView : RewardReciptCompletePanelViewBase
{
    [Field] IconItemView _itemView = null!;

    public override void SetPopUp(RewardInfo reward, Transform popUpLink, CancellationToken cancellationToken) =>
        PopUpDialogItemDetail.SetUp(_itemView, reward, popUpLink, cancellationToken);

    public override async Task SetRewardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        // Otherwise the amount could stand twice, on the icon and in the base's digits.
        _itemView.HideItemNum();
        await _itemView.SetItemIcon(reward, cancellationToken);
        await base.SetRewardIcon(reward, cancellationToken);
    }
}

public sealed class RewardReciptCompletePanelCardView : RewardReciptCompletePanelViewBase
{
    [Field] CardIcon01View _cardView = null!;
    [Field] SceneObject _evolusionObj = null!;
    [Field] SceneObject _evolusionText = null!;
    [Field] IconItemView _evolusionItemView = null!;

    public override async Task SetRewardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        // The steps run one after another, so a failed or cancelled icon load leaves the amount
        // unset.
        await SetCardIcon(reward, cancellationToken);
        await SetEvolutionIcon(reward, cancellationToken);
        await base.SetRewardIcon(reward, cancellationToken);
    }

    Task SetCardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        _cardView.HideAllIcon();
        // CardInfo's model comes first; without one the card is looked up by OptionId, and an
        // unknown id leaves the icons hidden.
        var card = reward.CardInfo?.CardModel ?? DomainModelManager.GetCardModel(reward.OptionId);
        return card == null ? Task.CompletedTask : _cardView.SetCardModel(card, cancellationToken);
    }

    Task SetEvolutionIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        // Without CardInfo both patterns fail and both marks are switched off, whatever state the
        // prefab had.
        _evolusionText.SetActive(reward.CardInfo is { IsConversion: false, EvolutionCount: > 0 });
        _evolusionObj.SetActive(reward.CardInfo is { IsConversion: true });
        _evolusionItemView.HideItemNum();
        return reward.CardInfo?.ItemModel is { } item ? _evolusionItemView.SetItemIcon(item, cancellationToken) : Task.CompletedTask;
    }
}
