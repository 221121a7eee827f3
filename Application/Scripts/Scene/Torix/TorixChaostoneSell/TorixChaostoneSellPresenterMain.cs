using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellPresenterMain(Roles roles) : TorixListPresenterBase<ChaostoneModel, TorixChaostoneSellIcon>(
    roles, roles.View<TorixChaostoneSellMainView>(), "TorixChaostoneSellSortFilter", "NormalDialogText20")
{
    readonly TorixChaostoneSellMainView _mainView = roles.View<TorixChaostoneSellMainView>();
    readonly TorixChaostoneSellModelSelect _modelSelect = new();

    protected override CSubTutorialType SubTutorial => CSubTutorialType.ChaostoneSell;

    List<ChaostoneModel> Chosen => _modelSelect.SelectChaostoneList;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        BackActionManager.SetBackButtonAction(TorixChaostoneListScene.ToNextScene);
        Bind(_mainView.OnClickSellButton, Sell, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        await SetMainView();
        _mainView.PlayInAnimation(Token).Forget("sale");
    }

    public override async Task Start(CancellationToken cancellationToken)
    {
        if (FadeResearchManager.IsIn) await FadeResearchManager.FadeOut(cancellationToken);
        await base.Start(cancellationToken);
    }

    protected override List<ChaostoneModel> GetList() =>
        TorixChaostoneSellModelSelect.OnlySellable(SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(FilterSetting, SortSetting));

    protected override async Task Fill(TorixChaostoneSellIcon icon, ChaostoneModel stone, CancellationToken cell)
    {
        icon.SetSelectNum(_modelSelect.NumberOf(stone));
        await icon.ChaostoneIcon.SetChaostoneType6(stone, cell);
        icon.ChaostoneIcon.OnClickIconWithoutLongTap.Bind(() => SelectChaostone(stone).Forget("sale"), cell, DialogButtonSEType.Confirm);
        icon.ChaostoneIcon.OnLongTapIcon.Bind(() => OpenDetail(stone), cell, DialogButtonSEType.Confirm);
    }

    protected override Guide Explain(Guide guide) =>
        Lines(guide, 168, GuideMotion.Fun, GuideMotion.Idol, GuideMotion.Anger, GuideMotion.Fun, GuideMotion.Fun, GuideMotion.Joy, GuideMotion.Joy);

    protected override Guide Conclude(Guide guide) => guide.Help(6);

    Task SetMainView()
    {
        _mainView.SetChaostoneNum(Listed.Count);
        return _mainView.SetChoice(Chosen, Token);
    }

    Task SelectChaostone(ChaostoneModel stone)
    {
        _modelSelect.SelectChaostone(stone);
        foreach (var (index, icon) in _mainView.Grid.Shown<TorixChaostoneSellIcon>()) icon.SetSelectNum(_modelSelect.NumberOf(Listed[index]));
        return _mainView.SetChoice(Chosen, Token);
    }

    async Task OpenDetail(ChaostoneModel stone)
    {
        await TorixCommon.OpenChaostoneDetailDialog(stone, Token);
        _modelSelect.DropUnsellable();
        await Task.WhenAll(Rebuild(keepsPlace: true), SetMainView());
    }

    async Task Sell()
    {
        if ((await ChaostoneSellDialog.Open(new(Chosen), Token)).IsCancel) return;
        using (ScreenTapManager.HoldTap())
        {
            await APIChaostoneSell.Request(Chosen.ToCollection(), Token);
            Chosen.Clear();
            await Task.WhenAll(Rebuild(), SetMainView(), _mainView.PlayInAnimation(Token));
        }
        await NormalDialog.Tell(4, 4, BotButton.Gray(NormalDialog.Button(4)), Token);
    }
}
