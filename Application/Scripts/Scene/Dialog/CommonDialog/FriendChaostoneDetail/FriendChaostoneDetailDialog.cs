/*
 * Opens a dialog that shows a friend's or ranked player's stone. The Open overloads and Fetch all
 * end in the same DialogArgs as ChaostoneDetailDialog, so the shared base classes for facilitator,
 * presenter and view do the showing. Fetch first requests the stone by owner and number, then
 * hands the returned model to Open.
 */
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.FriendChaostoneDetail;

/// <summary>Another player's stone in full, with nothing to change.</summary>
public sealed class FriendChaostoneDetailDialog() : DialogBase<FriendChaostoneDetailDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/FriendChaosstoneDetail/Dialog_FriendChaostoneDetail.prefab")
{
    public override string TitleText => "フレンドカオストーン詳細";

    public static Task Open(ChaostoneModel stone, CancellationToken token) =>
        DialogManager.Open<FriendChaostoneDetailDialog>(new ChaostoneDetailDialog.DialogArgs(stone), token);

    public static Task Open(ChaostoneRankingModel entry, CancellationToken token) =>
        DialogManager.Open<FriendChaostoneDetailDialog>(new ChaostoneDetailDialog.DialogArgs(entry), token);

    /// <summary>Asks the server for the whole stone first.</summary>
    public static async Task Fetch(APIFriendChaostone.FriendChaostoneInfo stone, CancellationToken token) =>
        await Open((await APIFriendChaostoneDetail.Request(stone.UserId, stone.ChaostoneNo, token)).FriendChaostoneModel, token);
}

public sealed class FriendChaostoneDetailDialogFacilitator : ChaostoneDetailFacilitatorBase
{
    /// <summary>
    /// The dialog is opened with DialogButtonType.None, so the button that closes it comes from the
    /// view.
    /// </summary>
    protected override DialogBotButton CloseButton => Roles.View<FriendChaostoneDetailDialogViewMain>().CloseButton;
    protected override PresenterBase CreatePresenter() => new FriendChaostoneDetailDialogPresenterMain(Roles);
}

public sealed class FriendChaostoneDetailDialogPresenterMain(Roles roles)
    : ChaostoneDetailPresenterBase(roles, roles.View<FriendChaostoneDetailDialogViewMain>());

/// <summary>
/// Adds nothing to its base; its own type is what Roles.View looks up for this dialog.
/// </summary>
public sealed class FriendChaostoneDetailDialogViewMain : ChaostoneDetailViewBase;
