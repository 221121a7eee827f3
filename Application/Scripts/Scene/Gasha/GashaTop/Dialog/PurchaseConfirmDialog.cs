using OskorUI.ColorManagement;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>What a draw costs and what is left after it, or the way to more diamonds.</summary>
public sealed class PurchaseConfirmDialog() : DialogBase<PurchaseConfirmFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    GashaCommon.Dialogs + "Dialog_PurchaseConfirm.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Dialog_PurchaseNotice");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<PurchaseConfirmDialog, DialogResult>(args, token);

    public sealed record DialogArgs(bool DiaShortage, bool IsUseItem, int Cost, string GashaName, int GashaCount, bool IsPaidDia) : IDialogArgs
    {
        public GashaTicketModel? TicketModel { get; init; }
        public GashaTicketPaidModel? PaidTicketModel { get; init; }
    }

    public sealed record DialogResult(bool IsDiaBuy, bool IsCancel) : IDialogResult;
}

public sealed class PurchaseConfirmFacilitator : DialogFacilitatorBase<PurchaseConfirmDialog.DialogArgs>
{
    protected override BotButton[] Buttons =>
        [BotButton.No, (Args.DiaShortage ? BotButton.Pink(StringCategory.UIGasha.Text("Btn_BuyDia")) : BotButton.Yes).Tapping];

    protected override PresenterBase CreatePresenter() => new GashaDialogPresenter(Roles, _ => Roles.View<PurchaseConfirmViewMain>().Init(Args));
    protected override IDialogResult Answer(int button) => new PurchaseConfirmDialog.DialogResult(button == 1 && Args.DiaShortage, button == 0);
}

public sealed class PurchaseConfirmViewMain : ViewBase
{
    const int Both = 0, PaidOnly = 1, FreeOnly = 2;

    [Field] Text _topText = null!;
    [Field] BalanceRow _total = null!, _paid = null!, _free = null!;
    [Field] SceneObject _shortage = null!;
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] OskorButton _transactionLawBtn = null!;

    public Task Init(PurchaseConfirmDialog.DialogArgs args)
    {
        _transactionLawBtn.OnClickAsObservable().Bind(() =>
            LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), Object.Token), Object.Token);
        _shortage.SetActive(args.DiaShortage);
        if (args.IsUseItem) ShowTickets(args);
        else ShowDiamonds(args, DomainModelManager.GetUserStatusModel());
        return Task.CompletedTask;
    }

    void ShowTickets(PurchaseConfirmDialog.DialogArgs args)
    {
        var (name, held) = args.PaidTicketModel is { } paid ? (paid.ItemName, paid.Num) : (args.TicketModel!.ItemName, args.TicketModel.Num);
        _topText.Value = StringCategory.UIGasha.Text("Purchase_Item", name, args.Cost, args.GashaName, args.GashaCount);
        _total.Show(held, args.Cost, name);
    }

    void ShowDiamonds(PurchaseConfirmDialog.DialogArgs args, UserStatusModel status)
    {
        _topText.Value = StringCategory.UIGasha.Text("Purchase_Dia", args.Cost, args.GashaName, args.GashaCount);
        int? cost = args.DiaShortage ? null : args.Cost;
        var ofFree = args.IsPaidDia ? 0 : Math.Min(args.Cost, status.DiamongFree);
        _total.Show(status.DiamondTotal, cost);
        _paid.Show(status.DiamondPaid, cost - ofFree);
        _free.Show(status.DiamongFree, cost == null ? null : ofFree);
        _colorSetController.applyingColorSetIndex = ofFree == 0 ? PaidOnly : ofFree == args.Cost ? FreeOnly : Both;
    }
}

/// <summary>A count, and what is left of it.</summary>
public sealed class BalanceRow : Component
{
    [Field] Text _label = null!, _before = null!, _after = null!;

    /// <param name="spent">none shows only what there is</param>
    public void Show(int held, int? spent, string? name = null)
    {
        Object.SetActive(true);
        _label.Value = name ?? _label.Value;
        (_before.Value, _after.Value) = ($"{held:#,0}", $"{held - spent:#,0}");
        _after.Object.SetActive(spent != null);
    }
}
