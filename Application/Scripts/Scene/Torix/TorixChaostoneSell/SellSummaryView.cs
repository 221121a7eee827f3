/*
 * Shows how many stones are chosen out of the most that a sale takes, and the rewards as a sum of
 * coins and a row of item slots. The sale screen and its confirmation dialog both use it. The
 * screen fills it again at each choice, so the view keeps one Cancellation that ties the loading
 * to the latest list.
 */
using Pelso.Rules;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

/// <summary>How many stones are chosen, and what they bring.</summary>
public sealed class SellSummaryView : Component
{
    [Field] Text _chaostoneNum = null!;
    [Field] TorixChaostoneSellRewardItemView[] _torixChaostoneSellRewardItems = null!;
    [Field] CommonUISptiteNum01View _sellRewardCoin = null!;
    [Field] Transform _popUpDialogContent = null!;

    readonly Cancellation _filling = new();

    public void SetChaostoneCount(int current) => _chaostoneNum.Value = StringCategory.UITorix.Text("Num_SellChaostone", current, ChaostoneSale.MostStones);

    /// <summary>What an earlier list still loads is given up.</summary>
    public Task SetGetItemList(List<SellRewardInfo> rewards, CancellationToken cancellationToken)
    {
        _filling.CreateCancellationTokenSource(cancellationToken);
        _sellRewardCoin.SetValue(rewards.Sum(static reward => reward.Coins));
        // Zip stops at the shorter side and would leave spare slots as they were, so they are
        // hidden here: with 5 slots and 2 rewards, the last 3 go.
        foreach (var slot in _torixChaostoneSellRewardItems.Skip(rewards.Count)) slot.Object.SetActive(false);
        return Task.WhenAll(_torixChaostoneSellRewardItems.Zip(rewards,
            (slot, reward) => slot.InitView(reward.Id, reward.ItemCount, _popUpDialogContent, _filling.Token)));
    }

    protected override void OnDestroyed() => _filling.Dispose();
}
