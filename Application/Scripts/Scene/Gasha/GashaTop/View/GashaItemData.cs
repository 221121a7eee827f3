namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>What the player has to pay with.</summary>
public sealed class GashaItemData : Component
{
    [Field] CommonUISptiteNum03View _1rollTicketView = null!, _10rollTicketView = null!, _paidDiaView = null!, _diaView = null!;
    [Field] OskorImage _1rollTicketIcon = null!, _10rollTicketIcon = null!;
    [Field] SceneObject _diamonds = null!;
    [Field] OskorButton _paidButton = null!;

    public OskorButton PaidButton => _paidButton;

    public void Show(GashaOffer single, GashaOffer tenShot, GashaTopModelSprite sprites)
    {
        ShowTickets(single, _1rollTicketView, _1rollTicketIcon);
        ShowTickets(tenShot, _10rollTicketView, _10rollTicketIcon);
        _diamonds.SetActive(!single.Gasha.IsFree() && !single.Gasha.IsStartDash());

        void ShowTickets(GashaOffer offer, CommonUISptiteNum03View counter, OskorImage icon)
        {
            counter.Transform.Parent!.Object.SetActive(offer.TicketsHeld > 0 || offer.Ticket != null);
            counter.SetValue(offer.TicketsHeld);
            icon.Sprite = sprites.GetTicketItemIcon(offer);
        }
    }

    public void ShowDiamonds(UserStatusModel status)
    {
        _paidDiaView.SetValue(status.DiamondPaid);
        _diaView.SetValue(status.DiamongFree);
    }
}
