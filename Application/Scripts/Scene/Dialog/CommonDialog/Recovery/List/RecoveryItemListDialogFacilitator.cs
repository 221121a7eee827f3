/*
 * Runs the list of items and diamonds that can refill one kind of points. BeforeDialogIn offers
 * the sources, each of which opens a use dialog through openUseDialog. The first use dialog that
 * is not cancelled completes _used, which ends DialogMain; AfterDialogOut then reads the same
 * result to decide on the shop.
 */
namespace Pelso.Scene.Dialog;

sealed class RecoveryItemListDialogFacilitator(
    RecoveryKind kind, Func<RecoveryDialogBase.DialogArgs, CancellationToken, Task<RecoveryDialogBase.DialogResult>> openUseDialog) : DialogFacilitatorBase
{
    readonly TaskCompletionSource<RecoveryDialogBase.DialogResult> _used = new();

    /// <summary>
    /// Null until a use dialog has ended the list, so reading Result here cannot block.
    /// </summary>
    RecoveryDialogBase.DialogResult? Used => _used.Task.IsCompleted ? _used.Task.Result : null;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        var view = Roles.View<RecoveryItemListDialogView>();
        var ngText = kind.NgText;
        view.SetNgText(ngText);
        var items = DomainModelManager.GetAllItemModelCollection().Where(item => kind.ItemTypes.Contains(item.EffectType));
        // A notice text turns off the items alone; diamonds have their own limit, IsOver.
        await Task.WhenAll(
        [
            .. items.Select(item => Offer(new(kind, item), item.HasItem && ngText.Length == 0)),
            Offer(new(kind, null), !kind.IsOver),
        ]);

        Task Offer(RecoverySource source, bool isEnable) =>
            view.AddEntry(source, isEnable, () => TaskDialogOpenRecovery(source, cancellationToken), cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The inner await gives the task that finished first, the outer one rethrows its failure
        // or cancellation.
        await await Task.WhenAny(base.DialogMain(cancellationToken), (Task)_used.Task);
        return new RecoveryItemListDialogBase.DialogResult(Used is { IsRecovered: true });
    }

    public override Task AfterDialogOut(CancellationToken cancellationToken)
    {
        if (Used is { IsDisplayShop: true }) ShopManager.Display();
        return base.AfterDialogOut(cancellationToken);
    }

    async Task TaskDialogOpenRecovery(RecoverySource source, CancellationToken cancellationToken)
    {
        // A cancelled use dialog leaves the list open for another choice.
        if (await openUseDialog(new(source.ItemModel), cancellationToken) is { IsCancel: false } result) _used.TrySetResult(result);
    }
}
