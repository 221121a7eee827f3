namespace Pelso.Scene.Dialog.SortFilterWithTab;

public sealed class SortFilterWithTabDialogFacilitator(SortFilterWithTabDialogResourceHandler panels)
    : DialogFacilitatorBase<SortFilterWithTabDialog.DialogArgs>
{
    SortFilterWithTabDialogModel _model = null!;
    SortFilterWithTabDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommonDialog.Text("Change"))];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels(panels, _model = new(Args.SortFilterWithTabDialogArgs));
        return base.Download(cancellationToken);
    }

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, CurrentFrame.TopButtonSet!);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        while (await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) != 0)
        {
            if (_model.IsCheckFilterCondition()) return Result(false);
            await NormalDialog.Tell(14, Args.ConditionErrorTextNum, BotButton.Close, cancellationToken);
        }
        return Result(true);
    }

    SortFilterWithTabDialog.DialogResult Result(bool isCancel) => new(isCancel, _presenter.CurrnetActiveType);
}
