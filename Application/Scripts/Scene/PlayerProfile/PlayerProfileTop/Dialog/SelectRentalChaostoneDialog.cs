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

    public sealed record DialogArgs(ChaostoneModel? SelectChaostoneModel) : IDialogArgs;
    public sealed record DialogResult(ChaostoneModel? SelectChaostoneModel, bool IsCancel) : IDialogResult;
}

public sealed class SelectRentalChaostoneDialogFacilitator() : PickerFacilitatorBase<SelectRentalChaostoneDialog.DialogArgs, ChaostoneModel, ChaostoneIcon01View>(
    "SelectRentalChaostoneDialogSortFilter", "NormalDialogText20")
{
    protected override IReadOnlyList<ChaostoneModel> GetEntries(FilterSetting filter, SortSetting sort) =>
        SortFilterDialogCommon.GetSortedAndFilteredChaostoneList(filter, sort);

    protected override async Task Fill(ChaostoneIcon01View icon, ChaostoneModel stone, CancellationToken cancellationToken)
    {
        icon.OnClickIconWithoutLongTap.Bind(() => Pick(stone), cancellationToken);
        icon.OnLongTapIcon.Bind(() => ChaostoneDetailDialog.Open(stone, Roles.Token), cancellationToken);
        await icon.SetChaostoneType2(stone, cancellationToken);
        if (stone == Args.SelectChaostoneModel) icon.EnableIconFilter();
    }

    protected override async Task<IDialogResult> Conclude(ChaostoneModel? picked, CancellationToken cancellationToken)
    {
        if (picked != null) await APIChaostoneRental.Request(picked, cancellationToken);
        return new SelectRentalChaostoneDialog.DialogResult(picked ?? Args.SelectChaostoneModel, picked == null);
    }
}
