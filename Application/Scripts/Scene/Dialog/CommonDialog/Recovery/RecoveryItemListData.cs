namespace Pelso.Scene.Dialog;

/// <summary>What points can be recovered with: an item, or without one, diamonds.</summary>
public sealed record RecoveryItemListData(RecoveryKind Kind, ItemModel? ItemModel, bool IsEnable = true)
{
    static readonly ItemDummyDia DummyDiaInfo = new();

    public bool IsDia => ItemModel == null;
    public string ItemName => ItemModel?.ItemName ?? StringCategory.UICommon.Text("Diamond");

    /// <summary>How many the player has.</summary>
    public int Num => ItemModel?.Num ?? DomainModelManager.GetUserStatusModel().DiamondTotal;

    /// <summary>Points that one use brings.</summary>
    public int EffectValue => ItemModel?.EffectValue ?? Kind.DiaEffectValue;

    /// <summary>For its picture and its pop-up.</summary>
    public ICommonItemRewardInfo AsReward =>
        ItemModel == null ? DummyDiaInfo : new Reward.RewardReceiptCompleteCommon.RewardInfo(CCommonRewardType.Item, Num, ItemModel.ID);

    sealed record ItemDummyDia(CCommonRewardType RewardType = CCommonRewardType.DiamondFree, int Num = 0, long OptionId = -1) : ICommonItemRewardInfo;
}
