using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogPresenterMain(Roles roles, ChaostoneDetailDialog.DialogArgs args)
    : ChaostoneDetailPresenterBase(roles, roles.View<ChaostoneDetailDialogViewMain>())
{
    readonly ChaostoneDetailDialogViewMain _viewMain = roles.View<ChaostoneDetailDialogViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        if (args.ChaostoneModel is { } stone)
        {
            _viewMain.SetChaostoneModel(stone);
            Bind(_viewMain.OnClickFavoriteButton, () => _viewMain.SetFav(!_viewMain.IsFav));
            Bind(_viewMain.OnClickLockButton, () => _viewMain.SetLock(!_viewMain.IsLock));
            Bind(_viewMain.OnClickRentalButton.Where(_ => !stone.IsRental), () => OpneRentalDialog(stone));
            return Show(stone, stone.HasChaostoneMovie);
        }
        var entry = args.ChaostoneRankingModel!;
        _viewMain.ShowSpecialEffect(OpenEvents.Favor(entry.CardModel));
        return Show(entry, entry.CardModel.HasChaostoneMovie);
    }

    public ChaostoneDetailDialog.DialogResult GetResult() => new(_viewMain.IsFav, _viewMain.IsLock);

    async Task OpneRentalDialog(ChaostoneModel stone)
    {
        const string Question = "フォロワーに貸し出すカオストーンを変更しますか";
        var lent = DomainModelManager.GetRentalChaostone()?.CardModel;
        var body = lent == null ? Question : $"現在【{lent.CardName}】{lent.CharaModel.CharaName}を設定しています。\n{Question}";
        var answer = await TextDialogM.Open("レンタル変更", body, DialogButtonType.Double, [BotButton.No.Tapping, BotButton.Yes.Tapping], Token);
        if (answer.ButtonIndex != 1) return;
        await APIChaostoneRental.Request(stone, Token);
        _viewMain.SetRental(stone.IsRental);
    }
}
