/*
 * Drives one gacha panel, from the choice of tickets to the start of a draw. SetModel and Init
 * come first and supply the sprites, tickets and status; then UpdateGashaInfo is called for each
 * gacha shown, finds the tickets that fit it and calls ShowDraws. ShowDraws wraps gacha and
 * tickets in a GashaOffer for each size and paints buttons and icons from it. The same offers are
 * built again on a tap, so what is drawn follows the holdings of that moment. Subclasses extend
 * ShowDraws to fill the counters.
 */
namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>What the panel of every gacha has: what it is, what it holds, and the draws of one and of ten.</summary>
public abstract class GashaRollViewBase : Component, IGashaRollView
{
    [Field] OskorImage _logoImage = null!, _1rollIcon = null!, _10rollIcon = null!;
    [Field] Text _appealText = null!, _periodText = null!;
    [Field] OskorButton _gashaDetailButton = null!, _gashaRateButton = null!, _gashaCardDetailButton = null!, _gashaHistoryButton = null!;
    [Field] OskorButton _1rollButton = null!, _10rollButton = null!;
    [Field] CommonUISptiteNum01View _1rollSpriteNum = null!, _10rollSpriteNum = null!;
    [Field] protected GashaItemData _gashaItemData = null!;

    protected GashaModel _viewModel = null!;
    protected UserStatusModel _userStatus = null!;
    /// <summary>
    /// Set by UpdateGashaInfo from the arrays that Init kept; null where no ticket fits the gacha
    /// and the size of the draw.
    /// </summary>
    protected GashaTicketModel? _selectSingleTicketModel, _selectTenShotTicketModel;
    protected GashaTicketPaidModel? _selectSingleTicketPaidModel, _selectTenShotTicketPaidModel;
    GashaTicketModel[] _ticketModels = [];
    GashaTicketPaidModel[] _ticketPaidModels = [];
    GashaTopModelSprite _spriteModel = null!;
    GashaHistoryLog _historyLogData = null!;

    protected TapGuard Taps { get; } = new();
    /// <summary>
    /// Read by UpdateGashaInfo after _viewModel is set, so an override may rely on the current
    /// gacha.
    /// </summary>
    protected virtual string Appeal => _viewModel.GashaDetail;
    protected GashaOffer Single => new(_viewModel, false) { Ticket = _selectSingleTicketModel, PaidTicket = _selectSingleTicketPaidModel };
    protected GashaOffer TenShot => new(_viewModel, true) { Ticket = _selectTenShotTicketModel, PaidTicket = _selectTenShotTicketPaidModel };

    public void SetModel(GashaTopModelSprite model) => _spriteModel = model;

    /// <summary>
    /// Call it once, as each call adds the handlers again. The fields are set before the
    /// subscription because Holdings reads them. EveryValueChanged also reports the value it starts
    /// with, and Skip drops that one, for no gacha has been chosen yet. A hidden panel ignores
    /// changes and catches up at its next UpdateGashaInfo.
    /// </summary>
    public virtual void Init(GashaTicketModel[] ticketModels, GashaTicketPaidModel[] paidTicketModels, UserStatusModel userStatus,
        GashaHistoryLog historyLogData)
    {
        (_ticketModels, _ticketPaidModels, _userStatus, _historyLogData) = (ticketModels, paidTicketModels, userStatus, historyLogData);
        _gashaDetailButton.Clicked += GashaDetailButtonAct;
        _gashaRateButton.Clicked += GashaRateButtonAct;
        _gashaCardDetailButton.Clicked += PickUpButtonAct;
        _gashaHistoryButton.Clicked += GashaHistoryButtonAct;
        _1rollButton.Clicked += Roll1ButtonAct;
        _10rollButton.Clicked += Roll10ButtonAct;
        // The shop opens over this screen, and may bring diamonds and tickets.
        Observable.EveryValueChanged(this, static view => view.Holdings()).Skip(1).Where(_ => IsActive).Subscribe(_ => ShowDraws()).RegisterTo(Object.Token);
    }

    /// <summary>
    /// The gacha is stored before the tickets are looked up, since TicketsOf compares with its id,
    /// and ShowDraws comes last because it needs both.
    /// </summary>
    public virtual void UpdateGashaInfo(GashaModel gashaModel, Sprite? logoSprite)
    {
        (_viewModel, _logoImage.Sprite) = (gashaModel, logoSprite);
        (_selectSingleTicketModel, _selectTenShotTicketModel) = TicketsOf(_ticketModels);
        (_selectSingleTicketPaidModel, _selectTenShotTicketPaidModel) = TicketsOf(_ticketPaidModels);
        _appealText.Value = Appeal;
        _periodText.Value = gashaModel.IsEndless()
            ? StringCategory.UIGasha.Text("Gasha_Limit_Standard")
            : StringCategory.UIMission.Text("Num_ChallengeTerm_Daily", GashaCommon.Time(gashaModel.EndDate, "yyyy/MM/dd HH:mm"));
        ShowDraws();
    }

    /// <summary>The buttons with what they cost, and what there is to pay with.</summary>
    protected virtual void ShowDraws()
    {
        ShowDraw(Single, _1rollButton, _1rollIcon, _1rollSpriteNum);
        ShowDraw(TenShot, _10rollButton, _10rollIcon, _10rollSpriteNum);
        // The counter's icon comes from the same rule as the button's: with no plain ticket held
        // but a paid one at hand, both show the paid ticket.
        _gashaItemData.Set1RollTicketIcon(TicketIcon(Single));
        _gashaItemData.Set10RollTicketIcon(TicketIcon(TenShot));
    }

    protected void ShowDraw(GashaOffer offer, OskorButton button, OskorImage icon, CommonUISptiteNum01View cost)
    {
        // Null means that a ticket is shown as the price, and then the cost is 1. With 2 tickets
        // held and a price of 300 the button shows a ticket and 1; with none held it shows the
        // diamond and 300. A free gacha has no price, so it shows its ticket and 1 even when none
        // is held.
        var diamonds = offer.TicketsHeld > 0 ? null : offer.Price;
        button.Object.SetActive(offer.IsOffered);
        icon.Sprite = diamonds == null ? TicketIcon(offer) : _spriteModel.GetDiaItemIcon();
        cost.SetValue(diamonds ?? 1);
    }

    /// <summary>Of the ticket that would pay, or else of the one that the player lacks.</summary>
    Sprite? TicketIcon(GashaOffer offer) => offer.HeldPaidTicket is { } paid ? _spriteModel.GetTicketPaidItemIcon(paid.GashaTicketPaidId)
        : offer.Ticket is { } ticket ? _spriteModel.GetTicketItemIcon(ticket.GashaTicketId) : null;

    (TTicket? Single, TTicket? TenShot) TicketsOf<TTicket>(TTicket[] tickets) where TTicket : GashaTicketModelBase<TTicket>
    {
        return (Find(CGashaLotteryType.Single), Find(CGashaLotteryType.TenShot));

        // Both the gacha and the size must match. The first match wins, and null is returned if
        // there is none.
        TTicket? Find(CGashaLotteryType size) => Array.Find(tickets, ticket => ticket.GashaId == _viewModel.GashaId && ticket.GashaLotteryType == size);
    }

    (int Diamonds, int Tickets) Holdings() =>
        (_userStatus.DiamondTotal, _ticketModels.Sum(static ticket => ticket.Num) + _ticketPaidModels.Sum(static ticket => ticket.Num));

    void GashaDetailButtonAct() => Taps.Start(() => GashaPageDialogs.GashaDetailDialogOpen(_viewModel, Object.Token));
    void GashaRateButtonAct() => Taps.Start(() => GashaPageDialogs.GashaRateDialogOpen(_viewModel, Object.Token));
    void GashaHistoryButtonAct() => Taps.Start(() => _historyLogData.GashaHistoryDialogOpen(Object.Token));
    void PickUpButtonAct() => Taps.Start(PickUpDialogOpen);
    void Roll1ButtonAct() => Taps.Start(Roll1Dialog, DialogButtonSEType.Confirm);
    void Roll10ButtonAct() => Taps.Start(Roll10Dialog, DialogButtonSEType.Confirm);

    /// <summary>
    /// The offer is made here and not when the button is painted, so Draw judges the tickets held
    /// at the tap.
    /// </summary>
    Task Roll1Dialog() => Single.Draw(Object.Token);
    Task Roll10Dialog() => TenShot.Draw(Object.Token);

    /// <summary>
    /// Exactly one card skips the list and opens its details at once; none or several go to the
    /// list dialog.
    /// </summary>
    Task PickUpDialogOpen() => _viewModel.PickupCardModelCollection is [var only]
        ? GashaCardDetailDialog.Open(new(only), Object.Token)
        : PickUpDialog.Open(new(_viewModel.PickupCardModelCollection), Object.Token);
}
