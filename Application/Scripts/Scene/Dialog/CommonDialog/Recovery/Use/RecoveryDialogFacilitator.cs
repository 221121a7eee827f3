/*
 * Runs the use dialog for one source of points. CreatePresenter sets up the source, the chosen
 * amount and _lacksDiamonds, which the buttons and DialogMain then rely on. A confirm leads to the
 * shop if diamonds are short, and otherwise consumes the source and shows what was gained.
 */
namespace Pelso.Scene.Dialog;

sealed class RecoveryDialogFacilitator(RecoveryKind kind) : DialogFacilitatorBase<RecoveryDialogBase.DialogArgs>
{
    RecoverySource _source = null!;
    RecoveryDialogUseStatus _status = null!;
    bool _lacksDiamonds;

    protected override BotButton[] Buttons =>
        [BotButton.Close, BotButton.Pink(StringCategory.UICommonDialog.Text(_lacksDiamonds ? "Btn_DiaBuy" : "Btn_Use02"))];

    protected override PresenterBase CreatePresenter()
    {
        _source = new(kind, Args.ItemModel);
        _status = new(_source.Num, kind.Current, _source.EffectValue, _source.EffectValueMax, _source.EffectRate);
        // True when the diamonds do not pay for even one use: with 30 owned and a price of 50,
        // say. An item never sets it.
        _lacksDiamonds = _source.IsDia && _source.Num < _source.EffectRate;
        return new RecoveryDialogPresenter(Roles, _source, _status);
    }

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        // Reads the fields from CreatePresenter, so that must have run by now. Short of diamonds
        // the button stays on, as it then leads to the shop.
        dialogFrame.BotButtonSet!.BotButton2!.SetEnable(!_source.IsDia || _lacksDiamonds || !_status.IsBuyDisable);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        if (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0) return new RecoveryDialogBase.DialogResult(IsCancel: true);
        if (_lacksDiamonds) return new RecoveryDialogBase.DialogResult(IsDisplayShop: true);
        return new RecoveryDialogBase.DialogResult(IsRecovered: await TaskExecuteRecovery(cancellationToken));
    }

    async Task<bool> TaskExecuteRecovery(CancellationToken cancellationToken)
    {
        // On a refusal no result is shown and the dialog ends with IsRecovered false.
        if (!await _source.Consume(_status.UseEffectCount, cancellationToken)) return false;
        var body = string.Format(NormalDialog.Body(kind.ResultText), _source.ItemName, _status.UseNum, _status.RecoveryValuePoint);
        await NormalDialog.Ask(kind.Title, body, [BotButton.Gray(NormalDialog.Button(4))], cancellationToken);
        return true;
    }
}
