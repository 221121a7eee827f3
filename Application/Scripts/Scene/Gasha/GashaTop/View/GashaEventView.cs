/*
 * Adds points, an exchange button and a bonus button to the diamond view for the gacha of an
 * event. Init wires the two buttons, UpdateGashaInfo sets what depends on the gacha itself, and
 * ShowDraws fills the item display once the base has shown the draws.
 */
using Pelso.Scene.Banner;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>An event's gacha adds points to exchange and bonus steps; one without an end is drawn with tickets only.</summary>
public sealed class GashaEventView : GashaDiamondViewBase
{
    [Field] SceneObject _gashaPointObj = null!;
    [Field] OskorImage _eventLogoImage = null!;
    [Field] CommonUISptiteNum01View _gashaPoint = null!;
    [Field] OskorButton _exchangeBtn = null!, _bonusBtn = null!;

    /// <summary>
    /// A comparison with a missing event or end date is false, and the negation makes it true. The
    /// end text is therefore used both when the event is over and when no end is known; a running
    /// event, or info without master data, gets the base text.
    /// </summary>
    protected override string Appeal => _viewModel.EventInfo is { HasMasterData: true } info
        && !(DomainModelManager.GetEventModelByEventId(info.EventId)?.EndDate > HttpRequestManager.LastRequestDate)
        ? info.EventEndDetail
        : base.Appeal;

    public override void Init(GashaTicketModel[] ticketModels, GashaTicketPaidModel[] paidTicketModels, UserStatusModel userStatus,
        GashaHistoryLog historyLogData)
    {
        base.Init(ticketModels, paidTicketModels, userStatus, historyLogData);
        _bonusBtn.Clicked += BonusButtonAct;
        _exchangeBtn.Clicked += ExchangeButtonAct;
    }

    public override void UpdateGashaInfo(GashaModel gashaModel, Sprite? logoSprite)
    {
        base.UpdateGashaInfo(gashaModel, logoSprite);
        _gashaPointObj.SetActive(gashaModel.HasPoints());
        _eventLogoImage.Sprite = logoSprite;
        _gashaPoint.SetValue(gashaModel.PossessionGashaPt);
        // Needs more than one bonus: a count of 1 hides the button, 2 shows it.
        _bonusBtn.Object.SetActive(gashaModel.BonusCount > 1);
    }

    protected override void ShowDraws()
    {
        base.ShowDraws();
        // In a start dash the item display gets the four ticket models alone; otherwise it also
        // gets the user's status.
        if (_viewModel.IsStartDash())
            _gashaItemData.UpdateStartDashItemData(
                _selectSingleTicketModel, _selectTenShotTicketModel, _selectSingleTicketPaidModel, _selectTenShotTicketPaidModel);
        else
            _gashaItemData.UpdateEventItemData(
                _userStatus, _selectSingleTicketModel, _selectTenShotTicketModel, _selectSingleTicketPaidModel, _selectTenShotTicketPaidModel);
    }

    void BonusButtonAct() => Taps.Start(BonusDialog, DialogButtonSEType.Confirm);
    Task BonusDialog() => GashaBonusDialog.Open(new(_viewModel), Object.Token);
    void ExchangeButtonAct() => Taps.Start(LinkedScenes.ToExchangeList, DialogButtonSEType.Confirm);
}
