using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Honor;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Honor.HonorList.HonorInfoDialog.DialogResult;

namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListPresenterMain(Roles roles) : PresenterBase(roles)
{
    const string HonorListFilterSettingKey = "HonorListFilter";

    readonly HonorListViewMain _viewMain = roles.View<HonorListViewMain>();
    HonorModel? _mainHonor = DomainModelManager.GetUserStatusModel().MainHonorModel, _subHonor = DomainModelManager.GetUserStatusModel().SubHonorModel;
    FilterSetting _filterSetting = SortFilterSettingSaveDataManager.Load(HonorListFilterSettingKey).FilterSetting;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        _viewMain.SortFilterButton.SetButton(_filterSetting, null, Token);
        _viewMain.SortFilterButton.OnCloseFilterDialog = filter => Filter(filter).Forget("filter");
        Bind(_viewMain.MainHonorPanel.OnClick, () => Choose(_mainHonor));
        Bind(_viewMain.SubHonorPanel.OnClick, () => Choose(_subHonor));
        await Redraw();
        await APIHonorCheck.Request(Token);
    }

    public async Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        SortFilterSettingSaveDataManager.Save(HonorListFilterSettingKey, _filterSetting, null);
        if (_mainHonor != null) await APIUserHonor.Request(_mainHonor, _subHonor, cancellationToken);
    }

    Task Filter(FilterSetting filter) => SortFilterDialogCommon.GetHonorList(_filterSetting = filter).Count > 0
        ? SetHonorList(keepsPlace: false)
        : _viewMain.SortFilterButton.OpenFilterConditionMismatchDialog("NormalDialogText193", Token);

    Task Redraw() => Task.WhenAll(SetHonorList(keepsPlace: true),
        SetHonorPanel(_viewMain.MainHonorPanel, _mainHonor, _mainHonor?.IsNew == true, Token),
        SetHonorPanel(_viewMain.SubHonorPanel, _subHonor, _subHonor?.IsNew == true, Token));

    // The marks are those of this moment, also for a panel that is scrolled to after the server has cleared them.
    Task SetHonorList(bool keepsPlace) => _viewMain.List.Show<(HonorModel Honor, bool IsNew), HonorListPanel>(
        SortFilterDialogCommon.GetHonorList(_filterSetting).ConvertAll(static honor => (honor, honor.IsNew)),
        (panel, entry, token) =>
        {
            panel.OnClick.Bind(() => Choose(entry.Honor), token);
            return SetHonorPanel(panel, entry.Honor, entry.IsNew, token);
        }, keepsPlace);

    Task SetHonorPanel(HonorListPanel panel, HonorModel? honor, bool isNew, CancellationToken cancellationToken) =>
        panel.Show(honor is { HasHonor: true } ? honor : null, Is(honor, _mainHonor), Is(honor, _subHonor), isNew, cancellationToken);

    static bool Is(HonorModel? honor, HonorModel? chosen) => honor != null && honor.HonorId == chosen?.HonorId;

    async Task Choose(HonorModel? honor)
    {
        if (honor == null) return;
        var isSub = Is(honor, _subHonor);
        var answer = await HonorInfoDialog.Open(new(honor.GetLogoHonorPath(), honor.HonorDetail, honor.HasHonor, Is(honor, _mainHonor), isSub, _subHonor != null), Token);
        if (answer.ClickButtonType == HonorDialogBottomButtonType.Close) return;
        (_mainHonor, _subHonor) = answer.ClickButtonType switch
        {
            HonorDialogBottomButtonType.SetMain when !isSub => (honor, _subHonor),
            HonorDialogBottomButtonType.SetSub => (_mainHonor, honor),
            HonorDialogBottomButtonType.Release => (_mainHonor, null),
            _ => (_subHonor, _mainHonor),
        };
        await Redraw();
    }
}
