/*
 * Asks before a draw is paid for and answers whether the user cancelled or wants to buy diamonds.
 * DialogArgs decides which of three panels appears: tickets, diamonds or a shortage of diamonds;
 * each panel activates itself in its Init. The presenter fills the view first and then starts
 * loading the gacha's picture without waiting for it. At the end the facilitator turns the index
 * of the pressed button into a DialogResult.
 */
using OskorUI.ColorManagement;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>What a draw costs and what is left after it, or the way to more diamonds.</summary>
public sealed class PurchaseConfirmDialog() : DialogBase<PurchaseConfirmFacilitator>(DialogSize.DialogL, DialogButtonType.Double,
    GashaCommon.Dialogs + "Dialog_PurchaseConfirm.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Dialog_PurchaseNotice");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<PurchaseConfirmDialog, DialogResult>(args, token);

    /// <summary>
    /// When IsUseItem is true, one of the two ticket models has to be set, because the view turns
    /// to TicketModel without a null check once PaidTicketModel is null. If both are set, the paid
    /// one is shown.
    /// </summary>
    public sealed record DialogArgs(bool DiaShortage, bool IsUseItem, int Cost, string GashaName, int GashaCount, bool IsPaidDia) : IDialogArgs
    {
        /// <summary>Whose picture stands beside the question.</summary>
        public long GashaId { get; init; }
        public GashaTicketModel? TicketModel { get; init; }
        public GashaTicketPaidModel? PaidTicketModel { get; init; }
    }

    public sealed record DialogResult(bool IsDiaBuy, bool IsCancel) : IDialogResult;
}

public sealed class PurchaseConfirmFacilitator : DialogFacilitatorBase<PurchaseConfirmDialog.DialogArgs>
{
    protected override BotButton[] Buttons =>
        [BotButton.No, (Args.DiaShortage ? BotButton.Pink(StringCategory.UIGasha.Text("Btn_BuyDia")) : BotButton.Yes).Tapping];

    protected override PresenterBase CreatePresenter() => new PurchaseConfirmPresenterMain(Roles, Args);
    /// <summary>
    /// The index follows the order in Buttons. Button 0 cancels; button 1 means buying diamonds in
    /// a shortage, and otherwise leaves both flags false, which is the answer for a confirmed draw.
    /// </summary>
    protected override IDialogResult Answer(int button) => new PurchaseConfirmDialog.DialogResult(button == 1 && Args.DiaShortage, button == 0);
}

public sealed class PurchaseConfirmPresenterMain(Roles roles, PurchaseConfirmDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly PurchaseConfirmViewMain _viewMain = roles.View<PurchaseConfirmViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        _viewMain.Init(args);
        // One can draw without it.
        ShowPoster(cancellationToken).Forget("picture beside the question");
        return Task.CompletedTask;
    }

    async Task ShowPoster(CancellationToken cancellationToken)
    {
        // Holds the table of backgrounds only until this method ends; the picture itself is loaded
        // by the view. A gacha may have several backgrounds, of which Find takes the first in the
        // table; with none, the picture is left as it is.
        using var batch = new ResourceSet();
        if ((await GashaBgData.LoadAll(batch, cancellationToken)).Find(bg => bg.GashaId == args.GashaId) is { } poster)
            await _viewMain.ShowPoster(poster.Resource, cancellationToken);
    }
}

public sealed class PurchaseConfirmViewMain : ViewBase
{
    [Field] Text _topText = null!;
    [Field] DiaUseData _diaUseData = null!;
    [Field] DiaShortageData _diaShortageData = null!;
    [Field] ItemUseData _itemUseData = null!;
    [Field] OskorButton _useTransactionLawBtn = null!, _transactionLawBtn = null!;

    [Field] SmallImage _poster = null!;

    readonly TapGuard _taps = new();
    readonly LatestLoad _picture = new();

    public Task ShowPoster(string path, CancellationToken cancellationToken) =>
        _picture.Show(this, path, sprite => _poster.Large = sprite, cancellationToken);

    /// <summary>
    /// Meant to be called once for each view, as Start does, since a further call would subscribe
    /// the two law buttons again.
    /// </summary>
    public void Init(PurchaseConfirmDialog.DialogArgs args)
    {
        _useTransactionLawBtn.Clicked += TransactionLawAction;
        _transactionLawBtn.Clicked += TransactionLawAction;
        if (args.IsUseItem)
        {
            var (name, held) = args.PaidTicketModel is { } paid ? (paid.ItemName, paid.Num) : (args.TicketModel!.ItemName, args.TicketModel.Num);
            _topText.Value = StringCategory.UIGasha.Text("Purchase_Item", name, args.Cost, args.GashaName, args.GashaCount);
            _itemUseData.Init(name, held, args.Cost);
            // Returns before the diamond part, so that neither of its panels is activated next to
            // the ticket panel.
            return;
        }
        _topText.Value = StringCategory.UIGasha.Text("Purchase_Dia", args.Cost, args.GashaName, args.GashaCount);
        if (args.DiaShortage) _diaShortageData.Init(DomainModelManager.GetUserStatusModel(), args.IsPaidDia);
        else _diaUseData.Init(DomainModelManager.GetUserStatusModel(), args.Cost, args.IsPaidDia);
    }

    void TransactionLawAction() => _taps.Start(OpenTransactionLaw);

    Task OpenTransactionLaw() =>
        LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), Object.Token);
}

/// <summary>The diamonds before and after; the kinds that pay are tinted.</summary>
public sealed class DiaUseData : Component
{
    /// <summary>
    /// Indices into the colour sets of _colorSetController, so their order is tied to the sets held
    /// there.
    /// </summary>
    const int Both = 0, PaidOnly = 1, FreeOnly = 2;

    [Field] CommonUISptiteNum03View _totalDiaBeforeSprite = null!, _totalDiaAfterSprite = null!;
    [Field] Text _paidDiaBeforeText = null!, _paidDiaAfterText = null!, _diaBeforeText = null!, _diaAfterText = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    /// <summary>
    /// Free diamonds are spent first unless the draw takes paid ones only. With 30 free, 100 paid
    /// and a cost of 50, ofFree is 30, the paid count goes to 100 - 50 + 30 = 80, the free count to
    /// 0, and the total drops by 50. The view calls this only when there is no shortage.
    /// </summary>
    public void Init(UserStatusModel status, int cost, bool isPaidDia)
    {
        var ofFree = isPaidDia ? 0 : Math.Min(cost, status.DiamongFree);
        Object.SetActive(true);
        _totalDiaBeforeSprite.SetValue(status.DiamondTotal);
        _totalDiaAfterSprite.SetValue(status.DiamondTotal - cost);
        (_paidDiaBeforeText.Value, _paidDiaAfterText.Value) = ($"{status.DiamondPaid:#,0}", $"{status.DiamondPaid - cost + ofFree:#,0}");
        (_diaBeforeText.Value, _diaAfterText.Value) = ($"{status.DiamongFree:#,0}", $"{status.DiamongFree - ofFree:#,0}");
        // The zero test comes first, so a cost of 0 counts as PaidOnly although ofFree equals the
        // cost as well. A cost of 50 with 60 free gives FreeOnly, with 30 free Both.
        _colorSetController.applyingColorSetIndex = ofFree == 0 ? PaidOnly : ofFree == cost ? FreeOnly : Both;
    }
}

/// <summary>The diamonds that are not enough.</summary>
public sealed class DiaShortageData : Component
{
    [Field] CommonUISptiteNum03View _totalDiaSprite = null!;
    [Field] Text _shortageText = null!, _paidDiaText = null!, _diaText = null!;

    /// <summary>
    /// Shows the balances as they stand; the amount that is missing is not worked out here.
    /// </summary>
    public void Init(UserStatusModel status, bool isPaidDia)
    {
        Object.SetActive(true);
        // Free ones may be plenty.
        _shortageText.Value = StringCategory.UIGasha.Text(isPaidDia ? "Shortage_PaidDia" : "Shortage_Dia");
        _totalDiaSprite.SetValue(status.DiamondTotal);
        (_paidDiaText.Value, _diaText.Value) = ($"{status.DiamondPaid:#,0}", $"{status.DiamongFree:#,0}");
    }
}

/// <summary>The tickets before and after.</summary>
public sealed class ItemUseData : Component
{
    [Field] Text _itemName = null!;
    [Field] CommonUISptiteNum03View _itemBeforeSprite = null!, _itemAfterSprite = null!;

    /// <summary>
    /// Expects held to cover the cost, since the difference is shown as it comes: 12 held at a cost
    /// of 10 leaves 2.
    /// </summary>
    public void Init(string name, int held, int cost)
    {
        Object.SetActive(true);
        _itemName.Value = name;
        _itemBeforeSprite.SetValue(held);
        _itemAfterSprite.SetValue(held - cost);
    }
}
