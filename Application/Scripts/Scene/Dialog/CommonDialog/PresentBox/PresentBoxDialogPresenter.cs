using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.SystemManager.HttpRequest.PresentBox.APIPresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxDialogPresenter(Roles roles,
    IDialogBotButton receiveAll, CardEvolutionDialogReleaseAnimationView evoView, Action<bool>? updateBadge)
    : PresentBoxPagedPresenter<PresentBoxInfo>(roles, PresentBoxDialog.DialogType.Present, "PresentBoxDialogSortFilter")
{
    const int MostAtOnce = 100;

    public override Task Start(CancellationToken cancellationToken)
    {
        Bind(receiveAll.OnClickButton, () => Take(GetLumpReceiveList()), DialogButtonSEType.None);
        return base.Start(cancellationToken);
    }

    public async Task Receive(List<long> presentBoxContentNoList)
    {
        await PresentBoxCommon.OpenRewardDialog(presentBoxContentNoList, evoView, Token);
        await Reload();
    }

    protected override async Task<List<PresentBoxInfo>> Request()
    {
        var presents = (await APIPresentBoxList.Request(Token)).PresentBoxInfoList;
        updateBadge?.Invoke(presents.Count > 0);
        return presents;
    }

    protected override List<PresentBoxInfo> Arrange(FilterSetting filter, SortSetting sort) => SortFilterDialogCommon.GetPresentBoxList(Loaded, filter, sort);

    protected override Task Show(List<PresentBoxInfo> page, bool keepsPlace)
    {
        receiveAll.SetEnable(page.Exists(PresentBoxCommon.Fits));
        return View.PresentList.Show(page, (PresentBoxItemPresentView row, PresentBoxInfo present, CancellationToken token) =>
        {
            row.OnClickGetButton.Bind(() => Take([present]), token, DialogButtonSEType.Confirm);
            return row.Refresh(present, View.LinkPopUp, token);
        }, keepsPlace);
    }

    List<PresentBoxInfo> GetLumpReceiveList() => [.. Sorted.TakeLast(MostAtOnce)];

    Task Take(List<PresentBoxInfo> presents) => presents switch
    {
        [] => Task.CompletedTask,
        [{ RewardType: CCommonRewardType.Card } card] => PresentBoxCommon.PlayDraw(card, () => State.DoCloseDialog = true, Token),
        _ => Receive(presents.ConvertAll(static present => present.PresentBoxContentNo)),
    };
}
