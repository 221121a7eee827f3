/*
 * Shows one support card or a blank button, and reports taps with the place's column.
 * SetButtonAction is called once; SetDeckData runs at each redraw and plays the entrance only if
 * the card or the deck is another one.
 */
using Pelso.Engine.Animation;
using static Pelso.CommonComponent.ResearchDeckEdit.ResearchDeckEditDefines;

namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>One support's place.</summary>
public sealed class ResearchDeckEditSupportCard : Component
{
    [Field] int _col;
    [Field] CardIcon02View _cardIcon = null!;
    [Field] CardIcon02BlankView _cardBlank = null!;
    [Field] Animator _animator = null!;

    /// <summary>
    /// The card drawn last, compared at the next redraw.
    /// </summary>
    long _shownCardId = -1;

    public void SetButtonAction(Action<ButtonAction, int> action)
    {
        _cardIcon.Listen(Choose, () => action(ButtonAction.CardDetail, _col));
        _cardBlank.OnClickIcon.Subscribe(_ => Choose()).RegisterTo(Object.Token);

        // Card and blank button share this choice: column 4 asks for a borrowed card, the others
        // for the player's own.
        void Choose() => action(_col == RENTAL_SUPPORT_COL ? ButtonAction.RentalSelect : ButtonAction.CardSelect, _col);
    }

    public void SetDeckData(ResearchDeckEditCardModel card, Sprite? sprite, bool isSameCharacter, long classEventId, bool isNewDeck)
    {
        // Must come before the id is stored, or no change would be seen. Column 1 passes 0 and
        // column 4 passes 3.
        if (isNewDeck || card.CardId != _shownCardId) _animator.Follow("In", _col - 1);
        _shownCardId = card.CardId;
        _cardIcon.Object.SetActive(!card.IsBlank);
        _cardBlank.Object.SetActive(card.IsBlank);
        if (card.CardModel is not { } shown) return;
        _cardIcon.SetCardInfo(card, sprite);
        _cardIcon.ShowSameCharacter(isSameCharacter);
        _cardIcon.SetCtrlIconSpEff(shown, classEventId);
    }
}
