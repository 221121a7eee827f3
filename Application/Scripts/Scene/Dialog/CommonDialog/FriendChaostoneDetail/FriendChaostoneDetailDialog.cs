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

public sealed class FriendChaostoneDetailDialogFacilitator : BodyButtonFacilitatorBase<ChaostoneDetailDialog.DialogArgs>
{
    protected override DialogBotButton CloseButton => Roles.View<FriendChaostoneDetailDialogViewMain>().CloseButton;
    protected override PresenterBase CreatePresenter() => new FriendChaostoneDetailDialogPresenterMain(Roles, Args);
}

public sealed class FriendChaostoneDetailDialogPresenterMain(Roles roles, ChaostoneDetailDialog.DialogArgs args)
    : ChaostoneDetailPresenterBase(roles, roles.View<FriendChaostoneDetailDialogViewMain>())
{
    public override Task Start(CancellationToken cancellationToken)
    {
        var view = Roles.View<FriendChaostoneDetailDialogViewMain>();
        view.ShowLent(args.ChaostoneModel is { IsRental: true });
        if (args.ChaostoneModel is { } stone) return Show(stone, stone.HasChaostoneMovie);
        var entry = args.ChaostoneRankingModel!;
        view.ShowSpecialEffect(OpenEvents.Favor(entry.CardModel));
        return Show(entry, entry.CardModel.HasChaostoneMovie);
    }
}

public sealed class FriendChaostoneDetailDialogViewMain : ChaostoneDetailViewBase
{
    [Field] SceneObject _followIcon = null!;

    public void ShowLent(bool isLent) => _followIcon.SetActive(isLent);
}
