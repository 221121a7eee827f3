using Pelso.Scene.Dialog.Reward;

namespace Pelso.Scene.Dialog;

/// <summary>What points are recovered with: an item, or without one, diamonds.</summary>
public sealed record RecoverySource(RecoveryKind Kind, ItemModel? ItemModel)
{
    public bool IsDia => ItemModel == null;
    public string ItemName => ItemModel?.ItemName ?? StringCategory.UICommon.Text("Diamond");

    /// <summary>How many the player has.</summary>
    public int Num => ItemModel?.Num ?? DomainModelManager.GetUserStatusModel().DiamondTotal;

    /// <summary>Points that one use brings.</summary>
    public int EffectValue => ItemModel?.EffectValue ?? Kind.DiaEffectValue;

    /// <summary>How many one use takes.</summary>
    public int EffectRate => IsDia ? Kind.DiaPrice : 1;

    public int EffectValueMax => IsDia ? Kind.Max : Kind.MaxOverflow;

    public string TextUseNotice => StringCategory.UICommonDialog.Text($"{Kind.Name}Recovery_{(IsDia ? "Dia" : "Item")}Use", EffectRate, EffectValue);

    /// <summary>For its picture and its pop-up.</summary>
    public ICommonItemRewardInfo AsReward =>
        new RewardReceiptCompleteCommon.RewardInfo(IsDia ? CCommonRewardType.DiamondFree : CCommonRewardType.Item, Num, ItemModel?.ID ?? -1);

    /// <returns>false if the server has refused, which the player has been told</returns>
    public async Task<bool> Consume(int count, CancellationToken cancellationToken)
    {
        if (ItemModel == null) return await Kind.UseDiamonds(count, cancellationToken);
        await Kind.UseItem(ItemModel.ID, count, cancellationToken);
        return true;
    }
}
