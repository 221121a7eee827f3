/*
 * Holds the state of one use dialog and carries out the recovery. Initialize must run first: it
 * takes the figures of the source, starts the status that tracks the chosen amount, and settles
 * the confirm button. TaskExecuteRecovery then sends the request through the BP or RP subclass and
 * turns the outcome into a close type.
 */
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Dialog.RecoveryDialogDefines;

namespace Pelso.Scene.Dialog;

abstract class RecoveryDialogModel(RecoveryKind kind) : ModelBase
{
    public RecoveryDialogData RecoveryDialogData { get; private set; } = null!;
    public RecoveryDialogUseStatus RecoveryDialogUseStatus { get; private set; } = null!;
    public ConfirmButtonType ConfirmButtonType { get; private set; }

    /// <summary>Has places for the name of what was used, how many, and the points that they brought.</summary>
    protected abstract string TextResultDialogBody { get; }

    public void Initialize(RecoveryDialogBase.DialogArgs args)
    {
        var data = RecoveryDialogData = new(new(kind, args.ItemModel), DomainModelManager.GetUserStatusModel());
        RecoveryDialogUseStatus = new(data.NumMax, data.ValuePointCurrent, data.EffectValuePoint, data.EffectValueMax, data.EffectRate);
        // Buy is tested first, so that a lack of diamonds opens the way to the shop and does not
        // turn the button off. With 30 diamonds and a price of 50 it is Buy. An item is disabled
        // only when it would bring 0 points; diamonds also when IsBuyDisable holds.
        ConfirmButtonType = data.IsDia && data.NumMax < data.EffectRate ? ConfirmButtonType.Buy
            : RecoveryDialogUseStatus.RecoveryValuePoint == 0 || data.IsDia && RecoveryDialogUseStatus.IsBuyDisable ? ConfirmButtonType.Disable
            : ConfirmButtonType.Normal;
    }

    public async Task<RecoveryDialogBase.DialogResult> TaskExecuteRecovery(CancellationToken cancellationToken)
    {
        var (data, status) = (RecoveryDialogData, RecoveryDialogUseStatus);
        // Nothing is consumed here; the caller opens the shop.
        if (ConfirmButtonType == ConfirmButtonType.Buy) return new(DialogCloseType.DisplayShop);
        // A refusal closes the dialog as a success does, but leaves IsRecovered false and shows no
        // result.
        if (!await TaskExecuteConsume(data, status.UseEffectCount, cancellationToken)) return new(DialogCloseType.AllClose);
        var body = string.Format(TextResultDialogBody, data.ItemName, status.UseNum, status.RecoveryValuePoint);
        // The result is awaited, so the use dialog ends only after the player has answered it.
        await NormalDialog.Ask(kind.Title, body, [BotButton.Gray(NormalDialog.Button(4))], cancellationToken);
        return new(DialogCloseType.AllClose, IsRecovered: true);
    }

    /// <returns>false if the server has refused, which the player has been told</returns>
    protected abstract Task<bool> TaskExecuteConsume(RecoveryDialogData data, int count, CancellationToken cancellationToken);
}

sealed class RecoveryDialogBpModel() : RecoveryDialogModel(RecoveryKind.Bp)
{
    protected override string TextResultDialogBody => NormalDialog.Body(25);

    protected override async Task<bool> TaskExecuteConsume(RecoveryDialogData data, int count, CancellationToken cancellationToken)
    {
        if (data.IsDia) await APIRecoveryBPDiamond.Request(count, cancellationToken);
        else await APIRecoveryBPItem.Request(data.ItemId, count, cancellationToken);
        // Neither BP response is looked at: once the request returns without an exception, it
        // counts as done.
        return true;
    }
}

sealed class RecoveryDialogRpModel() : RecoveryDialogModel(RecoveryKind.Rp)
{
    protected override string TextResultDialogBody => NormalDialog.Body(24);

    protected override async Task<bool> TaskExecuteConsume(RecoveryDialogData data, int count, CancellationToken cancellationToken)
    {
        // Of the four requests, only this one has its IsSucceeded read, so only here can the
        // result be false.
        if (data.IsDia) return (await APIRecoveryRPDiamond.Request(count, cancellationToken)).IsSucceeded;
        await APIRecoveryRPItem.Request(data.ItemId, count, cancellationToken);
        return true;
    }
}
