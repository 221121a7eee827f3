/*
 * Fits a button to an offer: whether it is visible, its icon and number, whether it can be
 * pressed, and its balloon. Show sets these anew at each call and keeps the offer readable through
 * Offer.
 */
using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>A button with what it costs, and a balloon with what it promises.</summary>
public sealed class GashaDrawButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] OskorImage _icon = null!;
    [Field] CommonUISptiteNum01View _spriteNum = null!;
    [Field] Animator _balloon = null!;

    public OskorButton Button => _button;
    public GashaOffer Offer { get; private set; } = null!;

    /// <param name="balloonState">none hides the balloon</param>
    public void Show(GashaOffer offer, GashaTopModelSprite sprites, string? balloonState)
    {
        Offer = offer;
        Object.SetActive(offer.CanBePaid || offer.Gasha.IsFree() && offer.Ticket != null);
        // Tickets in hand go before diamonds. A null here, also when there is no price, means the
        // ticket icon with the number 1; with no ticket and a price of 300, the diamond icon and
        // 300 appear.
        var diamonds = offer.TicketsHeld > 0 ? null : offer.Price;
        _icon.Sprite = diamonds == null ? sprites.GetTicketItemIcon(offer) : sprites.GetDiaItemIcon();
        _spriteNum.SetValue(diamonds ?? 1);
        _button.Interactable = !(offer.IsDaily && offer.Gasha.CanDiamondPaidDaily);
        _balloon.Object.SetActive(balloonState != null && _button.Interactable);
        if (balloonState != null) _balloon.Play(balloonState);
    }
}
