/*
 * Draws a deck and reports each tap with its kind and place. SetButtonAction subscribes to the
 * controls and is meant to run once, as every call adds handlers to the buttons. SetDeckData only
 * writes values, so the model can have it repeated after a card's details were open.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.ResearchDeck.ClassEvent;
using static Pelso.Scene.Dialog.ResearchDeckCheck.ResearchDeckCheckDialogDefines;

namespace Pelso.Scene.Dialog.ResearchDeckCheck;

public sealed class ResearchDeckCheckDialogView : ViewBase
{
    [Field] CardIcon01View _mainCardIcon = null!;
    [Field] CardIcon01View[] _supports = null!;
    [Field] Image _imageArea = null!;
    [Field] ResearchDeckEditChaostone _chaostone = null!;
    [Field] EmotionRow _emotionCounts = null!, _emotionValues = null!;
    [Field] FormatLabel _textConsume = null!, _textRpBallon = null!;
    [Field] SceneObject _objectDisplayButtonType1 = null!, _objectDisplayButtonType2 = null!;
    [Field] OskorButton _close = null!, _start = null!, _skills = null!;
    [Field] ResearchDeckClassEventView _objectClassEvent = null!;

    public void SetButtonAction(Action<ButtonAction, int> action)
    {
        // Prepend puts the main card at 0 and the supports from 1 on, as the model expects when it
        // takes SupportCards[col - 1]. The third support icon thus reports 3 and leads to
        // SupportCards[2].
        foreach (var (col, icon) in _supports.Prepend(_mainCardIcon).Index()) icon.Listen(null, () => action(ButtonAction.CardDetail, col));
        _chaostone.OnLongTap.Subscribe(_ => action(ButtonAction.ChaostoneDetail, 0)).RegisterTo(Object.Token);
        // Start and skills both send 1; the model goes by IsResearchStart to either start the run
        // or open the skill list.
        foreach (var (button, col) in new[] { (_close, 0), (_start, 1), (_skills, 1) }) button.Clicked += () => action(ButtonAction.Execute, col);
    }

    public void SetDeckData(ResearchDeckCheckDialog.DialogArgs deck)
    {
        List<(ResearchDeckEditCardModel Card, Sprite? Sprite)> cards = [(deck.DeckEditCardModel, deck.MainCardSprite), .. deck.SupportCards];
        // Zip pairs icons and cards by place and ends with the shorter side, so an icon without a
        // card is left as it is.
        foreach (var (icon, (card, sprite)) in _supports.Prepend(_mainCardIcon).Zip(cards))
        {
            icon.SetCardInfo(card, sprite);
            icon.SetCtrlIconSpEff(card.CardModel!, deck.ClassEventId);
        }
        _imageArea.Sprite = deck.AreaLogo;
        _chaostone.SetData(deck.ChaostoneModel, deck.ChaostoneSprite);
        // The counts are taken from the support cards alone: three supports that give 1, 0 and 1
        // for a colour show 2. The values below come from the main card.
        _emotionCounts.Set(colour => deck.SupportCards.Sum(support => support.Card.CountOf(colour)));
        _emotionValues.Set(deck.MainCard);
        _objectDisplayButtonType1.SetActive(deck.IsResearchStart);
        _objectDisplayButtonType2.SetActive(!deck.IsResearchStart);
        _textConsume.Set(deck.ConsumRp);
        _textRpBallon.Set(deck.ConsumRp);

        _objectClassEvent.Object.SetActive(deck.ClassEventId > 0);
        if (deck.ClassEventId <= 0) return;
        var worth = new ResearchDeckClassEventData(deck.ClassEventId);
        // The main card counts towards the worth too, as the list begins with it.
        worth.Set(cards.Select(static place => place.Card));
        _objectClassEvent.SetEffectValueData(worth);
    }
}
