/*
 * Gives the use dialog its figures and texts for one source, an item or diamonds. The counts and
 * the current points are copied on construction, so later changes to the user's status do not
 * reach them; the rest is worked out from the source on each read.
 */
namespace Pelso.Scene.Dialog;

/// <summary>What the use dialog shows, as it was when the dialog opened.</summary>
public sealed class RecoveryDialogData(RecoveryItemListData source, UserStatusModel status)
{
    /// <summary>
    /// 0 stands for diamonds, so check IsDia before using it in a request.
    /// </summary>
    public long ItemId { get; } = source.ItemModel?.ID ?? 0;
    public int NumMax { get; } = source.Num;
    public int DiaFree { get; } = status.DiamongFree;
    public int DiaPaid { get; } = status.DiamondPaid;
    public int ValuePointCurrent { get; } = source.Kind.CurrentPointValue;

    public bool IsDia => source.IsDia;
    public string ItemName => source.ItemName;
    public ICommonItemRewardInfo Icon => source.AsReward;
    public int EffectValuePoint => source.EffectValue;

    /// <summary>How many one use takes.</summary>
    public int EffectRate => IsDia ? source.Kind.DiaPrice : 1;

    public int EffectValueMax => IsDia ? source.Kind.Max : source.Kind.MaxOverflow;
    public string TextRecoveryType => source.Kind.TextRecoveryEffect;
    public string TextSpriteNameRpBp => $"Home_Icon_{source.Kind.TextIconName}";

    public string TextUseNotice =>
        StringCategory.UICommonDialog.Text($"{source.Kind.Name}Recovery_{(IsDia ? "Dia" : "Item")}Use", EffectRate, EffectValuePoint);
}
