using Pelso.Rules;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

/// <summary>How many stones are chosen, and what they bring.</summary>
public sealed class SellSummaryView : Component
{
    [Field] Text _chaostoneNum = null!;
    [Field] IconItemView[] _torixChaostoneSellRewardItems = null!;
    [Field] CommonUISptiteNum01View _sellRewardCoin = null!;
    [Field] Transform _popUpDialogContent = null!;

    readonly Cancellation _filling = new();

    public Task SetGetItemList(List<ChaostoneModel> stones, CancellationToken cancellationToken)
    {
        _filling.CreateCancellationTokenSource(cancellationToken);
        var rewards = SellRewardInfo.GetRewardList(stones);
        _chaostoneNum.Value = StringCategory.UITorix.Text("Num_SellChaostone", stones.Count, ChaostoneSale.MostStones);
        _sellRewardCoin.SetValue(rewards.Sum(static reward => reward.Coins));
        return Task.WhenAll(_torixChaostoneSellRewardItems.Select((slot, i) => InitView(slot, rewards.ElementAtOrDefault(i), cancellationToken)));
    }

    protected override void OnDestroyed() => _filling.Dispose();

    async Task InitView(IconItemView slot, SellRewardInfo? reward, CancellationToken cancellationToken)
    {
        var item = reward == null ? null : DomainModelManager.GetItemModel(reward.Id);
        slot.Object.SetActive(item != null);
        if (item == null) return;
        PopUpDialogItemDetail.SetUp(slot, item, _popUpDialogContent, cancellationToken);
        await slot.SetItemIcon(item, _filling.Token);
        slot.SetItemNum(reward!.ItemCount);
    }
}
