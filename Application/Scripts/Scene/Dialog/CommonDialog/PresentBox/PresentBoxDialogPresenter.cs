using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.PresentBox;
using static Pelso.SystemManager.HttpRequest.PresentBox.APIPresentBox;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxDialogPresenter(Roles roles, Transform frame)
    : PresentBoxPagedPresenter<PresentBoxInfo>(roles, PresentBoxDialog.DialogType.Present, PresentBoxDialogSortFilter)
{
    const string PresentBoxDialogSortFilter = "PresentBoxDialogSortFilter";
    const int MostAtOnce = 100;

    readonly CardEvolutionDialogModelPrefab _cardEvolutionDialogModelPrefab = roles.Model<CardEvolutionDialogModelPrefab>();
    CardEvolutionDialogReleaseAnimationView? _evoView;

    /// <summary>Is told whether anything on the page can be received.</summary>
    public required Action<bool> UpdateButton { get; init; }

    /// <summary>Is told after each load whether any present waits.</summary>
    public Action<bool>? FinishDel { get; init; }

    public Task ReceiveAll() => Receive(GetLumpReceiveList());

    /// <summary>A card that has run out while its draw was played has left the box with the first load.</summary>
    public Task ReceiveDrawn(long presentBoxContentNo) => Loaded.Exists(present => present.PresentBoxContentNo == presentBoxContentNo)
        ? PresentBoxCommon.OpenRewardDialog([presentBoxContentNo], GetCardEvolutionDialogReleaseAnimationView(), Reload, Token)
        : PresentBoxCommon.OpenPresentDeleteDialog(1, Token);

    protected override async Task<List<PresentBoxInfo>> Request()
    {
        var presents = (await APIPresentBoxList.Request(Token)).PresentBoxInfoList;
        FinishDel?.Invoke(presents.Count > 0);
        return presents;
    }

    protected override List<PresentBoxInfo> Arrange(FilterSetting filter, SortSetting sort) => SortFilterDialogCommon.GetPresentBoxList(Loaded, filter, sort);

    protected override Task Show(List<PresentBoxInfo> page, bool keepsPlace)
    {
        UpdateButton(page.Exists(PresentBoxCommon.CanReciept));
        return View.PresentList.Show(page, (PresentBoxItemPresentView row, PresentBoxInfo present, CancellationToken token) =>
        {
            row.OnClickGetButton.Bind(() => Receive([present]), token, DialogButtonSEType.Confirm);
            return row.Refresh(present, View.LinkPopUp, token);
        }, keepsPlace);
    }

    /// <summary>The last are the oldest. What the player has no room for must not keep the rest from coming.</summary>
    List<PresentBoxInfo> GetLumpReceiveList() => [.. Sorted.OrderBy(PresentBoxCommon.CanReciept).TakeLast(MostAtOnce)];

    Task Receive(List<PresentBoxInfo> presents) =>
        PresentBoxCommon.OpenRewardDialog(presents, GetCardEvolutionDialogReleaseAnimationView(), () => State.DoCloseDialog = true, Reload, Token);

    /// <summary>Made with the first receipt, so that the box opens sooner.</summary>
    CardEvolutionDialogReleaseAnimationView GetCardEvolutionDialogReleaseAnimationView()
    {
        _evoView ??= _cardEvolutionDialogModelPrefab.CreateReleaseAnimationView(frame);
        _evoView.Object.SetActive(false);
        return _evoView;
    }
}
