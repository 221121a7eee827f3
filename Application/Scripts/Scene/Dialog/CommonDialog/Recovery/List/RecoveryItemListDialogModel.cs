/*
 * Keeps the state of the recovery list: which entries it has, whether they can be used, and how it
 * ended. Choosing an entry runs TaskDialogOpenRecovery, which opens the use dialog of the kind,
 * and any end but a cancel completes Closed. The facilitator waits for Closed and then reads the
 * two flags.
 */
namespace Pelso.Scene.Dialog;

abstract class RecoveryItemListDialogModel(RecoveryKind kind, params CItemEffectType[] extractItemTypes) : ModelBase
{
    readonly TaskCompletionSource _closed = new();

    /// <summary>Done when a use dialog has ended the list.</summary>
    public Task Closed => _closed.Task;

    public bool IsRecoveryExecuted { get; private set; }
    public bool IsDisplayShop { get; private set; }

    /// <summary>Gets the diamonds that are left, when a use dialog asks to be shown anew.</summary>
    public Action<int>? ActionSetDiaPanelNum { get; set; }

    /// <summary>
    /// Items count against MaxOverflow, not Max, so points that already bar diamonds may still
    /// leave room for an item.
    /// </summary>
    bool IsFull => kind.CurrentPointValue >= kind.MaxOverflow;

    /// <summary>Why no item can be used; empty while one can.</summary>
    public string GetNgText() => IsFull ? StringCategory.UICommonDialog.Text($"{kind.Name}Recovery_Notice", kind.MaxOverflow) : "";

    /// <summary>Every item of the kind, owned or not, and last the diamonds.</summary>
    public List<RecoveryItemListData> GetRecoveryItemListDatas(RecoveryItemListDialogBase.DialogArgs args) =>
    [
        .. DomainModelManager.GetAllItemModelCollection().Where(item => extractItemTypes.Contains(item.EffectType))
            .Select(item => new RecoveryItemListData(kind, item, item.HasItem && !IsFull)),
        new(kind, null, !args.IsOver),
    ];

    public async Task TaskDialogOpenRecovery(RecoveryItemListData entry, CancellationToken cancellationToken)
    {
        RecoveryDialogBase.DialogResult result;
        // Refresh opens the same entry again, after the diamond count in the list is brought up to
        // date.
        while ((result = await TaskDialogOpenRecoveryAppend(new(entry.ItemModel), cancellationToken)).IsRefresh)
        {
            ActionSetDiaPanelNum?.Invoke(DomainModelManager.GetUserStatusModel().DiamondTotal);
            SoundManager.PlaySeTap();
        }
        // On a cancel the flags stay as they were and the list stays open.
        if (result.IsCancel) return;
        (IsRecoveryExecuted, IsDisplayShop) = (result.IsRecovered, result.IsDisplayShop);
        // Comes after the flags, since completing Closed lets DialogMain read them at once. A
        // refused request ends the list too, with IsRecoveryExecuted false.
        _closed.TrySetResult();
    }

    /// <summary>
    /// Opens the use dialog that belongs to the kind.
    /// </summary>
    protected abstract Task<RecoveryDialogBase.DialogResult> TaskDialogOpenRecoveryAppend(RecoveryDialogBase.DialogArgs args, CancellationToken token);
}

sealed class RecoveryItemListDialogBpModel()
    : RecoveryItemListDialogModel(RecoveryKind.Bp, CItemEffectType.ItemRecoveryBPSmall, CItemEffectType.ItemRecoveryBPLarge)
{
    protected override Task<RecoveryDialogBase.DialogResult> TaskDialogOpenRecoveryAppend(RecoveryDialogBase.DialogArgs args, CancellationToken token) =>
        RecoveryDialogBp.Open(args, token);
}

sealed class RecoveryItemListDialogRpModel()
    : RecoveryItemListDialogModel(RecoveryKind.Rp, CItemEffectType.ItemRecoveryRPSmall, CItemEffectType.ItemRecoveryRPLarge)
{
    protected override Task<RecoveryDialogBase.DialogResult> TaskDialogOpenRecoveryAppend(RecoveryDialogBase.DialogArgs args, CancellationToken token) =>
        RecoveryDialogRp.Open(args, token);
}
