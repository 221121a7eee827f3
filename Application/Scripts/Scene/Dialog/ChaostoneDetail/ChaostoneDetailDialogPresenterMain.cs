/*
 * Adds the owner's actions to the shared detail presenter: it hands back the favourite and lock
 * flags and lets the player lend this stone to followers.
 */
using Pelso.SystemManager.HttpRequest.Chaostone;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneDetailDialogPresenterMain(Roles roles) : ChaostoneDetailPresenterBase(roles, roles.View<ChaostoneDetailDialogViewMain>())
{
    readonly ChaostoneDetailDialogViewMain _viewMain = roles.View<ChaostoneDetailDialogViewMain>();

    /// <summary>An entry of a ranking has no button that asks for it.</summary>
    ChaostoneModel Stone => Roles.Model<ChaostoneDetailDialogModelChaostoneInfo>().ChaostoneModel!;

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _viewMain.Init();
        // The condition is checked at each tap, so once the stone is marked as lent, further taps
        // open no question.
        Bind(_viewMain.OnClickRentalButton.Where(_ => !Stone.IsRental), OpneRentalDialog);
        return base.Prepare(cancellationToken);
    }

    public ChaostoneDetailDialog.DialogResult GetResult() => new(_viewMain.IsFav, _viewMain.IsLock);

    async Task OpneRentalDialog()
    {
        const string Question = "フォロワーに貸し出すカオストーンを変更しますか";
        var lent = DomainModelManager.GetRentalChaostone()?.CardModel;
        // With no stone on loan there is no card to name, so the question stands alone.
        var body = lent == null ? Question : $"現在「{lent.CardName}」{lent.CharaModel.CharaName}を設定しています。\n{Question}";
        var answer = await TextDialogM.Open("レンタル変更", body, DialogButtonType.Double, [BotButton.No.Tapping, BotButton.Yes.Tapping], Token);
        // The buttons are given as No, Yes, so index 1 is Yes; with another index no request is
        // sent.
        if (answer.ButtonIndex != 1) return;
        await APIChaostoneRental.Request(Stone, Token);
        // Takes the mark from the model after the request rather than assuming success.
        _viewMain.SetRental(Stone.IsRental);
    }
}
