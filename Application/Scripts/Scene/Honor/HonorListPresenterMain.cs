/*
 * Lists the honors that pass a filter and lets the player choose a main and a sub honor. Both
 * choices start from the user's status, are changed only in memory by Choose, and go to the server
 * in BeforeSceneChange. A tap on a list entry or on a filled slot leads to Choose, which opens the
 * info dialog, applies its answer and redraws list and slots.
 */
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Honor;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Honor.HonorList.HonorInfoDialog.DialogResult;

namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListPresenterMain(Roles roles) : PresenterBase(roles)
{
    const string HonorListFilterSettingKey = "HonorListFilter";

    readonly HonorListViewMain _viewMain = roles.View<HonorListViewMain>();
    HonorModel? _mainHonor, _subHonor;
    FilterSetting _filterSetting = SortFilterSettingSaveDataManager.Load(HonorListFilterSettingKey).FilterSetting;

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        UpdateDefaultHonor();
        _viewMain.SortFilterButton.SetButton(_filterSetting, null, Token);
        _viewMain.SortFilterButton.OnCloseFilterDialog = filter => Filter(filter).Forget("filter");
        Bind(_viewMain.MainHonorPanel.HonorButton.OnClickAsObservable().Where(_ => _mainHonor != null), () => Choose(_mainHonor!));
        Bind(_viewMain.SubHonorPanel.HonorButton.OnClickAsObservable().Where(_ => _subHonor != null), () => Choose(_subHonor!));
        // Drawn before the check request goes out, because drawing the list copies the new marks;
        // after the request they could already be cleared.
        await Redraw();
        await APIHonorCheck.Request(Token);
    }

    public async Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        SortFilterSettingSaveDataManager.Save(HonorListFilterSettingKey, _filterSetting, null);
        // The filter is saved in any case, but the honors are sent only when there is a main one.
        // A missing sub honor is sent as null.
        if (_mainHonor != null) await APIUserHonor.Request(_mainHonor, _subHonor, cancellationToken);
    }

    void UpdateDefaultHonor()
    {
        var user = DomainModelManager.GetUserStatusModel();
        (_mainHonor, _subHonor) = (user.MainHonorModel, user.SubHonorModel);
    }

    /// <summary>
    /// The filter is stored while its matches are being counted. Without a match the list on screen
    /// is left as it is and the mismatch dialog opens.
    /// </summary>
    Task Filter(FilterSetting filter) => SortFilterDialogCommon.GetHonorList(_filterSetting = filter).Count > 0
        ? SetHonorList(keepsPlace: false)
        : _viewMain.SortFilterButton.OpenFilterConditionMismatchDialog("NormalDialogText193", Token);

    /// <summary>
    /// A choice alters badges and not which honors are listed, so the list keeps its place, whereas
    /// a new filter does not keep it.
    /// </summary>
    Task Redraw() => Task.WhenAll(SetHonorList(keepsPlace: true), SetMainAndSubHonor());

    Task SetMainAndSubHonor() => Task.WhenAll(
        SetHonorPanel(_viewMain.MainHonorPanel, _mainHonor, _mainHonor?.IsNew == true, Token),
        SetHonorPanel(_viewMain.SubHonorPanel, _subHonor, _subHonor?.IsNew == true, Token));

    // The marks are those of this moment, also for a panel that is scrolled to after the server has cleared them.
    Task SetHonorList(bool keepsPlace) => _viewMain.List.Show<(HonorModel Honor, bool IsNew), HonorListPanel>(
        SortFilterDialogCommon.GetHonorList(_filterSetting).ConvertAll(static honor => (honor, honor.IsNew)),
        (panel, entry, token) =>
        {
            // Bound with the token given for this entry and not with the presenter's, so that the
            // tap's binding lasts no longer than the entry's stay in the panel.
            panel.HonorButton.OnClickAsObservable().Bind(() => Choose(entry.Honor), token);
            return SetHonorPanel(panel, entry.Honor, entry.IsNew, token);
        }, keepsPlace);

    Task SetHonorPanel(HonorListPanel panel, HonorModel? honor, bool isNew, CancellationToken cancellationToken)
    {
        var (isMain, isSub) = (Is(honor, _mainHonor), Is(honor, _subHonor));
        panel.SetMainBadge(isMain);
        panel.SetSubBadge(isSub);
        panel.SetNewIcon(isNew);
        panel.SetLockedName(honor?.HonorName ?? "");
        // The main honor goes first: 1 for main, 2 for sub, 0 for neither.
        panel.SetColorSetController(isMain ? 1 : isSub ? 2 : 0);
        // An honor not yet earned counts as none here, so the panel shows its empty look, while
        // the name set above remains.
        return panel.LoadHonorImage(honor is { HasHonor: true } ? honor : null, cancellationToken);
    }

    /// <summary>
    /// Compared by id, so two objects for the same honor match. An empty panel never counts as
    /// chosen, even when the slot is empty too.
    /// </summary>
    static bool Is(HonorModel? honor, HonorModel? chosen) => honor != null && honor.HonorId == chosen?.HonorId;

    async Task Choose(HonorModel honor)
    {
        var isSub = Is(honor, _subHonor);
        var answer = await HonorInfoDialog.Open(
            new(honor.GetLogoHonorPath(), honor.HonorDetail, honor.HasHonor, Is(honor, _mainHonor), isSub, _subHonor != null), Token);
        // Close leaves the pair as it was. SetMain on the sub honor falls through to the last arm,
        // as Trade does, and swaps the two: with main A and sub B, it gives main B and sub A, so
        // no honor fills both slots. SetMain on a third honor C gives main C and keeps sub B.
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
