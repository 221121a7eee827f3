/*
 * Fills the shared list grid with stones. Prepare binds the sale button, lets the base load the
 * sort and filter and build the grid, then shows the count. A click on an icon opens the stone's
 * details, where its marks can change, so the grid is built again afterwards.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListPresenterMain(Roles roles) : TorixListPresenterBase<ChaostoneModel, ChaostoneIcon01View>(
    roles, roles.View<TorixChaostoneListMainView>(), "TorixChaostoneListSortFilter", "NormalDialogText20")
{
    readonly TorixChaostoneListMainView _mainView = roles.View<TorixChaostoneListMainView>();
    readonly TorixChaostoneListModelScene _modelScene = roles.Model<TorixChaostoneListModelScene>();
    readonly TorixChaostoneListModelDialog _modelDialog = roles.Model<TorixChaostoneListModelDialog>();

    protected override CSubTutorialType SubTutorial => CSubTutorialType.ChaostoneList;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_mainView.OnClickSellButton, _modelScene.MoveChaostoneSell, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        // Listed is empty until the base's Prepare has built the grid, so this must follow it. The
        // list has been through the filter, and the count covers just the stones that passed.
        _mainView.SetChaostoneNum(Listed.Count);
        _mainView.PlayInAnimation(Token).Forget("stones");
    }

    protected override List<ChaostoneModel> GetList() => SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(FilterSetting, SortSetting);

    protected override async Task Fill(ChaostoneIcon01View icon, ChaostoneModel stone, CancellationToken cell)
    {
        await TorixCommon.SetChaostoneIconImageBySortType(stone, icon, cell, SortSetting.SelectedSortType);
        icon.SetPlayIconAnimationWithSpEff(stone, OpenEvents.Giving(stone.HasEventSpecialEffect));
        icon.OnClickIcon.Bind(() => OpenDetail(stone), cell, DialogButtonSEType.Confirm);
    }

    protected override Guide Explain(Guide guide) => Lines(guide, 162, GuideMotion.Fun, GuideMotion.Joy, GuideMotion.Fun, GuideMotion.Idol, GuideMotion.Fun)
        .Hole(1, _mainView.TutorialMask).Say(167, GuideMotion.Joy);

    protected override Guide Conclude(Guide guide) => guide.HoleOff(1);

    async Task OpenDetail(ChaostoneModel stone)
    {
        await _modelDialog.OpenChaostoneDetailDialog(stone, Token);
        await Rebuild(keepsPlace: true);
    }
}
