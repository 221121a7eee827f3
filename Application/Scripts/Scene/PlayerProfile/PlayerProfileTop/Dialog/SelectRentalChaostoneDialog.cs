/*
 * Shows stones in a grid and sends the picked one through APIChaostoneRental. Open passes the
 * stone that is lent now, if there is one, and the facilitator starts the selection from it. The
 * presenter supplies the sorted and filtered stones, and a tap on an icon puts its stone into the
 * model. The same Selected is then used for the request and for the result, so the caller gets the
 * stone that was sent.
 */
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>Picks the stone to lend, and stores it.</summary>
public sealed class SelectRentalChaostoneDialog() : DialogBase<SelectRentalChaostoneDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Scene/Profile/Prefab/PrefabParts/Dialog/Dialog_SelectRentalChaostone.prefab")
{
    public override string TitleText => StringCategory.UIPlayerProfile.Text("DialogTitle_SelectFriendChaostone");

    public static Task<DialogResult> Open(ChaostoneModel? current, CancellationToken cancellationToken) =>
        Open<SelectRentalChaostoneDialog, DialogResult>(new DialogArgs(current), cancellationToken);

    /// <summary>
    /// Null when no stone is lent yet.
    /// </summary>
    public sealed record DialogArgs(ChaostoneModel? SelectChaostoneModel) : IDialogArgs;
    public sealed record DialogResult(ChaostoneModel? SelectChaostoneModel, bool IsCancel) : IDialogResult;
}

public sealed class SelectRentalChaostoneDialogFacilitator : PickerFacilitatorBase<SelectRentalChaostoneDialog.DialogArgs, ChaostoneModel, ChaostoneIcon01View>
{
    protected override PickerModel<ChaostoneModel> CreateSelection() => new SelectRentalChaostoneDialogModelChaostoneData(Args.SelectChaostoneModel);
    protected override PickerPresenterBase<ChaostoneModel, ChaostoneIcon01View> CreatePicker() => new SelectRentalChaostoneDialogPresenterMain(Roles);
    /// <summary>
    /// Carries the selection on cancel too, so IsCancel must be tested before the stone is taken as
    /// newly lent.
    /// </summary>
    protected override IDialogResult Conclude(bool isCancel) => new SelectRentalChaostoneDialog.DialogResult(Selection.Selected, isCancel);
}

public sealed class SelectRentalChaostoneDialogModelChaostoneData(ChaostoneModel? current) : PickerModel<ChaostoneModel>(current)
{
    /// <summary>
    /// Needs a selected stone: the operator only silences the compiler and does not check for null.
    /// </summary>
    public override Task Request(CancellationToken cancellationToken) => APIChaostoneRental.Request(Selected!, cancellationToken);
}

public sealed class SelectRentalChaostoneDialogPresenterMain(Roles roles)
    : PickerPresenterBase<ChaostoneModel, ChaostoneIcon01View>(roles, roles.View<SelectRentalChaostoneDialogViewMain>(), SortFilterKey, "NormalDialogText20")
{
    /// <summary>
    /// Differs from the card picker's key, so the settings for stones and cards are kept apart.
    /// </summary>
    public const string SortFilterKey = "SelectRentalChaostoneDialogSortFilter";

    readonly SelectRentalChaostoneDialogModelChaostoneData _modelChaostone = roles.Model<SelectRentalChaostoneDialogModelChaostoneData>();

    protected override IReadOnlyList<ChaostoneModel> GetEntries(FilterSetting filter, SortSetting sort) =>
        SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(filter, sort);

    protected override async Task Fill(ChaostoneIcon01View icon, ChaostoneModel stone, CancellationToken cancellationToken)
    {
        // Bound to the token of this fill, so that a reused icon stops picking the stone it showed
        // before.
        icon.OnClickIconWithoutLongTap.Bind(() => _modelChaostone.SetCard(stone), cancellationToken);
        icon.OnLongTapIcon.Bind(() => ReadDetail(ChaostoneDetailDialog.Open(stone, Token)), cancellationToken);
        await icon.SetChaostoneType2(stone, cancellationToken);
        // The mark follows the stone's own IsRental, not the model's selection, so a tap alone
        // does not move it; the icon has to be filled again after the flag has changed.
        if (stone.IsRental) icon.EnableIconFilter();
    }
}

public sealed class SelectRentalChaostoneDialogViewMain : PickerView;
