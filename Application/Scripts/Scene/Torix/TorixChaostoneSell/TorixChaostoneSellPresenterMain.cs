/*
 * Runs the sale. The grid lists the stones that can be sold; a short tap chooses one or takes it
 * back, and a long tap opens its details. The choice is kept in TorixChaostoneSellModelSelect, and
 * the numbers on the icons, the sale button and the summary are drawn from it after each change.
 * Sell asks first, then sends the request, empties the choice and builds the list again.
 */
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellPresenterMain(Roles roles) : TorixListPresenterBase<ChaostoneModel, TorixChaostoneSellIcon>(
    roles, roles.View<TorixChaostoneSellMainView>(), "TorixChaostoneSellSortFilter", "NormalDialogText20")
{
    readonly TorixChaostoneSellMainView _mainView = roles.View<TorixChaostoneSellMainView>();
    readonly TorixChaostoneSellModelSelect _modelSelect = roles.Model<TorixChaostoneSellModelSelect>();
    readonly TorixChaostoneSellModelDialog _modelDialog = roles.Model<TorixChaostoneSellModelDialog>();

    protected override CSubTutorialType SubTutorial => CSubTutorialType.ChaostoneSell;

    List<ChaostoneModel> Chosen => _modelSelect.SelectChaostoneList;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        Bind(_mainView.OnClickSellButton, Sell, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        // Counts Listed, which the base call above has filled.
        await SetMainView();
        _mainView.PlayInAnimation(Token).Forget("sale");
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        // The base's Start plays the guide, so the fade has to be over first.
        await FadeResearchManager.FadeOut(cancellationToken);
        await base.Start(cancellationToken);
    }

    /// <summary>
    /// Sorting and filtering come first; the check for sellable stones then drops entries but keeps
    /// their order.
    /// </summary>
    protected override List<ChaostoneModel> GetList() =>
        TorixChaostoneSellModelSelect.GetCanSellChaostoneList(SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(FilterSetting, SortSetting));

    protected override async Task Fill(TorixChaostoneSellIcon icon, ChaostoneModel stone, CancellationToken cell)
    {
        // Set before the first await, so that a reused icon does not carry the number of its
        // former stone while the image loads.
        SetSelectNum(icon, stone);
        await TorixCommon.SetChaostoneIconImageBySortType(stone, icon.ChaostoneIcon, cell, SortSetting.SelectedSortType);
        icon.ChaostoneIcon.OnClickIconWithoutLongTap.Bind(() => SelectChaostone(stone).Forget("sale"), cell, DialogButtonSEType.Confirm);
        icon.ChaostoneIcon.OnLongTapIcon.Bind(() => OpenDetail(stone), cell, DialogButtonSEType.Confirm);
    }

    protected override Guide Explain(Guide guide) =>
        Lines(guide, 168, GuideMotion.Fun, GuideMotion.Idol, GuideMotion.Anger, GuideMotion.Fun, GuideMotion.Fun, GuideMotion.Joy, GuideMotion.Joy);

    protected override Guide Conclude(Guide guide) => guide.Help(6);

    Task SetMainView()
    {
        _mainView.SetChaostoneNum(Listed.Count);
        return ShowChoice();
    }

    Task SelectChaostone(ChaostoneModel stone)
    {
        _modelSelect.SelectChaostone(stone);
        // Taking a stone back moves up those chosen after it: of 1, 2 and 3, dropping the first
        // leaves 1 and 2. So the icons on show are all numbered again, without a rebuild of the
        // grid.
        foreach (var (index, icon) in _mainView.Grid.Shown<TorixChaostoneSellIcon>()) SetSelectNum(icon, Listed[index]);
        return ShowChoice();
    }

    void SetSelectNum(TorixChaostoneSellIcon icon, ChaostoneModel stone)
    {
        var number = _modelSelect.NumberOf(stone);
        icon.SetActiveSelectNum(number > 0);
        icon.SetSelectNum(number);
    }

    Task ShowChoice()
    {
        _mainView.SetSellButtonEnable(_modelSelect.ListCount > 0);
        _mainView.Summary.SetChaostoneCount(_modelSelect.ListCount);
        return _mainView.Summary.SetGetItemList(SellRewardInfo.GetRewardList(Chosen), Token);
    }

    async Task OpenDetail(ChaostoneModel stone)
    {
        await _modelDialog.OpenChaostoneDetailDialog(stone, Token);
        // A mark set in the details can make a chosen stone unsellable. It has to leave the choice
        // before the numbers and the summary are drawn.
        _modelSelect.DropUnsellable();
        // Rebuild assigns Listed before it returns its task, so SetMainView, called second,
        // already counts the new list.
        await Task.WhenAll(Rebuild(keepsPlace: true), SetMainView());
    }

    async Task Sell()
    {
        if ((await _modelDialog.OpenChaostoneSellDialog(Chosen, Token)).IsCancel) return;
        // Covers the request and the redrawing, and ends before the closing message, which needs
        // the player's tap.
        using (ScreenTapManager.HoldTap())
        {
            await APIChaostoneSell.Request(Chosen.ToCollection(), Token);
            // Reached just when the request has succeeded; if it throws, the choice is kept.
            _modelSelect.ClearList();
            await Task.WhenAll(Rebuild(), SetMainView(), _mainView.PlayInAnimation(Token));
        }
        await NormalDialog.Tell(4, 4, BotButton.Gray(NormalDialog.Button(4)), Token);
    }
}
