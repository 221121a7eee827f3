/*
 * Runs the plain sort or filter dialog: the arguments decide which panels are loaded, a presenter
 * fills them, and the tapped button is turned into the dialog's result.
 */
namespace Pelso.Scene.Dialog.SortFilter;

public sealed class SortFilterDialogFacilitator : DialogFacilitatorBase<SortFilterDialogBase.DialogArgs>
{
    SortFilterDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommonDialog.Text("Change"))];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels(new SortFilterDialogModelPrefab(Args.PanelType, Args.DialogType));
        return base.Download(cancellationToken);
    }

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    /// <summary>
    /// Button 0 is Cancel, the first entry of Buttons. The settings are read from the panels on
    /// either tap, and only the flag tells them apart.
    /// </summary>
    protected override IDialogResult Answer(int button) => _presenter.GetResult(button == 0);
}
