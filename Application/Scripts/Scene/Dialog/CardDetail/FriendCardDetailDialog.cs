/*
 * Shows a lent card with the shared card details, at the level, evolution and training its owner
 * gave it. The facilitator registers the models and creates the presenter, which turns the lent
 * card's data into a CardStanding and leaves binding and drawing to CardDetailPresenterBase. No
 * growth or favourite buttons are bound here.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.CardDetail;

/// <summary>A card that another player lends, as they have raised it.</summary>
public sealed class FriendCardDetailDialog() : DialogBase<FriendCardDetailDialogFacilitator>(DialogSize.DialogEX_NoTitle, DialogButtonType.None,
    "Application/Resource/UI/Common/Prefab/FriendCardDetail/Dialog_FriendCardDetail.prefab")
{
    public override string TitleText => "フレンドカード詳細";

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<FriendCardDetailDialog>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        public required APIFriendCard.FriendCardInfo CardModel { get; init; }
    }
}

public sealed class FriendCardDetailDialogFacilitator : BodyButtonFacilitatorBase<FriendCardDetailDialog.DialogArgs>
{
    /// <summary>
    /// The presenter asks Roles for these very types, so they must be the ones registered.
    /// </summary>
    public FriendCardDetailDialogFacilitator() => AddModels(new FriendCardDetailDialogModelDialog(), new FriendCardDetailDialogModelPrefab());

    protected override DialogBotButton CloseButton => Roles.View<FriendCardDetailDialogMainView>().CloseButton;

    protected override PresenterBase CreatePresenter() => new FriendCardDetailDialogPresenter(Roles, Args.CardModel);
}

public sealed class FriendCardDetailDialogModelDialog : CardDetailModelDialogBase;

public sealed class FriendCardDetailDialogModelPrefab : CardDetailDialogModelPrefab;

public sealed class FriendCardDetailDialogPresenter(Roles roles, APIFriendCard.FriendCardInfo friendCardInfo) : CardDetailPresenterBase(
    roles, roles.View<FriendCardDetailDialogMainView>(), roles.Model<FriendCardDetailDialogModelPrefab>(), roles.Model<FriendCardDetailDialogModelDialog>())
{
    /// <summary>
    /// Computed once, unlike the player's own card, so a redraw shows the same standing. As an
    /// initialiser it runs before the base constructor, and Card is set before the base class can
    /// read it.
    /// </summary>
    protected override CardStanding Card { get; } = CardStanding.Of(friendCardInfo);
    /// <summary>
    /// Silences the detail buttons of the support effect rows, which otherwise use the tap sound.
    /// </summary>
    protected override DialogButtonSEType DetailSound => DialogButtonSEType.None;

    /// <summary>
    /// Passes the lent card itself, so the list can go by the owner's progress.
    /// </summary>
    protected override Task OpenGrowingList() => CardGrowingListDialog.Open(friendCardInfo, Token);
}

public sealed class FriendCardDetailDialogMainView : CardDetailMainViewBase;
