/*
 * Shows a received card with its limit-break state. SetRewardIcon loads the card icon, then the
 * evolution part, and ends with the base class, which sets the amount.
 */
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.Reward;

public sealed class RewardReciptCompletePanelCardView : RewardReciptCompletePanelViewBase
{
    [Field] CardIcon01View _cardView = null!;
    [Field] SceneObject _evolusionObj = null!;
    [Field] SceneObject _evolusionText = null!;
    [Field] IconItemView _evolusionItemView = null!;

    /// <summary>The hero's name gets a line of its own, where it would otherwise be broken anywhere.</summary>
    public override void SetText(string text) => base.SetText(text.Replace("」", "」\n"));

    public override async Task SetRewardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        await SetCardIcon(reward, cancellationToken);
        await SetEvolutionIcon(reward, cancellationToken);
        await base.SetRewardIcon(reward, cancellationToken);
    }

    Task SetCardIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        _cardView.HideAllIcon();
        // The caller's model is preferred, and the lookup by OptionId serves rewards without
        // CardInfo. If neither gives a card, the icons stay hidden and nothing loads.
        var card = reward.CardInfo?.CardModel ?? DomainModelManager.GetCardModel(reward.OptionId);
        return card == null ? Task.CompletedTask : _cardView.SetCardModel(card, cancellationToken);
    }

    Task SetEvolutionIcon(RewardInfo reward, CancellationToken cancellationToken)
    {
        // At most one of the two marks shows: a count of 2 without conversion shows the text, a
        // conversion shows the object whatever the count, and a missing CardInfo hides both.
        _evolusionText.SetActive(reward.CardInfo is { IsConversion: false, EvolutionCount: > 0 });
        _evolusionObj.SetActive(reward.CardInfo is { IsConversion: true });
        _evolusionItemView.HideItemNum();
        return reward.CardInfo?.ItemModel is { } item ? _evolusionItemView.SetItemIcon(item, cancellationToken) : Task.CompletedTask;
    }
}
