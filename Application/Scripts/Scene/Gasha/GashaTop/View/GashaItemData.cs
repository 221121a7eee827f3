/*
 * Shows the ticket counts for one draw and for ten, and the player's paid and free diamonds. The
 * caller picks one update method, and these differ in what they may hide. The standard one leaves
 * both ticket counters in place, the free one hides a counter that has nothing to show, and those
 * for events and the start dash build on the free one and switch the diamonds on or off. Count
 * supplies the number in each case.
 */
namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>What the player has to pay with.</summary>
public sealed class GashaItemData : Component
{
    [Field] CommonUISptiteNum03View _1rollTicketView = null!, _10rollTicketView = null!, _paidDiaView = null!, _diaView = null!;
    [Field] OskorImage _1rollTicketIcon = null!, _10rollTicketIcon = null!;
    [Field] SceneObject _diamonds = null!;
    [Field] OskorButton _paidButton = null!;

    /// <summary>
    /// Adds to the button's handlers and replaces none, so a second call makes both actions run.
    /// </summary>
    public void SetButtonAct(Action action) => _paidButton.Clicked += action;
    public void Set1RollTicketIcon(Sprite? sprite) => _1rollTicketIcon.Sprite = sprite;
    public void Set10RollTicketIcon(Sprite? sprite) => _10rollTicketIcon.Sprite = sprite;

    public void UpdateStandardItemData(UserStatusModel userStatus, GashaTicketModel? singleTicket, GashaTicketModel? tenShotTicket,
        GashaTicketPaidModel? singlePaidTicket, GashaTicketPaidModel? tenShotPaidTicket)
    {
        _1rollTicketView.SetValue(Count(singleTicket, singlePaidTicket));
        _10rollTicketView.SetValue(Count(tenShotTicket, tenShotPaidTicket));
        ShowDiamonds(userStatus);
    }

    /// <summary>
    /// Leaves the diamonds' visibility untouched; the event and start-dash updates set it
    /// themselves.
    /// </summary>
    public void UpdateFreeItemData(
        GashaTicketModel? singleTicket, GashaTicketModel? tenShotTicket, GashaTicketPaidModel? singlePaidTicket, GashaTicketPaidModel? tenShotPaidTicket)
    {
        ShowTickets(_1rollTicketView, singleTicket, singlePaidTicket);
        ShowTickets(_10rollTicketView, tenShotTicket, tenShotPaidTicket);
    }

    public void UpdateEventItemData(UserStatusModel userStatus, GashaTicketModel? singleTicket, GashaTicketModel? tenShotTicket,
        GashaTicketPaidModel? singlePaidTicket, GashaTicketPaidModel? tenShotPaidTicket)
    {
        UpdateFreeItemData(singleTicket, tenShotTicket, singlePaidTicket, tenShotPaidTicket);
        ShowDiamonds(userStatus);
    }

    public void UpdateStartDashItemData(
        GashaTicketModel? singleTicket, GashaTicketModel? tenShotTicket, GashaTicketPaidModel? singlePaidTicket, GashaTicketPaidModel? tenShotPaidTicket)
    {
        UpdateFreeItemData(singleTicket, tenShotTicket, singlePaidTicket, tenShotPaidTicket);
        _diamonds.SetActive(false);
    }

    /// <summary>The two kinds are never added: the one that pays next is counted.</summary>
    static int Count(GashaTicketModel? ticket, GashaTicketPaidModel? paidTicket) => ticket is { HasItem: true } ? ticket.Num : paidTicket?.Num ?? 0;

    static void ShowTickets(CommonUISptiteNum03View counter, GashaTicketModel? ticket, GashaTicketPaidModel? paidTicket)
    {
        // A plain ticket model keeps its counter even when none is held, while a paid one must be
        // held. A used-up plain ticket beside 3 paid ones shows 3; no plain model and no held paid
        // ticket hides the parent with everything under it.
        counter.Transform.Parent!.Object.SetActive(ticket != null || paidTicket is { HasItem: true });
        counter.SetValue(Count(ticket, paidTicket));
    }

    void ShowDiamonds(UserStatusModel userStatus)
    {
        // UpdateStartDashItemData switches this group off, so an event shown next by the same
        // component has to bring it back.
        _diamonds.SetActive(true);
        _paidDiaView.SetValue(userStatus.DiamondPaid);
        _diaView.SetValue(userStatus.DiamongFree);
    }
}
