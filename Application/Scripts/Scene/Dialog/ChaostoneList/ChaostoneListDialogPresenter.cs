using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ChaostoneList;

public class ChaostoneListDialogPresenter(Roles roles, ChaostoneListDialogModelControl modelControl, ChaostoneListDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly ChaostoneListDialogView _view = roles.View<ChaostoneListDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.RentalButton.Object.SetActive(args.IsRentalDisplay);
        Bind(_view.RentalButton.OnClickAsObservable(), modelControl.CloseRental);
        modelControl.GetSortFilter();
        var buttons = _view.SortFilterButton;
        buttons.SetButton(modelControl.FilterSetting, modelControl.SortSetting, Token);
        buttons.OnCloseSortDialog = sort =>
        {
            modelControl.SortSetting = sort;
            if (modelControl.ChaostoneListFomation()) Show().Forget("stones");
        };
        buttons.OnCloseFilterDialog = filter =>
        {
            modelControl.FilterSetting = filter;
            (modelControl.ChaostoneListFomation() ? Show() : buttons.OpenFilterConditionMismatchDialog("NormalDialogText20", Token)).Forget("stones");
        };
        modelControl.ChaostoneListFomation();
        return Show();
    }

    /// <summary>What the list does by itself once it is in.</summary>
    public virtual Task TaskUpdate() => Task.CompletedTask;

    Task Show() => _view.Grid.Show<ChaostoneData, ChaostoneIcon01View>(modelControl.ChaostoneDatas, Fill);

    async Task Fill(ChaostoneIcon01View icon, ChaostoneData data, CancellationToken cell)
    {
        var stone = data.ChaostoneModel;
        var showsBonus = modelControl.SortSetting.SelectedSortType == SortType.InheritanceBonus;
        await (showsBonus ? icon.SetChaostoneType3(stone, cell) : icon.SetChaostoneType6(stone, cell));
        icon.SetPlayIconAnimationWithSpEff(stone, args.ClassEventId);
        icon.SetIconColorSetController((ChaostoneIconViewBase.IconDisplayType)data.ChaostoneStatus);
        if (!data.IsDisable) icon.OnClickIconWithoutLongTap.Bind(() => modelControl.Pick(stone), cell);
        icon.OnLongTapIcon.Bind(() => ChaostoneDetailDialog.Open(stone, Token), cell);
    }
}
